/*
 * Shapes a chain and its two posts, and hangs the chain either still or falling. Hung and Falling
 * both go through Create, which puts the model into a child named "Chain"; the clip moves that
 * child by its name, while the outer object stays where it is.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>The pirates have closed Tobric's slip with a chain between two posts.</summary>
public static class HarbourChain
{
    /// <summary>
    /// Only the posts use this. The chain reaches 7 * 0.66 = 4.62 to each side by its own numbers,
    /// so change them together.
    /// </summary>
    const float Half = 5;

    public static readonly Sculpt Posts = new("harbour-posts", cell: 0.05f, triangles: 300, s => s.BothSides((_, x) =>
    {
        s.Limb("root", new(x * Half, -2.4f, 0), new(x * Half, 2, 0), 0.34f, 0.28f, 0x6E4A2E).Hard();
        s.Ring("root", new(x * Half, 1.4f, 0), 0.32f, 0.07f, 0x4A5060).Hard().Shining(0.5f);
    }));

    public static readonly Sculpt Chain = new("harbour-chain", cell: 0.035f, triangles: 900, s =>
    {
        for (var i = 0; i < 15; i++)
        {
            // Link 7 is the middle, at height 0.35. Squaring the distance makes the chain sag: the
            // end links hang at 1.35, just below the rings at 1.4.
            var (x, next) = ((i - 7) * 0.66f, MathF.Abs(i - 7) / 7f);
            s.Ring("root", new(x, 0.35f + next * next, 0), 0.24f, 0.075f, 0x586070).Squashed(1.5f, 1, 1).Turned(i % 2 * 90, 0, x * 3).Hard().Shining(0.5f);
        }
    });

    static readonly ObjectClip falling = new("falling", length: 1.6f)
    {
        ["Chain"] = { Position = { { 0, default }, { 0.25f, Up(0.12f) }, { 1.4f, Up(-2.2f), Ease.In } } },
    };

    public static SceneObject Hung(Spot spot) => Create("staticChain", spot);

    /// <summary>It falls as soon as it appears.</summary>
    public static SceneObject Falling(Spot spot)
    {
        var chain = Create("animatedChain", spot);
        chain.Add(new ClipPlayer(falling) { StartsByItself = true });
        return chain;
    }

    static SceneObject Create(string name, Spot spot) =>
        new(name, spot.On(Floor.Level(0)).OnGround(), spot.Yaw) { new SceneObject("Chain") { new ModelView(Chain) } };
}
