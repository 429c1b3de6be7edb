using System.Text.Json.Nodes;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>A call to the page that is kept for later.</summary>
public sealed record CallArgs(string functionName, string? data = null);

/// <summary>The only way out to the page.</summary>
public static class JSCaller
{
    const string InvokeService = "getGameInstance().invokeService";

    public static void Call(string functionName, string? data = null)
    {
        consoleLog("??calling: " + functionName);
        callJs(InvokeService, data == null ? [functionName] : [functionName, data]);
    }

    public static void Call(CallArgs callArgs) => Call(callArgs.functionName, callArgs.data);

    /// <summary>
    /// Calls one method of a service that has several. The data is a JSON object, and gets the method as its last member.
    /// </summary>
    public static void Call(string apiName, string functionName, string data)
    {
        if (Json.ObjectIn(data) is { } request && request.TryAdd("method", functionName)) Call(apiName, Json.Write(request));
        else
        {
            Call(functionName, data);
            consoleLog($"The data for {functionName} is no JSON object, or has a method already.");
        }
    }

    /// <summary>An object of texts. A text that is a JSON object itself goes in as that.</summary>
    public static string BuildJSON(OrderedDictionary<string, string> source)
    {
        var built = new JsonObject();
        foreach (var (name, text) in source)
        {
            var inner = Json.ObjectIn(text);
            if (inner == null && text.StartsWith('{')) Log.Info($"JSCaller: \"{name}\" is no whole JSON object, and goes as a text.");
            built[name] = inner ?? (JsonNode)text;
        }
        return Json.Write(built);
    }

    public static void consoleLog(string message) => callJs("console.log", message);

    public static void callJs(string functionName, params object[] arguments) => HostPage.Current?.Call(functionName, arguments);
}
