namespace Wyrmbinder;

/// <summary>The settings that make a saved game illegible. With others, older saves can't be read. They stand in no log.</summary>
static class SaveKeys
{
    /// <summary>Wraps the key that each game has of its own. Whoever builds the game for others sets one in the environment.</summary>
    public static readonly string Master = Environment.GetEnvironmentVariable("WYRMBINDER_SAVE_KEY") ?? "d6bc41a58a017b62";
    /// <summary>Why <see cref="Master"/> is no key, or nothing.</summary>
    public static string? Problem => Master.Length is >= 8 and <= 112 && Master.Length % 2 == 0 && Master.All(char.IsAsciiHexDigit)
        ? null : "WYRMBINDER_SAVE_KEY is no key. It takes an even number of hexadecimal digits, from 8 to 112.";
    /// <summary>The entry with the wrapped key, and what stands there before there is one.</summary>
    public const string KeyString = "3b4835e1b9d5aa1f", NoKeyYet = "none";
    /// <summary>The entries with the player's gold and gems.</summary>
    public const string KEY_01 = "4dwic31bi8hddvxalgtq", KEY_02 = "go1ha027y490kui0sytd";
}
