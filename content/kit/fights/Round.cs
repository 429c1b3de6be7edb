using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A part of a duel, with a bar of health of its own. Its numbers are those of the medium difficulty.</summary>
public sealed record Round
{
    public required float Health { get; init; }
    /// <summary>Who steps aside of an amber blow takes 35 of it, and who catches a red one 20. Then he reels.</summary>
    public float Poise { get; init; } = 100;

    /// <summary>Seconds between two sequences, and between the moves of one.</summary>
    public Between Pause { get; init; } = (1.1f, 1.8f);
    public Between Breath { get; init; } = (0.55f, 1);
    /// <summary>While he waits, he blocks one blow in so many, 3 at the most often; 0 for none. Nobody can see that coming.</summary>
    public int BlocksOneIn { get; init; } = 6;
    /// <summary>
    /// Before one sequence in so many he waits behind his guard, and pays back whoever strikes at it: time to draw back for a heavy blow.
    /// 0 for none. Unless it is said, great beasts do so before each, and others before every second one.
    /// </summary>
    public int? GuardsOneIn { get; init; }
    /// <summary>For how many seconds. Nobody can hold a heavy blow for longer than 2.3.</summary>
    public Between GuardsFor { get; init; } = (1.1f, 1.6f);

    /// <summary>What he does, in an order that is drawn anew each time round.</summary>
    public required Move[][] Sequences { get; init; }
    /// <summary>What he adds to that from the hard difficulty on.</summary>
    public Move[][] WhenHard { get; init; } = [];
    public bool KeepsOrder { get; init; }

    public Func<Battlefield, Cutscene> Ends { get; init; } = Scripts.Falls;

    /// <summary>Sequences as the rules count them: what follows a blow without a way back has the same number.</summary>
    public static MoveSequence[] Numbered(params IEnumerable<Move[]> sequences) => [.. sequences.Select(static moves =>
    {
        var (sequence, number) = (new MoveSequence(), 0);
        foreach (var move in moves) sequence.Add(move is Blow { Return: null } ? number : number++, move.Data);
        return sequence;
    })];

    /// <summary>From one side and the other in turn, so that nobody knows what pays him back before he looks.</summary>
    IEnumerable<Move[]> Guarded(Fighter fighter, Move[][] sequences)
    {
        var (oneIn, guards) = (GuardsOneIn ?? (fighter.IsGreat ? 1 : 2), (fighter.Manner.Guard with { Lasts = GuardsFor }).Each);
        return sequences.Select((moves, i) =>
            oneIn == 0 || i % oneIn > 0 || moves is [Guard, ..] ? moves : [guards[i / oneIn % guards.Length], .. moves]);
    }

    internal SliceData ToSlice(Battlefield field, float toughness, bool isHard) => new()
    {
        beastMaxHealth = Health * toughness, beastMaxStun = Poise, randomBlocks = BlocksOneIn - 2, endSliceCutscene = Ends(field),
        newSequenceDelayMin = Pause.Least, newSequenceDelayMax = Pause.Most, moveGroupDelayMin = Breath.Least, moveGroupDelayMax = Breath.Most,
        MoveSequences = Numbered(Guarded(field.Fighter, isHard ? [.. Sequences, .. WhenHard] : Sequences)), shuffleMoveSequences = !KeepsOrder,
    };
}
