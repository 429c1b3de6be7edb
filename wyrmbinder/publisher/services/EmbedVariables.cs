using System.Text.Json.Nodes;

namespace Wyrmbinder.Publisher;

/// <summary>What the page tells the game about where it runs.</summary>
public sealed class EmbedVariables(string json)
{
    public JsonObject Dictionary { get; } = Json.Read(json);

    public string? SessionId => Text("pv_sessid");
    public string? GeoCode => Text("pv_geoCode");
    public string? Language => Text("pv_lang");
    public string? TimeStamp => Text("pv_time");
    public bool IsWebmasterGame => Text("pv_webmaster") == "1";

    string? Text(string member) => Dictionary.TryGetPropertyValue(member, out var value) ? value.OnlyText : "";
}

/// <summary>The answer to <see cref="PlovistaAPI.GetEmbedVariables"/>.</summary>
public sealed record EmbedVariablesEventArgs(EmbedVariables EmbedVariables);
