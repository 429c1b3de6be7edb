/*
 * Sends the awards calls to the page and turns its notices into toasts and events. Init asks for a
 * layout, and the notice that answers it configures the AwardsViewController and raises
 * Initialized. A given award is built with its picture, queued in the controller and then
 * announced. The service must be added to the PlovistaAPI before Init: until then the notices go
 * to the service in its place, and nothing ticks the controller.
 */
using System.Text.Json.Nodes;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>Gives awards, and slides their pictures over the game: <c>api.AddService(awards); awards.Init();</c></summary>
public sealed class PlovistaAwards : AbstractUpdateableService, IAwardsAPI
{
    public const string AWARDS_INIT = "awards_Init", AWARDS_SHOW_AWARD = "awards_ShowAward";
    public const float ZDepth = 0;

    readonly AwardsViewController _awardsViewController = new();
    readonly AwardsAPI _api = new();

    public event EventHandler<AwardDataEventArgs>? AwardGiven;
    public event EventHandler<FailedEventArgs>? AwardFailed;
    public event EventHandler<MessageEventArgs>? AwardError, DebugMessage;
    /// <summary>The page has said where the toasts go.</summary>
    public event EventHandler? Initialized;

    /// <summary>
    /// The controller is what gets ticked, so AddService listens to its requests for a pool and not
    /// to this service.
    /// </summary>
    public override AbstractUpdateable Updateable => _awardsViewController;

    public void Init()
    {
        Log.Info("-> PlovistaAwards::Init()");
        Init(AwardsConfigID.BOTTOM_STACKED);
    }

    public void Init(string awardConfigId)
    {
        Log.Info($"-> PlovistaAwards::Init({awardConfigId})");
        JSCaller.Call(AWARDS_INIT, $$"""{ "award_config_id" : {{Json.Quoted(awardConfigId)}} }""");
    }

    public void ShowAward(uint awardId)
    {
        Log.Info("-> PlovistaAwards::ShowAward() - awardId: " + awardId);
        AwardsAPI.Ask(AWARDS_SHOW_AWARD, awardId);
    }

    public void GiveAward(uint awardId) => _api.GiveAward(awardId);
    public void HasAward(uint awardId) => _api.HasAward(awardId);

    public void Update() => _awardsViewController.Update();
    public void ConfigureAwardNotifications(string json) => _awardsViewController.ConfigureAwardNotifications(json);

    public override void ProcessData(string noticeID, string json)
    {
        switch (noticeID)
        {
            case NoticeID.AWARD_INITIALIZED:
                // The layout is in force before Initialized is raised; if it can't be read, the
                // exception keeps the event from being raised.
                ConfigureAwardNotifications(json);
                Initialized?.Invoke(this, EventArgs.Empty);
                break;
            case NoticeID.AWARD_GIVEN:
                DebugMessage?.Invoke(this, new("-> PlovistaAwards::ProcessData() - NoticeID.AWARD_GIVEN"));
                // The award is built whether or not anybody listens, since the toast needs it.
                // Without an award nothing is queued or announced, and a picture that can't be
                // read throws before either happens.
                if (BuildNotificationData(json) is not { } award) return;
                _awardsViewController.AddAwardData(award);
                AwardGiven?.Invoke(this, new(award));
                break;
            case NoticeID.AWARD_FAILED: AwardFailed?.Invoke(this, PlovistaUtils.Failure(json)); break;
            case NoticeID.AWARD_SERVICE_ERROR: AwardError?.Invoke(this, new(PlovistaUtils.ExtractMessage(json))); break;
        }
    }

    public static NotificationData? BuildNotificationData(string json)
    {
        Log.Info($"~~~~~~> PlovistaAwards::BuildNotificationData() - json: {json.Length} characters");
        // A missing picture becomes an empty array, which NotificationData refuses with a
        // FormatException as shorter than 24 bytes. PlovistaAPI catches that and drops the notice.
        if (Json.ObjectIn(json) is { } award) return new(PlovistaUtils.BuildAwardData(award), ExtractBitmapData(award) ?? []);
        Log.Error("~~~~~~> PlovistaAwards::BuildNotificationData() - fromJson is null!");
        return null;
    }

    /// <summary>
    /// Text that isn't Base64 throws a FormatException too, and so ends in the same way.
    /// </summary>
    public static byte[]? ExtractBitmapData(JsonObject fromJson) =>
        fromJson["bitmapString"] is { } text ? Convert.FromBase64String(text.TextForm) : null;
}
