namespace Engine;

/// <summary>
/// The steps of a figure in all clips that the workshop has seen it in, so that none has to be planned while the game runs.
/// </summary>
sealed class StepBook
{
    readonly Dictionary<ulong, Steps> known = [];

    public Steps? Find(Clip clip) => known.GetValueOrDefault(clip.Mark);

    public void Read(BinaryReader from)
    {
        for (var left = from.ReadInt32(); left > 0; left--) known[from.ReadUInt64()] = Steps.Read(from);
    }

    public static void Write(Skeleton figure, IEnumerable<Clip> clips, BinaryWriter to)
    {
        (Clip Clip, Steps Steps)[] planned =
            [.. from clip in clips let steps = figure.Bake(clip).Steps where steps != null select (clip, steps)];
        to.Write(planned.Length);
        foreach (var (clip, steps) in planned)
        {
            to.Write(clip.Mark);
            steps.Write(to);
        }
    }
}
