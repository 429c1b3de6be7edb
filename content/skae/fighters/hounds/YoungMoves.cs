using System.Numerics;
using Engine;
using static Content.HoundPoses;
using static Content.Skae.FireBlows;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Skae;

/// <summary>What young hounds can do: cough fire, and leap without thinking.</summary>
public static class YoungMoves
{
    static readonly SceneObject bursts = new("Crust bursts")
    {
        EffectKit.Flare(Flame.Hot.Heart, 3, 0.22f), EffectKit.Ring(Flame.Hot.Body, 3.2f, 0.35f), EffectKit.Sparks(Flame.Hot.Body, 50, 9, 0.07f, 0.9f),
        EffectKit.Shards(0x38313A, 22, 6.5f, 0.3f, 1.2f), EffectKit.Puff(Flame.Hot.Smoke.WithAlpha(0.45f), 0.8f, 8, 2.4f, 1.2f, gravity: -2), EffectKit.Flash(Flame.Hot.Body),
    };

    public static readonly Act Stalk =
        new([(0, Lurking(0, -1)), (0.4f, Lurking(1, 0)), (0.8f, Lurking(0.2f, 1)), (1.2f, Lurking(0.9f, 0)), (1.6f, Lurking(0, -1))]) { Loops = true };

    /// <summary>In one bound over whatever is behind him.</summary>
    public static readonly Act Enter = new(
    [
        (0, Leaping(-3, 0.9f, 20)), (0.3f, Leaping(-1.6f, 1.1f, 30)), (0.58f, Leaping(-0.3f, 0.35f, 20)),
        (0.68f, Landed(0, force: 1.7f), In), (0.9f, Howling(0.8f), Out), (1.15f, Lurking()),
    ])
    { IsAbrupt = true };

