using Engine;
using Wyrmbinder;
using static Content.Kelmar.PiratePoses;
using static Content.Kelmar.PalmCoast;

namespace Content.Kelmar;

/// <summary>Two pirates, a kettle of tar, and what they have filled already.</summary>
public sealed class TarKitchen
{
    static readonly Act Stirs = new([.. Enumerable.Range(0, 9).Select(static i => new Moment(0.24f * i, Stirring(MathF.Sin(MathF.PI * i / 4), MathF.Cos(MathF.PI * i / 4))))]) { Loops = true };

    /// <summary>Under the cliff, so that whoever comes along the beach sees who stands at it.</summary>
    static readonly Spot kettle = (TarPits.Middle with { Yaw = 0 }).Moved(0, -1.5f);

    public TarKitchen()
    {
        Fight = PirateDuels.TarBoiler.FoundAt(Stirs).Roaming("tar pits", TarPits.Middle.OnGround(), yaw: 0, MonsterSpawner.SpawnDifficulty.medium);
        // On the other side his friend would stand in the fire.
        Fight.Get<MonsterSpawner>()!.forceLeftMinion = true;
        Friend = new("His friend", kettle.Moved(-1.5f, -0.1f).OnGround(), yaw: 90, scale: new(1.2f))
        {
            new ModelView(Deckhands.Figure), new Animator { States = new AnimatorStates().With(DeckhandMoves.All), Begins = DeckhandMoves.Wait.Name },
        };
        Fire = new("Tar kettle") { Campfire.Create(kettle.OnGround()), Placing.Thing(PirateThings.TarKettle, kettle) };
        Buckets = new("Buckets of tar") { Filled.Select(static spot => Placing.Thing(SeaFinds.TarBucket, spot)) };
    }

    /// <summary>Where buckets stand: between the tent and the barrels, out of the way of whoever fights, and of whoever watches him.</summary>
    public static IEnumerable<Spot> Filled => from i in Enumerable.Range(0, 6) select TarPits.Edge(36 + i * 6, i % 2 * 0.9f);

    public SceneObject Fight { get; }
    public SceneObject Friend { get; }
    public SceneObject Fire { get; }
    /// <summary>To look at. Those that can be taken are put in their place when nobody guards them any more.</summary>
    public SceneObject Buckets { get; }

    static Posture Stirring(float x, float y) => Fencing(0, 0, 0) with
    {
        Trunk = [(12 + 4 * y, 5 * x, 0), (10 + 3 * y, 6 * x, 0), (6, 4 * x, 0)],
        Head = [(2, -4 * x, 0), (4, -6 * x, 4 * x)],
        ArmL = [(-40 - 8 * y, 30 - 8 * x, 0), -62 + 10 * y],
        ArmR = [(-46 - 8 * y, -18 - 12 * x, 0), -40 + 14 * y, (70, 0, 0)],
        Face = Smug,
    };
}
