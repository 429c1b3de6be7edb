using Engine;

namespace Wyrmbinder;

/// <summary>
/// Keeps a copy of the saved game with the platform, and lets the player choose when the two differ. It is switched off, and no
/// scene has it.
/// </summary>
public sealed class Wyrmbinder_CloudManager : Service<Wyrmbinder_CloudManager>
{
    public const int Slot = 0;

    bool androidCloudReqDone;

    public static bool SKIP_CLOUD_FUNCTIONALITY { get; set; } = true;

    /// <summary>The platform has another game than this device, and the player has not said yet which one he wants.</summary>
    public static bool IsChoiceDue
    {
        get => Preferences.Get("cdb", 0) != 0;
        set => Preferences.Set("cdb", value ? 1 : 0);
    }

    /// <summary>The text that was loaded from the platform last.</summary>
    public string androidCloudData { get; set; } = "";
    public bool androidCloudIsEnabled { get; private set; }
    public bool androidCloudDone { get; private set; }

    public void SaveToCloud()
    {
        if (!SKIP_CLOUD_FUNCTIONALITY && !IsChoiceDue) WorldGame.IfAny?.WyrmbinderDB.SaveToCloud();
    }

    public void OnPlayServicesLoginSuccess()
    {
        if (SKIP_CLOUD_FUNCTIONALITY || androidCloudReqDone || Outside.Current.GameService is not { } service) return;
        (androidCloudReqDone, androidCloudData) = (true, "");
        StopListening();
        service.SlotLoaded += OnLoaded;
        service.SlotFailed += OnSlotFailed;
        service.LoadSlot(Slot, prefersRemote: true);
    }

    public void OnPlayServicesLogout() => androidCloudReqDone = false;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        if (!SKIP_CLOUD_FUNCTIONALITY) Start(AskWhenCalm());
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused) SaveToCloud();
    }

    protected override void WhenDestroyed()
    {
        StopListening();
        base.WhenDestroyed();
    }

    void OnLoaded(int key, string data)
    {
        StopListening();
        if (key == Slot && data != Preferences.Get("saved_cloud_string", "")) (androidCloudData, IsChoiceDue) = (data, true);
        (androidCloudIsEnabled, androidCloudDone) = (true, true);
    }

    void OnSlotFailed(string error)
    {
        StopListening();
        (androidCloudIsEnabled, androidCloudDone) = (false, true);
    }

    void StopListening()
    {
        if (Outside.Current.GameService is not { } service) return;
        service.SlotLoaded -= OnLoaded;
        service.SlotFailed -= OnSlotFailed;
    }

    static IEnumerator<Wait> AskWhenCalm()
    {
        while (!IsChoiceDue || UIManager.Instance.FrontPopup?.Owner.Name == "CloudPopup") yield return Wait.Frame;
        while (UIManager.Instance.ActivePageName is null or "" or "SplashPage") yield return Wait.Frame;
        while (Manners.CloudChoice.MustWait) yield return Wait.Frame;
        UIRoot.Instance.OpenPopup("CloudPopup");
    }
}
