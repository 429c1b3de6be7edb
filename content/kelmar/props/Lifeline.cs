using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A rope from waist to waist, so that nobody can get lost.</summary>
sealed class Lifeline : Component
{
    const float Waist = 0.9f, Slack = 0.14f, Longest = 9;

    readonly LineView rope = new() { Points = [.. new Vector3[10]], Colour = 0xE4CC9C };
    readonly Func<SceneObject?> one, other;

    Lifeline(Func<SceneObject?> one, Func<SceneObject?> other, float width) => (this.one, this.other, rope.Width) = (one, other, width);

    public static SceneObject Between(Func<SceneObject?> one, Func<SceneObject?> other, float width = 0.04f)
    {
        var line = new Lifeline(one, other, width);
        return new("Lifeline") { line, line.rope };
    }

    public static SceneObject ToTheHero(Func<SceneObject?> one, float width = 0.04f) => Between(one, static () => WorldGame.IfWorld?.Player.Owner, width);

    protected override void WhenEnabled() => EachFrameLast();

    protected override void EachFrameLast()
    {
        if (one()?.Position is not { } from || other()?.Position is not { } to) return;
        var far = Vector3.Distance(from, to);
        rope.Enabled = far < Longest;
        for (var i = 0; i < rope.Points.Count; i++)
        {
            var share = i / (rope.Points.Count - 1f);
            rope.Points[i] = Vector3.Lerp(from, to, share) + (Waist - 4 * Slack * far * share * (1 - share)) * Vector3.UnitY;
        }
    }
}
