/*
 * Logs a refusal for sessions, crash reports, location and disposal; the remaining calls,
 * SendEvent among them, fall to the empty methods of the base class without a word.
 */
using System.Runtime.CompilerServices;
using Engine;

namespace Analytics.Managers.Flurry;

/// <summary>Sends nothing, and says so where somebody might count on it.</summary>
public sealed class FlurryBridgeiOS : AnalyticsBridge
{
    public override void OnStartSession() => Decline();
    public override void OnEndSession() => Decline();
    public override void SetCrashReporting(bool enabled) => Decline();
    public override void SetReportLocation(bool reportLocation) => Decline();
    public override void Dispose() => Decline();

    /// <summary>
    /// The compiler fills in the caller's name, so Dispose logs "Dispose is not implemented on this
    /// platform."
    /// </summary>
    static void Decline([CallerMemberName] string operation = "") => Log.Info($"{operation} is not implemented on this platform.");
}