    public static readonly Act Flee = Hounds.Manner.Run;
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, Lurking(), static force => Hurt(force));

    /// <summary>One side of the hero is under fire for a moment. Behind the shield, or where he stands, it does him nothing.</summary>
    public static readonly Blow Cough = new(Answer.Shield)
    {
        With = [Limb.Head], IsHarmless = true, Throws = (At: 0.16f, Reloads: 0.2f), Flies = 0.35f, Waits = 0.1f, Opening = 0.1f,
        WindUp = [(0, Lurking()), (0.35f, Swelling(0.8f, back: 0), Out), (0.75f, Swelling(1, back: 0)), (0.9f, Swelling(1.1f, back: 0))],
        Strike = [(0, Swelling(1.1f, back: 0)), (0.07f, Swelling(1.2f, back: 0)), (0.17f, Spitting(1, back: 0), In), (0.4f, Spitting(0.8f, back: 0))],
        Return = [(0, Spitting(0.8f, back: 0)), (0.45f, Lurking())],
    };

    /// <summary>So far he turns from the way that he looks before he leaps: to his right on the left side, and to his left on the other.</summary>
    public const float Aside = 35;

    /// <summary>High over the ground, claws first. The rules stop the world when he is a sword's length from the hero.</summary>
    public static readonly Blow Pounce = new(Answer.Shield)
    {
        With = [Limb.Head], Waits = 0, Opening = 0, IsHarmless = true,
        WindUp = [(0, Lurking()), (0.22f, Crouched(1).Turned(Aside), Out), (0.3f, nameof(Snarl.OnSnarl)), (0.42f, Crouched(1.25f).Turned(Aside))],
        Strike = Along(Aside,
        [
            (0, Crouched(1.25f)), (0.14f, Leaping(0.1f, 0.2f, 30)), (0.48f, Pouncing(0.8f, 0.72f), Out), (0.58f, Pouncing(1, 0.78f)),
            (0.85f, Pouncing(1.6f, 0.74f)), (1.12f, Pouncing(2.9f, 0.6f)), (1.34f, Landed(4.1f, force: 1.6f), In), (1.5f, Landed(4.2f)),
        ]),
        Return = [(0, Landed(4.2f).Turned(Aside)), (0.4f, Leaping(2.2f, 0.9f, 10).Turned(Aside)), (0.75f, Landed(0.1f, force: 1.3f)), (1, Lurking())],
    };

    /// <summary>Opened from below, he goes on over the hero's head, and comes down as a heap of stones.</summary>
    public static readonly Act TumblesOver = new(Along(Aside,
    [
        (0, Pouncing(1.6f, 0.74f)), (0.1f, Flung(1.9f, 0.9f, 20), Out), (0.35f, Flung(2.8f, 0.55f, 120)), (0.55f, Heap(3.5f, 0), In),
        (0.66f, Heap(3.8f, 0.12f), Out), (0.78f, Heap(4.05f, 0), In), (1.2f, Heap(4.15f, 0)),
    ]))
    { Stays = true, IsAbrupt = true, Shows = (bursts, 0, new(1.25f, 1.5f, 1.8f)), Quake = 0.12f };

    /// <summary>Struck across, he flies back the way he came.</summary>
    public static readonly Act ThrownBack = new(Along(-Aside,
    [
        (0, Pouncing(1.6f, 0.74f)), (0.08f, Hurt(1.5f, forward: 1.5f).Moved(up: 0.8f), Out), (0.3f, Flung(0.8f, 0.75f, -30)), (0.52f, Heap(0.1f, 0), In),
        (0.64f, Heap(-0.25f, 0.12f), Out), (0.78f, Heap(-0.5f, 0), In), (1.2f, Heap(-0.55f, 0)),
    ]))
    { Stays = true, IsAbrupt = true, Shows = (bursts, 0, new(-0.85f, 1.5f, 1.25f)), Quake = 0.12f };

    public static Move[] All => [Stalk, Enter, Flee, .. Hit.Acts, Cough, Pounce, Pounce.Mirrored, TumblesOver, ThrownBack];

    static Posture Pouncing(float forward, float high) => new()
    {
        Shift = new(0, high, forward),
        Trunk = [(-14, 0, 0), (-4, 0, 0), (-6, 0, 0)],
        Head = [(26, 0, 0), (-16, 0, 0), 52],
        ArmL = [(-84, 0, -22), -20, 50],
        ArmR = [(-96, 0, 20), -14, 44],
        LegL = [56, -26, 24],
        LegR = [44, -18, 28],
        Tail = [(66, 0, 0), 14],
    };

    static Posture Flung(float forward, float high, float pitch) => new()
    {
        Shift = new(0, high, forward),
        Trunk = [(pitch, 10, 30), (14, 8, 0), (16, 10, 0)],
        Head = [(20, 20, 0), (10, 16, 0), 40],
        ArmL = [(-30, 0, -50), -40, 60],
        ArmR = [(20, 0, 50), -40, 60],
        LegL = [(-30, 0, -40), 40, 10],
        LegR = [(20, 0, 40), 30, 10],
        Tail = [(-30, 20, 0), -20],
    };

    static Posture Heap(float forward, float high) => Dead(1).Moved(up: high, ahead: forward);

    static Motion Along(float degrees, Motion motion)
    {
        var turned = new List<Moment>();
        foreach (var moment in motion) turned.Add(moment with { Posture = moment.Posture?.Turned(degrees) });
        return [.. turned];
    }

    /// <summary>The same about his place, as if he had looked another way from the beginning.</summary>
    static Posture Turned(this Posture posture, float degrees)
    {
        var (hips, turn) = (Hound.Hips + (posture.Shift ?? default), posture.Trunk is [var bend, ..] ? bend : default);
        return posture with { Shift = Vector3.Transform(hips, Angles.Turn(degrees)) - Hound.Hips, Trunk = [turn with { Yaw = turn.Yaw + degrees }, .. posture.Trunk[1..]] };
    }
}
