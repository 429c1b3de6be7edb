using static Wyrmbinder.Character;

namespace Wyrmbinder;

/// <summary>A block or an evade: a way in, a pose that is held, a way out.</summary>
public sealed class DefenseMoveData(string name, MoveData.MoveTypes moveType) : MoveData(name, moveType)
{
    public string startAnimName { get; init => (field, AnimStartInt) = (value, HashOf(value)); } = "";
    public string loopAnimName { get; init => (field, AnimLoopInt) = (value, HashOf(value)); } = "";
    public string endAnimName { get; init => (field, AnimEndInt) = (value, HashOf(value)); } = "";

    public int AnimStartInt { get; private init; }
    public int AnimLoopInt { get; private init; }
    public int AnimEndInt { get; private init; }

    public float animStartSpeed { get; init; } = 1;
    public float animLoopSpeed { get; init; } = 1;
    public float animEndSpeed { get; init; } = 1;

    /// <summary>A beast holds it for a while between these; the hero for as long as his button is down.</summary>
    public float minLoopDuration { get; init; }
    public float maxLoopDuration { get; init; }

    public EvadeDirections evadeDir { get; init; } = EvadeDirections.None;

    /// <summary>What a beast answers with if it is struck while it blocks.</summary>
    public MoveData? counterMoveData { get; init; }
}
