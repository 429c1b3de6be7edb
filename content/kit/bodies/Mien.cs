using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>
/// What a face does in a <see cref="Posture"/>. Bones can only turn, so lids and mouths hang on long ones, and a small turn
/// slides them out of the head or into it.
/// </summary>
public static class Mien
{
    const float Hangs = 4, Hidden = 0.045f;
    // Sculpted well before the face, where they cast no shade on it and take none from it.
    const float SculptedAhead = 0.25f;

    public static readonly (string, Bend)[] Friendly = Of(frown: 0), Keen = Of(frown: 12, mouth: "set"), Fierce = Of(frown: 22, mouth: "shout");
    public static readonly (string, Bend)[] Glad = Of(frown: -7, mouth: "laugh"), Pained = Of(frown: -14, mouth: "shout", isShut: true);
    public static readonly (string, Bend)[] Cheerful = Of(frown: -9), Worried = Of(frown: -22, mouth: "set"), Angry = Of(frown: 24, mouth: "set");
    public static readonly (string, Bend)[] Senseless = Of(frown: -8, mouth: "set", isShut: true), Grave = Of(frown: -12, mouth: "set");

    /// <summary>The bones of a face whose brows end so far from its middle, at that height. The smile belongs on "smile".</summary>
    public static void Bones(Sculptor s, Vector3 browsEnd, float mouth)
    {
        s.BothSides((side, x) => s.Bone("brow" + side, "head", browsEnd with { X = x * browsEnd.X }));
        foreach (var bone in (string[])["smile", "set", "shout", "lids"]) s.Bone(bone, "head", new(0, mouth + Hangs, browsEnd.Z));
    }

    /// <summary>What is not seen on the face at ease: lips that are set, an open mouth, and shut eyes.</summary>
    public static void Features(Sculptor s, Vector3 eye, float eyeSize, float mouth, Colour skin, Colour lips)
    {
        var (corner, lip) = (On(0.032f, mouth - 0.003f), On(0, mouth + 0.002f));
        Vector3[] eyes = [On(-eye.X, eye.Y), On(eye.X, eye.Y)];
        var hinge = new Vector3(0, mouth + Hangs, eye.Z);
        foreach (var bone in (string[])["set", "shout", "lids"]) s.AtEase(bone, Slide(SculptedAhead + Hidden), 0, 0);

        s.Detail(0.004f, () => s.Strand("set", Ahead(corner with { X = -corner.X }), Ahead(lip * 2 - corner with { X = 0 }), Ahead(corner), 0.006f, 0.006f, lips).Hard());
        s.Detail(0.004f, () => s.Ball("shout", Ahead(lip + new Vector3(0, -0.004f, -0.016f)), 0.042f, 0x4A1418)
            .Squashed(1, 0.68f, 0.55f).Hard());
        s.Detail(0.003f, () => s.Ball("shout", Ahead(lip + new Vector3(0, 0.011f, -0.005f)), 0.028f, 0xFBF7F0).Squashed(1, 0.3f, 0.48f).Hard());
        foreach (var front in eyes)
        {
            var (middle, x) = (front - Vector3.UnitZ * eyeSize * 0.62f, MathF.Sign(front.X));
            s.Detail(0.006f, () => s.Ball("lids", Ahead(middle), eyeSize * 1.22f, skin)
                .Squashed(0.97f, 1.03f, 0.7f).Turned(0, x * 14, 0).Hard());
            s.Detail(0.003f, () => s.Strand("lids", Lash(-0.85f, -0.1f, 0.74f), Lash(0, -0.75f, 1.12f), Lash(0.95f, -0.1f, 0.3f), 0.005f, 0.004f, 0x17131A).Hard());

            Vector3 Lash(float outward, float up, float forward) => Ahead(middle + new Vector3(x * outward, up, forward) * eyeSize);
        }

        Vector3 On(float x, float y) => s.Touch(new(x, y, 2), -Vector3.UnitZ);
        Vector3 Ahead(Vector3 point) => hinge + Vector3.Transform(point - hinge, Angles.Rotation(Slide(-SculptedAhead), 0));
    }

    static (string, Bend)[] Of(float frown, string mouth = "smile", bool isShut = false) =>
    [
        // Foreheads bulge between the brows.
        ("browL", (0, -0.2f * MathF.Max(frown, 0), -frown)),
        ("browR", (0, 0.2f * MathF.Max(frown, 0), frown)),
        ("smile", Slide(mouth is "smile" or "laugh" ? 0 : Hidden)),
        ("set", Slide(mouth == "set" ? -Hidden : 0)),
        ("shout", Slide(mouth is "shout" or "laugh" ? -Hidden : 0)),
        ("lids", Slide(isShut ? -Hidden : 0)),
    ];

    static float Slide(float metresInward) => float.RadiansToDegrees(metresInward / Hangs);
}
