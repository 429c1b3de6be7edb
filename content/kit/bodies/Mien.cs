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

    static readonly string[] hidden = ["set", "grief", "shout", "heavyLids", "lids", "lashes", "laughingLashes"];

    public static readonly (string, Bend)[] Friendly = Of(frown: 0, "smile"), Keen = Of(frown: 12, "set"), Fierce = Of(frown: 22, "shout"), Angry = Of(frown: 24, "set");
    public static readonly (string, Bend)[] Cheerful = Of(frown: -9, "smile", "shout"), Glad = Of(frown: -10, "smile", "shout", "lids", "laughingLashes");
    public static readonly (string, Bend)[] Worried = Of(frown: -22, "set"), Grave = Of(frown: -22, "grief", "heavyLids");
    public static readonly (string, Bend)[] Pained = Of(frown: -14, "shout", "lids", "lashes"), Senseless = Of(frown: -8, "set", "lids", "lashes");

    /// <summary>The bones of a face whose brows end so far from its middle, at that height. The smile belongs on "smile".</summary>
    public static void Bones(Sculptor s, Vector3 browsEnd, float mouth)
    {
        s.BothSides((side, x) => s.Bone("brow" + side, "head", browsEnd with { X = x * browsEnd.X }));
        foreach (var bone in (string[])["smile", .. hidden]) s.Bone(bone, "head", new(0, mouth + Hangs, browsEnd.Z));
    }

    /// <summary>What is not seen on the face at ease: lips that are set or drawn down, an open mouth, and lids that are half shut, shut, or laugh.</summary>
    public static void Features(Sculptor s, Vector3 eye, float eyeSize, float mouth, Colour skin, Colour lips)
    {
        var (corner, lip) = (Face.OnFace(s, 0.032f, mouth - 0.003f), Face.OnFace(s, 0, mouth + 0.002f));
        Vector3[] eyes = [Face.OnFace(s, -eye.X, eye.Y), Face.OnFace(s, eye.X, eye.Y)];
        var hinge = new Vector3(0, mouth + Hangs, eye.Z);
        foreach (var bone in hidden) s.AtEase(bone, Slide(SculptedAhead + Hidden), 0, 0);

        Lips("set", corner, lip);
        Lips("grief", corner - Vector3.UnitY * 0.005f, lip);
        s.Detail(0.004f, () => s.Ball("shout", Ahead(lip + new Vector3(0, -0.004f, -0.016f)), 0.042f, 0x4A1418)
            .Squashed(1, 0.68f, 0.55f).Hard());
        s.Detail(0.003f, () => s.Ball("shout", Ahead(lip + new Vector3(0, 0.011f, -0.005f)), 0.028f, 0xFBF7F0).Squashed(1, 0.3f, 0.48f).Hard());
        foreach (var front in eyes)
        {
            var (middle, x) = (front - Vector3.UnitZ * eyeSize * 0.62f, MathF.Sign(front.X));
            // Wider than those that the face has at ease, which they cover.
            Face.Lid(s, "heavyLids", Ahead(middle), x, eyeSize * 1.06f, skin, lid: 0.43f);
            s.Detail(0.006f, () => s.Ball("lids", Ahead(middle), eyeSize * 1.22f, skin).Squashed(0.97f, 1.03f, 0.7f).Turned(0, x * 14, 0).Hard());
            Lashes("lashes", ends: -0.1f, bend: -0.75f);
            Lashes("laughingLashes", ends: -0.3f, bend: 0.9f);

            void Lashes(string bone, float ends, float bend) => s.Detail(0.003f, () =>
                s.Strand(bone, Lash(-0.85f, ends, 0.74f), Lash(0, bend, 1.12f), Lash(0.95f, ends, 0.3f), 0.005f, 0.004f, 0x17131A).Hard());
            Vector3 Lash(float outward, float up, float forward) => Ahead(middle + new Vector3(x * outward, up, forward) * eyeSize);
        }

        void Lips(string bone, Vector3 corner, Vector3 middle) => s.Detail(0.004f, () =>
            s.Strand(bone, Ahead(corner with { X = -corner.X }), Ahead(middle * 2 - corner with { X = 0 }), Ahead(corner), 0.006f, 0.006f, lips).Hard());

        Vector3 Ahead(Vector3 point) => hinge + Vector3.Transform(point - hinge, Angles.Rotation(Slide(-SculptedAhead), 0));
    }

    static (string, Bend)[] Of(float frown, params string[] shown) =>
    [
        // Foreheads bulge between the brows.
        ("browL", (0, -0.2f * MathF.Max(frown, 0), -frown)),
        ("browR", (0, 0.2f * MathF.Max(frown, 0), frown)),
        ("smile", Slide(shown.Contains("smile") ? 0 : Hidden)),
        .. hidden.Select(bone => (bone, (Bend)Slide(shown.Contains(bone) ? -Hidden : 0))),
    ];

    static float Slide(float metresInward) => float.RadiansToDegrees(metresInward / Hangs);
}
