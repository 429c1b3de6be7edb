using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using KVTR;
using KVTR.Geo;
using Wyrmbinder;

namespace Tests;

public class PromotionTests : GameTest
{
    const string Ran = "KVTR - Geo Lock Run", Yes = "KVTR - Impression", No = "KVTR - Not Show";

    static readonly AdEvent ours = new("INTERSTITIAL", "more");

    readonly ScriptedDevice device = new();
    readonly SceneObject button = new("Button", active: false);

    CrossPromotionManager Begin(string host)
    {
        Outside.Current = new() { Interstitials = device, Events = device, Settings = new() { GeoHost = host } };
        var promotion = new CrossPromotionManager { placementTagForInterstitial = "more", showInterstitialButton = button };
        Scenes.Add(new SceneObject("Promotion") { new GeoRequester(), new CountryChecker(), new TapdaqManager(), promotion, button });
        Frames(1);
        return promotion;
    }

    [Theory]
    [InlineData(200, """{"country":"BR"}""", Ran, Yes)]
    [InlineData(500, """{"country":"MX"}""", Ran, Yes)]
    [InlineData(200, """{"country":"br"}""", Ran, No)]
    [InlineData(200, """{"country":"US"}""", Ran, No)]
    [InlineData(200, """{"country":55}""", Ran, No)]
    [InlineData(200, "[\"BR\"]", Ran, No)]
    [InlineData(404, "<html>", Ran, No)]
    [InlineData(0, "it hangs up", No)]
    public void OnlyTheRightCountryGetsTheButton(int status, string body, params string[] events)
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var request = "";
        new Thread(() => Serve(server, status, body, out request)) { IsBackground = true }.Start();
        Host.Answer = static address => Download.Start(address, timeLimit: 15);
        Begin($"http://{server.LocalEndpoint}");
        device.Listener!.OnConfigLoaded();
        device.Listener.OnAdAvailable(ours);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Frames(1);
            return device.Asked.Contains(Yes) || device.Asked.Contains(No);
        }, 20_000));
        Assert.StartsWith("GET /geoip HTTP", request);
        Assert.Equal(events, device.Asked.Where(static line => line.StartsWith("KVTR")));
        Assert.Equal(events.Contains(Yes), button.IsActive);
    }

    [Fact]
    public void TheButtonWaitsForItsOwnAdvertWhichIsLoadedAgainAfterEachShowing()
    {
        Host.Answer = static _ => Download.Answered(200, """{"country":"IN"}"""u8.ToArray());
        var promotion = Begin("http://geo.test");
        device.Asked.Clear();
        device.Listener!.OnConfigFailed();
        TapdaqManager.instance!.LoadInterstitial("early");
        device.Listener.OnConfigLoaded();
        device.Listener.OnAdAvailable(ours with { Type = "VIDEO" });
        device.Listener.OnAdAvailable(ours with { Tag = "other" });
        device.Listener.OnAdNotAvailable(ours);
        promotion.ShowInterstitial();
        Assert.False(button.IsActive);

        device.HasInterstitial = true;
        device.Listener.OnAdAvailable(ours);
        Assert.True(button.IsActive);
        promotion.OnPressed(new());
        device.Listener.OnAdClosed(ours);
        Assert.Equal(["load more", "KVTR - Cross Promotion Button Pressed", "show more", "load more"], device.Asked);
    }

    static void Serve(TcpListener server, int status, string body, out string request)
    {
        using var caller = server.AcceptTcpClient();
        var heard = new byte[4096];
        request = Encoding.ASCII.GetString(heard, 0, caller.GetStream().Read(heard));
        server.Stop();
        if (status != 0) caller.GetStream().Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {status} So\r\nContent-Length: {body.Length}\r\n\r\n{body}"));
    }
}
