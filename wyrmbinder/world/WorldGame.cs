using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The hub of a world: which one it is, who is in it, and the pages over it. It loads what the player had reached, and it says
/// what a finger may touch.
/// </summary>
public sealed partial class WorldGame : Manager<WorldGame>
{
    /// <summary>How far those who walk fall in a frame.</summary>
    public const float GRAVITY = 0.15f;

    // A long frame takes them further down a slope, and they have to fall as much further to stay on it.
    internal static Vector3 Fall => new(0, -GRAVITY * Math.Max(1, TimeManager.deltaTime * 60), 0);

    float m_fFirstStartTime;

    public WyrmbinderDBManager WyrmbinderDB { get; set; } = null!;
    /// <summary>The bone that a caught fish hangs on.</summary>
    public SceneObject? JoryRightHand { get; set; }
    /// <summary>The layers that stop an arrow.</summary>
    public uint arrowsMask { get; set; }

    public WorldType CurrentWorld { get; private set; }

    public BowSpot? CurrentBowSpot { get; set; }
    /// <summary>Where the player fishes; it is enabled as long as he does.</summary>
    public FishingSpot? CurrentFishingSpot { get; set; }
    /// <summary>The chest that is being opened.</summary>
    public OrvinMagicChest? CurrentMagicChest { get; set; }
    /// <inheritdoc cref="CurrentMagicChest"/>
    public ArtifactsChest? CurrentArtifactsChest { get; set; }
    /// <summary>One of each kind of thing that can jump out of the ground, shown wherever one does.</summary>
    public Dictionary<Item.ItemID, SceneObject> AnimatedMolds { get; } = [];

    /// <summary>Whom the player steers.</summary>
    public SceneObject PlayerTransform => IsCompanionPlayed ? YsoldeNPC!.Owner : GameManager.Instance.playerGO;

    /// <summary>The player steers the companion in place of the hero.</summary>
    internal static bool IsCompanionPlayed => IfAny?.YsoldeNPC?.IsControlledByPlayer() == true;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        m_fFirstStartTime = TimeManager.time;
        Owner.Add<DelayedCallsManager>();
        Game.Host!.FramesPerSecond = 60;
        FindEveryone();
        FindPages();
        CurrentWorld = World.Current.Type;
        Preferences.Set("LastStagePlayed", Scenes.Current);
        GameData.Load();
        GiveFirstGems();
        Preferences.Save();
    }

    protected override void WhenStarted()
    {
        Wyrmbinder_PlayTimeCounter.IfAny?.OnWorldSessionEnd();
        Wyrmbinder_PlayTimeCounter.IfAny?.OnWorldSessionBegin();
        MasterCartographerIcon.RefreshMasterCartographerIcons();
    }

    public static string GetWorldName(WorldType eWorld) =>
        LocalizationsManager.GetLocaleString("worldname_" + eWorld.ToString().ToLowerInvariant());

    static void GiveFirstGems()
    {
        if (!GameData.Loaded || DataManager.GetFlag("MobileGemGiven")) return;
        DataManager.SetGenericData("MobileGemGiven", true);
        GameData.AddGems(Setting.Whole("Mobile_Gems_Gift"), countForAchievement: false);
        DataManager.SavePlayerData();
    }
}
