using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Has the model of its object switched off whenever the <see cref="CullingFixCamera"/>, if there is one, can't see its box.
/// </summary>
public sealed class CullingFix : IntrusiveListNode<CullingFix>
{
    ModelView meshRenderer = null!;

    public (Vector3 Centre, Vector3 Half) GetMeshBounds()
    {
        var (min, max) = meshRenderer.Bounds;
        return ((min + max) / 2, (max - min) / 2);
    }

    public void SetVisibility(bool visible) => meshRenderer.Enabled = visible;

    protected override void WhenCreated() => meshRenderer = Need<ModelView>();
    protected override void WhenEnabled() => CullingFixCamera.IfAny?.AddRenderer(this);
    protected override void WhenDisabled() => CullingFixCamera.IfAny?.RemoveRenderer(this);
}
