using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A rope from waist to waist, so that nobody can get lost.</summary>
sealed class Lifeline : Component
{
    const float Waist = 0.9f, Slack = 0.14f, Longest = 9;

    /// <summary>What nobody has tied to anything yet.</summary>
    public static readonly Sculpt Coil = new("line-coil", cell: 0.012f, triangles: 900, static s =>
    {
        for (var i = 0; i < 4; i++) s.Ring("root", new(i % 2 * 0.03f, 0.03f + i * 0.05f, i % 3 * 0.02f), 0.24f - 0.012f * i, 0.03f, 0xE4CC9C).Hard();
    });

    readonly LineView rope = new() { Points = [.. new Vector3[10]], Colour = 0xE4CC9C };
    readonly Func<SceneObject?> one, other;
    /// <summary>How high its other end is.</summary>
    float end = Waist;

    Lifeline(Func<SceneObject?> one, Func<SceneObject?> other, float width) => (this.one, this.other, rope.Width) = (one, other, width);

    public static SceneObject Between(Func<SceneObject?> one, Func<SceneObject?> other, float width = 0.04f)
    {
        var line = new Lifeline(one, other, width);
        return new("Lifeline") { line, line.rope };
    }

    /// <summary>Round one waist only; the rest of it lies on the ground.</summary>
    public static SceneObject Loose(Func<SceneObject?> one, Spot rest)
    {
        var coil = Placing.Thing(Coil, rest);
        var line = Between(one, () => coil);
        line.Get<Lifeline>()!.end = 0.1f;
        return new("Loose line", active: false) { line, coil };
    }

    /// <summary>Between Ysolde and the hero, wherever they go. Nobody fights with a line round his waist.</summary>
    public static SceneObject OnLand(float width = 0.04f) =>
        ToTheHero(static () => Attention.IsOn(Sight.Fight) ? null : WorldGame.IfAny?.YsoldeNPC?.Owner, width);

    public static SceneObject ToTheHero(Func<SceneObject?> one, float width = 0.04f) => Between(one, static () => WorldGame.IfWorld?.Player.Owner, width);

    protected override void WhenEnabled() => EachFrameLast();

    protected override void EachFrameLast()
    {
        var (from, to) = (one()?.Position ?? default, other()?.Position ?? default);
        var far = Vector3.Distance(from, to);
        rope.Enabled = one() != null && other() != null && far < Longest;
        for (var i = 0; i < rope.Points.Count; i++)
        {
            var share = i / (rope.Points.Count - 1f);
            rope.Points[i] = Vector3.Lerp(from, to, share) + (float.Lerp(Waist, end, share) - 4 * Slack * far * share * (1 - share)) * Vector3.UnitY;
        }
    }
}
