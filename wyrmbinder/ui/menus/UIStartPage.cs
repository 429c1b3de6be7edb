using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// The title page. Its own clip stands still until the flight behind it has arrived. Who comes from another world by the map
/// never sees it: it leads him on at once.
/// </summary>
public sealed partial class UIStartPage : Component
{
    public const string VERSION = "390";

    public UIButton btClearData = null!;
    public UIButton btPlay = null!;
    public UITextField tfVersion = null!;
    /// <summary>What a first visit to this world begins with.</summary>
    public Cutscene? PrologueCutscene;
    /// <summary>The flight behind the page; it registers itself.</summary>
    public TitleCutscene? titleCutscene;

    /// <summary>There is nothing for it to stand over, so it leads on at once.</summary>
    public bool IsPassedOver;

    CutscenesManager cutscenesManager = null!;
    GameplaysManager gameplaysManager = null!;

    static UIStartPage()
    {
        Scenes.Ended += static () => IsFading = false;
        Game.Forgotten += static () => ChangedScene = false;
    }

    /// <summary>The player came from another world, so the title is passed over.</summary>
    public static bool ChangedScene { get; set; }

    /// <summary>The game begins already, and the buttons have had their say.</summary>
    public static bool IsFading { get; private set; }

    protected override void WhenCreated()
    {
        IsPassedOver |= ChangedScene;
        ChangedScene = false;
        MoarPanel.SetActive(false);
        MoarPanel.LocalScale = default;
        RefreshMoarButton(isFromAwake: true);
        var managers = Scenes.FindTagged("GameManagers").Needed();
        (cutscenesManager, gameplaysManager) = (managers.Need<CutscenesManager>(), managers.Need<GameplaysManager>());
    }

    protected override void WhenEnabled()
    {
        RefreshMoarButton(isFromAwake: false);
        Label(btClearData, "tfClear", "clear_data");
        Label(btPlay, "tfPlay", "play");
        FreezeTitle();
        if (titleCutscene.IsAlive()) titleCutscene.Owner.SetActive(!IsPassedOver);
        // Nothing flies, so there is nothing to wait for.
        else PlayAnimation();
    }

    protected override void WhenStarted()
    {
        if (!IsPassedOver) return;
        IsPassedOver = false;
        GameAudioManager.Instance.StopMusic();
        GameAudioManager.Instance.PlayOpenWorldMusic();
        EnterWorld();
        BeginPrologue();
    }

    /// <summary>The flight has arrived, and the title comes in.</summary>
    public void PlayAnimation()
    {
        if (Need<ClipPlayer>().Current is { } clip) clip.Speed = 1;
    }

    public void OnShow(UIPage page)
    {
        alertIcon.SetActive(UnreadNews > 0);
        btClearData.Owner.SetActive(GameData.HasBegun);
        if (!IsPassedOver) GameAudioManager.Instance.PlayOffgameMusic();
        Log.Info($"TIME TO START {Time.Now}");
        tfVersion.Show($"V.{VERSION}");
        tfVersion.Owner.SetActive(false);
        HideWhatPhonesHave();
    }

    public void Signal_OnPlayRelease(UIButton button)
    {
        if (IsFading) return;
        Click();
        // Where it outlives the page.
        gameplaysManager.Start(UIManager.Instance.GetPage("WorldMapPage") == null ? StartGameWebPlayer() : StartGame());
    }

    public void OnClearClick(UIButton button)
    {
        if (IsFading) return;
        Click();
        UIWarningPopup.AskToClearData();
    }

    IEnumerator<Wait> StartGame()
    {
        IsFading = true;
        UIRoot.Instance.FadeToBlack(0.5f);
        yield return Wait.Seconds(0.5f);
        // Also below a notice that has come meanwhile.
        UIManager.Instance.GoToPage("WorldMapPage");
        yield return Wait.Seconds(0.5f);
        UIRoot.Instance.FadeToTransparent(1);
        yield return Wait.Seconds(1);
        IsFading = false;
    }

    /// <summary>Begins in this world, where there is no map to choose another.</summary>
    IEnumerator<Wait> StartGameWebPlayer()
    {
        IsFading = true;
        UIRoot.Instance.FadeToBlack(0.5f);
        yield return Wait.Seconds(0.5f);
        BeginHere();
        UIRoot.Instance.FadeToTransparent(0.5f);
        yield return Wait.Seconds(0.5f);
        IsFading = false;
    }

    /// <summary>Behind the closed veil the title gives way to the world that it stands in.</summary>
    internal void BeginHere()
    {
        EnterWorld();
        GameAudioManager.Instance.PlayOpenWorldMusic();
        if (Scenes.FindTagged("TitleCutscene") is { } flight)
        {
            // It has to let go of the camera now, not at the end of the frame.
            flight.SetActive(false);
            flight.Destroy();
        }
        BeginPrologue();
        WorldGame.Instance.Cam.Restore(0, true);
    }

    void EnterWorld()
    {
        UIManager.Instance.GoToPage("WorldHUD");
        gameplaysManager.OnChangeGameplay(GameplayTypes.OpenWorld);
    }

    /// <summary>
    /// Plays the prologue of a world that the player has never been to. A place that is no world plays its own each time.
    /// </summary>
    void BeginPrologue()
    {
        if (World.Of(Scenes.Current) is { Type: var world })
        {
            if (GameData.IsStarted(world)) return;
            GameData.SetStarted(world, true);
        }
        DataManager.SaveGlobalData();
        cutscenesManager.PlayCutscene(PrologueCutscene);
    }

    void FreezeTitle()
    {
        if (Need<ClipPlayer>() is not { Current: { } clip } player) return;
        player.Play();
        (clip.Time, clip.Speed) = (0, 0);
        player.Sample();
    }

    static void Label(UIButton button, string field, string key) =>
        button.Owner.Need<UITextField>(field).Show(LocalizationsManager.GetLocaleString(key));

    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click");
}
