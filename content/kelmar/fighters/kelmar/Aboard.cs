using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Puts a duel on a boat: the hero fights over its bow.</summary>
static class Aboard
{
    /// <param name="crew">Those who are on board with him, and go down with the boat.</param>
    public static Boat Launch(Battlefield field, BattleData battle, Hull hull, params ReadOnlySpan<SceneObject> crew)
    {
        var wreck = Wreck(hull);
        var boat = new Boat
        {
            boatBrokenGO = wreck,
            boatBigEffectFront = Spray.Burst(2.4f), boatBigEffectBack = Spray.Burst(2.4f),
            boatSmallEffectFront = Spray.Burst(0.9f), boatSmallEffectBack = Spray.Burst(0.9f),
        };
        var afloat = new SceneObject("Boat")
        {
            boat, new ModelView(hull.Whole), Planks(hull), new SceneObject("Inside", at: new(0, hull.Rail, 0), scale: hull.Belly) { new Dry() },
            Spray.Place("Blow fore", boat.boatBigEffectFront, z: hull.Length), Spray.Place("Blow aft", boat.boatBigEffectBack, z: -hull.Length),
            Spray.Place("Slap fore", boat.boatSmallEffectFront, x: hull.Width, z: 0.6f * hull.Length), Spray.Place("Slap aft", boat.boatSmallEffectBack, x: -hull.Width, z: -0.6f * hull.Length),
        };
        afloat.LocalPosition = wreck.LocalPosition = new(0, 0, -field.Apart - hull.Fighter);
        foreach (var one in crew) afloat.Add(one);
        battle.Owner.Add([afloat, wreck]);
        field.BeastPlace.Add(new OtherEnd { Boat = afloat });
        battle.mainBeastGO!.Get<BeastFightLogic>()!.levelObj = afloat;
        battle.Owner.Add(new PlayerFollowBoat { boat = boat });
        return boat;
    }

    // To stand on while nobody fights, and not to fall off.
    static SceneObject Planks(Hull hull)
    {
        var planks = new SceneObject("Planks", tag: "Wood", layer: WorldCamera.GroundLayer)
        {
            new BoxCollider { Size = new(2 * hull.Width, 0.3f, 2 * hull.Length + 2), Centre = new(0, 0.03f, 0) },
        };
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 12);
            planks.Add(new SceneObject("Rail", at: new(hull.Width * sin, 1, (hull.Length + 0.1f) * cos), yaw: i * 30)
            {
                new BoxCollider { Size = new(i % 6 == 0 ? 1.2f : 2.6f, 2, 0.1f) },
            });
        }
        return planks;
    }

    static SceneObject Wreck(Hull hull) => new("Wreck", active: false)
    {
        new ModelView(hull.Broken),
        new Animator { States = { ["Destroy"] = Motion.Once(breaks) }, Breathing = 0 },
        Spray.Place("Foam", Spray.Foam(2.4f, rate: 40)),
    };

    // Both halves stand up, and go down.
    static readonly Motion breaks =
    [
        (0, Apart(0, 0)), (0.25f, Apart(0.6f, 0.5f), Ease.Out), (0.8f, Apart(0.85f, 0.2f)), (2.4f, Apart(1.1f, -0.6f)), (5, Apart(1.35f, -4.5f), Ease.In),
    ];

    static Posture Apart(float far, float up) => new()
    {
        Others =
        [
            ("root", default), ("fore", (-46 * far, 8 * far, 14 * far)), ("aft", (52 * far, -10 * far, -18 * far)), ("mast", (-30 * far, 0, 44 * far)),
        ],
        Shift = new(0, up, 0),
    };
}
