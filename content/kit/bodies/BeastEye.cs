using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The eye of a great beast, which one sees from close by: two lids leave an opening like an almond. Below it hang a year's nights.</summary>
public sealed record BeastEye(Colour White, Colour Iris, Colour Lid, Colour Bag)
{
    static readonly Colour black = 0x14101C;

    /// <summary>How many degrees he looks to his side.</summary>
    public float Outward { get; init; } = 48;
    /// <summary>How high the upper lid is above the middle, as a share of the eye's size. Below -0.5 it is shut.</summary>
    public float Open { get; init; } = 0.16f;
    public bool HasSlit { get; init; }

    /// <param name="lids">The bone of the upper lid.</param>
    public void Show(Sculptor s, Vector3 at, float size, float x, string lids = "head")
    {
        // Each stands out a little from what is below it, so that its edge is its own.
        s.Detail(0.02f * size, () =>
        {
            Disc("head", default, 1, White).Glowing();
            Disc("head", new(0, 0, 0.74f), 0.66f, Iris).Squashed(1, 1, 0.42f).Glowing(0.5f);
        });
        s.Detail(0.011f * size, () =>
        {
            if (HasSlit)
                foreach (var end in (float[])[-1, 1])
                    s.Strand("head", Seen(0, 0, 0.955f), Seen(0, end * 0.31f, 1.01f), Seen(0, end * 0.62f, 0.825f), 0.15f * size, 0.03f * size, black).Hard();
            else Disc("head", new(0, 0, 0.95f), 0.32f, black).Squashed(1, 1, 0.4f);
            Disc("head", new(x * 0.28f, 0, 0.975f), 0.12f, Colour.White).Squashed(1, 1, 0.6f).Glowing(0.9f);
        });
        // The upper one hangs lowest at the outer corner.
        s.Detail(0.03f * size, () =>
        {
            Disc(lids, default, 1.15f, Lid).Shining(0.08f);
            CutAway(lids, new(x * -0.25f, Open - 1.625f, 0), 1.625f);
        });
        s.Detail(0.03f * size, () =>
        {
            Disc("head", new(0, -0.09f, 0), 1.1f, Bag).Squashed(1, 1.08f, 1).Shining(0.2f);
            CutAway("head", new(0, 0.875f, 0), 1.375f);
        });

        Shape Disc(string bone, Vector3 middle, float radius, Colour colour) =>
            s.Ball(bone, Seen(middle.X, middle.Y, middle.Z), radius * size, colour).Turned(0, x * Outward, 0).Hard();

        void CutAway(string bone, Vector3 middle, float radius) =>
            s.Limb(bone, Seen(middle.X, middle.Y, -3), Seen(middle.X, middle.Y, 3), radius * size, radius * size, black).Carving().Hard();

        Vector3 Seen(float aside, float up, float ahead) => at + Vector3.Transform(new Vector3(aside, up, ahead) * size, Angles.Rotation(0, x * Outward));
    }
}
