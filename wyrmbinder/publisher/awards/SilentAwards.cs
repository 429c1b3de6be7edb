/*
 * The awards service that PlovistaAPI starts with, until AddService replaces it. It can ask the
 * page to give or look up an award, and raises events for the answers, but has no toasts and needs
 * no ticking.
 */
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>Gives awards and shows nothing.</summary>
public sealed class SilentAwards : AbstractService, IAwardsAPI
{
    readonly AwardsAPI _api = new();

    public event EventHandler<AwardDataEventArgs>? AwardGiven;
    public event EventHandler<FailedEventArgs>? AwardFailed;
    public event EventHandler<MessageEventArgs>? AwardError;

    public void Init() => Refuse("Init()");
    public void Init(string awardConfigId) => Refuse("Init(string awardConfigId)");
    public void ShowAward(uint awardId) => Refuse("ShowAward()");
    public void GiveAward(uint awardId) => _api.GiveAward(awardId);
    public void HasAward(uint awardId) => _api.HasAward(awardId);

    public override void ProcessData(string noticeID, string json)
    {
        switch (noticeID)
        {
            // The award is built without its picture, and only if somebody listens. A notice with
            // a layout matches no case here and is passed over.
            case NoticeID.AWARD_GIVEN: AwardGiven?.Invoke(this, new(PlovistaUtils.BuildAwardData(json))); break;
            case NoticeID.AWARD_FAILED: AwardFailed?.Invoke(this, PlovistaUtils.Failure(json)); break;
            case NoticeID.AWARD_SERVICE_ERROR: AwardError?.Invoke(this, new(PlovistaUtils.ExtractMessage(json))); break;
        }
    }

    /// <summary>
    /// Logs instead of throwing, so a game can make the same calls whichever awards service is in
    /// place.
    /// </summary>
    static void Refuse(string call) => Log.Info($"-> AwardsService::{call} - not implemented in this basic service!");
}
