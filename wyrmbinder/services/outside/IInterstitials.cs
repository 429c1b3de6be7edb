namespace Wyrmbinder;

/// <summary>Has adverts that fill the screen, each known by the tag of its place.</summary>
public interface IInterstitials
{
    IInterstitialListener? Listener { set; }

    void Initialise();
    void Load(string tag);
    bool IsReady(string tag);
    void Show(string tag);
    void SetPaused(bool paused);
}

/// <summary>Hears what becomes of them.</summary>
public interface IInterstitialListener
{
    void OnConfigLoaded();
    void OnConfigFailed();
    void OnAdAvailable(AdEvent advert);
    void OnAdNotAvailable(AdEvent advert);
    void OnAdClosed(AdEvent advert);
}

/// <summary>Which advert is meant.</summary>
public sealed record AdEvent(string Type, string Tag)
{
    public bool IsInterstitial => Type == "INTERSTITIAL";
}
