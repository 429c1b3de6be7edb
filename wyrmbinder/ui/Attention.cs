using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Says what the player looks at. How one tells that it is there stands here and nowhere else; what gives way to it stands in
/// <see cref="Manners"/>. By which rules he and his foes fight says <see cref="GameplaysManager.CurrentGameplayType"/>.
/// </summary>
public static class Attention
{
    const string Exercise = "Collectables_Tutorial", Reward = "RewardPage";

    /// <summary>One of these has his eyes.</summary>
    public static bool IsOn(Sight any)
    {
        for (var left = (long)any; left != 0; left &= left - 1)
            if (Has((Sight)(left & -left))) return true;
        return false;
    }

    static bool Has(Sight one) => one switch
    {
        Sight.Fight => GameplaysManager.IfAny?.IsFightGameplay() == true || WorldGame.IfAny?.BattleHUD.IsShown() == true,
        Sight.Cutscene => CutscenesManager.IfAny?.InCutscene() == true,
        Sight.Stage => GameplaysManager.IfAny is { CurrentGameplayType: GameplayTypes.Cutscene },
        Sight.LookRound => Panorama.IsInPanorama,
        Sight.Cutaway => Cutaway.IsOn,
        Sight.TitleRide => TitleCutscene.IsInCutscene,
        Sight.Talk => DialogsManager.IfAny is { IsInDialog: true },
        Sight.SilentScene => IsOn(Sight.Scene) && !IsOn(Sight.Talk),
        Sight.Lesson => TutorialsManager.IfAny is { InTutorial: true, ActiveTutorialName: not Exercise },
        Sight.Exercise => TutorialsManager.IfAny is { ActiveTutorialName: Exercise },
        Sight.Find => UIArtifactCollectedMenu.Shown != null,
        Sight.Praise or Sight.Popup or Sight.Menu => UIManager.IfAny?.FrontPopup.OrNone() is { } popup && KindOf(popup) == one,
        Sight.Coming => UIRoot.IfAny?.IsAnyPopupOpen() == true || WorldGame.IfAny?.RewardPopup is { PiecesToShow: > 0 },
        Sight.Reward => GameManager.IfAny?.uiGO.Child(Reward) is { IsActive: true } || UIRoot.IfAny?.IsOpen(Reward) == true,
        Sight.Offer => Layer is { IsFacebookSharePopupActive: true },
        Sight.Banner => Layer is { IsAnnouncing: true },
        Sight.Honour => Layer is { Showing: true },
        Sight.Outcome => QuestManager.IfAny?.ActiveQuests.Exists(static quest => quest.GetCurrentStep() is { IsCompleting: true }) == true,
        Sight.Sequel => QuestManager.IfAny is { IsTelling: true },
        Sight.Work =>
            WorldGame.IfWorld is { } hub && (hub.MagicChestHUD.IsShown() || hub.ArtifactChestHUD.IsShown() || hub.FishingHUD.IsShown())
            || UIManager.IfAny?.ActivePage?.Get<UISkaeMinigamePlatformsHUD>() != null,
        Sight.Fishing => WorldGame.IfAny?.CurrentFishingSpot.OrNone() is { Enabled: true },
        Sight.Aim => Ysolde.BowEnabled,
        Sight.Challenge => BowChallengesManager.IsRunning,
        Sight.Finale => UIManager.IfAny is { ActivePageName: "FinalRewardPage" } || UIRoot.IfAny?.IsOpen("CongratulationsPopup") == true,
        Sight.Pause => TimeManager.IfAny?.MasterSource is { IsPaused: true } || UIManager.IfAny is { IsGameStopped: true }
            || WorldGame.IfAny?.Minimap is { IsFullScreen: true },
        Sight.Atlas => WorldGame.IfWorld?.WorldMap.IsShown() == true,
        Sight.Dark => UIRoot.IfAny?.fader.OrNone() is { IsClosing: true },
        Sight.Fade => WorldGame.IsFading,
        Sight.Road => GameplaysManager.IfAny is { CurrentGameplayType: GameplayTypes.OpenWorld },
        Sight.Aside => WorldGame.IfAny is { CurrentMagicChest.MagicChestEnabled: true } or { CurrentArtifactsChest.ChestEnabled: true }
            || UIManager.IfAny is { ActivePageName: "SecretCodesMenu" },
        _ => false,
    };

    static UIGenericHUD? Layer => WorldGame.IfWorld?.GenericHUD;

    static Sight KindOf(UIPopup popup) => popup.Get<UIRewardPage>() != null || popup.Get<UILevelUpPopup>() != null ? Sight.Praise
        : popup.pausesGame ? Sight.Menu : Sight.Popup;
}
