using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>The rod with its line, and the float.</summary>
public static class Tackle
{
    /// <summary>Seconds into "BobberSplash@". The fish nibbles first, and after a loss the button is free again by then.</summary>
    const float Bite = 1.9f;

    static readonly Colour cane = 0xC89A48, binding = 0x7A2E1E, brass = 0xE0A030, red = 0xE23A28, white = 0xFFF6E4;
    static readonly string[] joints = ["grip", "low", "mid", "top", "tip"];

    /// <summary>A cane along z, with its grip at the origin.</summary>
    public static readonly Sculpt RodModel = new("fishing-rod", cell: 0.007f, triangles: 700, s =>
    {
        foreach (var (i, joint) in joints.Index()) s.Bone(joint, i == 0 ? null : joints[i - 1], new(0, 0, i * 0.5f));
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (0.022f - i * 0.003f, 0.019f - i * 0.003f);
            s.Limb(joints[i], new(0, 0, i * 0.5f), new(0, 0, i * 0.5f + 0.5f), from, to, cane).Hard().Shining(0.3f);
            s.Limb(joints[i + 1], new(0, 0, i * 0.5f + 0.48f), new(0, 0, i * 0.5f + 0.51f), to + 0.007f, to + 0.007f, binding).Hard();
        }
        s.Limb("grip", new(0, 0, -0.3f), new(0, 0, 0.1f), 0.03f, 0.027f, binding).Hard();
        s.Ball("grip", new(0, -0.07f, 0.18f), 0.065f, brass).Squashed(0.5f, 1, 1).Hard().Shining();
    });

    public static readonly Sculpt FloatModel = new("fishing-float", cell: 0.01f, triangles: 300, s =>
    {
        s.Ball("root", Up(0.02f), 0.135f, white).Hard().Shining(0.5f);
        s.Limb("root", Up(0.1f), Up(0.16f), 0.125f, 0.085f, red).Hard().Shining(0.5f).Glowing(0.15f);
        s.Limb("root", Up(0.2f), Up(0.4f), 0.022f, 0.018f, white).Hard();
        s.Ball("root", Up(0.42f), 0.04f, 0xFFD838).Hard().Glowing(0.4f);
    });

    static readonly AnimatorStates rodMoves = new()
    {
        ["Rod_fishing_idle"] = Whipping("Hangs", seconds: 3, 2, 4),
        ["Rod_fishing_hurry"] = Whipping("Bows", seconds: 0.36f, 19, 26),
        ["Rod_fishing_left"] = Whipping("BowsRight", seconds: 0.26f, 22, 27, aside: 12),
        ["Rod_fishing_right"] = Whipping("BowsLeft", seconds: 0.26f, 22, 27, aside: -12),
        ["Rod_fishing_retrieve"] = new Clip("Springs", 1.4f) { Bent(0, 24), Bent(0.5f, 34), Bent(0.72f, -12), Bent(0.95f, 14), Bent(1.4f, 8) },
        ["Rod_fishing_reward"] = Whipping("Rests", seconds: 2, 0, 2),
    };

    static readonly ObjectClip splash = new("BobberSplash@", length: 2.9f)
    {
        ["BobberTip"] =
        {
            Position =
            {
                { 0, Up(0) }, { 0.9f, Up(0) }, { 1, Up(-0.05f) }, { 1.15f, Up(0) }, { 1.35f, Up(-0.06f) }, { 1.5f, Up(0) },
                { Bite - 0.05f, Up(0) }, { Bite + 0.08f, Up(-0.42f), Ease.Out }, { 2.55f, Up(-0.34f) }, { 2.75f, Up(0.08f) }, { 2.9f, Up(0) },
            },
        },
        Cues = { new(Bite, nameof(KelmarSpecificEvents.AddFishingWaterSplash)) },
    };

    // It is back on the water while the screen is black.
    static readonly ObjectClip jump = new("BobberJump@", length: 1.7f)
    {
        ["BobberTip"] =
        {
            Position =
            {
                { 0, Up(0) }, { 0.5f, Up(-0.25f) }, { 1.05f, new(0, 2.7f, -1.2f), Ease.Out }, { 1.62f, new(0, 2.2f, -3) }, { 1.64f, Up(0), Ease.Hold },
            },
        },
        Cues = { new(0.52f, nameof(KelmarSpecificEvents.AddWaterSplash)) },
    };

    public static SceneObject Rod()
    {
        var line = new LineView { Points = [.. new Vector3[12]], Width = 0.022f, Colour = 0xFFFBEA };
        return new("Rod")
        {
            new FishRope { Line = line },
            Cane(new("Line") { line }),
        };
    }

    /// <param name="atItsTip">Goes with it, however it bows.</param>
    internal static SceneObject Cane(SceneObject atItsTip, string? begins = null)
    {
        atItsTip.Add(new OnBone("tip"));
        return new("Cane") { new ModelView(RodModel), new Animator { States = rodMoves, Breathing = 0, Begins = begins }, atItsTip };
    }

    public static SceneObject Bobber(Vector3 at) => new("Bobber", at)
    {
        new FishingBobber(), new ClipPlayer(splash, jump), new SceneObject("BobberTip") { Shown(FloatModel) },
    };

    static Clip Whipping(string name, float seconds, float least, float most, float aside = 0) =>
        new(name, seconds, loops: true) { Bent(0, least, aside), Bent(seconds / 2, most, aside) };

    static Key Bent(float at, float degrees, float aside = 0) =>
        new(at) { ["low"] = new(degrees * 0.6f, aside, 0), ["mid"] = new(degrees, aside, 0), ["top"] = new(degrees * 1.2f, aside, 0) };
}
