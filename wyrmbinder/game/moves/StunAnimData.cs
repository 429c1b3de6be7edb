namespace Wyrmbinder;

/// <summary>How a beast reels when it is worn out, perhaps with a way into it and out of it.</summary>
public sealed class StunAnimData(string name) : MoveData(name, MoveTypes.Other)
{
    public string introAnimName { get; init => (field, AnimIntroInt) = (value, HashOf(value)); } = "";
    public string animName { get; init => (field, AnimInt) = (value, HashOf(value)); } = "";
    public string outroAnimName { get; init => (field, AnimOutroInt) = (value, HashOf(value)); } = "";

    public int AnimIntroInt { get; private init; }
    public int AnimInt { get; private init; }
    public int AnimOutroInt { get; private init; }

    public float introSpeed { get; init; } = 1;
    public float animSpeed { get; init; } = 1;
    public float outroAnimSpeed { get; init; } = 1;
}
