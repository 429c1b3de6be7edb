namespace Engine;

/// <summary>Turns its object so that the main camera sees it from the front.</summary>
[Order(1100)]
public sealed class Billboard : Component
{
    protected internal override void EachFrameLast()
    {
        if (Camera.Main is { } camera) Owner.Rotation = camera.Owner.Rotation;
    }
}
