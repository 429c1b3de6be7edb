/*
 * Describes small flat pictures, such as a medal and a cloud, as shapes set out by a Sculptor.
 * Each public field holds a Portrait made by Sign, which gives them all the same size and flat
 * look, so a change there touches every sign.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>The signs of what is around the game, seen from the front as the <see cref="Icons"/>.</summary>
public static class ServiceSigns
{
    /// <summary>
    /// Static fields are set from top to bottom, so this has to stand above the signs that use it.
    /// </summary>
    static readonly Colour cream = 0xF4E9CF;

    /// <summary>For a deed: a gold piece with a star, on a red ribbon.</summary>
    public static readonly Portrait Medal = Sign("deed-medal", static s =>
    {
        Vector3 middle = new(0, 0.26f, 0);
        foreach (var side in (float[])[-1, 1])
            s.Box("root", new(0.26f * side, -0.44f, 0.1f), new(0.18f, 0.42f, 0.04f), 0.02f, 0xC8382E).Turned(0, 0, 18 * side).Hard();
        s.Ball("root", middle, 0.6f, 0xD8941E).Squashed(1, 1, 0.2f).Hard().Shining(0.6f);
        s.Ring("root", middle, 0.58f, 0.09f, 0xF6C84E).Turned(90, 0, 0).Hard().Shining(0.8f);
        // Five limbs go out from the middle, each thinning from 0.18 to 0.035. They reach 0.42,
        // inside the ring's 0.58, and their negative Z lifts them off the disc towards the viewer.
        for (var i = 0; i < 5; i++)
            s.Limb("root", middle with { Z = -0.08f }, middle + new Vector3(Way(i, 5) * 0.42f, -0.1f), 0.18f, 0.035f, 0xFFF0B0).Hard().Shining(0.6f);
    });

    /// <summary>There is more.</summary>
    public static readonly Portrait Dots = Sign("dots", static s =>
    {
        foreach (var x in (float[])[-0.56f, 0, 0.56f]) s.Ball("root", new(x, 0, 0), 0.2f, cream).Hard();
    });

    public static readonly Portrait Question = Sign("question", static s =>
    {
        Vector3[] hook =
        [
            new(-0.34f, 0.36f, 0), new(-0.2f, 0.6f, 0), new(0.12f, 0.64f, 0), new(0.34f, 0.42f, 0),
            new(0.26f, 0.16f, 0), new(0, -0.04f, 0), new(0, -0.2f, 0),
        ];
        // Each point is joined to the next, so seven points give six limbs. Equal thickness at
        // both ends keeps the joints even.
        foreach (var (from, to) in hook.Zip(hook.Skip(1))) s.Limb("root", from, to, 0.14f, 0.14f, cream).Hard();
        s.Ball("root", new(0, -0.62f, 0), 0.17f, cream).Hard();
    });

    public static readonly Portrait Cloud = Sign("cloud-sign", static s =>
    {
        s.Limb("root", new(-0.5f, -0.2f, 0), new(0.52f, -0.2f, 0), 0.28f, 0.28f, cream).Soft(0.06f);
        s.Ball("root", new(-0.18f, 0.16f, 0), 0.38f, cream).Soft(0.06f);
        s.Ball("root", new(0.28f, 0.08f, 0), 0.28f, cream).Soft(0.06f);
    });

    static Portrait Sign(string name, Action<Sculptor> describe) =>
        new(name, describe) { IsFlat = true, Height = 2, Pixels = (160, 160), ShownAt = 60 };
}
