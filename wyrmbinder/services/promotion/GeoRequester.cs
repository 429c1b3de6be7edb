using System.Text.Json.Nodes;
using Engine;
using Wyrmbinder;

namespace KVTR.Geo;

/// <summary>Asks the publisher's server once in which country the player is. Without a server that is as without a network.</summary>
public sealed class GeoRequester : Sole<GeoRequester>
{
    JsonObject? geoData;
    Action<bool>? status;
    Download? request;
    bool isNetworkError, isGeoRequested;

    /// <summary>The action hears whether the server could not be reached; at once, if that is known.</summary>
    public void AddActionToBeCalledWhenStatusIsReceived(Action<bool> action)
    {
        if (isGeoRequested) action(isNetworkError);
        else status += action;
    }

    public string GetCountry()
    {
        if (geoData == null)
        {
            Log.Warn("GeoRequester: There is no geo data");
            return "";
        }
        var country = geoData["country"].OnlyText ?? "";
        Log.Info("GeoRequester: Country is " + country);
        return country;
    }

    protected override void WhenStarted() => Start(Ask());
    protected override void WhenDestroyed() => request?.Dispose();

    IEnumerator<Wait> Ask()
    {
        Log.Info("GeoRequester: Requesting geo...");
        var host = Outside.Current.Settings.GeoHost;
        request = Web.CanReach(host) ? Web.Get(host + "/geoip", timeLimit: 15) : Download.Failed("There is no server to ask.");
        while (!request.IsDone) yield return Wait.Frame;

        // A server that complains has answered all the same.
        isNetworkError = request.Status == 0;
        if (isNetworkError) Log.Warn("GeoRequester: There is a network error");
        else
        {
            Log.Info("GeoRequester: Geo data have been received");
            geoData = Json.ObjectIn(request.Text);
        }
        isGeoRequested = true;
        status?.Invoke(isNetworkError);
    }
}
