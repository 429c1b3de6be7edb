using System.Numerics;
using Engine;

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

    public static CutsceneData Cut(SceneObject to) => Glide(to, 0, CameraManager.EasingTypes.None);

    public static CutsceneData Glide(SceneObject to, float seconds, CameraManager.EasingTypes easing = CameraManager.EasingTypes.EaseInOutQuad) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.camera, startCameraTr = to, easingDuration = seconds, easingStartType = easing,
    };

    /// <summary>Moves to where the game films from afterwards, so that it can take over.</summary>
    public static CutsceneData HandOver(SceneObject source, SceneObject target, float seconds, CameraManager.EasingTypes easing = CameraManager.EasingTypes.EaseInOutCubic) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.toGameplayCamera, toGameplaySourceTr = source, toGameplayLookAtTr = target,
        easingDuration = seconds, easingStartType = easing,
    };

    /// <summary>Changes the field of view, in degrees: at once, or with an easing.</summary>
    public static CutsceneData Zoom(float to, float seconds = 0, CameraManager.EasingTypes easing = CameraManager.EasingTypes.None) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.fovChange, fovOptionalTo = to, fovChangeDuration = seconds, fovChangeEasing = easing,
    };

    /// <param name="rise">Seconds until it is at its strongest, and <paramref name="fade"/> those in which it ends.</param>
    public static CutsceneData Shake(CameraManager.ShakeTypes type, float strength, float seconds, float rise = 0, float fade = 0.1f) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.shake, shakeType = type, shakeIntensity = strength, shakeDuration = seconds,
        shakeSmoothStart = rise, shakeSmoothEnd = fade,
    };

    public static CutsceneData Beast(MoveData move) => new() { type = CutscenesManager.CutsceneDataTypes.beastAnim, beastAnimData = move };

    public static CutsceneData Hero(SpecialMoveData move) => new() { type = CutscenesManager.CutsceneDataTypes.playerAnim, playerAnimData = move };

    /// <summary>The beast moves to a mark, facing as that does; without easing it is there at once.</summary>
    public static CutsceneData BeastTo(SceneObject mark, float seconds = 0, CameraManager.EasingTypes easing = CameraManager.EasingTypes.None) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.beastTr, beastTr = mark, beastTrDuration = seconds, beastTrEasing = easing,
    };

    public static CutsceneData Sound(string name, float volume = 1, CutscenesManager.CutsceneSoundSubject of = CutscenesManager.CutsceneSoundSubject.beast) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.sound, clipName = name, volume = volume, subject = of,
    };

    public static CutsceneData Effect(CutscenesManager.CutsceneEffectsType effect, SceneObject at) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.effect, effectType = effect, effectTr = at,
    };

    /// <summary>The speed of the game: 1 is normal, 0.3 a dream.</summary>
    public static CutsceneData Speed(float factor) => new() { type = CutscenesManager.CutsceneDataTypes.timeFactorChange, timeFactorTo = factor };

    /// <summary>Somebody says the line of that name.</summary>
    public static CutsceneData Say(string dialog) => new() { type = CutscenesManager.CutsceneDataTypes.dialog, dialogName = dialog };

    public static CutsceneData Tell(SceneObject whom, string message) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.msgToObject, msgToObjectGO = whom, msgToObjectFunction = message,
    };

    public static CutsceneData Event(CutscenesManager.CutsceneFlowEventTypes what) => new()
    {
        type = CutscenesManager.CutsceneDataTypes.flowEvent, flowEventType = what,
    };
}
