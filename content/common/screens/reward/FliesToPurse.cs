using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>When it is switched on, its children scatter and fly one after another to where such things are counted.</summary>
public sealed class FliesToPurse : Component
{
    const float Flight = 0.5f, Spread = 0.2f, Scatter = 1.9f, GoldenAngle = 2.4f;

    public Func<UIStatusBar, Component?>? Counter;

    float time;

    protected override void WhenEnabled() => Show(time = 0);
    protected override void EachFrame() => Show(time += Time.Delta);

    void Show(float now)
    {
        var counter = WorldGame.IfAny?.HUD.TopStatusBar is { IsOn: true } bar ? Counter?.Invoke(bar) : null;
        var goal = counter == null ? default : Owner.PointToLocal(counter.Owner.Position) with { Z = 0 };
        for (var i = 0; i < Owner.Children.Count; i++)
        {
            var share = (now - Spread * i / Owner.Children.Count) / Flight;
            var aside = new Vector3(MathF.Sin(i * GoldenAngle), MathF.Cos(i * GoldenAngle), 0) * Scatter;
            Owner.Children[i].SetActive(counter != null && share is > 0 and < 1);
            Owner.Children[i].LocalPosition = Vector3.Lerp(aside * share * (1 - share) * 2, goal, share * share * share);
        }
    }
}
