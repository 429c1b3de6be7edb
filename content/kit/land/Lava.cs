using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>Molten rock. Dark plates drift on it, and it glows between them.</summary>
public static class Lava
{
    /// <summary>Red rises from the cracks to the middle of a plate, green is how cold each is, blue are clouds of heat, alpha is fine cracks.</summary>
    public static readonly Pattern Grain = new("lava-grain", size: 256, p =>
    {
        var bent = p.Moved(0.05f * p.Clouds(6, seed: 1), 0.05f * p.Clouds(6, seed: 4));
        var (plate, crack) = (bent.Cells(5), bent.Cells(13, seed: 3));
        return new(Rise(plate.Edge, 0, 0.36f), plate.Chance, p.Clouds(4, octaves: 4, seed: 8), Rise(crack.Edge, 0, 0.2f));
    });

    const string Heat = """
        vec3 heated(float heat)
        {
            vec3 c = mix(vec3(0.03, 0.011, 0.013), vec3(0.46, 0.022, 0.005), smoothstep(0.05, 0.4, heat));
            c = mix(c, vec3(1.0, 0.15, 0.012), smoothstep(0.35, 0.75, heat));
            return mix(c, vec3(1.2, 0.52, 0.08), smoothstep(0.75, 1.05, heat));
        }
        """;

    static readonly Finish flowing = new("lava", """
        vec2 drift = flow.xy * time;
        vec4 near = pattern(place.xz - drift), wide = pattern((place.zx - drift.yx * 0.6) * 0.37 + 0.3);
        // What is pale lies deep, and is hotter.
        float heat = m.colour.r + (wide.b - 0.5) * 1.1 + 0.75 * (1.0 - near.r) - 0.5 * near.r * near.g + 0.18 * (1.0 - near.a);
        // From afar the cracks run together.
        heat = mix(heat, 0.42 + m.colour.r * 0.25, 0.75 * smoothstep(25.0, 110.0, distance(place, eye)));
        heat = clamp(heat + 0.05 * sin(time * 1.1 + wide.b * 20.0), 0.0, 1.1);
        m.colour = heated(heat);
        m.glow = 0.15 + 0.75 * heat;
        """, "uniform vec4 flow;\n" + Heat) { IsFine = true, Outshines = true };

    const string Falls = """
        vec2 wall = vec2((place.x + place.z) * 0.8, place.y * 0.32);
        vec4 fast = pattern(wall + vec2(0, time * 0.5)), slow = pattern(wall * 0.5 + vec2(0.3, time * 0.17));
        float heat = clamp(0.42 + (slow.b - 0.5) * 1.1 + 0.45 * (0.6 - fast.r), 0.08, 1.0);
        m.colour = heated(heat) + _Tint.rgb;
        m.glow = 0.2 + 0.75 * heat;
        """, Tinted = "uniform vec4 _Tint;\n" + Heat;

    /// <summary>It runs down whatever it is on. A zone may heat it with its "_Tint".</summary>
    public static readonly Material Falling = new("Lava fall", new("lava fall", Falls, Tinted) { IsFine = true, Outshines = true }) { Texture = Grain, TextureScale = new(1 / 7f) };

    /// <summary>The same, and it ends where its model turns from white to black.</summary>
    public static readonly Material Streaming = new("Lava stream", new("lava stream",
        $"float inside = m.colour.r;\n{Falls}\nm.alpha = smoothstep(0.2, 0.3, inside + (fast.b - 0.5) * 0.2);", Tinted) { IsFine = true, IsSheer = true, Outshines = true })
    { Texture = Grain, TextureScale = new(1 / 7f) };

    /// <summary>It turns around the middle of what it is on, and into it.</summary>
    public static readonly Material Swirling = new("Fire", new("fire", """
        float away = length(own.xy), turn = atan(own.y, own.x) * 0.31831;
        vec4 fast = pattern(vec2(turn * 7.0 + 7.0 * fract(time * 0.05), away * 1.1 + time * 1.7)), slow = pattern(vec2(turn * 7.0, away * 0.5 + time * 0.6));
        float heat = clamp(0.66 - away * 0.1 + (slow.b - 0.5) * 0.9 + 0.4 * (0.5 - fast.r), 0.05, 1.1);
        m.colour = heated(heat);
        m.glow = 0.25 + 0.7 * heat;
        """, Heat) { IsFine = true, Outshines = true })
    { Texture = Grain, TextureScale = new(1 / 7f) };

    /// <summary>It flows so many metres a second to the east and to the north.</summary>
    public static Material Flowing(float east, float north)
    {
        var material = new Material("Lava", flowing) { Texture = Grain, TextureScale = new(1 / 15f) };
        material.Set("flow", new Vector4(east, north, 0, 0));
        return material;
    }
}
