using Engine;

namespace Wyrmbinder;

/// <summary>
/// Says what the player looks at. Popups, notices, lessons and buttons ask here before they come, and name what they give way to; how one
/// tells that it is there stands here and nowhere else.
/// </summary>
static class Attention
{
    const string Exercise = "Collectables_Tutorial";

    /// <summary>One of these has his eyes.</summary>
    public static bool IsOn(Sight any)
    {
        for (var one = 1; one <= (int)any; one <<= 1)
            if ((one & (int)any) != 0 && Has((Sight)one)) return true;
        return false;
    }

    static bool Has(Sight one) => one switch
    {
        Sight.Fight => GameplaysManager.IfAny?.IsFightGameplay() == true || WorldGame.IfAny?.BattleHUD.IsShown() == true,
        Sight.Scene => CutscenesManager.IfAny?.InCutscene() == true || Panorama.IsInPanorama || Cutaway.IsOn
            || GameplaysManager.IfAny is { CurrentGameplayType: GameplaysManager.GameplayTypes.Cutscene },
        Sight.Talk => DialogsManager.IfAny is { IsInDialog: true },
        Sight.Lesson => TutorialsManager.IfAny is { InTutorial: true, ActiveTutorialName: not Exercise },
        Sight.Exercise => TutorialsManager.IfAny is { ActiveTutorialName: Exercise },
        Sight.Find => UIArtifactCollectedMenu.Shown != null,
        Sight.Praise or Sight.Popup or Sight.Menu => UIManager.IfAny?.FrontPopup.OrNone() is { } popup && KindOf(popup) == one,
        Sight.Coming => UIRoot.IfAny?.IsAnyPopupOpen() == true || WorldGame.IfAny?.RewardPopup is { PiecesToShow: > 0 },
        Sight.Offer => WorldGame.IfWorld?.GenericHUD.IsFacebookSharePopupActive == true,
        Sight.Work => WorldGame.IfWorld is { } hub && (hub.MagicChestHUD.IsShown() || hub.ArtifactChestHUD.IsShown() || hub.FishingHUD.IsShown())
            || UIManager.IfAny?.ActivePage?.Get<UISkaeMinigamePlatformsHUD>() != null,
        Sight.Finale => UIManager.IfAny is { } pages && (pages.ActivePageName == "FinalRewardPage" || pages.IsPopupInStack("CongratulationsPopup")),
        Sight.Pause => TimeManager.IfAny?.MasterSource is { IsPaused: true } || UIManager.IfAny is { IsGameStopped: true }
            || WorldGame.IfAny?.Minimap is { IsFullScreen: true },
        Sight.Atlas => WorldGame.IfWorld?.WorldMap.IsShown() == true,
        Sight.Dark => WorldGame.IsFading,
        _ => false,
    };

    static Sight KindOf(UIPopup popup) => popup.Get<UIRewardPage>() != null || popup.Get<UILevelUpPopup>() != null ? Sight.Praise
        : popup.pausesGame ? Sight.Menu : Sight.Popup;
}
