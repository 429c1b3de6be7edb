using System.Numerics;

namespace Engine;

/// <summary>A small light that shines to all sides: a torch, a crystal, a spell. The four nearest to the camera count.</summary>
public sealed class Lamp : Component
{
    const int Most = 4;

    static readonly List<Lamp> all = [];
    static readonly Vector4[] places = new Vector4[Most];
    static readonly Vector3[] lights = new Vector3[Most];

    float away;

    public Colour Colour { get; set; } = 0xFFB060;
    public float Strength { get; set; } = 2;
    /// <summary>How far it reaches, in metres.</summary>
    public float Reach { get; set; } = 6;

    internal static bool AreOn => all.Count > 0;

    internal static void Apply(ShaderProgram program, Vector3 eye)
    {
        var count = Math.Min(all.Count, Most);
        program.Set("lamps", count);
        if (all.Count > Most)
        {
            foreach (var lamp in all) lamp.away = (lamp.Owner.Position - eye).Length() - lamp.Reach;
            all.Sort(static (a, b) => a.away.CompareTo(b.away));
        }
        for (var i = 0; i < count; i++)
        {
            var lamp = all[i];
            places[i] = new(lamp.Owner.Position, 1 / (lamp.Reach * lamp.Reach));
            lights[i] = lamp.Colour.Linear * lamp.Strength;
        }
        program.Set("lampPlace", places.AsSpan(0, count));
        program.Set("lampLight", lights.AsSpan(0, count));
    }

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
