using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content;

/// <summary>
/// What one sees of a beast's mind. While it winds up, amber burns on the side that will be safe, and red on both when only
/// the shield helps; while it reels, stars are over its head.
/// </summary>
public sealed class Telltales : Component
{
    static readonly Colour amber = 0xFF9410, red = 0xFF2A2A, gold = 0xFFC83C;

    Particles right = null!, left = null!, stars = null!;
    Character beast = null!;

    /// <param name="size">Of a hand, in metres.</param>
    public static Telltales On(SceneObject rightHand, SceneObject leftHand, SceneObject head, float size)
    {
        var signs = new Telltales
        {
            right = Fire(size), left = Fire(size),
            stars = new()
            {
                Emits = false, Rate = 16, From = Source.Ring(0.2f + 0.6f * size), Life = (0.4f, 0.7f), Size = (0.2f + 0.3f * size, 0.3f + 0.5f * size), Speck = Speck.Star, Spin = (-200, 200),
                Colour = gold, Glow = 0.1f, Hardness = 0.6f, FadeIn = 0.2f, Follows = true,
            },
        };
        rightHand.Add(new SceneObject("Telltale") { signs.right });
        leftHand.Add(new SceneObject("Telltale") { signs.left });
        head.Add(new SceneObject("Stars", at: new(0, 0.2f + 0.6f * size, 0), angles: new(-90, 0, 0)) { signs.stars });
        return signs;
    }

    /// <summary>A blow calls this as it is drawn back.</summary>
    public void OnWindUp()
    {
        var safe = beast.CurrentAttackMove?.correctEvade;
        right.Colour = left.Colour = (safe == EvadeDirections.None ? red : amber).WithAlpha(0.55f);
        // It faces the hero: its right is his left.
        (right.Emits, left.Emits) = (safe != EvadeDirections.Right, safe != EvadeDirections.Left);
    }

    protected override void WhenCreated() => beast = Get<Character>()!;

    protected override void EachFrame()
    {
        if (!beast.IsAttackingCharge) right.Emits = left.Emits = false;
        stars.Emits = beast.IsStunned;
    }

    static Particles Fire(float size) => new()
    {
        Emits = false, Rate = 40, From = Source.Ball(0.4f * size), Cone = 180, Speed = (0.2f * size, size), Life = (0.18f, 0.28f), Size = (1.6f * size, 2.6f * size), Growth = 0.6f,
        Glow = 0.2f, FadeIn = 0.2f, Follows = true,
    };
}
