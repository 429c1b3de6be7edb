using Engine;

namespace Wyrmbinder;

/// <summary>A prop that holds the first pose of its clip until it is told to play.</summary>
public sealed class AnimatedObject : Component
{
    public string animName = "";
    public float animSpeed = 1;

    Animator animatorComp = null!;

    protected override void WhenCreated()
    {
        animatorComp = Owner.GetBelow<Animator>().Needed();
        animatorComp.Speed = 0;
    }

    protected override void WhenEnabled() => OnGoToStartState();

    public void OnGoToStartState()
    {
        Begin(speed: 0);
        animatorComp.Evaluate();
    }

    public void OnPlayAnimation() => Begin(animSpeed);

    void Begin(float speed)
    {
        if (animatorComp == null) return;
        (animatorComp.Enabled, animatorComp.Speed) = (true, speed);
        animatorComp.Play(animName, at: 0);
    }
}
