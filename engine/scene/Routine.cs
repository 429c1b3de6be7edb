namespace Engine;

/// <summary>Something that takes time, written as a method with <c>yield return</c>.</summary>
public sealed class Routine
{
    internal readonly Component Host;
    internal readonly IEnumerator<Wait> Steps;
    internal readonly string Name;
    internal Routine? NextOfHost;
    internal Wait Waits;
    internal float Due;
    internal long Since;
    internal bool Runs;

    internal Routine(Component host, IEnumerator<Wait> steps)
    {
        (Host, Steps) = (host, steps);
        // The compiler names the class of an iterator "<Method>d__7".
        var name = steps.GetType().Name;
        var end = name.IndexOf('>');
        Name = name.StartsWith('<') && end > 1 ? name[1..end] : name;
    }

    public bool IsDone { get; internal set; }

    public void Stop() => IsDone = true;
}
