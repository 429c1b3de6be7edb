using Engine;

namespace Wyrmbinder;

/// <summary>The hub of a world: who is in it, and what the player had reached when it began.</summary>
public sealed class WorldGame : Manager<WorldGame>
{
    /// <summary>There is none outside the worlds.</summary>
    public static WorldGame? Instance => Get();

    public WyrmbinderDBManager? WyrmbinderDB { get; set; }
    public WorldType CurrentWorld { get; private set; }
    public Character? PlayerChar { get; private set; }
    public Ysolde? YsoldeNPC { get; private set; }
    public WorldCamera? Cam { get; private set; }
    /// <summary>The pages of the open world and of fights, and the notices over both.</summary>
    public UIWorldHUD? HUD { get; private set; }
    public UIIngamePage? BattleHUD { get; private set; }
    public UIGenericHUD? GenericHUD { get; private set; }
    /// <summary>Where the player fishes; it is enabled as long as he does.</summary>
    public Component? CurrentFishingSpot { get; set; }

    /// <summary>Whom the player steers.</summary>
    public SceneObject? PlayerTransform => YsoldeNPC?.IsControlledByPlayer() == true ? YsoldeNPC.Owner : PlayerChar?.Owner;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.Add<DelayedCallsManager>();
        Game.Host!.FramesPerSecond = 60;
        PlayerChar = GameManager.Instance?.playerGO?.Get<Character>();
        YsoldeNPC = Scenes.Find("Ysolde")?.Get<Ysolde>();
        (Cam, HUD, BattleHUD, GenericHUD) = (Find<WorldCamera>(), Find<UIWorldHUD>(), Find<UIIngamePage>(), Find<UIGenericHUD>());
        CurrentWorld = Scenes.Current switch { "Kelmar" => WorldType.KELMAR, "Skae" => WorldType.SKAE, _ => WorldType.FRISEL };
        Preferences.Set("LastStagePlayed", Scenes.Current);
        GameData.Load();
        GiveFirstGems();
        Preferences.Save();
    }

    protected override void WhenPaused(bool paused)
    {
        if (!paused || !GameData.Loaded) return;
        DataManager.SaveGlobalData();
        DataManager.SavePlayerData();
        DataManager.SetGenericData(GameData.gemsFoundedId + CurrentWorld, GameData.CurrentWorldGemsFounded);
        DataManager.SetGenericData(GameData.gemsSpentId + CurrentWorld, GameData.CurrentWorldGemsSpent);
    }

    /// <summary>The player can't touch the world until the camera's input is enabled again.</summary>
    public void LockInput()
    {
        if (Cam.IsAlive()) Cam.InputEnabled = false;
    }

    // Pages hide themselves when they are created.
    static T? Find<T>() where T : Component => Scenes.FindAll<T>(inactiveToo: true).FirstOrDefault();

    static void GiveFirstGems()
    {
        if (!GameData.Loaded || DataManager.GetGenericData("MobileGemGiven", false) == bool.TrueString) return;
        DataManager.SetGenericData("MobileGemGiven", true);
        GameData.AddGems((int)WyrmbinderDataLoader.Instance.GetConfigValue("Mobile_Gems_Gift"), countForAchievement: false);
        DataManager.SavePlayerData();
    }
}
