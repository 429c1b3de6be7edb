/*
 * Puts the golem together for a duel: figure and portrait, the fighter with its manner, voice and
 * parts, and the duel with its one round and two cutscenes. The motions come from GolemMoves, and
 * some of them call methods by name on the IceGolemStep and IceGolemLogic added here. Cutscene
 * times are matched to those motions, so a change of pace there has to be carried over here. The
 * static fields build on each other from top to bottom: Figure, Icon and guard go into Fighter,
 * and Fighter into Duel.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Frisel.GolemMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>The cairn of the frozen lake, which walks. It is slow, and it breaks shields: step aside wherever that helps.</summary>
public static class IceGolem
{
    /// <summary>
    /// A property, so each read builds a new object; the same holds for Splinters.
    /// </summary>
    static SceneObject Chips => new("GolemLands") { EffectKit.Shards(0x9CD2F2, 16, 5, 0.3f), EffectKit.Puff(0xEEF4FF, 1.2f) };
    static SceneObject Splinters => new("GolemBreaks")
    {
        EffectKit.Shards(0x9CD2F2, 60, 8, 0.55f, 1.3f), EffectKit.Glow(0x7DF3FF, 3.5f, 0.5f), EffectKit.Ring(0x7DF3FF, 5, 0.5f),
    };

    public static readonly Sculpt Figure = new("ice-golem", cell: 0.045f, triangles: 5200, GolemFigure.Describe);
    public static readonly Portrait Icon = new("golem-icon", Figure) { Middle = new(0, 2.95f, 0), Height = 1.8f, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// Adds the answer out of the guard, one for each side. It must stay above Fighter: static
    /// fields are set in the order of the text, and Fighter would otherwise take a guard that is
    /// not yet there.
    /// </summary>
    static readonly Guard guard = GolemMoves.Manner.Guard with { Counter = Retort, OtherCounter = Retort.Mirrored };

    public static readonly Fighter Fighter = new(Character.ID.IceGolem)
    {
        DailyId = Character.ID.DailyIceGolem,
        Figure = Figure, Icon = Icon, Framing = Framing.Towering,
        Measures = new()
        {
            Target = ("hips", new(0, 0.25f, 0.88f)),
            Fist = new(0.17f, -0.3f, 0), Snout = new(0, 0.2f, 0.3f), Crown = new(0, 0.95f, 0), Thickness = 0.58f,
        },
        Manner = GolemMoves.Manner with { Guard = guard }, Strolls = 0.9f, Breathes = false,
        Voice = static () => Voices.Heavy(GolemCries.Groans, GolemCries.Cracks, isHard: true),
        Wears = static body =>
        {
            body.Add(new AudioSource { MinDistance = 6, MaxDistance = 45 });
            // The walk and the run call GolemStep on this twice in each cycle, at 0.02 and at half
            // time. Without it those calls would have nobody to answer them.
            body.Add(new IceGolemStep { stepClips = GolemCries.Steps });
        },
        Traits = static () =>
        [
            new IceGolemLogic
            {
                // This logic has OnUpperCutStart, which Uppercut calls 0.3 into its return. Retort
                // leaves that call out.
                uppercutFxDelay = 0.25f, effectPrefab = Chips, effectLocalOffset = new(1.2f, 0, 1),
                shakeType = ShakeTypes.MoreUp, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f,
            },
        ],
    };

    /// <summary>
    /// WhirlBack winds up from the pose in which Whirl ends, arm out, so it is only used right
    /// behind Whirl.AndAtOnce. On its own it would begin with a jump.
    /// </summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (9.2f, 14.8f), Pays = (60, 60, 1), Music = SnowMusic.Battle, Begins = StompsUp,
        Rounds =
        [
            new()
            {
                Health = 910, Poise = 105, Breath = (0.5f, 0.9f), Ends = Crumbles,
                Sequences = [[Whirl], [Whirl.Mirrored], [Uppercut], [Topple, Uppercut.Mirrored]],
                WhenHard = [[Whirl.AndAtOnce, WhirlBack]],
            },
        ],
    };

    /// <summary>
    /// Timed to the run, whose cycle of 1.2 has a footfall each 0.6: hence the stones and ever
    /// harder shakes at 0.6, 1.2 and 1.8. The way to its place takes 1.8, three steps, and the roar
    /// begins on arrival. The voice comes 0.4 later, when the roar has the tower at its full
    /// height.
    /// </summary>
    static Cutscene StompsUp(Battlefield field) => field.Intro(seconds: 4.4f,
        (0, field.Film(from: new(2.2f, 1, -2.8f), to: new(0, 1.9f, 4.5f), seconds: 1.2f)),
        (0, Beast(field.Manner.Run)),
        (0, BeastTo(field.BeastPlace, seconds: 1.8f, EasingTypes.Lerp)),
        (0.6f, Sound("rocks_small")),
        (0.6f, Shake(ShakeTypes.MoreDown, 0.08f, seconds: 0.2f)),
        (1.2f, Sound("rocks_small")),
        (1.2f, Shake(ShakeTypes.MoreDown, 0.11f, seconds: 0.2f)),
        (1.8f, Effect(CutsceneEffectsType.groundHit, field.BeastPlace)),
        (1.8f, Shake(ShakeTypes.MoreDown, 0.15f, seconds: 0.2f)),
        (1.8f, Beast(field.Manner.Roar)),
        (1.8f, field.FromTheSide(seconds: 1.2f)),
        (2.2f, field.HisVoice));

    /// <summary>
    /// The death begins at 0.1 and its stones strike the ground 1.6 into it, so shake, ground hit
    /// and sound all wait for 1.7. The splinters count from the start of the death and need only
    /// 1.6.
    /// </summary>
    static Cutscene Crumbles(Battlefield field) => field.Victory(seconds: 4.4f,
        (0.1f, Beast(field.Manner.Death with { Shows = (Splinters, 1.6f, new(0, 0.8f, 0)) })),
        (0.1f, field.FromTheSide(seconds: 2, EasingTypes.EaseOutCubic)),
        (1.7f, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.25f)),
        (1.7f, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
        (1.7f, Sound("rocks_big")));
}
