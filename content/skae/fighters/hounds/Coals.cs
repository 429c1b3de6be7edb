using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// The fire of a hound: what glows in him goes darker and brighter like coals in a draught, and tongues rise from his back. It
/// dies down with him, and leaves only stones.
/// </summary>
public sealed class Coals : Component
{
    const float Cools = 1.3f;

    const string Values = "uniform float cold;", Code = """
        float burns = smoothstep(0.4, 0.75, m.glow);
        float heat = noise(vec2(own.z + 0.6 * own.x, own.y) * 0.8 + vec2(0.04, -0.15) * time).x;
        m.colour *= mix(1.0, 0.2 + 1.6 * heat, burns);
        m.colour = mix(m.colour, vec3(0.03, 0.025, 0.03), burns * cold);
        m.glow *= 1.0 - burns * cold;
        """;

    public static readonly Material Skin = new("Coals", new("coals", Code, Values));

    readonly List<Particles> fires = [];
    float cold = -1;

    /// <summary>The same on somebody who can be seen through.</summary>
    public static Finish Sheer(string more) => new("sheer coals", $"{Code}\n{more}", Values) { IsSheer = true };

    /// <param name="isFaint">Only his tail still burns. The rest smokes.</param>
    public static void Light(SceneObject body, Flame flame, bool isFaint = false)
    {
        var coals = new Coals();
        Burn("chest", new(0, 0.3f, 0), isFaint ? [flame.Fumes(0.2f)] : [flame.Tongues(0.34f), flame.Embers(0.3f), flame.Fumes(0.2f)]);
        Burn("tailTip", new(0, -0.1f, -0.34f), flame.Tongues(0.2f, rate: 18));
        if (!isFaint) Burn("jaw", new(0, -0.02f, 0.2f), flame.Tongues(0.14f, rate: 14));
        body.Add(coals);

        void Burn(string bone, System.Numerics.Vector3 way, params SceneObject[] flames)
        {
            body.Place(bone, way).Add(flames);
            coals.fires.AddRange(flames.Select(static one => one.Get<Particles>()!));
        }
    }

    protected override void EachFrame()
    {
        // A young one's body is lent to one fighter after another.
        var isOut = Owner.GetAbove<Character>()?.IsDead == true;
        if (cold == (isOut ? 1 : 0)) return;
        if (isOut && cold == 0) GameAudioManager.Instance.PlaySound(HoundCries.GoesOut.Name, 1f);
        cold = isOut ? Math.Clamp(cold + TimeManager.deltaTime / Cools, 0, 1) : 0;
        foreach (var fire in fires) fire.Emits = !isOut;
        Owner.Get<ModelView>()!.SharedMaterial.Set("cold", cold);
    }
}
