namespace Engine;

/// <summary>
/// One source's place in the mix. The game sets its tuning at any time; everything else happens inside the mixer's lock.
/// </summary>
sealed class Voice
{
    // Gains follow their goal within some milliseconds: a jump would click.
    const float Smoothing = 1 / 256f;

    float[] window = [];
    Sound? sound;
    int page, wait;
    double position;
    float left, right;

    // The tuning: frames of the sound for each frame heard, and how loud on each side.
    public float Speed = 1, Left = 1, Right = 1;
    public bool Loops;

    /// <summary>Of its sound.</summary>
    public string Name = "";

    public volatile bool IsPlaying;

    /// <summary>In frames of the sound.</summary>
    public double Position => Volatile.Read(ref position);

    /// <summary>Gets ready to play from a frame, after some frames of silence.</summary>
    public void Begin(Sound what, double from, int after)
    {
        if (window.Length == 0) window = new float[Sound.Window * 2];
        if (Loops) from %= what.Frames;
        (sound, position, wait, page) = (what, from, after, -1);
        // A blow must not lose its edge, so what begins in silence begins at its full strength.
        (left, right) = from == 0 && !what.IsSeamless ? (Left, Right) : (0, 0);
        IsPlaying = from < what.Frames;
    }

    /// <summary>Adds the next frames to the mix, left and right side by side.</summary>
    public void Mix(Span<float> into)
    {
        for (var i = 0; i < into.Length && IsPlaying; i += 2)
        {
            if (wait > 0)
            {
                wait--;
                continue;
            }
            var frame = (int)position;
            if (frame / Sound.Page != page) sound!.Read(page = frame / Sound.Page, window);
            left += (Left - left) * Smoothing;
            right += (Right - right) * Smoothing;

            var channels = sound!.Channels;
            var at = window.AsSpan(frame % Sound.Page * channels);
            var part = (float)(position - frame);
            var first = Between(at, channels, part);
            into[i] += first * left;
            into[i + 1] += (channels == 1 ? first : Between(at[1..], channels, part)) * right;
            Move(Speed);
        }
    }

    /// <summary>Lets as much time pass as <see cref="Mix"/> would, unheard.</summary>
    public void Skip(int frames)
    {
        var waited = Math.Min(wait, frames);
        wait -= waited;
        Move((double)(frames - waited) * Speed);
    }

    void Move(double by)
    {
        var next = position + by;
        if (next >= sound!.Frames)
        {
            if (Loops) next %= sound.Frames;
            else IsPlaying = false;
        }
        Volatile.Write(ref position, next);
    }

    // A smooth curve through four samples, at some part of the way between the middle two. At 0 it is the second one exactly.
    static float Between(ReadOnlySpan<float> at, int channels, float part)
    {
        var (a, b, c, d) = (at[0], at[channels], at[2 * channels], at[3 * channels]);
        return b + part * 0.5f * (c - a + part * (2 * a - 5 * b + 4 * c - d + part * (3 * (b - c) + d - a)));
    }
}
