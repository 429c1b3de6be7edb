using Engine;
using static Wyrmbinder.UIBeastDoor;

namespace Wyrmbinder;

/// <summary>The map of all worlds: a door for each, and how far the player is behind the one that he has chosen.</summary>
public sealed partial class UIWorldMapPage : Component
{
    const float BeforeFirstDoor = 1.5f, LongestRest = 2;

    static readonly string[] bounceNames = ["RewardCirclesAnim", "RewardCircleAnimSingle"];

    public UIBeastDoor[] doors = [];
    public UIButton btPlay = null!, btClose = null!;
    /// <summary>Stands in for the play button while the first door opens.</summary>
    public SceneObject FirstDoorSign = null!;
    /// <summary>Shown only where the platform keeps achievements of its own.</summary>
    public SceneObject PlatformAchievementsButton = null!;

    UIBeastDoor? currentDoor, currentClicked;
    bool doorsAreAnimating;
    float nextBounce;

    static UIWorldMapPage() => Scenes.Ended += static () => IsFading = false;

    /// <summary>It fades towards another screen.</summary>
    public static bool IsFading { get; set; }

    // The options stop the game, and with it whatever would open a closed veil again.
    bool IsBusy => IsFading || doorsAreAnimating || Attention.IsOn(Sight.Dark);

    public UIBeastDoor? GetLastClickedDoor() => currentClicked;

    public UIBeastDoor? GetDoorFromName(string name) =>
        Array.Find(doors, door => door.Owner.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    protected override void WhenCreated()
    {
        foreach (var door in doors)
        {
            door.map = this;
            door.doorButton.onReleaseEvent.Add(Owner, nameof(Signal_DoorButtonRelease));
            door.unlockButton.onReleaseEvent.Add(Owner, nameof(Signal_DoorButtonRelease));
        }
    }

    protected override void EachFrame()
    {
        if (TimeManager.time < nextBounce || btPlay.Need<ClipPlayer>() is not { IsPlaying: false } bounce) return;
        bounce.Play(bounceNames[Chance.Range(0, bounceNames.Length)]);
        nextBounce = TimeManager.time + Chance.Range(0, LongestRest);
    }

    public void OnShow(UIPage page)
    {
        btClose.Owner.SetActive(UIManager.Instance.PreviousPageName != "StartPage");
        PlatformAchievementsButton.SetActive(Wyrmbinder_Social.IfAny is { HasAchievementsScreen: true });
        foreach (var door in doors) door.SetState(StateOf(door));

        doorsAreAnimating = CurrentWorld == World.First.Type && !GameData.IsUnlocked(CurrentWorld);
        OfferPlay(!doorsAreAnimating);
        currentDoor = currentClicked = GetDoorFromName($"{CurrentWorld}");
        if (doorsAreAnimating) Start(OpenFirstDoor());
        else SetSelected();
        FillWorldDatas();
        RefreshMap();
        OfferUpdateNotice();
    }

    public void Signal_DoorButtonRelease(UIButton button)
    {
        if (IsBusy) return;
        Click();
        currentClicked = button.Owner.GetComponentInParents<UIBeastDoor>().Needed();
        if (currentClicked.doorState == DoorStates.Available) UIManager.Instance.PushPopup("BuyWorldPopup");
        else if (currentClicked.doorState == DoorStates.Opened) SetSelected();
    }

    /// <summary>A world was paid for. It is his in that same frame, however the game ends while its door opens.</summary>
    public void UnlockWorld(string beastName)
    {
        SetWorldUnlocked(beastName);
        doorsAreAnimating = true;
        GetDoorFromName(beastName).Needed().StartOpeningAnimation();
    }

    public void DoorAnimPlayed(string worldName)
    {
        doorsAreAnimating = false;
        OfferPlay(true);
        SetWorldUnlocked(worldName.ToLowerInvariant());
        SetSelected();
    }

    public static void SetWorldUnlocked(string beastName)
    {
        var world = World.All.FirstOrDefault(world => world.Id == beastName) ?? World.First;
        GameData.Unlock(world.Type);
        // Only the first world has a story that brings the first piece.
        if (world != World.First) ArtifactsManager.Instance.EnableArtifacts();
        DataManager.SaveGlobalData();
    }

    public void SetSelected()
    {
        if (currentDoor != currentClicked) currentDoor?.SetState(DoorStates.Opened);
        currentDoor = currentClicked;
        currentDoor?.SetState(DoorStates.Selected);
        FillWorldDatas();
    }

    static WorldType CurrentWorld => World.Current.Type;

    // A door with no world behind it must not be sold.
    static DoorStates StateOf(UIBeastDoor door) => !Scenes.Exists(door.Owner.Name) ? DoorStates.ComingSoon
        : GameData.IsUnlocked(door.worldType) ? DoorStates.Opened : DoorStates.Available;

    void OfferPlay(bool isOffered)
    {
        btPlay.Owner.SetActive(isOffered);
        FirstDoorSign.SetActive(!isOffered);
    }

    IEnumerator<Wait> OpenFirstDoor()
    {
        yield return Wait.Seconds(BeforeFirstDoor);
        currentDoor.Needed().StartOpeningAnimation();
    }

    /// <summary>
    /// Tells of the newest door: once for each version, and only those who knew the game before it and have not been behind it.
    /// </summary>
    void OfferUpdateNotice()
    {
        const string key = UIUpdateNoticePopup.Key;
        var version = PluginsUtils.GetVersionString();
        if (DataManager.GetGenericData(key, "0") == version) return;
        // The time counts at the title, too.
        var knewIt = GameData.HasBegun && Wyrmbinder_PlayTimeCounter.Instance.GetPlayTime() >= Setting.Number("UpdateNotice_PlayTimeMin");
        var newest = World.All.LastOrDefault(static world => world.News != null);
        if (!knewIt || (newest != null && GameData.IsStarted(newest.Type))) DataManager.SetGenericData(key, version);
        // It waits until that leads somewhere.
        else if (newest != null && Scenes.Exists(newest.Scene) && UIManager.Instance.GetPopup("UpdateNoticePopup") is { } notice)
        {
            UIManager.Instance.PushPopup(notice);
            notice.Need<UIUpdateNoticePopup>().Setup(Text($"{newest.Id}_world_name"), Text(newest.News!));
        }
    }

    static string Text(string key) => LocalizationsManager.GetLocaleString(key);

    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click");
}
