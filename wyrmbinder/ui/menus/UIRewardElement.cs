using Engine;

namespace Wyrmbinder;

/// <summary>
/// A circle with something in it that the player takes by a tap. Until then it bounces now and then, so that he does. It goes
/// by the clock of the interface.
/// </summary>
public sealed class UIRewardElement : Component
{
    const float FadesIn = 0.5f;

    public SpriteView? circle, Icon, glow, raysRndr;
    public UIBitmapTextField tfNumber = null!;
    /// <summary>Its child "Circle" plays the clips.</summary>
    public UIButton collectButton = null!;
    public Particles collectFX = null!;
    public string collectSound = "";
    public string[] bounceNames = ["RewardCirclesAnim", "RewardCircleAnimSingle"];

    ClipPlayer elemAnim = null!;
    float alpha = 1, raysZRotation, nextAnimTime;

    public bool tapped { get; private set; } = true;
    /// <summary>It was taken, and nothing of it is to be seen any more.</summary>
    public bool animFinished { get; private set; } = true;

    static TimeSource Clock => UIManager.Instance.UITimeSource;

    public void OnTap()
    {
        if (tapped) return;
        tapped = true;
        elemAnim.Replay(bounceNames[0]);
        collectFX.Owner.SetActive(true);
        collectFX.Play();
        if (collectSound != "") GameAudioManager.Instance.PlaySound(collectSound, collectSound.Contains("fragment") ? 0.8f : 1);
    }

    protected override void WhenCreated()
    {
        elemAnim = collectButton.Owner.Need<ClipPlayer>("Circle");
        if (Icon != null) collectFX.SortingOrder = Icon.SortingOrder + 1;
    }

    protected override void WhenEnabled()
    {
        collectFX.Owner.SetActive(false);
        // A pause may have caught it in the middle of a bounce.
        elemAnim.Sample();
        (tapped, animFinished) = (false, false);
        nextAnimTime = Clock.TotalTime + Chance.Range(0f, 5f);
        Fade(1);
    }

    protected override void EachFrame()
    {
        var clock = Clock;
        raysZRotation += 15 * clock.DeltaTime;
        raysRndr?.Owner.LocalAngles = new(0, 0, raysZRotation);
        if (!tapped)
        {
            if (clock.TotalTime >= nextAnimTime) Bounce(clock.TotalTime);
            return;
        }
        if (alpha > 0) Fade(MathF.Max(0, alpha - clock.DeltaTime / FadesIn));
        animFinished = alpha == 0 && !collectFX.IsPlaying;
    }

    void Bounce(float now)
    {
        nextAnimTime = now + Chance.Range(0f, 4f);
        elemAnim.Replay(bounceNames[Chance.Range(0, bounceNames.Length)]);
    }

    void Fade(float to)
    {
        alpha = to;
        foreach (var part in (ReadOnlySpan<SpriteView?>)[Icon, circle, glow, raysRndr])
            part?.Colour = part.Colour.WithAlpha(to);
        tfNumber.color = tfNumber.color.WithAlpha(to);
        tfNumber.ApplyParameters();
    }
}
