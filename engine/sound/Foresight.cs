using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// How a long sound fits into four bits a sample: each sample is foretold from the two before it, and only the error is
/// kept, in steps that grow and shrink with it. Writer and reader move the same state.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
struct Foresight
{
    const float Finest = 1 / 32768f, Coarsest = 0.25f;

    /// <summary>The share of the last two samples in the next one.</summary>
    public float OfLast, OfFormer;
    public float Last, Former;
    public float Step;

    static readonly float[] growth = [0.93f, 0.93f, 0.95f, 0.98f, 1.05f, 1.25f, 1.6f, 3];

    /// <summary>What foretells a line of samples best, ready for the third of them.</summary>
    public static Foresight For(ReadOnlySpan<float> line)
    {
        // Least squares of two unknowns. The small addition keeps them sane where there is next to nothing to learn from.
        double last = 1e-7, both = 0, former = 1e-7, byLast = 0, byFormer = 0;
        for (var i = 2; i < line.Length; i++)
        {
            last += line[i - 1] * line[i - 1];
            both += line[i - 1] * line[i - 2];
            former += line[i - 2] * line[i - 2];
            byLast += line[i] * line[i - 1];
            byFormer += line[i] * line[i - 2];
        }
        last *= 1 + 1e-5;
        former *= 1 + 1e-5;
        var scale = 1 / (last * former - both * both);
        var foresight = new Foresight
        {
            OfLast = (float)((byLast * former - byFormer * both) * scale),
            OfFormer = (float)((byFormer * last - byLast * both) * scale),
            Last = line[1],
            Former = line[0],
        };
        const int first = 32;
        var error = 0f;
        for (var i = 2; i < 2 + first; i++) error += MathF.Abs(line[i] - foresight.OfLast * line[i - 1] - foresight.OfFormer * line[i - 2]);
        foresight.Step = Math.Clamp(error / first / 2, Finest, Coarsest);
        return foresight;
    }

    readonly float Expected => OfLast * Last + OfFormer * Former;

    /// <summary>The code, from -8 to 7, that comes closest to a sample.</summary>
    public readonly int Code(float sample) => (int)Math.Clamp(MathF.Floor((sample - Expected) / Step), -8, 7);

    /// <summary>The sample that a code stands for.</summary>
    public float Next(int code)
    {
        var sample = Math.Clamp(Expected + (code + 0.5f) * Step, -1, 1);
        (Last, Former) = (sample, Last);
        Step = Math.Clamp(Step * growth[code < 0 ? ~code : code], Finest, Coarsest);
        return sample;
    }
}
