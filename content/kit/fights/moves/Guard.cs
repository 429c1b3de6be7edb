using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content;

/// <summary>A block or an evade: a way in, what is held, and a way out.</summary>
public sealed record Guard([CallerMemberName] string Name = "") : Move(Name)
{
    public required Motion Rises { get; init; }
    public required Motion Holds { get; init; }
    public required Motion Sinks { get; init; }

    /// <summary>For how many seconds a beast keeps it up.</summary>
    public Between Lasts { get; init; } = (0.6f, 0.9f);
    /// <summary>What he pays a blow back with that meets it.</summary>
    public Blow? Counter { get; init; }
    /// <summary>What it is every other time, so that nobody knows the side before he looks.</summary>
    public Blow? OtherCounter { get; init; }
    /// <summary>The side that the hero steps to, if it is an evade.</summary>
    public EvadeDirections Aside { get; init; } = EvadeDirections.None;

    /// <param name="guarding">How he is covered, from 0.9 to 1.1 as he strains.</param>
    public static Guard From(Posture stance, Func<float, Posture> guarding, float seconds) => new(nameof(Guard))
    {
        Rises = [(0, stance), (seconds, guarding(1), Ease.Out)],
        Holds = [(0, guarding(1)), (0.4f, guarding(1.06f)), (0.8f, guarding(1))],
        Sinks = [(0, guarding(1)), (1.3f * seconds, stance.Past(guarding(1))), (2 * seconds, stance)],
    };

    public override DefenseMoveData Data => new(Name, Aside == EvadeDirections.None ? MoveData.MoveTypes.Block : MoveData.MoveTypes.Evade)
    {
        startAnimName = Name + "_start", loopAnimName = Name + "_loop", endAnimName = Name + "_end",
        // A blow that had begun when it came up is through: only who strikes at what he sees is paid back.
        animStartSpeed = Counter == null ? 1 : Rises.Length / 0.4f, minLoopDuration = Lasts.Least, maxLoopDuration = Lasts.Most,
        evadeDir = Aside, counterMoveData = Counter?.Data,
    };

    public override IEnumerable<(string, Clip)> Clips => [Once(Name + "_start", Rises), Loop(Name + "_loop", Holds), Once(Name + "_end", Sinks)];
    public override IEnumerable<Move> AndItsAnswers => [this, .. ((Blow?[])[Counter, OtherCounter]).OfType<Blow>()];

    /// <summary>It with each of its counters.</summary>
    public Guard[] Each => OtherCounter == null ? [this] : [this, this with { Counter = OtherCounter }];

    public static implicit operator DefenseMoveData(Guard guard) => guard.Data;
}
