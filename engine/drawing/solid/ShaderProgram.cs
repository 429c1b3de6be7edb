/*
 * Wraps one linked graphics program and sets its uniforms by name. Compile hands out an instance
 * only if the driver accepts both sources, so callers must be ready for null. Use has to come
 * before the setters, which write to whatever program is bound. They find a uniform through Place,
 * which asks the driver once for each name and keeps the answer.
 */
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Raylib_cs;

namespace Engine;

/// <summary>A program of the graphics card, and the places of its values by name.</summary>
sealed unsafe partial class ShaderProgram
{
    // The slots before this one hold the engine's own maps.
    const int FirstFreeSlot = 5;

    /// <summary>
    /// Static, so after the first failure every later one returns null without a word.
    /// </summary>
    static bool hasComplained;

    readonly uint id;
    readonly Dictionary<string, int> places = [], slots = [];
    readonly HashSet<string> single;

    ShaderProgram(uint id, string text)
    {
        this.id = id;
        // Both sources are searched, and a list is split: "uniform float a, b;" gives "a" and "b".
        // SetNumbers relies on this.
        single = [.. Floats().Matches(text).SelectMany(found => found.Groups[1].Value.Split(',', StringSplitOptions.TrimEntries))];
    }

    [GeneratedRegex(@"uniform\s+float\s+([^;]+);")]
    private static partial Regex Floats();

    /// <summary>The pass that its values were set for.</summary>
    public int Pass { get; set; }

    /// <summary>Nothing, with one line in the log for all of them, if the driver won't have it.</summary>
    public static ShaderProgram? Compile(string name, string vertex, string fragment)
    {
        // The driver reads up to a zero byte, which GetBytes doesn't add by itself.
        fixed (byte* v = Encoding.UTF8.GetBytes(vertex + '\0'), f = Encoding.UTF8.GetBytes(fragment + '\0'))
        {
            var id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)f);
            // The library's default program counts as a failure too, since it has none of these
            // uniforms.
            if (id != 0 && id != Rlgl.GetShaderIdDefault()) return new(id, vertex + fragment);
        }
        if (!hasComplained)
            Log.Error($"The graphics driver can't run the \"{name}\" shader, so what needs it or others is not drawn. The game needs OpenGL 3.3.");
        hasComplained = true;
        return null;
    }

    public void Use() => Rlgl.EnableShader(id);

    // The values below belong to the program in use.
    public void Set(string name, float value) => Set(name, &value, ShaderUniformDataType.Float, 1);
    public void Set(string name, int value) => Set(name, &value, ShaderUniformDataType.Int, 1);
    public void Set(string name, Vector2 value) => Set(name, &value, ShaderUniformDataType.Vec2, 1);
    public void Set(string name, Vector3 value) => Set(name, &value, ShaderUniformDataType.Vec3, 1);
    public void Set(string name, Vector4 value) => Set(name, &value, ShaderUniformDataType.Vec4, 1);
    /// <summary>
    /// System.Numerics keeps the translation in the fourth row, but the shaders multiply a matrix
    /// by a column, so rows and columns change places.
    /// </summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(name), Matrix4x4.Transpose(value));
    public void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values) Set(name, first, ShaderUniformDataType.Vec3, values.Length);
    }
    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Set(name, first, ShaderUniformDataType.Vec4, values.Length);
    }

    /// <summary>All four, or the first where the program has declared just one.</summary>
    public void SetNumbers(string name, Vector4 value)
    {
        // OpenGL refuses four numbers for a uniform declared as a float, and the old value would
        // stay.
        if (single.Contains(name)) Set(name, value.X);
        else Set(name, value);
    }

    public void Set(string name, Texture texture)
    {
        if (Place(name) < 0) return;
        // A name keeps its slot for good: the first texture gets 5, the next 6. Names that the
        // program lacks have returned above and use up none.
        if (!slots.TryGetValue(name, out var slot)) slot = slots[name] = FirstFreeSlot + slots.Count;
        Rlgl.ActiveTextureSlot(slot);
        Gl.Bind(texture.Kind, texture.Id);
        Set(name, slot);
        Rlgl.ActiveTextureSlot(0);
    }

    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Set(name, &slot, ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(0);
    }

    public void Unload() => Rlgl.UnloadShaderProgram(id);

    void Set(string name, void* value, ShaderUniformDataType type, int count)
    {
        var place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, value, (int)type, count);
    }

    int Place(string name)
    {
        if (places.TryGetValue(name, out var place)) return place;
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0')) place = Rlgl.GetLocationUniform(id, (sbyte*)text);
        // A missing name is kept as -1, so that it isn't asked for again either.
        return places[name] = place;
    }
}
