using Engine;

namespace Wyrmbinder;

/// <summary>Brings the services into the first world, and knows whether the makers' short cuts may be used.</summary>
public sealed class CheatsManager : Component
{
    public static bool CHEATS_ENABLED => Outside.Current.Settings.AllowsCheats;

    protected override void WhenCreated() => AddServicesObjectIfMissing();

    static void AddServicesObjectIfMissing()
    {
        if (Scenes.Find("Services") != null) return;
        // One after the other, for each may count on those before it.
        var services = Scenes.Add(new SceneObject("Services"));
        services.Add<Wyrmbinder_DaysCounterForAdvertising>();
        services.Add<Wyrmbinder_RateItManager>();
        services.Add<Wyrmbinder_PlayTimeCounter>();
        var reminders = services.Add<Wyrmbinder_LocalNotificationsManager>();
        services.Add<PlovistaNewsManager>();
        services.Add<GameCenterAchievements>();
        services.Add<Wyrmbinder_Social>();
        services.Add<Wyrmbinder_CoinsServiceManager>();
        services.Add<Wyrmbinder_FacebookManager>();
        services.Add<Wyrmbinder_BackButtonManager>();

        // This world's texts were read just before there was anybody to tell.
        if (Scenes.FindFirst<LocalizationsManager>() != null) reminders.OnLocalizationsParsed();
    }
}
