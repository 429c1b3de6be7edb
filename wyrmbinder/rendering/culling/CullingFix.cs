using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Has the model of its object switched off whenever the <see cref="CullingFixCamera"/> can't see its box.</summary>
public sealed class CullingFix : IntrusiveListNode<CullingFix>
{
    ModelView? meshRenderer;
    CullingFixCamera? camera;

    public (Vector3 Centre, Vector3 Half) GetMeshBounds()
    {
        var (min, max) = meshRenderer?.Bounds ?? (Owner.Position, Owner.Position);
        return ((min + max) / 2, (max - min) / 2);
    }

    public void SetVisibility(bool visible) => meshRenderer?.Enabled = visible;

    protected override void WhenCreated() => meshRenderer = Get<ModelView>();

    protected override void WhenEnabled()
    {
        camera = CullingFixCamera.IfAny;
        camera?.AddRenderer(this);
    }

    protected override void WhenDisabled() => camera?.RemoveRenderer(this);
}
