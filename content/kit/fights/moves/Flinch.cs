using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>How a fighter takes a blow: thrown back, held there for some seconds, and up again.</summary>
public sealed record Flinch(HitDirections From, [CallerMemberName] string Name = "")
{
    public required Motion Thrown { get; init; }
    public required Motion Recovers { get; init; }
    public float Stays { get; init; }

    /// <summary>Out of a posture and back into it, by a blow of a force about 1.</summary>
    public static Flinch Of(HitDirections from, Posture before, Func<float, Posture> struck, [CallerMemberName] string name = "") => new(from, name)
    {
        Thrown = [(0, before), (0.07f, struck(1.15f), Ease.Out), (0.25f, struck(0.85f))],
        Recovers = [(0, struck(0.85f)), (0.26f, before.Past(struck(1))), (0.4f, before)],
        Stays = 0.05f,
    };

    /// <summary>Its two halves, for the body to learn.</summary>
    public Move[] Acts => [new Act(Thrown, Name), new Act(Recovers, Name + "_return")];

    public static implicit operator HitData(Flinch flinch) => new(flinch.Name)
    {
        startAnimName = flinch.Name, returnAnimName = flinch.Name + "_return", freezeTime = flinch.Stays,
        hitDirection = flinch.From, hitType = flinch.From == HitDirections.HeavyCenter ? HitTypes.Heavy : HitTypes.Normal,
    };
}
