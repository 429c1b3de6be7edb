using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Puts what a brush has painted on the screen.</summary>
sealed unsafe class Printer
{
    readonly ShaderProgram[] programs;
    uint array, corners, indices;
    int room;

    Printer(ShaderProgram[] programs)
    {
        this.programs = programs;
        MakeRoom(Brush.FewCorners);
        Rlgl.DisableVertexArray();
    }

    void MakeRoom(int wanted)
    {
        if (array != 0) UnloadBuffers();
        room = wanted;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        corners = Rlgl.LoadVertexBuffer(null, room * sizeof(Corner), true);
        Corner.Describe();
        indices = Rlgl.LoadVertexBufferElement(null, room * 3 * sizeof(ushort), true);
    }

    /// <summary>Nothing if the driver can't run the programs; the log has said so.</summary>
    public static Printer? Make() =>
        ShaderProgram.Compile("sprite", FlatShaders.Corners, FlatShaders.Sprite) is { } sprite &&
        ShaderProgram.Compile("glyph", FlatShaders.Corners, FlatShaders.Glyph) is { } glyph &&
        ShaderProgram.Compile("speck", FlatShaders.Corners, FlatShaders.Speck) is { } speck &&
        ShaderProgram.Compile("flame", FlatShaders.Corners, FlatShaders.Flame) is { } flame &&
        ShaderProgram.Compile("cloud", FlatShaders.Corners, FlatShaders.Cloud) is { } cloud
            ? new([sprite, glyph, speck, flame, cloud]) : null;

    public void Print(Brush brush, bool canBeHidden)
    {
        if (brush.Corners.IsEmpty) return;
        Begin(canBeHidden);
        Draw(brush);
        End();
    }

    /// <summary>Puts the shapes before all else, and shows nothing of them.</summary>
    public void Cover(Brush brush)
    {
        if (brush.Corners.IsEmpty) return;
        Begin(canBeHidden: true);
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        Gl.DepthBetween(0, 0);
        Draw(brush);
        Gl.DepthBetween(0, 1);
        Rlgl.ColorMask(true, true, true, true);
        End();
    }

    void Draw(Brush brush)
    {
        if (brush.Room > room) MakeRoom(brush.Room);
        Span<int> ends = stackalloc int[brush.Calls.Length];
        fixed (Corner* first = brush.Corners) Rlgl.UpdateVertexBuffer(corners, first, brush.Corners.Length * sizeof(Corner), 0);
        var sorted = brush.Sort(ends);
        fixed (ushort* first = sorted) Rlgl.UpdateVertexBufferElements(indices, first, sorted.Length * sizeof(ushort), 0);
        for (var i = 0; i < ends.Length; i++)
        {
            var begin = i == 0 ? 0 : ends[i - 1];
            Use(brush, brush.Calls[i]);
            Rlgl.DrawVertexArrayElements(begin, ends[i] - begin, null);
        }
    }

    public void Rehearse(uint sheet, uint glyphs)
    {
        foreach (var canBeHidden in (ReadOnlySpan<bool>)[false, true])
        {
            Begin(canBeHidden);
            foreach (var (ink, program) in programs.Index())
            {
                program.Use();
                program.Set("worldToClip", default(Matrix4x4));
                program.SetTexture("picture", 0, ink == (int)Ink.Glyph ? glyphs : sheet);
                Rlgl.DrawVertexArray(0, 3);
            }
            End();
        }
    }

    void Begin(bool canBeHidden)
    {
        if (canBeHidden) Rlgl.EnableDepthTest();
        else Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableVertexArray(array);
    }

    static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
    }

    void Use(Brush brush, Paint paint)
    {
        var program = programs[(int)paint.Ink];
        program.Use();
        program.Set("worldToClip", brush.View.WorldToClip);
        if (paint.Ink == Ink.Cloud) Air.Current.ApplyToClouds(program);
        var texture = paint.Ink == Ink.Glyph ? brush.Atlas.Texture : paint.Sheet?.Texture ?? 0;
        if (texture == 0) return;
        program.SetTexture("picture", 0, texture);
        program.Set("size", paint.Sheet?.Size ?? brush.Atlas.Size);
    }

    public void Unload()
    {
        foreach (var program in programs) program.Unload();
        UnloadBuffers();
    }

    void UnloadBuffers()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(corners);
        Rlgl.UnloadVertexBuffer(indices);
    }
}
