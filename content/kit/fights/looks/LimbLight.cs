using System.Numerics;
using Engine;

namespace Content;

/// <summary>Makes up to two limbs of a body glow from within, with all that they hold.</summary>
public sealed class LimbLight
{
    const string Code = """
        float lit = limbLight.a * max(within(place, firstFrom, firstTo), within(place, secondFrom, secondTo));
        // What was lighter stays lighter, so that fingers and claws keep their shape.
        m.colour = mix(m.colour, limbLight.rgb * (0.6 + 0.5 * sqrt(m.colour.g)), lit);
        m.glow = mix(m.glow, 0.4, lit);
        m.shine *= 1.0 - lit;
        """, Values = """
        uniform vec4 limbLight, firstFrom, firstTo, secondFrom, secondTo;

        float within(vec3 place, vec4 from, vec4 to)
        {
            vec3 way = to.xyz - from.xyz;
            float along = dot(place - from.xyz, way) / max(dot(way, way), 0.0001);
            float away = distance(place, from.xyz + way * clamp(along, 0.0, 1.0));
            return smoothstep(-0.35, 0.15, along) * (1.0 - smoothstep(from.w, from.w * 1.35, away));
        }
        """;

    /// <summary>By what the body shows already.</summary>
    static readonly Dictionary<Finish, Finish> finishes = [];

    readonly Material material;

    public LimbLight(SceneObject body)
    {
        var skin = body.Get<ModelView>()!.SharedMaterial.Finish;
        if (!finishes.TryGetValue(skin, out var lit)) finishes[skin] = lit = skin.Then("lit limbs", Code, Values);
        material = new("Fighter", lit);
        foreach (var view in body.GetAllBelow<ModelView>(inactiveToo: true)) view.SharedMaterial = material;
        Shine(Colour.Clear);
    }

    /// <summary>The alpha says how strongly.</summary>
    public void Shine(Colour colour) => material.Set("limbLight", colour * colour with { A = 1 });

    public void Along(Vector3 from, Vector3 to, float radius, bool isFirst)
    {
        material.Set(isFirst ? "firstFrom" : "secondFrom", new Vector4(from, radius));
        material.Set(isFirst ? "firstTo" : "secondTo", new Vector4(to, radius));
    }
}
