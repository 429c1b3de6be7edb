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
    /// <summary>While he waits, he blocks one blow in so many, 3 at the most often; 0 for none.</summary>
    public int BlocksOneIn { get; init; } = 3;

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

    internal SliceData ToSlice(Battlefield field, float toughness, bool isHard) => new()
    {
        beastMaxHealth = Health * toughness, beastMaxStun = Poise, randomBlocks = BlocksOneIn - 2, endSliceCutscene = Ends(field),
        newSequenceDelayMin = Pause.Least, newSequenceDelayMax = Pause.Most, moveGroupDelayMin = Breath.Least, moveGroupDelayMax = Breath.Most,
        MoveSequences = Numbered(isHard ? [.. Sequences, .. WhenHard] : Sequences), shuffleMoveSequences = !KeepsOrder,
    };
}
