using Engine;

namespace Workshop;

/// <summary>The place where a sound is heard.</summary>
/// <param name="Seconds">How long it takes to fade away.</param>
/// <param name="Share">How much of the room is heard with the sound itself: 0.1 is near, 0.5 far away.</param>
/// <param name="Size">1 for a hall, 0.2 for a closet.</param>
/// <param name="Softness">Snow, cloth and distance swallow what is above this pitch.</param>
public sealed record Room(float Seconds, float Share, float Size = 1, float Softness = 5000)
{
    // Lengths without a common factor, in frames: echoes never fall together. A room with few ways hums at single pitches.
    static readonly int[] ways = [1777, 2003, 2237, 2473, 2707, 2969, 3203, 3463, 3697, 3967, 4217, 4481, 4751, 5021, 5297, 5573];
    static readonly int[] walls = [113, 337, 491, 773];
    // How much the walls to the left and right give back at once. One does the opposite of the other, so a single loudspeaker loses nothing by it.
    const float Sides = 0.27f;

    /// <summary>Adds the room to a wave, whose end should leave it time to fade.</summary>
    internal void Fill(Wave wave)
    {
        var lines = ways.Select(w => new float[(int)(w * Size) + 1]).ToArray();
        var scatter = wave.Channels.Select(_ => walls.Select(w => new float[(int)(w * Size) + 1]).ToArray()).ToArray();
        var losses = lines.Select(l => MathF.Pow(0.001f, l.Length / (Seconds * Sound.Rate))).ToArray();
        var soft = 1 - MathF.Exp(-MathF.Tau * Softness / Sound.Rate);
        var (dull, heard, entering) = (new float[ways.Length], new float[ways.Length], new float[wave.Channels.Length]);
        var at = new int[ways.Length];

        for (var i = 0; i < wave.Frames; i++)
        {
            for (var c = 0; c < entering.Length; c++)
            {
                entering[c] = wave.Channels[c][i];
                foreach (var wall in scatter[c]) entering[c] = Scatter(entering[c], ref wall[i % wall.Length]);
            }
            var aside = entering.Length == 2 ? (entering[0] + entering[1]) * Sides : 0;
            var sum = 0f;
            for (var w = 0; w < lines.Length; w++)
            {
                var back = lines[w][at[w]] * losses[w];
                heard[w] = dull[w] += (back - dull[w]) * soft;
                sum += heard[w];
            }
            // Every way leads into all others, and nothing gets lost in between.
            sum *= 2f / lines.Length;
            for (var c = 0; c < entering.Length; c++)
            {
                var room = 0f;
                for (var w = c; w < lines.Length; w += entering.Length)
                {
                    lines[w][at[w]] = heard[w] - sum + entering[c];
                    if (++at[w] == lines[w].Length) at[w] = 0;
                    room += w % 4 < 2 ? heard[w] : -heard[w];
                }
                var near = wave.Channels[c][i] + (c == 0 ? aside : -aside);
                wave.Channels[c][i] = near + (room * 0.35f - near) * Share;
            }
        }
    }

    static float Scatter(float sample, ref float before)
    {
        var after = before - sample * 0.6f;
        before = sample + after * 0.6f;
        return after;
    }
}
