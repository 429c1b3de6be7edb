using Engine;

namespace Wyrmbinder;

// Who is in the scene, and its pages. An arena has a fighter and his pages, but nobody who walks and nowhere to go.
public sealed partial class WorldGame
{
    /// <summary>The hub of a world that one walks through. An arena has none, nor has a world before it has begun.</summary>
    public static WorldGame? IfWorld => IfAny is { isWorld: true } hub ? hub : null;

    bool isWorld;

    // In worlds and arenas.

    public Character PlayerChar { get => field ??= Missing<Character>(); private set; }
    public UIWorldHUD HUD { get => field ??= Missing<UIWorldHUD>(); private set; }
    public UIIngamePage BattleHUD { get => field ??= Missing<UIIngamePage>(); private set; }
    public UIRewardPage RewardPopup { get => field ??= Missing<UIRewardPage>(); private set; }

    // In worlds only: what also runs in an arena asks IfWorld for them.

    public WorldPlayer Player { get => field ??= Missing<WorldPlayer>(); private set; }
    public WorldCamera Cam { get => field ??= Missing<WorldCamera>(); private set; }
    public UIGenericHUD GenericHUD { get => field ??= Missing<UIGenericHUD>(); private set; }
    public UIStartPage StartPage { get => field ??= Missing<UIStartPage>(); private set; }
    public UIWorldMapPage WorldMap { get => field ??= Missing<UIWorldMapPage>(); private set; }
    public UIQuestMenu QuestMenu { get => field ??= Missing<UIQuestMenu>(); private set; }
    public UIEquipmentPopup EquipmentMenu { get => field ??= Missing<UIEquipmentPopup>(); private set; }
    public UIAchievementsMenu AchievementMenu { get => field ??= Missing<UIAchievementsMenu>(); private set; }
    public UICongratulationsPopup CongratulationsPopup { get => field ??= Missing<UICongratulationsPopup>(); private set; }
    public UIMagicChestHUD MagicChestHUD { get => field ??= Missing<UIMagicChestHUD>(); private set; }
    public UIArtifactChestHUD ArtifactChestHUD { get => field ??= Missing<UIArtifactChestHUD>(); private set; }

    // In some only.

    public Ysolde? YsoldeNPC { get; private set; }
    /// <summary>The wizard, who shows himself only when the story wants him.</summary>
    public SceneObject? OrvinNPC { get; private set; }
    public Minimap? Minimap { get; private set; }
    public UIFishingHUD? FishingHUD { get; private set; }
    public UIBowHUD? BowHUD { get; private set; }
    public UILevelUpPopup? LevelUpPopup { get; private set; }

    // What isn't there is named when somebody asks for it.
    void FindEveryone()
    {
        var hero = GameManager.Instance.playerGO;
        (PlayerChar, Player, Cam) = (hero.Get<Character>()!, hero.Get<WorldPlayer>()!, Scenes.FindFirst<WorldCamera>()!);
        isWorld = hero.Get<WorldPlayer>() != null;
        JoryRightHand ??= hero.Child("jory/handR");
        YsoldeNPC = Scenes.Find("Ysolde")?.Get<Ysolde>();
        OrvinNPC = Scenes.Find("NPCs")?.Child("Orvin");
        OrvinNPC?.SetActive(false);
    }

    void FindPages()
    {
        (HUD, BattleHUD, RewardPopup) = (Find<UIWorldHUD>()!, Find<UIIngamePage>()!, Find<UIRewardPage>()!);
        (GenericHUD, StartPage, WorldMap, QuestMenu) =
            (Find<UIGenericHUD>()!, Find<UIStartPage>()!, Find<UIWorldMapPage>()!, Find<UIQuestMenu>()!);
        (EquipmentMenu, AchievementMenu, CongratulationsPopup) =
            (Find<UIEquipmentPopup>()!, Find<UIAchievementsMenu>()!, Find<UICongratulationsPopup>()!);
        (MagicChestHUD, ArtifactChestHUD) = (Find<UIMagicChestHUD>()!, Find<UIArtifactChestHUD>()!);
        (Minimap, FishingHUD, BowHUD, LevelUpPopup) = (Find<Minimap>(), Find<UIFishingHUD>(), Find<UIBowHUD>(), Find<UILevelUpPopup>());

        // Pages hide themselves when they are created.
        static T? Find<T>() where T : Component => GameManager.Instance.uiGO.GetBelow<T>(inactiveToo: true);
    }
}
