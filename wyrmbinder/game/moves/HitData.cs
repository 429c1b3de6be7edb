using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>How a fighter takes a blow: thrown back, held there for a moment, and up again.</summary>
public sealed class HitData(string name)
{
    public string name { get; } = name;
    public HitDirections hitDirection { get; init; }
    public HitTypes hitType { get; init; }

    public string startAnimName { get; init => (field, AnimStartInt) = (value, MoveData.HashOf(value)); } = "";
    public string returnAnimName { get; init => (field, AnimEndInt) = (value, MoveData.HashOf(value)); } = "";

    public int AnimStartInt { get; private init; }
    public int AnimEndInt { get; private init; }

    public float animStartSpeed { get; init; } = 1;
    public float animEndSpeed { get; init; } = 1;
    public float freezeTime { get; init; }

    public override string ToString() => name;
}
