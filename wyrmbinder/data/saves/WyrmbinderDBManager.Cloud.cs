using Engine;
using SQLite;

namespace Wyrmbinder;

// The whole saved game as one text, which a platform keeps for the player.
public sealed partial class WyrmbinderDBManager
{
    public void SaveToCloud()
    {
        if (Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY || Wyrmbinder_Social.IfAny is not { IsLoggedIn: true }) return;
        var text = CloudText.Write((int)(Wyrmbinder_PlayTimeCounter.IfAny?.GetPlayTime() ?? 0), SaveFile.ToBytes());
        Log.Info($"SaveToCloud: {text.Length} characters");
        Preferences.Set("saved_cloud_string", text);
        Outside.Current.GameService?.SaveSlot(Wyrmbinder_CloudManager.Slot, text);
    }

    /// <summary>The seconds of play in the game that <see cref="LoadFromCloud"/> would bring.</summary>
    public int LoadFromCloudTime() => CloudText.SecondsOf(CloudData);

    /// <summary>Goes on with the game from the platform. A text that holds none changes nothing, and gives false.</summary>
    public bool LoadFromCloud()
    {
        if (CloudData is not { Length: > 0 } text) return false;
        if (text.EndsWith('|'))
        {
            Log.Warn("CANNOT LoadFromCloud string is empty or null , have you saved at least once?");
            return false;
        }
        Log.Info($"LoadFromCloud: {text.Length} characters");
        try { SaveFile.Restore(CloudText.GameOf(text)); }
        catch (Exception e) when (e is FormatException or InvalidDataException or SQLiteException)
        {
            Log.Warn($"The saved game from the cloud can't be used ({e.Message}). The one on this device goes on.");
            return false;
        }
        // The quests that still run are those of the other game.
        GameManager.Instance.QuitGame(saveQuests: false);
        return true;
    }

    public static bool ByteArraysEqual(byte[]? a, byte[]? b) => a == b || (a != null && b != null && a.AsSpan().SequenceEqual(b));

    static string CloudData =>
        Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY ? "" : Wyrmbinder_CloudManager.IfAny?.androidCloudData ?? "";
}
