using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A finish with its values. Many models share one; <see cref="ModelView.Material"/> gives a model its own copy.</summary>
public sealed class Material(string name, Finish finish)
{
    public static readonly Material Plain = new("Plain", new("plain"));
    public static readonly Material Snow = new("Snow", Finishes.Snow);
    /// <summary>What is set here holds for all materials that have no value of that name themselves.</summary>
    public static readonly Material Everywhere = new("Everywhere", Plain.Finish);

    static readonly Texture white = new(1, 1);
    static int count;

    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<string, Matrix4x4> matrices = [];
    readonly Dictionary<string, Texture> textures = [];
    readonly ConditionalWeakTable<Model, Batch> batches = [];

    static Material()
    {
        white.Write([Colour.White]);
        Game.Forgotten += Everywhere.values.Clear;
        Game.Forgotten += Everywhere.textures.Clear;
    }

    public string Name { get; } = name;
    /// <summary>Another for each, in the order in which they were made.</summary>
    internal int Number { get; } = count++;
    /// <summary>Another finish keeps the values.</summary>
    public Finish Finish { get; set; } = finish;

    /// <summary>What <c>pattern(p)</c> of its finish looks into, at p times the scale plus the offset.</summary>
    public Texture? Texture { get; set; }
    public Vector2 TextureScale { get; set; } = Vector2.One;
    public Vector2 TextureOffset { get; set; }

    // A finish declares a number as a vec4, or as a float; a matrix as a mat4; a texture as a sampler2D or a samplerCube.
    public void Set(string value, float to) => values[value] = new(to);
    public void Set(string value, Vector4 to) => values[value] = to;
    public void Set(string value, Matrix4x4 to) => matrices[value] = to;

    public void Set(string value, Texture? to)
    {
        if (to == null) textures.Remove(value);
        else textures[value] = to;
    }

    public Vector4 Get(string value) => values.GetValueOrDefault(value);

    public Material Copy()
    {
        var copy = new Material(Name, Finish) { Texture = Texture, TextureScale = TextureScale, TextureOffset = TextureOffset };
        foreach (var (value, to) in values) copy.values[value] = to;
        foreach (var (value, to) in matrices) copy.matrices[value] = to;
        foreach (var (value, to) in textures) copy.textures[value] = to;
        return copy;
    }

    internal void Apply(ShaderProgram program)
    {
        if (this != Everywhere) Everywhere.Apply(program);
        foreach (var (value, to) in values) program.SetNumbers(value, to);
        foreach (var (value, to) in matrices) program.Set(value, to);
        foreach (var (value, to) in textures) program.Set(value, to);
        if (this == Everywhere) return;
        program.Set("mainTexture", Texture ?? white);
        program.Set("mainPlace", new Vector4(TextureScale, TextureOffset.X, TextureOffset.Y));
    }

    internal Batch BatchOf(Model model) => batches.GetOrAdd(model, static (model, material) => new(model, material), this);
}
