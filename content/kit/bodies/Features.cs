/*
 * Lays a mood onto a head by probing its surface with OnFace and placing strokes, discs and
 * painted patches where the probe lands. The head must therefore be sculpted first, and whatever
 * is added before a call shifts what that call finds. Show does the upper face and then the mouth;
 * for a bearded man the caller runs these two steps himself, with the beard between them. ShowSign
 * comes on its own, after hair and hat. With no mood, brows and mouth hang on bones of their own,
 * so that clips can move them.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Face;
using static Wyrmbinder.Dialog;
using static Wyrmbinder.Dialog.DialogMoodTypes;

namespace Content;

/// <summary>
/// Somebody's eyes, brows and mouth, which can be laid on his head in any mood. Each mood changes all three, and most add a sign
/// that is read from afar: a tear, a drop of sweat, sparks, a red face.
/// </summary>
public sealed record Features(Colour Skin, Colour Iris, Colour Brows)
{
    enum Teeth { Hidden, Upper, Clenched }

    static readonly Colour dark = 0x2A1416, throat = 0x4A1018, ivory = 0xFFFBF0, tongue = 0xE0606A, water = 0x5CC4FF, rage = 0xE02A1C, spark = 0xFFD84A;

    /// <summary>
    /// Counted from the middle of the face to one eye, so the eyes stand 0.12 from each other.
    /// </summary>
    public float EyesApart { get; init; } = 0.06f;
    /// <summary>
    /// Heights are those of the whole figure, not of the head bone: the skull in Folk.Head has its
    /// middle at 1.57.
    /// </summary>
    public float EyeHeight { get; init; } = 1.547f;
    public float EyeSize { get; init; } = 0.039f;
    /// <summary>How far the lids hang when nothing is the matter.</summary>
    public float Lids { get; init; } = 0.25f;
    public float BrowThickness { get; init; } = 0.0105f;
    public float MouthHeight { get; init; } = 1.44f;
    /// <summary>
    /// Half the width: the shut mouth runs from -0.04 to 0.04.
    /// </summary>
    public float MouthWidth { get; init; } = 0.04f;
    public Colour Lips { get; init; } = 0x7A2A26;

    /// <param name="mood">None is a face that moves, with the bones of a <see cref="Mien"/>.</param>
    public void Show(Sculptor s, DialogMoodTypes? mood)
    {
        ShowUpperFace(s, mood);
        ShowMouth(s, mood);
    }

    /// <summary>Who has a beard gets this first, and his mouth on top of the beard.</summary>
    public void ShowUpperFace(Sculptor s, DialogMoodTypes? mood)
    {
        // The bones come before the brows that hang on them. The 0.04 matches the brow's outer end
        // below: 0.004 aside plus a half length of 0.036. Change them together.
        if (mood == null) Mien.Bones(s, browsEnd: new(EyesApart + 0.04f, EyeHeight + 0.062f, 0.12f), MouthHeight);
        // Goes on before eyes and brows, which then lie over the red. The lids below get the same
        // mix, or they would stand out pale.
        if (mood == ANGRY) s.Ball("head", new(0, EyeHeight + 0.02f, 0.12f), 0.12f, Colour.Mix(Skin, rage, 0.6f)).Squashed(1.3f, 0.9f, 1).Painting().Soft(0.07f);
        // Lift is in metres, tilt in degrees. WORRIED has lid 0, which puts the lid's edge at 1.32
        // eye sizes, above its own top at about 1.2, so none of it shows. ANGRY tilts by -30,
        // which sets the inner brow ends 0.036 * tan 30, or 2 cm, lower and the outer ones as much
        // higher.
        var (lid, size, lift, tilt) = mood switch
        {
            HAPPY => (0.15f, 1, 0.012f, 4),
            VERY_HAPPY => (1, 1, 0.014f, 8),
            SAD => (0.52f, 1, -0.004f, 27),
            WORRIED => (0, 1.14f, 0.02f, 24),
            ANGRY => (0.36f, 1, -0.024f, -30),
            _ => (Lids, 1f, 0f, 3f),
        };
        if (mood == VERY_HAPPY) LaughingEyes(s);
        else Face.Eyes(s, EyesApart, EyeHeight, EyeSize * size, Iris, mood == ANGRY ? Colour.Mix(Skin, rage, 0.6f) : Skin, lid);
        Face.Brows(s, EyesApart + 0.004f, EyeHeight + 0.065f + lift, 0.036f, tilt, BrowThickness * (mood == ANGRY ? 1.35f : 1), Brows, moves: mood == null);
    }

    public void ShowMouth(Sculptor s, DialogMoodTypes? mood)
    {
        switch (mood)
        {
            case HAPPY: OpenMouth(s, 1.4f, corners: 0.016f, upper: 0.002f, lower: -0.03f, Teeth.Upper); break;
            case VERY_HAPPY: OpenMouth(s, 1.5f, corners: 0.02f, upper: 0.016f, lower: -0.05f, Teeth.Upper); break;
            // Smile moves corners and middle in opposite ways: here the corners sink to 1.419 and
            // the middle rises to 1.445.
            case SAD: Face.Mouth(s, MouthHeight - 0.008f, MouthWidth, smile: -0.013f, thickness: 0.0075f, Lips); break;
            case WORRIED: OpenMouth(s, 0.45f, corners: -0.012f, upper: 0.012f, lower: -0.028f, Teeth.Hidden); break;
            case ANGRY: OpenMouth(s, 1.25f, corners: -0.018f, upper: 0.012f, lower: -0.02f, Teeth.Clenched); break;
            case null:
                Face.Mouth(s, MouthHeight, MouthWidth, smile: 0.006f, thickness: 0.0065f, Lips, bone: "smile");
                Mien.Features(s, eye: new(EyesApart, EyeHeight, 0.12f), EyeSize, MouthHeight, Skin, Lips);
                break;
            default: Face.Mouth(s, MouthHeight, MouthWidth * 0.85f, smile: 0.003f, thickness: 0.0065f, Lips); break;
        }
    }

    /// <summary>What a portrait adds to the face, over hair and hat.</summary>
    public void ShowSign(Sculptor s, DialogMoodTypes mood)
    {
        var tear = OnFace(s, -EyesApart - 0.018f, EyeHeight - 0.07f);
        var beside = new Vector3(-0.17f, EyeHeight + 0.09f, 0.24f);
        s.Detail(0.004f, () =>
        {
            if (mood == SAD) Drop(s, tear + new Vector3(0, 0, 0.008f), 0.019f);
            if (mood == WORRIED) Drop(s, beside, 0.03f);
            if (mood == ANGRY) Vein(s, beside + new Vector3(0, 0.04f, 0));
            if (mood != VERY_HAPPY) return;
            Spark(s, beside + new Vector3(-0.04f, 0.04f, 0), 0.06f);
            Spark(s, beside + new Vector3(-0.07f, -0.09f, 0), 0.036f);
            Spark(s, new(0.24f, EyeHeight - 0.02f, 0.1f), 0.045f);
        });
    }

    /// <summary>
    /// The strand passes half way between its ends and the point it is drawn to: with ends at -0.01
    /// and top at 0.046, the arch peaks 0.018 above EyeHeight.
    /// </summary>
    void LaughingEyes(Sculptor s) => s.BothSides((_, x) =>
    {
        var (inner, outer) = (OnFace(s, x * (EyesApart - 0.03f), EyeHeight - 0.01f), OnFace(s, x * (EyesApart + 0.032f), EyeHeight - 0.01f));
        var top = OnFace(s, x * EyesApart, EyeHeight + 0.02f) + new Vector3(0, 0.026f, 0.008f);
        s.Detail(0.004f, () => s.Strand("head", inner, top, outer, 0.008f, 0.008f, dark).Hard());
    });

    /// <summary>Heights are counted from the shut mouth: of its corners, and of the middle of each lip.</summary>
    void OpenMouth(Sculptor s, float widening, float corners, float upper, float lower, Teeth teeth)
    {
        const int half = 9;
        var width = MouthWidth * widening;
        // Upright strokes side by side follow the face, whatever its shape.
        var strokes = Enumerable.Range(-half, 2 * half + 1).Select(i =>
        {
            // Bulge is 0 at both corners and 1 in the middle. Without the cast, whole-number
            // division would make it 1 everywhere but at the corners.
            var (x, bulge) = (width * i / half, MathF.Sqrt(1 - i * i / (float)(half * half)));
            // At the corners both heights are equal, so the mouth closes to a point. Squaring the
            // bulge gives the upper lip a parabola, while the lower follows a fuller ellipse.
            // HAPPY opens from 0.002 to -0.03 in the middle.
            var (top, bottom) = (float.Lerp(corners, upper, bulge * bulge), float.Lerp(corners, lower, bulge));
            // ToArray finds all these points before the first stroke is laid; read lazily, later
            // probes could land on earlier strokes.
            return (Top: OnFace(s, x, MouthHeight + top), Middle: OnFace(s, x, MouthHeight + (top + bottom) / 2), Bottom: OnFace(s, x, MouthHeight + bottom));
        }).ToArray();
        s.Detail(0.003f, () =>
        {
            foreach (var (top, middle, bottom) in strokes) s.Strand("head", top, middle * 2 - (top + bottom) / 2, bottom, 0.005f, 0.005f, throat).Soft(0.004f);
            // Index 9 is the stroke at x = 0.
            var (lip, _, chin) = strokes[half];
            if (teeth == Teeth.Clenched)
            {
                s.Box("head", (lip + chin) / 2, new(width * 0.8f, 0.012f, 0.1f), 0.008f, ivory).Painting().Hard(0.001f);
                // Comes after the ivory, as the dark line between the two rows.
                s.Box("head", (lip + chin) / 2, new(width, 0.0012f, 0.1f), 0, throat).Painting().Hard(0.001f);
                return;
            }
            s.Ball("head", chin, width * 0.42f, tongue).Squashed(1.3f, 0.8f, 2).Painting().Hard(0.001f);
            // For HAPPY the ball is 0.056 * 0.4 = 0.022 high from a middle 0.014 above the lip, so
            // the teeth reach 0.008 into an opening of 0.032.
            if (teeth == Teeth.Upper) s.Ball("head", lip + new Vector3(0, 0.014f, 0), width, ivory).Squashed(1, 0.4f, 3).Painting().Hard(0.001f);
        });
    }

    static void Drop(Sculptor s, Vector3 at, float size) =>
        s.Limb("head", at, at + new Vector3(0, 2 * size, 0), size, size * 0.1f, water).Hard().Shining(1).Glowing(0.35f);

    static void Spark(Sculptor s, Vector3 at, float size)
    {
        foreach (var way in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY])
            s.Limb("head", at, at + way * size, size * 0.26f, size * 0.04f, spark).Hard().Glowing(0.7f);
    }

    static void Vein(Sculptor s, Vector3 at)
    {
        // Each strand bends near its inner corner at 0.016, so the four leave a cross-shaped gap
        // between them.
        foreach (var (x, y) in ((float, float)[])[(1, 1), (1, -1), (-1, 1), (-1, -1)])
            s.Strand("head", at + new Vector3(x * 0.016f, y * 0.05f, 0), at + new Vector3(x * 0.016f, y * 0.016f, 0), at + new Vector3(x * 0.05f, y * 0.016f, 0),
                0.009f, 0.009f, rage).Hard().Glowing(0.5f);
    }
}
