using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A sign that isn't seen beside the faces of those who talk.</summary>
sealed class GoneInTalks : Component
{
    protected override void EachFrame() => Need<ModelView>().Enabled = DialogsManager.IfAny is not { IsInDialog: true };
}
