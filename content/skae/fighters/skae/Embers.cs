/*
 * Fades tint, flames and lamps together after OnDim, and restores them at once on OnRespawnBattle.
 */
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Lets Skae's fire go out, and kindles it again for a rematch.</summary>
public sealed class Embers : Component
{
    const float Dims = 1.5f;

    ModelView[] views = [];
    Particles[] flames = [];
    Lamp[] lamps = [];

    /// <summary>
    /// Gathered once, inactive ones too, so that the cracked ring is dimmed as well. What is added
    /// later is missed.
    /// </summary>
    protected override void WhenCreated() =>
        (views, flames, lamps) = (All<ModelView>(), [.. All<Particles>().Where(static one => one.Owner.Name == Ablaze.Flames)], All<Lamp>());

    public void OnDim() => Start(Dim());

    void OnRespawnBattle() => Shine(1);

    IEnumerator<Wait> Dim()
    {
        for (var left = 1f; left > 0; left -= TimeManager.deltaTime / Dims)
        {
            Shine(left);
            yield return Wait.Frame;
        }
        // The loop stops before it shows 0.
        Shine(0);
    }

    T[] All<T>() where T : Component => [.. Owner.GetAllBelow<T>(inactiveToo: true)];

    /// <summary>
    /// In a fade of 1.5, flames stop at about 0.75 and lamps at 1.05.
    /// </summary>
    void Shine(float share)
    {
        foreach (var view in views) view.Tint = Colour.Mix(0x8A8490, Colour.White, share);
        foreach (var flame in flames) flame.Emits = share > 0.5f;
        foreach (var lamp in lamps) lamp.Enabled = share > 0.3f;
    }
}
