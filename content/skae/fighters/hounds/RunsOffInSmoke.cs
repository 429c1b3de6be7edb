using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>When his chief has fallen a young hound runs away, and is gone in a puff before anybody talks about him.</summary>
sealed class RunsOffInSmoke : Component
{
    static readonly SceneObject puff = Flame.Hot.Blaze("Young hound leaves", size: 0.8f);

    protected override void WhenDisabled()
    {
        if (Attention.IsOn(Sight.Stage))
            Effects.AddCachedEffect(Owner.Position + PropKit.Up(0.7f), puff, 2, cache: true);
    }
}
