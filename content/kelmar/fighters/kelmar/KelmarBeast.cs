using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.MonsterSpawner;

namespace Content.Kelmar;

/// <summary>The great beast of the sea: a neck, a frill, and coils far out in the water.</summary>
public static class KelmarBeast
{
    public static readonly Sculpt Figure = new("kelmar-beast", cell: 0.045f, triangles: 5600, KelmarFigure.Describe);
    public static readonly Portrait Icon =
        new("kelmar-icon", Figure) { Middle = new(0, 3.3f, 0.5f), Height = 2.9f, Yaw = 28, ShownAt = 80, IsInRing = true };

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
        Wears = Swims + WearsTheRing,
        Traits = static () => [Temper.Of(Counters, takes: 2)],
    };

    /// <summary>As he is once he has slept.</summary>
    public static readonly Fighter WithoutRing = Fighter with { Wears = Swims };

    /// <summary>
    /// He comes to see who is splashing. It is to be put where he rises: the hero stands 3.9 m before that in the shallows, looking
    /// out to sea, and behind it the water has to be deep for the <see cref="Chase"/>.
    /// </summary>
    public static SceneObject First(Vector3 at = default, float yaw = 0) => KelmarDuels.First.Once("kelmar 1", at, yaw, SpawnDifficulty.easy);

    /// <summary>On Tobric's boat, which breaks. The <see cref="Shipwreck"/> tells the story so. Its gate belongs on the <see cref="Deck"/>.</summary>
    public static SceneObject Voyage(Vector3 at = default, float yaw = 0)
    {
        var spawner = KelmarDuels.Second.Roaming("kelmar 2", at, yaw, SpawnDifficulty.hard);
        spawner.Name = "MonsterSpawn(kelmar2)";
        return spawner;
    }

    /// <summary>On Reefgrin's boat.</summary>
    /// <param name="ends">How he gives in, if the story has more to say about that.</param>
    public static SceneObject Last(Vector3 at = default, float yaw = 0, Func<Battlefield, Cutscene>? ends = null)
    {
        var rounds = KelmarDuels.Last.Rounds;
        return (KelmarDuels.Last with { Rounds = [.. rounds[..^1], rounds[^1] with { Ends = ends ?? rounds[^1].Ends }] }).Once("kelmar 4", at, yaw, SpawnDifficulty.nightmare);
    }

    /// <summary>Where the hero stands on board of a battle at that place.</summary>
    public static Vector3 Deck(Vector3 battle, float yaw) => battle + Vector3.Transform(new(0, 0.3f, -Fighter.Framing.Apart), Angles.Turn(yaw));

    static Action<SceneObject> Swims => static body =>
    {
        Coils.PutOn(body);
        body.Add(new SceneObject("Wake") { new Afloat(), Spray.Place("Foam", Spray.Foam(0.55f, rate: 20)) });
    };

    static Action<SceneObject> WearsTheRing => static body => WyrmRing.PutOn(body, "head", new(0.35f, 0.82f, 0.12f), new(-14, 0, -26));
}
