using Engine;

namespace Workshop;

/// <summary>
/// Plays with closed eyes, for recordings. He runs on until the music changes, strikes, and does what the warnings say: to the
/// side of the whistle, or behind the shield.
/// </summary>
sealed class PlayerByEar(InputState hands, Recording ears, Func<string, string> kindOf)
{
    const float Reaction = 0.45f, Shields = 0.9f, Strikes = 0.45f, Confirms = 1.5f;

    readonly List<(float At, Action Does)> plans = [];
    int heard;
    float nextStrike, nextConfirmation, busyUntil;
    bool fights, walks;

    /// <summary>What he does in one frame.</summary>
    public void Play()
    {
        var now = ears.Seconds;
        for (; heard < ears.Plays.Count; heard++) Hear(ears.Plays[heard], now);
        for (var i = plans.Count - 1; i >= 0; i--)
        {
            if (plans[i].At > now) continue;
            plans[i].Does();
            plans.RemoveAt(i);
        }
        if (fights == walks) Hold(Keyboard.W, walks = !fights);
        if (fights && now > Math.Max(nextStrike, busyUntil)) nextStrike = Tap(Keyboard.Space, now) + Strikes;
        // Titles, talks, lessons and pages.
        if (now > nextConfirmation) nextConfirmation = Tap(Keyboard.Enter, now) + Confirms;
    }

    void Hear(Recording.Play sound, float now)
    {
        var kind = kindOf(sound.Sound);
        if (kind == SoundKinds.Music) fights = sound.Sound.Contains("battle") || sound.Sound.Contains("combat");
        if (kind != SoundKinds.Warnings) return;
        var key = sound.Left > sound.Right ? Keyboard.A : sound.Left < sound.Right ? Keyboard.D : Keyboard.S;
        busyUntil = now + Reaction + Shields;
        plans.Add((now + Reaction, () => Hold(key, true)));
        plans.Add((now + Reaction + (key == Keyboard.S ? Shields : 0.1f), () => Hold(key, false)));
    }

    float Tap(Keyboard key, float now)
    {
        Hold(key, true);
        plans.Add((now + 0.1f, () => Hold(key, false)));
        return now;
    }

    void Hold(Keyboard key, bool down)
    {
        if (down) hands.Key(key).Begin();
        else hands.Key(key).End();
    }
}
