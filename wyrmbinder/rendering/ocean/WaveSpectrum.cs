using System.Numerics;
using Engine;
using FftSharp;

namespace Wyrmbinder;

/// <summary>The waves that a steady wind along x raises on a patch of deep water, which fits to itself at its edges.</summary>
sealed class WaveSpectrum
{
    const float Gravity = 9.81f;

    readonly int width, height;
    readonly Vector2[] waves;
    readonly Complex[] h0, column;

    /// <param name="size">Of the patch, in metres.</param>
    public WaveSpectrum(int width, int height, Vector2 size, float wind)
    {
        var cells = width * height;
        (this.width, this.height, waves, h0, column) = (width, height, new Vector2[cells], new Complex[cells], new Complex[height]);
        (data, t_x) = (new Complex[cells], new Complex[cells]);
        for (var i = 0; i < cells; i++)
        {
            waves[i] = MathF.Tau * new Vector2(Signed(i % width, width), Signed(i / width, height)) / size;
            h0[i] = new Complex(GaussianRnd(), GaussianRnd()) * 0.707 * Math.Sqrt(P_spectrum(waves[i], new(wind, 0)));
        }

        static int Signed(int place, int count) => place < count / 2 ? place : place - count;
    }

    /// <summary>Row by row: the height of each point, and in the imaginary part how far it is pushed along x.</summary>
    public Complex[] data { get; }
    /// <summary>The slope along x, and in the imaginary part that along z.</summary>
    public Complex[] t_x { get; }

    /// <summary>How much of the sea's energy is in the wave k.</summary>
    public static float P_spectrum(Vector2 k, Vector2 wind)
    {
        if (k == default || wind == default) return 0;
        var (square, longest) = (k.LengthSquared(), wind.LengthSquared() / Gravity);
        var along = Vector2.Dot(Vector2.Normalize(k), Vector2.Normalize(wind));
        return (k.X > 0 ? 1 : 0.05f) * MathF.Exp(-1 / (square * longest * longest) - 0.01f * square) / (square * square) * along * along;
    }

    /// <summary>Fills both tables for a moment. They come out divided by the number of their cells.</summary>
    public void Evaluate(float time)
    {
        for (var i = 0; i < waves.Length; i++)
        {
            var (k, mirror) = (waves[i], (height - i / width) % height * width + (width - i % width) % width);
            var turn = Complex.FromPolarCoordinates(1, (double)disp(k) * time);
            var wave = h0[i] * turn + Complex.Conjugate(h0[mirror] * turn);
            t_x[i] = wave * new Complex(-k.Y, k.X);
            data[i] = i == 0 ? wave : wave * (1 + k.X / k.Length());
        }
        ToSpace(data);
        ToSpace(t_x);
    }

    static float disp(Vector2 k) => MathF.Sqrt(Gravity * k.Length());

    static float GaussianRnd()
    {
        var (u1, u2) = (Chance.Range(0f, 1f), Chance.Range(0f, 1f));
        return MathF.Sqrt(-2 * MathF.Log(u1 == 0 ? 0.01f : u1)) * MathF.Cos(MathF.Tau * u2);
    }

    void ToSpace(Complex[] table)
    {
        for (var y = 0; y < height; y++) FFT.Inverse(table.AsSpan(y * width, width));
        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++) column[y] = table[y * width + x];
            FFT.Inverse(column.AsSpan());
            for (var y = 0; y < height; y++) table[y * width + x] = column[y];
        }
    }
}
