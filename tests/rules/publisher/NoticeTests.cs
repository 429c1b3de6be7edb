/*
 * Sends notices from the scripted page to the publisher's client and checks which events come out.
 * The constructor subscribes to the events under test and turns each one into a line of text in
 * heard, which the tests then compare. A notice is an id, a line feed and its data, and
 * Page.Notify puts them together; Page.Say is used where the message itself has to be odd or come
 * from a stranger.
 */
using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

public class NoticeTests : PublisherTest
{
    /// <summary>
    /// Numbers stand here bare and as strings, some with halves. The id 2.5 is heard as 2 and the
    /// challenges 3.5 as 4, so halves go to the even neighbour, while worldRank keeps its 1.5.
    /// </summary>
    const string User = """
        {"id":"2.5","sid":"s3cret","email":"jory@rope.example","nickname":"Jory","location":null,"worldRank":"1.5","starRank":2,
         "challenges":3.5,"friends":1,"playerPageURL":"p","playerAvatarURL":"a","userLevel":4,"avatar":"FALSE","avatarCode":3}
        """;

    readonly List<string> heard = [];

    public NoticeTests()
    {
        // "none" tells a null code from an empty one: the number 5 is no text and gives null, but
        // a missing code gives "". Likewise the webmaster flag is True for the string "1" and
        // False for the number 1.
        Api.EmbedVariablesReceived += (_, e) => heard.Add($"{e.EmbedVariables.Language}/{e.EmbedVariables.GeoCode ?? "none"}/{e.EmbedVariables.IsWebmasterGame}");
        Api.LogInCompleted += (_, e) => heard.Add(e.UserLoggedIn ? string.Join(',', e.UserDetails!.ToDictionary().Values) : "nobody");
        Api.LogInCancelled += (_, _) => heard.Add("cancelled");
        // The rows keep the page's order, b before a. A missing position reads as 0 and a missing
        // registered as True, and the number 77 becomes the name "77".
        Api.HighscoresReceived += (_, e) => heard.Add(string.Join(',', e.Highscores.Select(row => $"{row.Key}:{row.Value.Position}:{row.Value.Username}:{row.Value.Registered}")));
        Api.HighscoresFailed += (_, e) => heard.Add($"failed {e.Code} {e.Message}");
        Api.UndefinedEvent += (_, e) => heard.Add($"undefined {e.NoticeID} {e.Json}");
        Api.storage.GhostdataDeleted += e => heard.Add("ghost gone " + e.data);
        Api.social.GetUser += e => heard.Add("user " + e.data);
        Api.leaderboards.GetEvent += e => heard.Add("event " + e.data);
        ((SilentAwards)Api.Awards).AwardGiven += (_, e) => heard.Add($"award {e.AwardData.Id} {e.AwardData.Title}");
    }

    [Theory]
    [InlineData("parameters", """{"pv_lang":"de","pv_geoCode":5,"pv_webmaster":1}""", "de/none/False")]
    [InlineData("parameters", """{"pv_webmaster":"1"}""", "//True")]
    [InlineData("auth_login", User, "2,s3cret,jory@rope.example,Jory,,True,1.5,2,4,1,p,a,4")]
    [InlineData("auth_login", "", "nobody")]
    [InlineData("auth_login", "[1", "nobody")]
    [InlineData("auth_cancelled", "", "cancelled")]
    [InlineData("highscores", """{"b":{"position":"3","username":77},"a":{"registered":0}}""", "b:3:77:True,a:0::False")]
    [InlineData("highscores", "{}", "")]
    [InlineData("highscores_failed", """{"code":"12","message":"full"}""", "failed 12 full")]
    [InlineData("highscores_error", "nobody listens, so it is not read", null)]
    [InlineData("deleteGhostData", "as it came", "ghost gone as it came")]
    [InlineData("socialAPI", """{"method":"getUser","data":{ "a": 1 }}""", """user {"a":1}""")]
    [InlineData("socialAPI", """{"method":"getUser","data":null}""", """user {"error":"response datanot found"}""")]
    [InlineData("socialAPI", """{"method":"getUser","data":["\ud800"]}""", """user {"error":"response data corrupted"}""")]
    [InlineData("socialAPI", """{"method": "getUser"}""", """user {"method": "getUser"}""")]
    [InlineData("socialAPI", """{"data":1}""", null)]
    [InlineData("leaderboardsAPI", """{"method":"getEvent","data":null}""", """event {"error":"response data not found"}""")]
    [InlineData("award_given", """{"id":"7","title":"Knots"}""", "award 7 Knots")]
    [InlineData("no_award_at_all", "{}", null)]
    [InlineData("", "a\nb", "undefined  a\nb")]
    public void ReachesWhomItIsForHoweverLate(string id, string json, string? expected)
    {
        // The client has to live through a change of scene and many frames before the notice
        // comes.
        Scenes.Load("Empty");
        Frames(300, seconds: 1);
        Page.Notify(id, json);
        // Null means that no event was raised, whereas "" means one event whose text is empty, as
        // for a table without rows.
        Assert.Equal(expected == null ? [] : [expected], heard);
    }

    [Theory]
    [InlineData("parameters", "")]
    [InlineData("auth_login", """{"id":1}""")]
    [InlineData("highscores", """{"a":5}""")]
    [InlineData("highscores", """{"a":null}""")]
    [InlineData("highscores", """{"a":{"position":-1}}""")]
    [InlineData("highscores", """{"a":{},"a":{}}""")]
    [InlineData("highscores_failed", """{"code":{}}""")]
    [InlineData("socialAPI", "[]")]
    [InlineData("award_given", """{"id":"seven"}""")]
    public void OneThatCantBeReadIsDroppedAndTheNextIsTaken(string id, string json)
    {
        Page.Notify(id, json);
        Page.Notify("auth_cancelled");
        Assert.Equal(["cancelled"], heard);
        // One error is logged for the bad notice, and the good one after it still gets through.
        Assert.Contains("is dropped", Assert.Single(Errors));
    }

    [Fact]
    public void NoSecretIsWrittenAnywhere()
    {
        // The game's log is gathered in the same list as the page's console. Log.Written is
        // static, so the handler has to be taken off again.
        void Note(LogLevel level, string text) => Page.Written.Add(text);
        Log.Written += Note;
        Page.Notify("auth_login", User);
        Page.Notify("socialAPI", $$"""{"method":"getUser","data":{{User}}}""");
        Page.Notify("storage_get", User);
        Page.Notify("leaderboardsAPI", $$"""{"method":"getEvent","data":{{User}}}""");
        Page.Notify("award_given", User);
        Page.Say("OnJSNotification", "s3cret without a line feed");
        Log.Written -= Note;
        // Four events prove that the notices were really read; otherwise the next check would pass
        // because nothing had happened.
        Assert.Equal(4, heard.Count);
        Assert.DoesNotContain(Page.Written, static line => line.Contains("s3cret") || line.Contains("rope.example"));
    }

    [Fact]
    public void OnlyThePageItselfIsBelievedAndOnlyWithItsOwnMessages()
    {
        foreach (var stranger in (string[])["https://portal.example.evil.example/", "http://portal.example/", "https://portal.example:8443/", ""])
            Page.Say("OnJSNotification", "auth_cancelled\n", stranger);
        // This comes from the page itself but bears the name of a client method; calling methods
        // by message name would leave a request behind.
        Page.Say(nameof(PlovistaAPI.GetUserDetails), null);
        Assert.Empty(heard);
        Assert.Empty(Page.Requests);
    }
}
