namespace Wyrmbinder;

/// <summary>A single movement: how a fighter stands, or how he staggers when his blow is blocked.</summary>
public sealed class GenericAnimData(string name) : MoveData(name, MoveTypes.Other)
{
    public string animName { get; init => (field, AnimInt) = (value, HashOf(value)); } = "";
    public int AnimInt { get; private init; }
    public float animSpeed { get; init; } = 1;
}
