using Engine;
using static Content.Kelmar.BaseCamp;

namespace Content.Kelmar;

/// <summary>Tobric's boat while it is put together: five pieces of work, each of which leaves a piece of boat.</summary>
public sealed class BoatInTheMaking
{
    const float OnTheStocks = 0.5f;

    static readonly Spot keelsPlace = Slip.Moved(-4.4f, -1, 8);

    readonly SceneObject keel = Placing.Thing(TitanCrab.Keel, keelsPlace, TitanCrab.KeelSize), logs = new("Logs"),
        ribs = Piece(Hulls.TobricsRibs), planks = Piece(Hulls.TobricsPlanks), mast = Piece(Hulls.MastAlone), sail = Piece(Hulls.SailAlone);

    public BoatInTheMaking(Actor tobric)
    {
        Pieces = new("Boat in the making") { keel, logs, ribs, planks, mast, sail };
        SceneObject[] pile = [.. Pile];
        logs.Add(pile);
        PutsDownLogs = new(Crafts.Lifts, LogsPlace) { From = LogsPlace.Moved(-0.2f, -1.1f, -6), Leaves = pile };
        Jobs =
        [
            new(Crafts.Heaves, keelsPlace) { On = keel, From = keelsPlace.Moved(-1.9f, -0.4f, 90), Moves = [(keel, By: new(4.4f, 0.16f, 0.4f), Turned: new(0, -8, 0))], With = [tobric.Does(Crafts.Lifts.State)] },
            new(Crafts.Hammers, Side(-1.6f)) { From = Beside(-1.6f), Leaves = [ribs], Clears = [logs], With = [tobric.Does(Crafts.Hammers.State)] },
            new(Crafts.Pours, Side(0.4f)) { From = Beside(0.4f), Leaves = [planks], Clears = [keel, ribs], With = [tobric.Does(Crafts.Handles.State)] },
            new(Crafts.Hauls, Side(-0.4f)) { From = Beside(-0.4f), Leaves = [mast], With = [tobric.Does(Crafts.Heaves.State)] },
            new(Crafts.Ties, Side(0.8f)) { From = Beside(0.8f), Leaves = [sail], With = [tobric.Does(Crafts.Ties.State)] },
        ];
    }

    /// <summary>Tobric lends a hand, and gives advice.</summary>
    public static Spot Helper => Slip.Moved(-2.4f, -3.6f, 60);

    /// <summary>All of it, which is there until the boat is.</summary>
    public SceneObject Pieces { get; }
    /// <summary>Before all others: whoever has gathered them brings them here.</summary>
    public Job PutsDownLogs { get; }
    public Job[] Jobs { get; }

    static Spot LogsPlace => Slip.Moved(-5.1f, -4.7f);

    static IEnumerable<SceneObject> Pile =>
        from i in Enumerable.Range(0, 5) select Placing.Thing(SeaFinds.PalmLog, Slip.Moved(-5.6f + i % 3 * 0.5f, -4.6f - i / 3 * 0.2f, 84 + i * 5), 1, above: i / 3 * 0.3f);

    static Spot Side(float ahead) => Slip.Moved(-1.5f, ahead);
    static Spot Beside(float ahead) => Slip.Moved(-2.35f, ahead, 90);

    static SceneObject Piece(Workshop.Sculpt piece) => Placing.Thing(piece, Slip, above: OnTheStocks);
}
