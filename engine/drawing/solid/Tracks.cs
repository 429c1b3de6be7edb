using System.Numerics;

namespace Engine;

/// <summary>The prints that feet leave in snow and sand. They fill up again after a while.</summary>
static class Tracks
{
    /// <summary>What is remembered of one foot of one figure.</summary>
    public struct Foot
    {
        public bool WasLifted;
        public Vector3 LastPrint;
    }

    const float Lasts = 24, Depth = 0.42f;
    const uint Solid = ~(1u << Layers.Volumes | 1u << Layers.Player | 1u << Layers.Npc | 1u << Layers.ArrowHit);

    static readonly (GroundShade.Spot Print, float When)[] prints = new (GroundShade.Spot, float)[256];
    static readonly List<RayHit> below = [];
    static int next;

    /// <param name="lift">How far the foot is off the ground, in lengths of itself.</param>
    public static void Tread(ref Foot foot, in GroundShade.Spot sole, float lift)
    {
        foot.WasLifted |= lift > 0.4f;
        if (!foot.WasLifted || lift > 0.3f || Vector3.Distance(foot.LastPrint, sole.Centre) < 3 * sole.Along.Length()) return;
        foot = new() { LastPrint = sole.Centre };
        Physics.RayAll(sole.Centre + Vector3.UnitY * 0.4f, -Vector3.UnitY, 0.8f, Solid, below);
        foreach (var hit in below)
        {
            if (hit.Collider.IsTrigger) continue;
            if (hit.Collider.Owner.Tag is "Snow" or "Sand") Press(sole with { Centre = hit.Point, Hardness = 2.2f });
            break;
        }
    }

    // A print wipes out those that it lands on: where a fight stamps about, the snow does not get ever darker.
    static void Press(in GroundShade.Spot print)
    {
        foreach (ref var old in prints.AsSpan())
            if (Vector3.Distance(old.Print.Centre, print.Centre) < 1.3f * print.Along.Length()) old.When = -Lasts;
        prints[next++ % prints.Length] = (print, Time.Now);
    }

    public static void Show()
    {
        foreach (var (print, when) in prints.AsSpan(0, Math.Min(next, prints.Length)))
            if (Time.Now - when < Lasts) GroundShade.Add(print with { Shade = Depth * MathF.Min(1, 2 - 2 * (Time.Now - when) / Lasts) });
    }

    public static void Forget()
    {
        next = 0;
        below.Clear();
    }
}
