using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A sign for the player. It isn't there beside those who act and talk.</summary>
public sealed class NotInScenes : Component
{
    protected override void EachFrame()
    {
        var isThere = !Attention.IsOn(Sight.Talk | Sight.Stage);
        Get<ModelView>()?.Enabled = isThere;
        Get<Particles>()?.Enabled = isThere;
    }
}
