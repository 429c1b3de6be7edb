using Engine;

namespace Wyrmbinder;

/// <summary>
/// Where gems are spent, on gold and on helpers, and where the player learns how to come by more. It is opened from everywhere,
/// also in a pause, so its clips go by the interface's clock.
/// </summary>
public sealed class UIStorePopup : Component
{
    public enum StoreTypes { Gems, Coins, Helper }

    const string Opening = "QuestMenuOpen@", Closing = "QuestMenuClose@";

    public UITextField tfPopupTitle = null!;
    /// <summary>Says how much he lacks for what he wanted.</summary>
    public UITextField tfMissing = null!;
    public UIStoreSection GemsSection = null!, CoinsSection = null!, BoostsSection = null!;
    /// <summary>The tabs, in the order of <see cref="StoreTypes"/>.</summary>
    public UIButton[] ToggleButtons = [];
    public UIToggleButton SectionsToggle = null!;
    /// <summary>Hides the world map, which is too bright to lie behind it.</summary>
    public SceneObject BlackBg = null!;

    Routine? clip;
    // What he came for, and how much he has to own for it.
    (StoreTypes Side, int Price) wanted;

    public StoreTypes StoreType { get; private set; }
    public bool IsClosing { get; private set; }

    static float Now => UIManager.Instance.UITimeSource.TotalTime;
    int Owned => StoreType == StoreTypes.Coins ? GameData.Gold : GameData.Gems;

    public void SetStoreType(StoreTypes type)
    {
        StoreType = type;
        if (ToggleButtons.ElementAtOrDefault((int)type) is { } tab) SectionsToggle.SetActiveButton(tab);
    }

    public void ShowMissing(int amount)
    {
        wanted = (StoreType, amount > 0 ? Owned + amount : 0);
        CountMissing();
    }

    /// <summary>He has bought something, or looks at another side.</summary>
    internal void CountMissing()
    {
        var text = LocalizationsManager.GetLocaleString(StoreType == StoreTypes.Coins ? "store_missing_gold" : "store_missing_gems");
        var amount = wanted.Price - Owned;
        var isMissing = StoreType == wanted.Side && amount > 0;
        tfMissing.Show(isMissing ? text.Replace("$", $"{amount}") : "");
    }

    /// <summary>Says why something can't be had, where he reads otherwise what he lacks.</summary>
    internal void Refuse(string reason)
    {
        GameAudioManager.Instance.PlaySound("Interface/refused", playInPause: true);
        tfMissing.Show(LocalizationsManager.GetLocaleString(reason));
    }

    public void RefreshPopup()
    {
        foreach (var section in (ReadOnlySpan<UIStoreSection>)[GemsSection, CoinsSection, BoostsSection])
        {
            section.Owner.SetActive(section.currentSectionType == StoreType);
            if (section.IsShown()) section.Fill();
        }
        CountMissing();
    }

    protected override void WhenEnabled() => BlackBg.SetActive(UIManager.Instance.ActivePageName == "WorldMapPage");

    public void OnShow(UIPopup popup)
    {
        tfPopupTitle.Show(LocalizationsManager.GetLocaleString("store_popup_title"));
        IsClosing = false;
        clip = Start(Play(Opening));
        RefreshPopup();
    }

    public void Signal_ChangeSection(UIButton tab)
    {
        Click();
        StoreType = (StoreTypes)Math.Max(0, Array.IndexOf(ToggleButtons, tab));
        RefreshPopup();
    }

    public void Signal_OnBtCloseRelease(UIButton button)
    {
        if (IsClosing) return;
        Click();
        IsClosing = true;
        clip?.Stop();
        Start(Close());
    }

    IEnumerator<Wait> Close()
    {
        yield return Wait.Until(Start(Play(Closing)));
        IsClosing = false;
        UIManager.Instance.RemovePopupFromStack(Need<UIPopup>());
    }

    IEnumerator<Wait> Play(string name)
    {
        var player = Owner.Need<ClipPlayer>("AnimatedObj");
        player.Replay(name);
        var (played, began) = (player[name], Now);
        while (played.Time < played.Length && player.IsPlaying)
        {
            yield return Wait.Frame;
            played.Time = MathF.Min(Now - began, played.Length);
            player.Sample();
        }
    }

    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
}
