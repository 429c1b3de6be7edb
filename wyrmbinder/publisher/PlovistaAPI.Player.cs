using Engine;

namespace Wyrmbinder.Publisher;

// Who plays, and how well. The page lays its own screens over a picture of the game.
public sealed partial class PlovistaAPI
{
    public void ShowLoginBox() => _flashSwitcher.DisplayServicesAndCall("showLoginBox");

    public void GetUserDetails() => JSCaller.Call("getUserDetails");

    public void SaveHighscore(int score, uint level = 0, string levelName = "") => _flashSwitcher.DisplayServicesAndCall(
        "saveHighscore", $$"""{"score": {{score}}, "level": {{level}}, "levelName": {{Json.Quoted(levelName)}} }""");

    /// <summary>The page shows the table after any score, and keeps none of 0.</summary>
    public void ShowHighscores(uint level = 0, string levelName = "") => SaveHighscore(0, level, levelName);

    public void GetTopHighscores(uint period = 1, uint count = 10, uint level = 0) =>
        JSCaller.Call("getTopHighscores", $$"""{"period": {{period}}, "count": {{count}}, "level": {{level}} }""");

    /// <summary>Nothing while nobody is logged in.</summary>
    public static UserDetails? BuildUserDetails(string? data)
    {
        if (Json.ObjectIn(data) is { Count: > 0 } user) return new(user);
        Log.Info("-> PlovistaAPI::BuildUserDetails() - "
            + (string.IsNullOrEmpty(data) ? "no User Details - NOT logged in!" : "No JSON Dictionary! :("));
        return null;
    }

    public static OrderedDictionary<string, Highscore> BuildHighscores(string json) =>
        new(Json.Read(json).Select(static row =>
            KeyValuePair.Create(row.Key, new Highscore(row.Value?.AsObject() ?? throw new FormatException("A row is null.")))));
}
