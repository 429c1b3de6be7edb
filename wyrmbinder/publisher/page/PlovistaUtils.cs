using System.Text.Json.Nodes;

namespace Wyrmbinder.Publisher;

/// <summary>Reads the answers that several services have in common.</summary>
public static class PlovistaUtils
{
    public static int ExtractCode(string json) => Json.Read(json)["code"].Whole;
    public static string ExtractMessage(string json) => Json.Read(json)["message"].TextForm;

    public static AwardData BuildAwardData(string json) => BuildAwardData(Json.Read(json));
    public static AwardData BuildAwardData(JsonObject award) =>
        new(award["id"].Count, award["title"].TextForm, award["description"].TextForm);

    internal static FailedEventArgs Failure(string json) => new(ExtractCode(json), ExtractMessage(json));

    /// <summary>Which method of a service has answered, and what.</summary>
    /// <param name="notFound">What the error says that stands for an answer of null.</param>
    internal static (string Method, string Answer) Unwrap(string json, string notFound)
    {
        var whole = Json.Read(json);
        if (!whole.TryGetPropertyValue("method", out var named)) return ("default", json);
        var method = named == null ? "default" : named.TextForm;
        if (!whole.TryGetPropertyValue("data", out var data)) return (method, json);
        try { return (method, data == null ? Json.OfTexts(("error", notFound)) : Json.Write(data)); }
        catch (InvalidOperationException e)
        {
            // Half a letter can be read, but not written.
            JSCaller.consoleLog(e.Message);
            return (method, Json.OfTexts(("error", "response data corrupted")));
        }
    }
}
