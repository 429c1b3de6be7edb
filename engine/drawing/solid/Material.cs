using System.Numerics;

namespace Engine;

/// <summary>
/// What a surface shows beyond its colours: snow that sparkles, the flash of a hit, water, lava. <paramref name="code"/> is
/// the body of a shader function that may change <c>m.colour</c>, <c>m.normal</c>, <c>m.shine</c>, <c>m.glow</c> and
/// <c>sunshine</c> at a <c>place</c> of the world. It may use <c>time</c>, <c>noise(p)</c>, and the values of
/// <see cref="Material.Set(string, float)"/> that <paramref name="values"/> declares. At a lower quality it runs for each
/// corner only; what is too fine for that stands between <c>#ifdef LIGHT_PIXELS</c> and <c>#endif</c>.
/// </summary>
public sealed class Finish(string name, string code = "", string values = "")
{
    readonly (string Code, string Values) parts = (code, values);

    public string Name { get; } = name;
    internal string Code { get; } = $"{values}\nvoid surface(inout Matter m, vec3 place, inout float sunshine)\n{{\n{code}\n}}\n";
    public override string ToString() => Name;

    /// <summary>This finish, and more after it.</summary>
    public Finish Then(string name, string more) => new(name, $"{parts.Code}\n{more}", parts.Values);
}

/// <summary>A finish with its values. Many models share one; <see cref="ModelView.Material"/> gives a model its own copy.</summary>
public sealed class Material(string name, Finish finish)
{
    public static readonly Material Plain = new("Plain", new("plain"));
    public static readonly Material Snow = new("Snow", Finishes.Snow);

    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<Model, Batch> batches = [];

    public string Name { get; } = name;
    /// <summary>Another finish keeps the values.</summary>
    public Finish Finish { get; set; } = finish;

    public void Set(string value, float to) => values[value] = new(to);
    public void Set(string value, Vector4 to) => values[value] = to;
    public Vector4 Get(string value) => values.GetValueOrDefault(value);

    public Material Copy()
    {
        var copy = new Material(Name, Finish);
        foreach (var (value, to) in values) copy.values[value] = to;
        return copy;
    }

    internal void Apply(ShaderProgram program)
    {
        foreach (var (value, to) in values) program.Set(value, to);
    }

    internal Batch BatchOf(Model model) => batches.TryGetValue(model, out var known) ? known : batches[model] = new(model, this);
}
