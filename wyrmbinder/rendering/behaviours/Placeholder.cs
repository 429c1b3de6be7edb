using Engine;

namespace Wyrmbinder;

/// <summary>The model of its object only shows the makers where something is. The player never sees it.</summary>
public sealed class Placeholder : Component
{
    protected override void WhenStarted()
    {
        var view = Need<ModelView>();
        view.Enabled = false;
        view.Destroy();
        Destroy();
    }
}
