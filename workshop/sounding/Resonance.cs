namespace Workshop;

/// <summary>A pitch at which a sound sounds louder, as a mouth or a hollow body makes it.</summary>
/// <param name="Sharpness">1 is a wide hill, 10 nearly a whistle.</param>
public sealed record Resonance(Curve Pitch, float Sharpness, float Loudness = 1);
