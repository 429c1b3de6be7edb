using System.Text.Json.Nodes;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The date, as far as it can be trusted. Once a server has told the time, the clock of the device counts only while it
/// agrees with it: moving that clock wins nothing.
/// </summary>
public sealed partial class DateTimeManager : Manager<DateTimeManager>
{
    static readonly DateTime UTCEpoch = DateTime.UnixEpoch;

    /// <summary>The address that answers with the time (its path is "/v1/timestamp"). Empty: nobody is asked.</summary>
    public string requestURL = "";
    /// <summary>Seconds by which the two clocks may differ, and after which the server is asked again.</summary>
    public long trustThreshold = 300;
    /// <summary>After a failed request, go by the device again.</summary>
    public bool resetDateOnRequestFail;

    bool inRequestDateTime, lastReqSuccessful;
    DateTime lastReqDateTime;
    double lastReqTimestamp;
    float halfRtt;

    public delegate void DateFinished(DateTime date, bool valid, long deltaSeconds);

    public static double GetRealTimeSinceStartup() => Time.Real;
    public static double GetUpTime() => Environment.TickCount64 * 0.001;

    public void GetDate(out DateTime now, out bool dateIsValid)
    {
        dateIsValid = lastReqSuccessful;
        now = IsDeviceTrusted ? Time.UtcNow : ServerNow;
    }

    /// <summary>
    /// The whole seconds since a date, which becomes the present one. True if either date was confirmed by a server.
    /// </summary>
    public bool GetDeltaSeconds(ref DateTime lastDate, ref bool lastDateWasValid, out long deltaSeconds)
    {
        var wasValid = lastDateWasValid;
        lastDateWasValid = lastReqSuccessful;
        if (IsDeviceTrusted)
        {
            deltaSeconds = (long)(Time.UtcNow - lastDate).TotalSeconds;
            lastDate = Time.UtcNow;
        }
        else
        {
            deltaSeconds = (long)(lastReqDateTime - lastDate).TotalSeconds + SecondsSinceServer;
            lastDate = ServerNow;
        }
        return lastDateWasValid || wasValid;
    }

    /// <summary>The same at once; whether the date is confirmed comes later, within a time-out in seconds.</summary>
    public void GetDeltaSecondsWithValidation(ref DateTime lastDate, ref bool lastDateWasValid, out long deltaSeconds, float timeout,
        Action<bool> onValidationFinished)
    {
        if (GetDeltaSeconds(ref lastDate, ref lastDateWasValid, out deltaSeconds)) onValidationFinished(true);
        else Start(Validate(lastDate, timeout, onValidationFinished));
    }

    /// <summary>The same, after a server was asked if neither date is confirmed.</summary>
    public void GetDeltaSecondsAsync(DateTime lastDate, bool lastDateWasValid, long deltaSeconds, DateFinished onFinished)
    {
        if (GetDeltaSeconds(ref lastDate, ref lastDateWasValid, out deltaSeconds)) onFinished(lastDate, true, deltaSeconds);
        else Start(AskThenFinish(lastDate, lastDateWasValid, onFinished));
    }

    long SecondsSinceServer => (long)(Time.Real - lastReqTimestamp) - (long)MathF.Round(halfRtt);
    DateTime ServerNow => lastReqDateTime.AddSeconds(SecondsSinceServer);
    bool IsDeviceTrusted => Math.Abs((float)(Time.UtcNow - ServerNow).TotalSeconds) <= trustThreshold;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        TrustDevice();
        Start(Refresh());
    }

    protected override void WhenPaused(bool paused)
    {
        if (!paused && !inRequestDateTime) Start(RequestDateTime());
    }

    void TrustDevice() => (lastReqDateTime, lastReqSuccessful, lastReqTimestamp) = (Time.UtcNow, false, Time.Real);

    /// <summary>Reads {"error":"ok","data":unix seconds}. Anything else, and a time that is no date, is a failure.</summary>
    static bool TryReadAnswer(string text, out DateTime date)
    {
        date = default;
        if (Json.ObjectIn(text) is not { } answer || answer["error"].OnlyText != "ok") return false;
        if (answer["data"] is not JsonValue data || !data.TryGetValue(out long seconds)) return false;
        try { date = UTCEpoch.AddSeconds(seconds); }
        catch (ArgumentOutOfRangeException) { return false; }
        // The game reckons on from it.
        return date.Year is > 1 and < 9999;
    }
}
