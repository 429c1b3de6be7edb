namespace Wyrmbinder;

/// <summary>
/// What a publisher tells the game of his accounts and pages. All is empty unless the environment names it, and is then not offered.
/// </summary>
public sealed record ServiceSettings
{
    /// <summary>Hosts are written with their scheme and without a path.</summary>
    public string StoreHost { get; init; } = Read("STORE_URL").TrimEnd('/');
    public string ImageHost { get; init; } = Read("IMAGE_URL").TrimEnd('/');
    public string GeoHost { get; init; } = Read("GEO_URL").TrimEnd('/');

    public string SupportMail { get; init; } = Read("SUPPORT_MAIL");
    public string PublisherPage { get; init; } = Read("PUBLISHER_URL");
    public string PrivacyPage { get; init; } = Read("PRIVACY_URL");
    /// <summary>The game's own page on the social network.</summary>
    public string SocialPage { get; init; } = Read("SOCIAL_URL");

    public string AdvertUnit { get; init; } = Read("ADVERT_UNIT");
    public string[] TestDevices { get; init; } = Read("TEST_DEVICES").Split(',', StringSplitOptions.RemoveEmptyEntries);
    /// <summary>What the game service calls the achievements, in the order of their values.</summary>
    public string[] AchievementIds { get; init; } = Read("ACHIEVEMENT_IDS").Split(',');

    public bool AllowsCheats { get; init; } = Read("CHEATS") == "1";

    static string Read(string name) => Environment.GetEnvironmentVariable("WYRMBINDER_" + name) ?? "";
}
