using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Takes in the shapes of everything flat in the order in which they lie over each other, and sorts them into few calls: a
/// thing joins an earlier call of its kind if nothing between them touches it.
/// </summary>
sealed class Brush
{
    /// <summary>The triangles of one thing in one paint, and the part of the screen that they touch.</summary>
    readonly record struct Stroke(int Call, int First, Area Screen);

    /// <summary>
    /// Most screens have fewer corners. With the most, which is far more than one has room for, what is beyond stays out.
    /// </summary>
    public const int FewCorners = 8192, MostCorners = 65536;

    Corner[] corners = new Corner[FewCorners];
    ushort[] indices = new ushort[FewCorners * 3], sorted = new ushort[FewCorners * 3];
    readonly List<Stroke> strokes = [];
    readonly List<Paint> calls = [];
    int cornerCount, indexCount;
    View view;
    Area screen;
    Paint? paint;
    Mask? mask;

    public GlyphAtlas Atlas { get; } = new();
    public ref readonly View View => ref view;
    /// <summary>How large a pixel is, one metre ahead.</summary>
    public float Pixel { get; private set; }
    public int Triangles => indexCount / 3;
    public ReadOnlySpan<Corner> Corners => corners.AsSpan(0, cornerCount);
    /// <summary>For so many corners.</summary>
    public int Room => corners.Length;
    public ReadOnlySpan<Paint> Calls => CollectionsMarshal.AsSpan(calls);

    public void Begin(in View camera)
    {
        view = camera;
        Pixel = 2 / (camera.ToScreen.M22 * camera.Height);
        strokes.Clear();
        calls.Clear();
        (cornerCount, indexCount) = (0, 0);
        Atlas.MakeRoom();
    }

    /// <summary>What is painted next touches only this part of the screen, and is cut off outside the mask if there is one.</summary>
    public void MoveTo(Area part, Mask? cutBy) => (screen, paint, mask) = (part, null, cutBy);

    public void Take(Paint next)
    {
        if (next == paint) return;
        paint = next;
        strokes.Add(new(FindCall(next), indexCount, screen));
    }

    int FindCall(Paint wanted)
    {
        if (calls.Count > 0 && calls[^1] == wanted) return calls.Count - 1;
        var earliest = 0;
        foreach (ref readonly var stroke in CollectionsMarshal.AsSpan(strokes))
            if (stroke.Call >= earliest && stroke.Screen.Touches(screen))
                earliest = calls[stroke.Call] == wanted ? stroke.Call : stroke.Call + 1;
        for (var call = earliest; call < calls.Count; call++)
            if (calls[call] == wanted) return call;
        calls.Add(wanted);
        return calls.Count - 1;
    }

    /// <summary>A triangle, or another shape without dents.</summary>
    public void Shape(ReadOnlySpan<Corner> outline)
    {
        if (mask != null) outline = mask.Cut(outline);
        if (outline.Length < 3 || cornerCount + outline.Length > MostCorners) return;
        if (cornerCount + outline.Length > corners.Length) MakeRoom();
        outline.CopyTo(corners.AsSpan(cornerCount));
        for (var i = 2; i < outline.Length; i++)
        {
            indices[indexCount++] = (ushort)cornerCount;
            indices[indexCount++] = (ushort)(cornerCount + i - 1);
            indices[indexCount++] = (ushort)(cornerCount + i);
        }
        cornerCount += outline.Length;
    }

    void MakeRoom()
    {
        Array.Resize(ref corners, 2 * corners.Length);
        Array.Resize(ref indices, 3 * corners.Length);
        sorted = new ushort[indices.Length];
    }

    public void Shape(in Surface surface, in Area on)
    {
        if (on is not { Width: > 0, Height: > 0 }) return;
        Shape([new(surface.At(on.X, on.Y), default, 0), new(surface.At(on.Right, on.Y), default, 0),
            new(surface.At(on.Right, on.Top), default, 0), new(surface.At(on.X, on.Top), default, 0)]);
    }

    /// <summary>A piece of the sheet in hand, laid out between four corners, the lower left one first and on to the right.</summary>
    /// <param name="above">The colour of the upper corners, if it is another.</param>
    public void Picture(Vector3 a, Vector3 b, Vector3 c, Vector3 d, in Area piece, uint colour, uint shape = 0, uint? above = null)
    {
        // In the world it may come as near as it likes.
        if (paint?.Sheet is { IsWhole: false } sheet) sheet.Show(view.Camera.FlatHalfHeight <= 0 ? 0
            : Pixel * MathF.Min(piece.Width / Vector3.Distance(a, b), piece.Height / Vector3.Distance(a, d)));
        Shape([
            new(a, new(piece.X, piece.Y), colour, shape), new(b, new(piece.Right, piece.Y), colour, shape),
            new(c, new(piece.Right, piece.Top), above ?? colour, shape), new(d, new(piece.X, piece.Top), above ?? colour, shape)]);
    }

    public void Picture(in Surface surface, in Area on, in Area piece, uint colour, uint shape = 0) => Picture(
        surface.At(on.X, on.Y), surface.At(on.Right, on.Y), surface.At(on.Right, on.Top), surface.At(on.X, on.Top), piece, colour, shape);

    /// <summary>The triangles call by call, and where each call ends.</summary>
    public ReadOnlySpan<ushort> Sort(Span<int> ends)
    {
        var to = 0;
        for (var call = 0; call < calls.Count; call++)
        {
            for (var i = 0; i < strokes.Count; i++)
            {
                if (strokes[i].Call != call) continue;
                var count = (i + 1 < strokes.Count ? strokes[i + 1].First : indexCount) - strokes[i].First;
                Array.Copy(indices, strokes[i].First, sorted, to, count);
                to += count;
            }
            ends[call] = to;
        }
        return sorted.AsSpan(0, to);
    }
}
