using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Something that a fighter does, said once: it gives the rules their data and his body its animations. Its name is that of
/// the field it stands in, unless it is given one.
/// </summary>
public abstract record Move(string Name)
{
    public abstract MoveData Data { get; }

    /// <summary>The states that a body needs for it.</summary>
    public abstract IEnumerable<(string State, Clip Clip)> Clips { get; }

    /// <summary>What this one can lead to.</summary>
    public virtual IEnumerable<Move> AndItsAnswers => [this];

    protected static (string, Clip) Once(string state, Motion motion) => (state, Motion.Once(motion, state));
    protected static (string, Clip) Loop(string state, Motion motion) => (state, Motion.Loop(motion, state));
}
