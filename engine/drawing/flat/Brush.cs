using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Takes in the shapes of everything flat in the order in which they lie over each other, and draws them in few calls: a
/// thing joins an earlier call of its kind if nothing between them touches it.
/// </summary>
sealed unsafe class Brush
{
    /// <summary>What one draw call can hold: a program and its picture.</summary>
    readonly record struct Paint(ShaderProgram Program, uint Picture);

    /// <summary>The triangles of one thing in one paint, and the part of the screen that they touch.</summary>
    readonly record struct Stroke(int Call, int First, Area Screen);

    const int MostCorners = 65536;

    readonly Corner[] corners = new Corner[MostCorners];
    readonly ushort[] indices = new ushort[MostCorners * 3], inOrder = new ushort[MostCorners * 3];
    readonly List<Stroke> strokes = [];
    readonly List<Paint> calls = [];
    readonly ShaderProgram sprites, specks;
    readonly uint array, cornerBuffer, indexBuffer;
    int cornerCount, indexCount;
    View view;
    Area screen;
    Paint paint;
    Mask? mask;
    Vector2 sheetSize;

    Brush(ShaderProgram sprites, ShaderProgram specks)
    {
        (this.sprites, this.specks) = (sprites, specks);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        cornerBuffer = Rlgl.LoadVertexBuffer(null, corners.Length * sizeof(Corner), true);
        Corner.Describe();
        indexBuffer = Rlgl.LoadVertexBufferElement(null, inOrder.Length * sizeof(ushort), true);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Nothing if the driver can't run the programs; the log has said so.</summary>
    public static Brush? Make() =>
        ShaderProgram.Compile("sprite", FlatShaders.Corners, FlatShaders.Sprite) is { } sprites &&
        ShaderProgram.Compile("speck", FlatShaders.Corners, FlatShaders.Speck) is { } specks ? new(sprites, specks) : null;

    public ref readonly View View => ref view;
    public int Calls { get; private set; }

    public void Begin(in View view) => (this.view, Calls) = (view, 0);

    /// <summary>What is painted next touches only this part of the screen, and is cut off outside the mask if there is one.</summary>
    public void MoveTo(Area part, Mask? cutBy) => (screen, paint, mask) = (part, default, cutBy);

    public void TakeSheet(Sheet sheet)
    {
        Take(new(sprites, sheet.Texture));
        sheetSize = sheet.Size;
    }

    public void TakeSpecks() => Take(new(specks, 0));

    /// <summary>A piece of the sheet in hand, counted as shares of it from the top, as the shaders want it.</summary>
    public Area InSheet(Area part) =>
        new(part.X / sheetSize.X, 1 - part.Y / sheetSize.Y, part.Width / sheetSize.X, -part.Height / sheetSize.Y);

    /// <summary>Lays a piece of the sheet in hand on an area of a surface.</summary>
    public void Picture(in Surface surface, Area on, Area part, uint ink) => Shape([
        new(surface.At(on.X, on.Y), new(part.X, part.Y), ink), new(surface.At(on.Right, on.Y), new(part.Right, part.Y), ink),
        new(surface.At(on.Right, on.Top), new(part.Right, part.Top), ink), new(surface.At(on.X, on.Top), new(part.X, part.Top), ink)]);

    /// <summary>The same around a point in the world.</summary>
    public void Picture(Vector3 middle, Vector3 right, Vector3 up, Area part, uint ink) => Shape([
        new(middle - right - up, new(part.X, part.Y), ink), new(middle + right - up, new(part.Right, part.Y), ink),
        new(middle + right + up, new(part.Right, part.Top), ink), new(middle - right + up, new(part.X, part.Top), ink)]);

    /// <summary>A round speck. One triangle around it is half the work of a square.</summary>
    public void Speck(Vector3 middle, Vector3 right, Vector3 up, uint ink, uint shape)
    {
        const float Side = 1.7320508f;
        Shape([
            new(middle - right * Side - up, new(-Side, -1), ink, shape), new(middle + right * Side - up, new(Side, -1), ink, shape),
            new(middle + up * 2, new(0, 2), ink, shape)]);
    }

    /// <summary>A triangle, or another shape without dents.</summary>
    public void Shape(ReadOnlySpan<Corner> outline)
    {
        if (mask != null) outline = mask.Cut(outline);
        if (outline.Length < 3) return;
        if (cornerCount + outline.Length > MostCorners) DrawAndGoOn();
        outline.CopyTo(corners.AsSpan(cornerCount));
        for (var i = 2; i < outline.Length; i++)
        {
            indices[indexCount++] = (ushort)cornerCount;
            indices[indexCount++] = (ushort)(cornerCount + i - 1);
            indices[indexCount++] = (ushort)(cornerCount + i);
        }
        cornerCount += outline.Length;
    }

    void Take(Paint next)
    {
        if (next == paint) return;
        paint = next;
        strokes.Add(new(FindCall(), indexCount, screen));
    }

    int FindCall()
    {
        if (calls.Count > 0 && calls[^1] == paint) return calls.Count - 1;
        var earliest = 0;
        foreach (ref readonly var stroke in CollectionsMarshal.AsSpan(strokes))
            if (stroke.Call >= earliest && stroke.Screen.Touches(screen)) earliest = calls[stroke.Call] == paint ? stroke.Call : stroke.Call + 1;
        for (var call = earliest; call < calls.Count; call++)
            if (calls[call] == paint) return call;
        calls.Add(paint);
        return calls.Count - 1;
    }

    void DrawAndGoOn()
    {
        var inHand = paint;
        Finish();
        paint = default;
        Take(inHand);
    }

    /// <summary>Draws what was taken in.</summary>
    public void Finish()
    {
        if (indexCount > 0)
        {
            Rlgl.EnableVertexArray(array);
            fixed (Corner* first = corners) Rlgl.UpdateVertexBuffer(cornerBuffer, first, cornerCount * sizeof(Corner), 0);
            var ends = Order(stackalloc int[calls.Count]);
            fixed (ushort* first = inOrder) Rlgl.UpdateVertexBufferElements(indexBuffer, first, indexCount * sizeof(ushort), 0);
            for (var call = 0; call < calls.Count; call++) Draw(calls[call], call == 0 ? 0 : ends[call - 1], ends[call]);
            Rlgl.DisableVertexArray();
        }
        strokes.Clear();
        calls.Clear();
        (cornerCount, indexCount) = (0, 0);
    }

    /// <summary>Lines the triangles up call by call, and tells where each call ends.</summary>
    Span<int> Order(Span<int> ends)
    {
        var to = 0;
        for (var call = 0; call < calls.Count; call++)
        {
            for (var i = 0; i < strokes.Count; i++)
            {
                if (strokes[i].Call != call) continue;
                var count = (i + 1 < strokes.Count ? strokes[i + 1].First : indexCount) - strokes[i].First;
                Array.Copy(indices, strokes[i].First, inOrder, to, count);
                to += count;
            }
            ends[call] = to;
        }
        return ends;
    }

    void Draw(Paint with, int from, int to)
    {
        if (to == from) return;
        Calls++;
        with.Program.Use();
        with.Program.Set("worldToClip", view.WorldToClip);
        if (with.Picture != 0) with.Program.SetTexture("picture", 0, with.Picture);
        Rlgl.DrawVertexArrayElements(from, to - from, null);
    }

    public void Unload()
    {
        sprites.Unload();
        specks.Unload();
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(cornerBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }
}
