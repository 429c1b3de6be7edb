namespace Content;

/// <summary>What helps against a blow. A beast faces the hero, so a blow of its right limb is evaded to the left.</summary>
public enum Answer
{
    /// <summary>Amber, on the hero's left. Who steps the way that the blow goes is hit a moment later.</summary>
    EvadeLeft,
    EvadeRight,
    /// <summary>Amber on his left too, until it is mirrored; but this blow comes straight, and forgives a step to the other.</summary>
    EvadeEither,
    /// <summary>Red.</summary>
    Shield,
}
