namespace Wyrmbinder;

/// <summary>The numbers that tune the game, by their names. One that is missing counts as 0.</summary>
static class Setting
{
    public static float Number(string name) => WyrmbinderDataLoader.Instance.GetConfigValue(name);
    public static int Whole(string name) => (int)Number(name);
}
