/*
 * Checks the exact text that the client sends to the page, when the manager asks for the page's
 * variables, and which store addresses the page can replace. Requests pass through the client to
 * ScriptedPage, which lists them in the order of arrival. The tests run frames before they look at
 * that list.
 */
using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

public class RequestTests : PublisherTest
{
    [Fact]
    public void EachServiceSendsItsExactText()
    {
        // The pairs also fix how data is written. Valid JSON is put in without its blanks, but
        // "{half" is sent as a string; 0.1 + 0.2 is written as 0.3; quotes in an id are escaped,
        // so they can't add a second "level". JSCaller adds the method to an object and sends it
        // under the service's name, but an array, or an object that already has a method, goes
        // unchanged under the method's own name.
        var (storage, social, boards) = (Api.storage, Api.social, Api.leaderboards);
        (Action Ask, string Text)[] requests =
        [
            (Api.GetUserDetails, "getUserDetails"),
            (() => Api.GetTopHighscores(), """getTopHighscores {"period": 1, "count": 10, "level": 0 }"""),
            (storage.get, "storage_get "),
            (() => storage.set("{\"a\":1}"), "storage_set {\"a\":1}"),
            (() => storage.delete("[\"a\"]"), "storage_delete [\"a\"]"),
            (() => storage.getGhostData("7", 0), """getGhostData {"userID":"7","level":"0"}"""),
            (() => storage.setGhostData("7", 2, "{ \"t\": 1.5 }", "90"), """setGhostData {"userID":"7","level":"2","jsonObject":{"t":1.5},"score":"90"}"""),
            (() => storage.setGhostData("7", 2, "{half"), """setGhostData {"userID":"7","level":"2","jsonObject":"{half"}"""),
            (() => storage.listGhostData(3, 10, true, 4), """listGhostData {"level":"3","limit":"10","random":"1","lek":"4"}"""),
            (() => storage.listGhostData(3, 10, false, 0.1 + 0.2, 50), """listGhostData {"level":"3","limit":"10","random":"0","low_score":"0.3","top_score":"50"}"""),
            (() => storage.listGhostData(3, ["a", "b"]), """listGhostData {"level":"3","uids":"a,b"}"""),
            (() => storage.deleteGhostData("7\",\"level\":\"9", 1), """deleteGhostData {"userID":"7\",\"level\":\"9","level":"1"}"""),
            (() => social.getFriendship("1", "2"), """socialAPI {"uid0":"1","uid1":"2","method":"getFriendship"}"""),
            (() => social.saveFriend("\",\"method\":\"x"), """socialAPI {"uid0":"\",\"method\":\"x","method":"saveFriend"}"""),
            (() => social.submitAward(["1", "5"], "web"), """socialAPI {"awards":"1,5","platform":"web","method":"submitAward"}"""),
            (() => social.submitScore("80", "web"), """socialAPI {"score":"80","level":"1","platform":"web","method":"submitScore"}"""),
            (boards.listActiveEvents, """leaderboardsAPI {"method":"listActiveEvents"}"""),
            (() => boards.submitScore("80", "2"), """leaderboardsAPI {"score":"80","level":"2","method":"submitScore"}"""),
            (() => Api.Awards.GiveAward(7), """awards_GiveAward { "award_id" : 7 }"""),
            (new PlovistaAwards().Init, """awards_Init { "award_config_id" : "bottom_stacked" }"""),
            (() => JSCaller.Call("socialAPI", "getUser", "[1]"), "getUser [1]"),
            (() => JSCaller.Call("socialAPI", "getUser", "{\"method\":1}"), "getUser {\"method\":1}"),
        ];
        foreach (var (ask, _) in requests) ask();
        // Neither of these two calls may send anything, since the comparison below has no line for
        // them.
        Api.Awards.HasAward(0);
        Api.Awards.ShowAward(3);
        Frames(600);
        Assert.Equal(requests.Select(static one => one.Text), Page.Requests);
    }

    [Theory]
    [InlineData("https://portal.example/game", true)]
    [InlineData("file:///game.html", false)]
    [InlineData("https://test.studio.example/game", false)]
    [InlineData(null, false)]
    public void OnlyThePortalIsAskedForItsVariables(string? address, bool isAsked)
    {
        // A null address means that there is no host page at all; the spare page then only shows
        // that nothing was asked. The excluded host also covers its subdomains, as the third case
        // shows. The manager must become ready in all four.
        var page = new ScriptedPage(address ?? "");
        (HostPage.Current, PlovistaAPIManager.ExcludedHosts) = (address == null ? null : page, ["studio.example"]);
        var manager = new PlovistaAPIManager();
        Scenes.Add(new SceneObject("Other") { manager });
        Frames(1);
        Assert.Equal(isAsked ? ["getEmbedVariables"] : [], page.Requests);
        Assert.True(manager is { ApiReady: true, plovistaAPI: not null });
    }

    [Fact]
    public void ThePageMayReplaceTheAddressesOfTheStores()
    {
        var manager = new PlovistaAPIManager { url_store_IOS = "i", url_store_Google = "g", url_store_Windows = "w", url_store_Amazon = "a" };
        // The manager joins the client's own object because the page addresses its messages to
        // that object.
        Api.Owner.Add(manager);
        Frames(1);
        Page.Notify("parameters", """{"2865_ios_url":"I","2865_google_url":"","2865_windows_url":5,"2865_amazon_url":"A"}""");
        Page.Say("PAPI_WindowsStoreUrl", "W");
        Page.Say("PAPI_GoogleStoreUrl", null);
        // iOS takes "I". Google keeps "g", as neither "" nor null replaces it. Windows keeps "w"
        // against the number 5 and then takes "W" from its own message. Amazon stays "a" even
        // though the notice carries an "A".
        Assert.Equal("IgWa", manager.Url_store_IOS + manager.Url_store_Google + manager.Url_store_Windows + manager.Url_store_Amazon);
    }
}
