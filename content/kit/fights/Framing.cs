using System.Numerics;

namespace Content;

/// <summary>How far apart two fight, and how that is filmed. The hero stands at the origin, and looks along z.</summary>
/// <remarks>The camera stands well to his right: he hides nobody, even when he lunges.</remarks>
public sealed record Framing(float Apart, Vector3 From, Vector3 To, float FieldOfView = 45)
{
    /// <summary>For an enemy of about the hero's size.</summary>
    public static readonly Framing Close = new(Apart: 2.8f, From: new(3.5f, 2.1f, -2), To: new(0, 1.1f, 1.3f));

    /// <summary>For one who is long, or rears up.</summary>
    public static readonly Framing Roomy = new(Apart: 3.3f, From: new(3.2f, 2.15f, -2.6f), To: new(0, 1.15f, 1.45f));

    /// <summary>With room for fists that are raised five metres high.</summary>
    public static readonly Framing Towering = new(Apart: 3.5f, From: new(3.3f, 1.9f, -3.5f), To: new(0, 1.95f, 1.8f), FieldOfView: 52);
}
