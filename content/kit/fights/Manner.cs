using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>All that an enemy's body does besides striking. Those with the same skeleton share one, or change a part with <c>with</c>.</summary>
public sealed record Manner
{
    /// <summary>In a fight, and while nobody is there.</summary>
    public required Motion Stands { get; init; }
    public required Motion Rests { get; init; }
    public required Motion Walks { get; init; }
    public required Motion Runs { get; init; }
    public required Motion Roars { get; init; }
    /// <summary>Off the hero's shield.</summary>
    public required Motion Recoils { get; init; }
    public required Guard Guard { get; init; }
    public required Motion Reels { get; init; }
    /// <summary>How a blow throws him while he reels: to -1, his left, or to 1.</summary>
    public required Func<float, Posture> IsStruck { get; init; }
    /// <summary>
    /// How a plain blow jolts him out of whatever he does: metres back, degrees back and to a side, and how much of
    /// <see cref="IsStruck"/> shows from the waist up.
    /// </summary>
    public required (float Back, float Tilt, float Lean, float Limp) Jolt { get; init; }
    public required Motion Dies { get; init; }

    public Act Stance => new(Stands) { Loops = true };
    public Act Rest => new(Rests) { Loops = true };
    public Act Walk => new(Walks) { Loops = true };
    public Act Run => new(Runs) { Loops = true };
    public Act Roar => new(Roars);
    public Act Stun => new(Reels) { Loops = true };
    public Act Death => new(Dies, "death") { Stays = true };

    // Named after the way that the blow goes as the hero sees it, who looks at him.
    internal Flinch HitLeft => Flinch.Of(HitDirections.CenterLeft, Reeling, IsStruck);
    internal Flinch HitRight => Flinch.Of(HitDirections.CenterRight, Reeling, force => IsStruck(-force));

    internal Move[] Moves =>
    [
        Rest, Stance, Walk, Run, Roar, new Act(Recoils, Blow.Recoil), Guard, Stun, .. HitLeft.Acts, .. HitRight.Acts, Death,
    ];

    Posture Reeling => Reels.First;
}
