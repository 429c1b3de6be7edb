namespace Engine;

/// <summary>A state that plays, and how far it is.</summary>
public readonly struct Playing
{
    readonly AnimatorState? state;

    internal Playing(Playhead head) => (state, Progress) = (head.State, (float)head.Progress);

    public string Name => state?.Name ?? "";
    /// <summary>The number that stands for the state, 0 if there is none.</summary>
    public int Id => state?.Id ?? 0;
    /// <summary>0 at the start and 1 at the end of one play; it goes on above 1 while the clip loops or holds its last pose.</summary>
    public float Progress { get; }
    public bool Loops => state is { Loops: true };

    public bool Is(StateId id) => state != null && Id == id.Number;
}
