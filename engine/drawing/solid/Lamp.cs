using System.Numerics;

namespace Engine;

/// <summary>A small light that shines to all sides: a torch, a crystal, a spell. The 32 nearest of those in sight count.</summary>
public sealed class Lamp : Light
{
    const int Most = 32;

    static readonly List<Lamp> all = [], seen = [];
    static readonly Vector4[] places = new Vector4[Most], balls = new Vector4[Most];
    static readonly Vector3[] lights = new Vector3[Most];
    static int count;

    float away;

    public Lamp() => (Colour, Strength) = (0xFFB060, 2);

    /// <summary>How far it reaches, in metres.</summary>
    public float Reach { get; set; } = 6;

    /// <summary>Numbers those whose light may be seen.</summary>
    internal static void Choose(in Sight sight)
    {
        seen.Clear();
        foreach (var lamp in all)
        {
            lamp.away = sight.Distance(lamp.Owner.Position) - lamp.Reach;
            if (lamp.Strength > 0 && lamp.Reach > 0 && sight.Sees(lamp.Owner.Position, lamp.Reach)) seen.Add(lamp);
        }
        if (seen.Count > Most) seen.Sort(static (a, b) => a.away.CompareTo(b.away));
        count = Math.Min(seen.Count, Most);
        for (var i = 0; i < count; i++) balls[i] = new(seen[i].Owner.Position, seen[i].Reach);
    }

    /// <summary>A bit for each of the chosen that reaches into a ball.</summary>
    internal static uint Reaching(Vector3 centre, float radius)
    {
        var bits = 0u;
        for (var i = 0; i < count; i++)
            if (Vector3.DistanceSquared(balls[i].AsVector3(), centre) < (balls[i].W + radius) * (balls[i].W + radius)) bits |= 1u << i;
        return bits;
    }

    internal static void Apply(ShaderProgram program, uint bits)
    {
        var used = 0;
        for (; bits != 0; bits &= bits - 1, used++)
        {
            var i = BitOperations.TrailingZeroCount(bits);
            (places[used], lights[used]) = (balls[i] with { W = 1 / (balls[i].W * balls[i].W) }, seen[i].Colour.Linear * seen[i].Strength);
        }
        program.Set("lamps", used);
        if (used == 0) return;
        program.Set("lampPlace", places.AsSpan(0, used));
        program.Set("lampLight", lights.AsSpan(0, used));
    }

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
