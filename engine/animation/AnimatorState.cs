namespace Engine;

/// <summary>
/// What a figure does while a state of its animator plays: a clip, or several of the same movement that a number blends.
/// </summary>
public sealed class AnimatorState
{
    public AnimatorState(Clip clip) : this("", clip) { }

    /// <param name="blend">
    /// A number from 0 to 1, set with <see cref="Animator.Set(string, float)"/>: 0 shows the first clip, 1 the last.
    /// </param>
    public AnimatorState(string blend, params Clip[] clips)
    {
        Blend = blend;
        // The compiler can't see a table that is filled before the static fields with its clips are. The figure then
        // stands at ease for a second, so that whoever waits for the end of the state goes on.
        LacksClip = clips.Length == 0 || clips.Contains(null);
        Clips = LacksClip ? [new Clip("", 1)] : clips;
    }

    public float Speed { get; init; } = 1;

    /// <summary>The state that follows at the end of the clip.</summary>
    public string? Then { get; init; }

    /// <summary>States that follow as soon as a switch is on: <c>On = { ["Running"] = "Pla_run" }</c></summary>
    public Dictionary<string, string> On { get; } = [];

    /// <summary>Who comes from one of these states does something else first: <c>After = { ["Pla_run"] = "Pla_settle" }</c></summary>
    public Dictionary<string, string> After { get; } = [];

    /// <summary>Seconds it takes to fade in when it follows by itself.</summary>
    public float FadeIn { get; init; } = 0.2f;

    internal Clip[] Clips { get; }
    internal bool LacksClip { get; }
    internal string Blend { get; }
    internal string Name { get; private set; } = "";
    internal int Id { get; private set; }

    internal float Length => Clips[0].Length;
    internal bool Loops => Clips[0].Loops;

    internal AnimatorState Named(string name)
    {
        var named = (AnimatorState)MemberwiseClone();
        (named.Name, named.Id) = (name, new StateId(name).Number);
        return named;
    }

    public static implicit operator AnimatorState(Clip clip) => new(clip);
}
