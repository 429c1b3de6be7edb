namespace Engine;

/// <summary>What the sun and a lamp have in common.</summary>
public abstract class Light : Component
{
    public Colour Colour { get; set; }
    public float Strength { get; set; }
}
