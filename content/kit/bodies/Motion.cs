using System.Runtime.CompilerServices;
using Engine;

namespace Content;

/// <summary>
/// Postures in time. It is as long as its last moment says:
/// <code>[(0, Ready), (0.3f, Crouched(1), Out), (0.35f, nameof(Hound.OnLanded)), (0.7f, Ready)]</code>
/// </summary>
[CollectionBuilder(typeof(Motion), nameof(Of))]
public sealed class Motion
{
    /// <summary>What is over sooner is one blow from the heel to the point of the sword.</summary>
    const float SecondsOfABlow = 0.35f;

    readonly Moment[] moments;
    Clip? once, looping;
    Motion? mirrored;

    Motion(Moment[] moments) => (this.moments, Length) = (moments, moments.Max(static moment => moment.At));

    public static Motion Of(ReadOnlySpan<Moment> moments) => new([.. moments]);

    public float Length { get; }
    public Posture First => moments[0].Posture!;

    /// <summary>With left and right exchanged.</summary>
    public Motion Mirrored => mirrored ??= new([.. moments.Select(static m => m with { Posture = m.Posture?.Mirrored })]) { mirrored = this };

    public static Clip Once(Motion motion, [CallerMemberName] string name = "") => motion.once ??= motion.ToClip(name, loops: false);
    public static Clip Loop(Motion motion, [CallerMemberName] string name = "") => motion.looping ??= motion.ToClip(name, loops: true);

    /// <summary>Two steps, from the postures of the first one at equal times.</summary>
    public static Motion Gait(float seconds, params Posture[] step)
    {
        Posture[] both = [.. step, .. step.Select(static posture => posture.Mirrored), step[0]];
        return [.. both.Select((posture, i) => new Moment(seconds * i / (both.Length - 1), posture))];
    }

    /// <summary>A gait in somebody else's time and manner. He says how he holds himself on these legs, from 0 to 1 in the course of both steps.</summary>
    /// <inheritdoc cref="Posture.On"/>
    public Motion Under(Func<float, Posture> body, float seconds, float reach = 1, float bent = 0, float apart = 0) =>
        [.. from moment in moments let part = moment.At / Length select new Moment(part * seconds, body(part).On(moment.Posture!, reach, bent, apart))];

    public IEnumerator<Moment> GetEnumerator() => moments.AsEnumerable().GetEnumerator();

    Clip ToClip(string name, bool loops)
    {
        var clip = new Clip(name, Length, loops) { Lag = loops ? 0 : Math.Clamp(0.15f * (Length - SecondsOfABlow), 0, 0.1f) };
        foreach (var (at, posture, ease, message) in moments)
        {
            if (posture != null) clip.Add(posture.At(at, ease));
            if (message != null) clip.Add(new Cue(at, message));
        }
        return clip;
    }
}
