namespace Engine;

public enum CubeFace { PositiveX, NegativeX, PositiveY, NegativeY, PositiveZ, NegativeZ }

/// <summary>What is seen all around a point, on the six faces of a cube. A shader looks into it by direction.</summary>
public sealed class Cubemap : Texture
{
    public Cubemap(int size, bool hasAlpha = true, bool hasLevels = false) : base(size, size, hasAlpha, hasLevels) => Repeats = false;

    private protected override int Faces => 6;
    internal override int Kind => Gl.Cube;
}
