using Engine;

namespace Wyrmbinder;

/// <summary>A mosquito: an arrow that finds it is the end of it.</summary>
public abstract class HoveringPest : Hoverer
{
    public SceneObject? KillEffect;

    protected override void WhenStarted() => BeginToHover(Owner.Position);

    protected override void EachFrame()
    {
        if (Wander && !Dead) Hover();
    }

    public void OnHit()
    {
        if (Dead) return;
        Dead = true;
        GameAudioManager.Instance.PlaySoundWithPitch("mosquito_death", 1, Chance.Range(0.4f, 1.3f));
        Effects.AddCachedEffect(Owner.Position, KillEffect, 3, cache: false);
        Die();
        Owner.Destroy();
    }

    protected abstract void Die();
}
