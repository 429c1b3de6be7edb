using System.Runtime.CompilerServices;
using Engine;
using Workshop;

namespace Content;

/// <summary>Something that people do with their hands. It takes hold of the thing, or lets go of it, at the second <see cref="Lands"/>.</summary>
public sealed record Craft(Motion Motion, float Lands, [CallerMemberName] string Name = "")
{
    static readonly SceneObject dust = new("WorkDust") { EffectKit.Puff(0xE8D8B8, size: 0.35f, count: 6) };

    /// <summary>In his right hand, as a sword lies there.</summary>
    public ModelName? Tool { get; init; }
    public SoundEffect Sound { get; init; } = ThingSounds.Wood;
    /// <summary>How far from the edge of the thing his feet are.</summary>
    public float Reach { get; init; } = 0.45f;
    /// <summary>What flies off the thing.</summary>
    public SceneObject Crumbs { get; init; } = dust;

    public string State => $"Work_{Name}";
}
