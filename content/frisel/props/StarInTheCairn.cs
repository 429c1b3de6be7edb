using Engine;

namespace Content.Frisel;

/// <summary>The fourth star of the circle. Somebody needed one more stone.</summary>
static class StarInTheCairn
{
    const float Size = 0.95f;

    /// <summary>In his breast, between two stones.</summary>
    public static void BuildInto(SceneObject golem) => golem.Place("chest", new(0.06f, 0.02f, 0.66f)).Add(Star(Size));

    /// <summary>As Jory has it in his hand. It is hidden until then.</summary>
    public static SceneObject Loose() => new("The fourth star", active: false) { Star(0.5f) };

    static SceneObject Star(float size) => new("Star", at: new(0, -0.42f * size, 0), scale: new(size)) { new ModelView(SnowFinds.ZodiacStone) { IsLookedAt = true } };
}
