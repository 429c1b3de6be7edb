using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>An enemy's blow: what warns of it, what helps against it, and its three motions. All times are seconds.</summary>
public sealed record Blow(Answer Answer, [CallerMemberName] string Name = "") : Move(Name)
{
    /// <summary>How much harder amber is on a shield than red.</summary>
    const int WrongAnswer = 5;

    /// <summary>The state in which every enemy bounces off the shield.</summary>
    public const string Recoil = "being_blocked";

    public required Limb[] With { get; init; }
    public required Motion WindUp { get; init; }
    public required Motion Strike { get; init; }
    /// <summary>Without it the next move of the sequence follows at once.</summary>
    public Motion? Return { get; init; }

    /// <summary>When the strike reaches the hero.</summary>
    public float Lands { get; init; } = 0.31f;
    /// <summary>The last moment of warning, between the wind-up and the strike.</summary>
    public float Waits { get; init; } = 0.15f;
    /// <summary>How long a miss leaves him open.</summary>
    public float Opening { get; init; } = 0.3f;
    /// <summary>For so long the wind-up pretends to be that of the other side.</summary>
    public float Feints { get; init; }
    /// <summary>Hurries the wind-up and the way back. The strike keeps its time, so that what a player has learnt holds.</summary>
    public float Pace { get; init; } = 1;
    /// <summary>It makes sense only right after another blow.</summary>
    public bool FollowsOn { get; init; }

    /// <summary>It throws the hero down, and does the battle's heavy damage.</summary>
    public bool IsHeavy { get; init; }
    /// <summary>What it costs the shield. An amber blow is not made for one, and costs it <see cref="WrongAnswer"/> times as much.</summary>
    public int Dents { get; init; } = 2;
    /// <summary>How hard the ground shakes when it meets that instead of the hero.</summary>
    public float Quake { get; init; } = 0.07f;
    /// <summary>So many metres ahead of him the <see cref="Fighter.Burst"/> flies up, whether the shield is in its way or not. At 0 nothing does.</summary>
    public float Bursts { get; init; }
    /// <summary>How far the camera leaves its place for it, until he is back: itself, and what it looks at. As he sees it, who strikes.</summary>
    public (Vector3 From, Vector3 To)? Filmed { get; init; }

    /// <summary>When something leaves the hand during the strike, and when the hand takes the next on its way back.</summary>
    public (float At, float Reloads)? Throws { get; init; }
    /// <summary>How long that is on its way to the hero.</summary>
    public float Flies { get; init; }
    /// <summary>When the hero must have answered: seconds after the strike has begun.</summary>
    public float Arrives => Throws?.At + Flies ?? Lands;
    /// <summary>Seconds from the first movement until then.</summary>
    public float Takes => WindUp.Length / Pace + Waits + Arrives;
    /// <summary>The limb itself hits nobody: it throws, or the blow is part of a kill event.</summary>
    public bool IsHarmless { get; init; }

    /// <summary>Where the hero sees its warning: -1 to his left, 1 to his right, 0 for the shield.</summary>
    public int Side => Answer switch { Answer.Shield => 0, Answer.EvadeLeft => -1, Answer.EvadeRight => 1, _ => IsMirrored ? 1 : -1 };

    bool IsMirrored { get; init; }

    /// <summary>The same from the other side.</summary>
    public Blow Mirrored => this with
    {
        Name = Name + "Mirrored", IsMirrored = !IsMirrored,
        Answer = Answer switch { Answer.EvadeLeft => Answer.EvadeRight, Answer.EvadeRight => Answer.EvadeLeft, _ => Answer },
        With = [.. With.Select(static limb => limb.Mirrored)],
        WindUp = WindUp.Mirrored, Strike = Strike.Mirrored, Return = Return?.Mirrored,
    };

    /// <summary>The same as a link of a chain.</summary>
    public Blow AndAtOnce => this with { Return = null };

    public override AttackMoveData Data
    {
        get
        {
            var (from, to) = Filmed ?? default;
            var lands = IsHarmless ? -1 : Lands / Strike.Length;
            var (safe, unsafeSide, goes) = Answer switch
            {
                Answer.EvadeLeft => (EvadeDirections.Left, EvadeDirections.Right, HitDirections.CenterRight),
                Answer.EvadeRight => (EvadeDirections.Right, EvadeDirections.Left, HitDirections.CenterLeft),
                Answer.EvadeEither => (EvadeDirections.LeftOrRight, EvadeDirections.None, HitDirections.CenterCenter),
                _ => (EvadeDirections.None, EvadeDirections.None, HitDirections.CenterCenter),
            };
            return new(Name)
            {
                chargeAnim = Name + "_charge", attackAnim = Name + "_attack", attackReturnAnim = Return == null ? "" : Name + "_return",
                beingBlockedAnim = Return == null || IsHarmless ? "" : Recoil, beingBlockedAnticipation = 0.03f,
                chargeSpeed = Pace, returnSpeed = Pace, isSecondPartOfCombo = FollowsOn,
                chargeWaitTime = Waits, whiffLockTime = Return == null ? 0 : Opening,
                hitLockTime = IsHeavy ? 0.15f : 0.1f, blockLockTime = IsHeavy ? 0.15f : 0.12f,
                effect = Bursts > 0 ? 0 : -1, effectTime = lands, effectLocalOffset = new(0, 0, Bursts),
                beingBlockedEffect = Bursts > 0 ? 0 : -1, beingBlockedEffectTime = 0.02f, beingBlockedEffectOffset = new(0, 0.2f, Bursts),
                throwTime = Throws?.At / Strike.Length ?? -1, ammoReloadTime = Throws?.Reloads / Return?.Length ?? -1,
                firstHitMinTime = lands, firstHitMaxTime = lands + 0.14f,
                secondHitMinTime = lands + 0.18f, secondHitMaxTime = lands + 0.32f, secondHitZone = unsafeSide,
                correctEvade = safe, hitDirection = goes, hitType = IsHeavy ? HitTypes.Heavy : HitTypes.Normal,
                shieldDamage = Answer == Answer.Shield ? Dents : WrongAnswer * Dents,
                // The right answer wears him out. A shield only does against red.
                rallentyMinCheckTime = Answer == Answer.Shield && Return != null && !IsHarmless ? 0 : -1,
                lockCamera = Filmed != null, sourceOffset = from, targetOffset = to, sourceOffsetAttack = from, targetOffsetAttack = to,
                shakeType = CameraManager.ShakeTypes.MoreDown, shakeIntensity = Quake, shakeDuration = 0.1f + Quake, shakeSmoothEnd = 0.1f,
            };
        }
    }

    public override IEnumerable<(string, Clip)> Clips
    {
        get
        {
            yield return Once(Name + "_charge", WindUp);
            yield return Once(Name + "_attack", Strike);
            if (Return != null) yield return Once(Name + "_return", Return);
        }
    }

    // A record would print its mirror image, and that its own.
    public override string ToString() => Name;

    public static implicit operator AttackMoveData(Blow blow) => blow.Data;
}
