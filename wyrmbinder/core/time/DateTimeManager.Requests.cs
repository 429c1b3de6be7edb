/*
 * Runs the coroutines that fetch the date from the server and hand it to those who wait.
 * RequestDateTime does the asking and keeps the answer in shared fields; inRequestDateTime is up
 * while it runs. Refresh repeats it, and Ask joins a running request or starts one. AskThenFinish
 * and Validate go through Ask, then work from those fields.
 */
using Engine;

namespace Wyrmbinder;

// Asking the server, one request at a time.
public sealed partial class DateTimeManager
{
    IEnumerator<Wait> Refresh()
    {
        while (true)
        {
            while (inRequestDateTime) yield return Wait.Seconds(1);
            Start(RequestDateTime());
            yield return Wait.Seconds(trustThreshold);
        }
    }

    IEnumerator<Wait> RequestDateTime()
    {
        inRequestDateTime = true;
        var isAnswered = false;
        if (Web.CanReach(requestURL))
        {
            var sentAt = Time.Real;
            using var request = Web.Get($"{requestURL}?nocache={Environment.TickCount}");
            while (!request.IsDone) yield return Wait.FrameEnd;
            if (request.Error == "")
            {
                // A moving average, so one slow answer shifts it little: from 0.1, a round trip of
                // 0.6 seconds gives 0.1 + (0.3 - 0.1) * 0.25 = 0.15.
                halfRtt += ((float)(Time.Real - sentAt) * 0.5f - halfRtt) * 0.25f;
                if (TryReadAnswer(request.Text, out var date))
                    (isAnswered, lastReqDateTime, lastReqSuccessful, lastReqTimestamp) = (true, date, true, Time.Real);
            }
        }
        if (!isAnswered && resetDateOnRequestFail) TrustDevice();
        inRequestDateTime = false;
    }

    IEnumerator<Wait> Ask()
    {
        if (inRequestDateTime) yield return Wait.Until(() => !inRequestDateTime);
        else yield return Wait.Until(Start(RequestDateTime()));
    }

    IEnumerator<Wait> AskThenFinish(DateTime lastDate, bool lastDateWasValid, DateFinished onFinished)
    {
        yield return Wait.Until(Start(Ask()));
        // Updates this coroutine's own copies, so the caller gets the new date through the
        // callback only.
        var valid = GetDeltaSeconds(ref lastDate, ref lastDateWasValid, out var deltaSeconds);
        onFinished(lastDate, valid, deltaSeconds);
    }

    IEnumerator<Wait> Validate(DateTime date, float timeout, Action<bool> onValidationFinished)
    {
        const float BetweenAttempts = 0.6f;
        var passed = 0.0;
        for (var attempt = 1; passed < timeout; attempt++)
        {
            var begin = Time.Real;
            // Attempts are due at multiples of 0.6 seconds: if the first ends at 0.8, the second
            // waits 0.4. A late one starts without a wait.
            yield return Wait.Seconds((float)Math.Max(0, attempt * BetweenAttempts - passed));
            yield return Wait.Until(Start(Ask()));
            passed += Time.Real - begin;
            if (!lastReqSuccessful) continue;
            // The date was given when the check began, so it is moved on by the seconds since
            // then.
            onValidationFinished(Math.Abs((float)(date.AddSeconds(passed) - lastReqDateTime).TotalSeconds) <= trustThreshold);
            yield break;
        }
        onValidationFinished(false);
    }
}
