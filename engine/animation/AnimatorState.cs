namespace Engine;

/// <summary>
/// What a figure does while a state of its animator plays: a clip, or several of the same movement that a number blends.
/// </summary>
public sealed class AnimatorState
{
    public AnimatorState(Clip clip) => Clips = [clip];

    /// <param name="blend">A number from 0 to 1, set with <see cref="Animator.Set(string, float)"/>: 0 shows the first clip, 1 the last.</param>
    public AnimatorState(string blend, params Clip[] clips) => (Blend, Clips) = (blend, clips);

    public float Speed { get; init; } = 1;

    /// <summary>The state that follows at the end of the clip.</summary>
    public string? Then { get; init; }

    /// <summary>States that follow as soon as a switch is on: <c>On = { ["Running"] = "Pla_run" }</c></summary>
    public Dictionary<string, string> On { get; } = [];

    /// <summary>Seconds it takes to fade in when it follows by itself.</summary>
    public float FadeIn { get; init; } = 0.2f;

    internal Clip[] Clips { get; }
    internal string? Blend { get; }
    internal string Name { get; set; } = "";
    internal int Id { get; set; }

    internal float Length => MathF.Max(Clips[0].Length, 0.001f);
    internal bool Loops => Clips[0].Loops;

    public static implicit operator AnimatorState(Clip clip) => new(clip);
}
