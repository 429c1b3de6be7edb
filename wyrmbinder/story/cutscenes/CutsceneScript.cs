using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutscenesManager;

namespace Wyrmbinder;

/// <summary>
/// Lets a cut-scene read like a script: a moment, and what happens then.
/// <code>
/// new SceneObject("Frisel wakes")
/// {
///     new Cutscene { totalDuration = 4, nextGameplay = GameplaysManager.GameplayTypes.Fight },
///     { 0, Cut(to: valley) },
///     { 0.5f, Shake(CameraManager.ShakeTypes.MoreUp, 0.05f, seconds: 2) },
///     { 1.5f, Glide(to: behindJory, seconds: 2) },
/// }
/// </code>
/// For what has no word here, write the <see cref="CutsceneData"/> out.
/// </summary>
public static class CutsceneScript
{
    public static void Add(this SceneObject cutscene, float startDelay, CutsceneData what)
    {
        what.startDelay = startDelay;
        cutscene.Add(new SceneObject($"{startDelay:0.0#} {what.type}") { what });
    }

    /// <summary>A place for the camera, to be put among the children of the cut-scene.</summary>
    public static SceneObject View(string name, Vector3 from, Vector3 to) => new(name, from) { LocalRotation = Angles.Look(to - from) };

    public static CutsceneData Cut(SceneObject to) => Glide(to, 0, EasingTypes.None);

    public static CutsceneData Glide(SceneObject to, float seconds, EasingTypes easing = EasingTypes.EaseInOutQuad) => new()
    {
        type = CutsceneDataTypes.camera, startCameraTr = to, easingDuration = seconds, easingStartType = easing,
    };

    /// <summary>Moves to where the game films from afterwards, so that it can take over.</summary>
    public static CutsceneData HandOver(SceneObject source, SceneObject target, float seconds,
        EasingTypes easing = EasingTypes.EaseInOutCubic) => new()
    {
        type = CutsceneDataTypes.toGameplayCamera, toGameplaySourceTr = source, toGameplayLookAtTr = target,
        easingDuration = seconds, easingStartType = easing,
    };

    /// <summary>Changes the field of view, in degrees: at once, or with an easing.</summary>
    public static CutsceneData Zoom(float to, float seconds = 0, EasingTypes easing = EasingTypes.None) => new()
    {
        type = CutsceneDataTypes.fovChange, fovOptionalTo = to, fovChangeDuration = seconds, fovChangeEasing = easing,
    };

    /// <param name="rise">Seconds until it is at its strongest, and <paramref name="fade"/> those in which it ends.</param>
    public static CutsceneData Shake(ShakeTypes type, float strength, float seconds, float rise = 0, float fade = 0.1f) => new()
    {
        type = CutsceneDataTypes.shake, shakeType = type, shakeIntensity = strength, shakeDuration = seconds,
        shakeSmoothStart = rise, shakeSmoothEnd = fade,
    };

    public static CutsceneData Beast(MoveData move) => new() { type = CutsceneDataTypes.beastAnim, beastAnimData = move };

    public static CutsceneData Hero(SpecialMoveData move) => new() { type = CutsceneDataTypes.playerAnim, playerAnimData = move };

    /// <summary>The beast moves to a mark, facing as that does; without easing it is there at once.</summary>
    public static CutsceneData BeastTo(SceneObject mark, float seconds = 0, EasingTypes easing = EasingTypes.None) => new()
    {
        type = CutsceneDataTypes.beastTr, beastTr = mark, beastTrDuration = seconds, beastTrEasing = easing,
    };

    public static CutsceneData HeroTo(SceneObject mark, float seconds) => new()
    {
        type = CutsceneDataTypes.playerTr, playerTr = mark, playerTrDuration = seconds, playerTrEasing = EasingTypes.EaseOutQuad,
    };

    public static CutsceneData Sound(string name, float volume = 1, CutsceneSoundSubject of = CutsceneSoundSubject.beast) => new()
    {
        type = CutsceneDataTypes.sound, clipName = name, volume = volume, subject = of,
    };

    public static CutsceneData Effect(CutsceneEffectsType effect, SceneObject at) => new()
    {
        type = CutsceneDataTypes.effect, effectType = effect, effectTr = at,
    };

    /// <summary>The speed of the game: 1 is normal, 0.3 a dream.</summary>
    public static CutsceneData Speed(float factor) => new() { type = CutsceneDataTypes.timeFactorChange, timeFactorTo = factor };

    /// <summary>Somebody says the line of that name.</summary>
    public static CutsceneData Say(string dialog) => new() { type = CutsceneDataTypes.dialog, dialogName = dialog };

    public static CutsceneData Tell(SceneObject whom, string message) => new()
    {
        type = CutsceneDataTypes.msgToObject, msgToObjectGO = whom, msgToObjectFunction = message,
    };

    /// <summary>It shines until <c>Event(beastLightOff)</c>, or until the hero walks again.</summary>
    public static CutsceneData BeastLight(Vector3 angles) => new()
    {
        type = CutsceneDataTypes.flowEvent, flowEventType = CutsceneFlowEventTypes.beastLightOn, lightRotation = angles,
    };

    public static CutsceneData Event(CutsceneFlowEventTypes what) => new()
    {
        type = CutsceneDataTypes.flowEvent, flowEventType = what,
    };
}
