namespace Wyrmbinder;

/// <summary>Has videos for which the player is paid. It may answer from any thread.</summary>
public interface IRewardedAdverts
{
    bool IsThere { get; }

    void Initialise(Action<IReadOnlyList<AdapterStatus>> done);
    IRewardedAd Create(string unit, IGoogleAdsMobInterface listener);
    void ShowTestScreen();
}

/// <summary>One video, which is shown once.</summary>
public interface IRewardedAd
{
    bool IsLoaded { get; }

    void Load(IReadOnlyList<string> testDevices);
    void Show();
}

/// <summary>How one of the sources of adverts is doing.</summary>
public sealed record AdapterStatus(string Name, string Description, string State);
