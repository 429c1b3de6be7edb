/*
 * Sends requests about friends, scores and messages to the page, and raises an event for each
 * answer. Every request goes through Send under one service name, with its method written into the
 * JSON. ProcessData unwraps the answer and finds the event by that method name, so the answers may
 * come in any order. Nothing ties an answer to one particular call: two getUser requests both end
 * in GetUser.
 */
namespace Wyrmbinder.Publisher;

/// <summary>The JSON that the portal has answered.</summary>
public sealed record SocialEventArgs(string data);

public delegate void SocialChangedEventHandler(SocialEventArgs args);

/// <summary>The player's friends at the portal, and what he tells them. Each request is answered by the event of its name.</summary>
public sealed class PVSocial
{
    public event SocialChangedEventHandler? SaveFriend, ListUsersFriended, ListUsersFriending, GetFriendship, DeleteFriend;
    public event SocialChangedEventHandler? SubmitAward, ChellengeFriend, SubmitScore, InviteFriend, PostMessage, GetUser;

    public void saveFriend(string uid0) => Send("saveFriend", Json.OfTexts(("uid0", uid0)));
    public void listUsersFriended(string uid0) => Send("listUsersFriended", Json.OfTexts(("uid0", uid0)));
    public void listUsersFriending(string uid0) => Send("listUsersFriending", Json.OfTexts(("uid0", uid0)));
    public void getFriendship(string uid0, string uid1) => Send("getFriendship", Json.OfTexts(("uid0", uid0), ("uid1", uid1)));
    public void deleteFriend(string userID) => Send("deleteFriend", Json.OfTexts(("uid0", userID)));
    /// <summary>
    /// This spelling is part of the message and is matched again in ProcessData, so both have to
    /// change together, and with the page.
    /// </summary>
    public void chellengeFriend(string platform) => Send("chellengeFriend", Json.OfTexts(("platform", platform)));
    public void inviteFriend(string platform) => Send("inviteFriend", Json.OfTexts(("platform", platform)));
    public void getUser(string uid0) => Send("getUser", JSCaller.BuildJSON(new() { ["uid0"] = uid0 }));

    /// <summary>
    /// The awards travel as one text: "a" and "b" become "a,b". An award must hold no comma itself,
    /// or it would read as two.
    /// </summary>
    public void submitAward(string[] awards, string platform) =>
        Send("submitAward", Json.OfTexts(("awards", string.Join(',', awards)), ("platform", platform)));

    /// <summary>
    /// Uses level "1". Mind the second argument: it is the platform here, but the level in the
    /// longer overload.
    /// </summary>
    public void submitScore(string score, string platform) => submitScore(score, "1", platform);

    public void submitScore(string score, string level, string platform) =>
        Send("submitScore", JSCaller.BuildJSON(new() { ["score"] = score, ["level"] = level, ["platform"] = platform }));

    /// <summary>
    /// BuildJSON puts in a msg that is a whole JSON object as an object, and any other as a text.
    /// </summary>
    public void postMessage(string msg, string platform) =>
        Send("postMessage", JSCaller.BuildJSON(new() { ["msg"] = msg, ["platform"] = platform }));

    public void ProcessData(string json)
    {
        // It may be all that the portal knows of a user.
        JSCaller.consoleLog($"PVSocial::{json.Length} characters");
        // An answer whose data is null becomes an object with an "error" member holding this text,
        // and still goes to the method's own event, so listeners have to look for it.
        var (method, answer) = PlovistaUtils.Unwrap(json, notFound: "response datanot found");
        JSCaller.consoleLog("################" + method);
        var answered = method switch
        {
            "saveFriend" => SaveFriend,
            "listUsersFriended" => ListUsersFriended,
            "listUsersFriending" => ListUsersFriending,
            "getFriendship" => GetFriendship,
            "deleteFriend" => DeleteFriend,
            "submitAward" => SubmitAward,
            "chellengeFriend" => ChellengeFriend,
            "submitScore" => SubmitScore,
            "inviteFriend" => InviteFriend,
            "postMessage" => PostMessage,
            "getUser" => GetUser,
            _ => static unknown => JSCaller.consoleLog("##: " + unknown.data),
        };
        // The switch reads the subscribers as they are now, and gives null if the event has none.
        answered?.Invoke(new(answer));
    }

    static void Send(string method, string json) => JSCaller.Call(NoticeID.SOCIAL_API, method, json);
}
