using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>What a player is shown. It only looks.</summary>
static class Shown
{
    static readonly List<Collider> near = [];

    public static string? Page => UIManager.Get()?.ActivePageName;
    public static GameplayTypes Mode => GameplaysManager.IfAny?.CurrentGameplayType ?? GameplayTypes.None;
    public static Vector3 Place => WorldGame.Instance.PlayerTransform.Position;
    public static Character Hero => WorldGame.Instance.PlayerChar;
    public static Character? Beast => GameplaysManager.IfAny?.CurrentBattleData?.mainBeastGO.OrNone()?.Get<Character>();

    public static bool IsTalking => DialogsManager.IfAny is { IsInDialog: true };
    public static bool HasPopup => UIManager.Get()?.FrontPopup != null || UIRoot.IfAny?.IsAnyPopupOpen() == true;

    /// <summary>Nothing asks for his attention, and he can run.</summary>
    public static bool IsFree => Mode == GameplayTypes.OpenWorld && Page == "WorldHUD" && WorldGame.IfWorld is { Cam.InputEnabled: true }
        && !IsTalking && !HasPopup && !WorldGame.IsFading && Lesson is null or UICollectablesTutorial;

    public static Tutorial? Lesson => TutorialsManager.IfAny is { InTutorial: true } ? UIRoot.IfAny?.Owner.GetBelow<Tutorial>() : null;

    /// <summary>The first entry of the quest book.</summary>
    public static QuestStep? Step => QuestManager.IfAny?.ActiveQuests.Select(static quest => quest.GetCurrentStep()).FirstOrDefault(static step => step != null);

    /// <summary>One of the entries asks for it. On some days there are three.</summary>
    public static bool Asks(Predicate<QuestStep> wish) => QuestManager.IfAny?.ActiveQuests.Exists(quest => quest.GetCurrentStep() is { } step && wish(step)) == true;
    public static bool Asks(QuestStep.GenericTaskTypes task) => Asks(step => step.GenericStepType == task);

    /// <summary>The nearest golden sign of the map.</summary>
    public static Vector3? Goal => MapIcon.Shown.Where(static icon => icon.IsGoal).Select(static icon => (Vector3?)icon.Owner.Position)
        .MinBy(static at => Vector3.DistanceSquared(at!.Value, Place));

    /// <summary>The buttons that a finger would reach, and where.</summary>
    public static IEnumerable<(UIButton Button, Vector2 At)> Buttons(SceneObject? screen) =>
        from button in screen?.GetAllBelow<UIButton>() ?? []
        where button is { IsOn: true, State: not UIButton.StateType.Disabled }
        let at = UIManager.Instance.Reach(button)
        where at != null
        select (button, at.Value);

    /// <summary>What glitters at a place.</summary>
    public static Collider? ThingAt(Vector3 place)
    {
        Physics.Near(place, 1, Layers.Mask(Layers.Tappable, Layers.Default, Layers.ArrowHit), near);
        near.RemoveAll(static one => one.Owner.Layer != Layers.Tappable && one.Get<PrizeChest>() == null && one.Get<OnTapEvent>() == null);
        return near.MinBy(one => Vector3.DistanceSquared(one.Owner.Position, place));
    }

    /// <summary>Neither land nor rock nor wall stands between the camera and a thing.</summary>
    public static bool Sees(Component thing)
    {
        var eye = Camera.Main!.Owner.Position;
        var way = thing.Owner.PointToWorld(thing.Get<Collider>()!.Centre) - eye;
        return Physics.Ray(eye, way, way.Length() - 1, Layers.Mask(Layers.Default, WorldCamera.GroundLayer)) == null;
    }

    /// <summary>Where on the screen a finger would touch a thing, if it is in view.</summary>
    public static Vector2? PixelOf(Collider thing)
    {
        var (camera, middle) = (Camera.Main!, thing.Owner.PointToWorld(thing.Centre));
        foreach (var above in (float[])[0, 0.3f, 0.7f])
        {
            var seen = camera.ToScreen(middle + new Vector3(0, above, 0));
            var at = seen.AsVector2();
            if (seen.Z <= 0 || at != Vector2.Clamp(at, default, new(Screen.Width, Screen.Height)) || UIManager.Instance.IsButtonUnder(at)) continue;
            var (from, direction) = camera.RayThrough(at);
            if (Physics.Ray(from, direction, 2 * Tap.COLLECT_DISTANCE, Tap.Felt | Layers.Mask(thing.Owner.Layer))?.Collider.Owner == thing.Owner) return at;
        }
        return null;
    }
}
