using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Decides what may be read over the picture, and where there is room for it. Banners, cards, pages and words that float in the world
/// all ask here, so that nothing lies on what matters more.
/// </summary>
static class Notices
{
    /// <summary>What has the player's eyes. Several may at once.</summary>
    [Flags]
    public enum Sight
    {
        None = 0,
        Fight = 1,
        /// <summary>The camera tells something, and he only watches.</summary>
        Scene = 2,
        Talk = 4,
        /// <summary>A lesson says what to do.</summary>
        Lesson = 8,
        /// <summary>A piece that was found, with its button at the bottom.</summary>
        Find = 16,
        /// <summary>A reward or a new level: its title is where the banner belongs, and it leaves room below.</summary>
        Praise = 32,
        /// <summary>Any other popup.</summary>
        Popup = 64,
        /// <summary>The game stands still, or the world's map is open.</summary>
        Pause = 128,
        /// <summary>The map on which he chooses a world.</summary>
        Atlas = 256,
    }

    /// <summary>
    /// He reads words at the bottom; he reads anything there; he watches; there is a title at the top; the game's clock stands still, or he
    /// is out of the world.
    /// </summary>
    public const Sight
        Words = Sight.Talk | Sight.Lesson | Sight.Find,
        Reading = Words | Sight.Popup,
        Watching = Sight.Fight | Sight.Scene,
        Titles = Sight.Find | Sight.Praise | Sight.Popup,
        Standstill = Sight.Pause | Sight.Atlas;

    const float Gap = 0.06f, Highest = 3;

    static readonly List<(Vector2 Min, Vector2 Max)> taken = [];

    /// <summary>One of these is on the screen. Who asks waits, or goes if he is there already.</summary>
    public static bool GiveWayTo(Sight to) => (Now & to) != 0;

    static Sight Now => On(Sight.Fight, GameplaysManager.IfAny?.IsFightGameplay() == true || WorldGame.IfAny?.BattleHUD.IsShown() == true)
        | On(Sight.Scene, CutscenesManager.IfAny?.InCutscene() == true || Panorama.IsInPanorama || Cutaway.IsOn)
        | On(Sight.Talk, DialogsManager.IfAny is { IsInDialog: true })
        | On(Sight.Lesson, TutorialsManager.IfAny is { InTutorial: true, ActiveTutorialName: not "Collectables_Tutorial" })
        | On(Sight.Find, UIArtifactCollectedMenu.Shown != null)
        | On(Sight.Pause, TimeManager.IfAny?.MasterSource is { IsPaused: true } || WorldGame.IfAny?.Minimap is { IsFullScreen: true })
        | On(Sight.Atlas, WorldGame.IfWorld?.WorldMap.IsShown() == true)
        | (UIManager.IfAny?.FrontPopup.OrNone() is not { } popup ? Sight.None : IsPraise(popup) ? Sight.Praise : Sight.Popup);

    static bool IsPraise(UIPopup popup) => popup.Get<UIRewardPage>() != null || popup.Get<UILevelUpPopup>() != null;

    static Sight On(Sight sight, bool isOn) => isOn ? sight : Sight.None;

    /// <summary>How high a notice finds room: in its place, or as far below (-1) or above it (1) as others and the panels of the page make it go.</summary>
    public static float RoomFor(SceneObject notice, float place, int way, params ReadOnlySpan<SceneObject> others)
    {
        if (notice.GetBelow<UIBox>() is not { Size: var size }) return place;
        taken.Clear();
        foreach (var other in others)
            if (other.IsActive && BoxOf(other) is { } box) taken.Add(box);
        for (var i = 0; UIManager.IfAny?.ActivePage is { Owner.Children: var parts } && i < parts.Count; i++)
            if (parts[i] is { IsActive: true } part && part.GetBelow<UIBox>() != null && BoxOf(part) is { } panel) taken.Add(panel);

        var zero = notice.Position.Y - notice.LocalPosition.Y;
        var (reach, middle) = (size / 2 + new Vector2(Gap), new Vector2(notice.Position.X, zero + place));
        for (var i = 0; i < taken.Count; i++)
        {
            var (low, high) = (taken[i].Min - reach, taken[i].Max + reach);
            if (middle.X <= low.X || middle.X >= high.X || middle.Y <= low.Y || middle.Y >= high.Y) continue;
            (middle.Y, i) = (way < 0 ? low.Y : high.Y, -1);
        }
        return MathF.Abs(middle.Y) < Highest ? middle.Y - zero : place;
    }

    /// <summary>Its panel, or else its picture.</summary>
    static (Vector2 Min, Vector2 Max)? BoxOf(SceneObject thing)
    {
        if (thing.GetBelow<UIBox>() is { Size: var size, Owner.Position: var at }) return (at.AsVector2() - size / 2, at.AsVector2() + size / 2);
        return thing.GetBelow<SpriteView>()?.Bounds is var (min, max) ? (min.AsVector2(), max.AsVector2()) : null;
    }
}
