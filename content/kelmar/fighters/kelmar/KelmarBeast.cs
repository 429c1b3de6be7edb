using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.MonsterSpawner;

namespace Content.Kelmar;

/// <summary>The great beast of the sea: a neck, a frill, and coils far out in the water.</summary>
public static class KelmarBeast
{
    public static readonly Sculpt Figure = new("kelmar-beast", cell: 0.045f, triangles: 12000, KelmarFigure.Describe);
    public static readonly Portrait Icon =
        new("kelmar-icon", Figure) { Middle = new(0, 3.3f, 0.5f), Height = 2.9f, Yaw = 28, ShownAt = 80, IsInRing = true };

    static readonly ObjectClip round = new("Round", 26, Wrap.Loop) { Angles = { { 0, default }, { 26, new(0, 360, 0), Ease.Linear } } };

    public static readonly Fighter Fighter = new(Character.ID.Kelmar)
    {
        Figure = Figure, Icon = Icon, Size = 1.35f, Jaws = ["jaw"],
        Framing = new(Apart: 3.9f, From: new(3.7f, 1.7f, -3.6f), To: new(0, 1.95f, 2.1f), FieldOfView: 52),
        Measures = new()
        {
            Target = ("spine", new(0, 0.55f, 0.42f)), Hands = [], Feet = [],
            Snout = new(0, 0.05f, 1.7f), Crown = new(0, 0.95f, 0), Thickness = 0.55f,
        },
        Manner = KelmarMoves.Manner with { Guard = Counters },
        Acts = Acts,
        Sleeps = Lurks,
        Voice = static () => Voices.Heavy(KelmarCries.Attacks, KelmarCries.Pains),
        Burst = new("KelmarBurst") { Puff(0xE4F6FF, 1.8f, 20, 6, 0.9f), Splinters(0xF0FAFF, 60, 9, 0.13f, 1.1f) },
        Wears = Swims + WearsTheRing,
    };

    /// <summary>As he is once he has slept.</summary>
    public static readonly Fighter WithoutRing = Fighter with { Wears = Swims };

    /// <summary>He comes to see who is splashing.</summary>
    /// <param name="hero">In the shallows, looking out to sea. It has to be deep for the <see cref="Chase"/> from three metres on.</param>
    public static SceneObject First(Spot hero) => Before(hero, (at, yaw) => KelmarDuels.First.Once("kelmar 1", at, yaw, SpawnDifficulty.easy));

    /// <summary>On Tobric's boat, which comes with it, and breaks. The <see cref="Shipwreck"/> tells the story so.</summary>
    /// <param name="hero">On the deck. The gate that leads there belongs in the same place.</param>
    public static SceneObject Voyage(Spot hero)
    {
        var spawner = Before(Afloat(hero), static (at, yaw) => KelmarDuels.Second.Roaming("kelmar 2", at, yaw, SpawnDifficulty.hard));
        spawner.Name = "MonsterSpawn(kelmar2)";
        return spawner;
    }

    /// <summary>On Reefgrin's boat, which comes with it too.</summary>
    /// <param name="ends">How he gives in, if the story has more to say about that.</param>
    public static SceneObject Last(Spot hero, Func<Battlefield, Cutscene>? ends = null) =>
        Before(Afloat(hero), (at, yaw) => KelmarDuels.Last.Ending(ends).Once("kelmar 4", at, yaw, SpawnDifficulty.nightmare));

    /// <summary>For the daily task, on the same boat.</summary>
    public static SceneObject Again(Spot hero) => Before(Afloat(hero), static (at, yaw) => KelmarDuels.Again.Daily("kelmar daily", at, yaw));

    /// <summary>As he is seen from land: in circles, to get tired. It is hidden at first.</summary>
    public static SceneObject GoingRound(Vector3 middle, float radius)
    {
        var way = new SceneObject("Way") { new ClipPlayer(round) { StartsByItself = true } };
        way.Add((Fighter with { Wears = WearsTheRing }).Body("Kelmar", new(-radius, 0, 0)));
        way.Add(Spray.Place("Bow wave", Spray.Foam(1.1f, rate: 60), x: -radius));
        for (var i = 1; i <= 6; i++)
        {
            var back = Angles.Turn(-20 - 17 * i);
            way.Add(new SceneObject("Coil", Vector3.Transform(new(-radius, i % 2 * 0.3f - 0.5f, 0), back), yaw: -20 - 17 * i, scale: new(1.25f - 0.1f * i)) { new ModelView(Coils.Arch) });
        }
        return new("Kelmar going round", middle, active: false) { way };
    }

    static SceneObject Before(Spot hero, Func<Vector3, float, SceneObject> fight) => fight(hero.Moved(0, Fighter.Framing.Apart).OnGround() with { Y = hero.OnGround().Y }, hero.Yaw);

    // Boats find the height of the water themselves.
    static Spot Afloat(Spot hero) => hero with { Floor = null };

    static Action<SceneObject> Swims => static body =>
    {
        Coils.PutOn(body);
        body.Add(new SceneObject("Wake") { new Kelmar.Afloat(), Spray.Place("Foam", Spray.Foam(0.55f, rate: 20)) });
    };

    /// <summary>On the horn on which he found it.</summary>
    internal static void WearsTheRing(SceneObject body) => WyrmRing.PutOn(body, "head", new(0.35f, 0.82f, 0.12f), new(-14, 0, -26));
}
