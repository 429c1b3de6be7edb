namespace Engine;

/// <summary>What holds for every foot, in a clip and in a fight. Lengths are those of a grown man: see <see cref="Leg"/>.</summary>
static class Feet
{
    /// <summary>A foot this low is on the ground.</summary>
    public const float Touches = 0.03f;
    /// <summary>One that is higher is in the air. In between it is as it is meant.</summary>
    public const float Hangs = 0.2f;
    /// <summary>So many seconds a foot stands at least, or is on its way.</summary>
    public const float Quickest = 0.13f;
    /// <summary>So far a leg may be pulled, as a part of what it reaches, before its foot leaves the ground.</summary>
    public const float Stretches = 1.05f;
    /// <summary>A step rises by so much of its length.</summary>
    public const float Arches = 0.1f;
}
