using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>From where people are seen who talk wherever they happen to be.</summary>
/// <param name="Middle">Between their faces.</param>
readonly record struct TalkView(Vector3 Eye, Vector3 Middle)
{
    const float FaceHeight = 1.5f, HatBrim = 0.5f, HalfAFace = 0.2f;

    static readonly float[] someDegrees = [0, 22, -22], anyDegrees = [0, 25, -25, 50, -50, 75, -75];
    static readonly (float Round, float Nearer)[] shoulders = [(38, 0.9f), (55, 1), (22, 0.85f)];
    static readonly List<Collider> near = [];

    public static uint Opaque => Layers.Mask(WorldCamera.GroundLayer, Layers.Default);

    public float Yaw => Angles.Heading(Middle - Eye);

    /// <summary>Both in profile, from the side where the camera is already if there is room.</summary>
    public static TalkView? FromTheSide(Vector3 one, Vector3 other, Vector3 camera)
    {
        var (middle, across) = (FaceOf((one + other) / 2), other - one);
        var aside = Vector3.Cross(Vector3.UnitY, across);
        if (Vector3.Dot(aside, camera - middle) < 0) aside = -aside;
        var away = 2.4f + 0.5f * across.Length();
        return From(aside, away) ?? From(-aside, away) ?? From(aside, 0.8f * away) ?? From(-aside, 0.8f * away);

        TalkView? From(Vector3 side, float distance) => Find(middle, side, distance, someDegrees, FaceOf(one), FaceOf(other));
    }

    /// <summary>From this same side, but nearer to the listener, so that the speaker shows his face. No two lines need look alike.</summary>
    /// <param name="line">Any number. It chooses how far round.</param>
    public TalkView? PastTheShoulder(Vector3 speaker, Vector3 listener, int line)
    {
        var (side, back) = (Angles.Heading(Eye - Middle), Angles.Heading(listener - speaker));
        var (round, nearer) = shoulders[line % shoulders.Length];
        var way = Vector3.Transform(Vector3.UnitZ, Angles.Turn(side + MathF.CopySign(round, MathF.IEEERemainder(back - side, 360))));
        return Find(FaceOf(Vector3.Lerp(speaker, listener, 0.35f)), way, nearer * Vector3.Distance(Eye, Middle), someDegrees, FaceOf(speaker), FaceOf(listener));
    }

    /// <summary>From behind two people, who look at a third. Of what is free it is the view in which they stand furthest aside.</summary>
    public static TalkView? Between(Vector3 one, Vector3 other, Vector3 third)
    {
        var middle = FaceOf((one + other) / 2);
        // A great beast has much of a body around its face.
        var body = Vector3.Lerp(third, middle, 0.4f);
        var views =
            from away in (float[])[3.3f, 2.6f, 2]
            from turn in (float[])[0, 12, -12, 24, -24]
            let view = Find(middle, (middle - third) with { Y = 0 }, away, [turn], body)
            where view != null
            select view;
        return views.MaxBy(view => view is { Eye: var eye } ? MathF.Min(Aside(eye, one), Aside(eye, other)) : 0);

        float Aside(Vector3 eye, Vector3 who) => MathF.Abs(MathF.IEEERemainder(Angles.Heading(who - eye) - Angles.Heading(third - eye), 360));
    }

    /// <summary>One face, as somebody sees it who stands in that direction.</summary>
    public static TalkView? InTheFace(Vector3 speaker, Vector3 from, float height = FaceHeight)
    {
        var (face, direction) = (speaker + Vector3.UnitY * height, Vector3.Transform(from, Angles.Turn(20)));
        return From(2.7f) ?? From(1.9f) ?? From(1.3f);

        TalkView? From(float distance) => Find(face, direction, distance, anyDegrees, face);
    }

    /// <summary>In about that direction from the middle, where nothing hides a face or fills the picture.</summary>
    static TalkView? Find(Vector3 middle, Vector3 direction, float away, float[] turns, params ReadOnlySpan<Vector3> faces)
    {
        foreach (var turn in turns)
        {
            var eye = new Mark(middle, Angles.Heading(direction) + turn)[0, 0.1f, away];
            // Rocks bulge over what stops a body. From close up there is less to choose from.
            var isFree = IsRoom(eye, MathF.Min(0.6f, 0.25f * away));
            foreach (var face in faces) isFree = isFree && Sees(eye, face);
            if (isFree) return new(eye, middle);
        }
        return null;
    }

    // Nothing is met from inside, so each looks for what the other may stand in. A post before an eye is enough to hide a face.
    static bool Sees(Vector3 eye, Vector3 face) =>
        !Physics.IsBlocked(eye, face, Opaque) && !Physics.IsBlocked(face, eye, Opaque) && !IsSomebodyBetween(eye, face)
        && Physics.Sphere(eye, HalfAFace, face - eye, Vector3.Distance(eye, face) - 3 * HalfAFace, Opaque) is not { Collider.IsTrigger: false };

    /// <summary>One of those who are met on the way. One can walk through them, but not look.</summary>
    static bool IsSomebodyBetween(Vector3 eye, Vector3 face) => Scenes.FindAll<Talker>().Exists(one =>
    {
        // Past the shoulders of these two one may look.
        var breadth = one.Who is Dialog.DialogPortraitTypes.JORY or Dialog.DialogPortraitTypes.YSOLDE ? 2 * HalfAFace : HatBrim;
        var (head, way) = (FaceOf(one.Owner.Position), face - eye);
        var share = Vector3.Dot(head - eye, way) / way.LengthSquared();
        // Whoever is looked at stands at the end of the way, or just behind it.
        return share < 0.8f && Vector3.Distance(head, eye + way * MathF.Max(0, share)) < breadth;
    });

    public static bool IsRoom(Vector3 middle, float radius)
    {
        Physics.Near(middle, radius, Opaque | Layers.Mask(Layers.Water), near);
        return near.TrueForAll(static collider => collider.IsTrigger);
    }

    static Vector3 FaceOf(Vector3 feet) => feet + Vector3.UnitY * FaceHeight;
}
