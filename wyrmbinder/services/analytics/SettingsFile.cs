using System.Text.Json;
using System.Text.Json.Nodes;
using Wyrmbinder;

namespace Analytics.Utils;

/// <summary>A JSON file that a publisher may lay beside the game. What it doesn't say, or says wrongly, is empty and off.</summary>
sealed class SettingsFile
{
    readonly JsonObject? said;

    public SettingsFile(string folder, string name)
    {
        var path = Path.Combine(folder, name + ".json");
        said = File.Exists(path) ? Json.ObjectIn(File.ReadAllText(path)) : null;
    }

    public string Text(string name) => said?[name].OnlyText ?? "";
    public bool IsOn(string name) => said?[name]?.GetValueKind() == JsonValueKind.True;
}
