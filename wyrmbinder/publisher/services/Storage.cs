/*
 * Passes requests for stored data towards the page and raises events for what comes back. Plain
 * values take one way: get, set and delete only raise the Get, Set and Delete events, and a
 * subscriber has to carry the JSON on. Ghosts and users take the other, straight to the page
 * through JSCaller. All answers come in through ProcessData, which chooses the event by the
 * notice's name and hands on the JSON unread.
 */
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>The JSON of a request to the portal's storage, or of its answer.</summary>
public sealed record StorageEventArgs(string data);

public delegate void StorageChangedEventHandler(StorageEventArgs args);

/// <summary>What the portal keeps: values for the player, and "ghosts", which are records of a user in a level.</summary>
public sealed class Storage
{
    public Storage() => Log.Info("-> Storage created ");

    /// <summary>The requests, for whoever carries them to the page.</summary>
    public event StorageChangedEventHandler? Get, Set, Delete;

    public event StorageChangedEventHandler? DataReceived, DataSet, DataDeleted, Error;
    public event StorageChangedEventHandler? GhostdataSet, GhostdataReceived, GhostdataListReceived, GhostdataDeleted;

    public void get() => Ask(Get, "Storage.get", "");
    public void get(string json) => Ask(Get, "Storage.get " + json, json);
    public void set(string json) => Ask(Set, "Storage.set " + json, json);
    public void delete(string json) => Ask(Delete, "Storage.delete " + json, json);

    public void getGhostData(string userID, int level) => Send("getGhostData", new() { ["userID"] = userID, ["level"] = $"{level}" });

    /// <summary>
    /// A jsonObject that is a whole JSON object is nested as such by BuildJSON; anything else goes
    /// as a text.
    /// </summary>
    public void setGhostData(string userID, int level, string jsonObject, string? score = null)
    {
        var ghost = new OrderedDictionary<string, string> { ["userID"] = userID, ["level"] = $"{level}", ["jsonObject"] = jsonObject };
        // Without a score the member is left out altogether, not sent empty.
        if (score != null) ghost["score"] = score;
        Send("setGhostData", ghost);
    }

    public void listGhostData(int level, int limit, bool random) => Send("listGhostData", Listing(level, limit, random));

    /// <summary>
    /// Adds to a copy of the common members, after them; lek has no place in the other listings.
    /// </summary>
    public void listGhostData(int level, int limit, bool random, int lek) =>
        Send("listGhostData", new(Listing(level, limit, random)) { ["lek"] = $"{lek}" });

    /// <summary>
    /// G15 keeps 15 significant digits, which hides the noise of binary fractions: 0.1 + 0.2 goes
    /// out as 0.3.
    /// </summary>
    public void listGhostData(int level, int limit, bool random, double low_score, double top_score) =>
        Send("listGhostData", new(Listing(level, limit, random))
        {
            ["low_score"] = $"{low_score:G15}", ["top_score"] = $"{top_score:G15}",
        });

    /// <summary>
    /// Asks for given users instead of a range, so limit and random are not sent. The ids are
    /// joined by commas and must hold none.
    /// </summary>
    public void listGhostData(int level, string[] uids) =>
        Send("listGhostData", new() { ["level"] = $"{level}", ["uids"] = string.Join(',', uids) });

    public void deleteGhostData(string userID, int level) =>
        JSCaller.Call("deleteGhostData", Json.OfTexts(("userID", userID), ("level", $"{level}")));

    public void getUser(string userID) => Send("getUser", new() { ["uid0"] = userID });

    /// <summary>
    /// Errors of plain values arrive as a notice of their own and go to Error. A notice without a
    /// case is logged and then dropped.
    /// </summary>
    public void ProcessData(string notice_id, string json)
    {
        JSCaller.consoleLog($"Storage ProcessData {notice_id} ({json.Length} characters)");
        var answer = notice_id switch
        {
            NoticeID.STORAGE_GET => DataReceived,
            NoticeID.STORAGE_SET => DataSet,
            NoticeID.STORAGE_DELETE => DataDeleted,
            NoticeID.STORAGE_ERROR => Error,
            NoticeID.STORAGE_GHOSTDATA_SET => GhostdataSet,
            NoticeID.STORAGE_GHOSTDATA_GET => GhostdataReceived,
            NoticeID.STORAGE_GHOSTDATA_LIST => GhostdataListReceived,
            NoticeID.STORAGE_GHOSTDATA_DELETE => GhostdataDeleted,
            _ => null,
        };
        answer?.Invoke(new(json));
    }

    /// <summary>
    /// The caller passes the event's present subscribers; with none, the request is logged and goes
    /// no further.
    /// </summary>
    static void Ask(StorageChangedEventHandler? request, string line, string json)
    {
        JSCaller.consoleLog(line);
        request?.Invoke(new(json));
    }

    /// <summary>
    /// Here the api is itself the name called, so no "method" member is added, unlike in PVSocial
    /// and PVLeaderboards.
    /// </summary>
    static void Send(string api, OrderedDictionary<string, string> members) => JSCaller.Call(api, JSCaller.BuildJSON(members));

    /// <summary>
    /// Makes a new dictionary at each call, with the flag as "1" or "0".
    /// </summary>
    static OrderedDictionary<string, string> Listing(int level, int limit, bool random) =>
        new() { ["level"] = $"{level}", ["limit"] = $"{limit}", ["random"] = random ? "1" : "0" };
}
