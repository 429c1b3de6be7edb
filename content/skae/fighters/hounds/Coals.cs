using Engine;

namespace Content.Skae;

/// <summary>The fire on a hound: what glows in him goes darker and brighter like coals in a draught, and tongues rise from his back.</summary>
public static class Coals
{
    const string Code = """
        float burns = smoothstep(0.4, 0.75, m.glow);
        float heat = noise(vec2(own.z + 0.6 * own.x, own.y) * 0.8 + vec2(0.04, -0.15) * time).x;
        m.colour *= mix(1.0, 0.2 + 1.6 * heat, burns);
        """;

    public static readonly Material Skin = new("Coals", new("coals", Code));

    /// <summary>The same on somebody who can be seen through.</summary>
    public static Finish Sheer(string more) => new("sheer coals", $"{Code}\n{more}") { IsSheer = true };

    public static void Light(SceneObject body, Flame flame)
    {
        body.Place("chest", new(0, 0.3f, 0)).Add([flame.Tongues(0.34f), flame.Embers(0.3f)]);
        body.Place("tailTip", new(0, -0.1f, -0.34f)).Add(flame.Tongues(0.2f, rate: 18));
        body.Place("jaw", new(0, -0.02f, 0.2f)).Add(flame.Tongues(0.14f, rate: 14));
    }
}
