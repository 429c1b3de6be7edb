/*
 * Computes a value on its way from b towards b + c while t goes from 0 to d, with one signature
 * for all curves, so that each fits EaseFunction. In several families only the In curve is a
 * formula of its own: the Out helper mirrors it, and the InOut helper joins two curves at half
 * time, in swapped order for OutIn. Nothing clamps t, and d must not be zero, since the curves
 * divide by it.
 */
namespace Wyrmbinder;

/// <summary>A value on its way: elapsed time, start, change, duration.</summary>
public delegate float EaseFunction(float t, float b, float c, float d);

/// <summary>
/// Ways from a start to an end. Each family has four: In starts slowly, Out ends slowly, InOut does both, OutIn neither.
/// </summary>
public static class RNXEasing
{
    const float Overshoot = 1.70158f;

    public static float EaseNone(float t, float b, float c, float d) => c * t / d + b;

    public static float EaseInQuad(float t, float b, float c, float d) => c * Power(t / d, 2) + b;
    /// <summary>
    /// With b = 0, c = 16, d = 4 and t = 1 this is 16 - 16 * (3 / 4)^2 = 7, where EaseInQuad gives
    /// 1.
    /// </summary>
    public static float EaseOutQuad(float t, float b, float c, float d) => Out(EaseInQuad, t, b, c, d);
    public static float EaseInOutQuad(float t, float b, float c, float d) => InOut(EaseInQuad, EaseOutQuad, t, b, c, d);
    /// <summary>
    /// The swapped halves make it slow around half time: with b = 0, c = 16, d = 4 and t = 1 it has
    /// reached 6, EaseInOutQuad only 2.
    /// </summary>
    public static float EaseOutInQuad(float t, float b, float c, float d) => InOut(EaseOutQuad, EaseInQuad, t, b, c, d);

    public static float EaseInCubic(float t, float b, float c, float d) => c * Power(t / d, 3) + b;
    public static float EaseOutCubic(float t, float b, float c, float d) => Out(EaseInCubic, t, b, c, d);
    public static float EaseInOutCubic(float t, float b, float c, float d) => InOut(EaseInCubic, EaseOutCubic, t, b, c, d);
    public static float EaseOutInCubic(float t, float b, float c, float d) => InOut(EaseOutCubic, EaseInCubic, t, b, c, d);

    public static float EaseInQuart(float t, float b, float c, float d) => c * Power(t / d, 4) + b;
    public static float EaseOutQuart(float t, float b, float c, float d) => Out(EaseInQuart, t, b, c, d);
    public static float EaseInOutQuart(float t, float b, float c, float d) => InOut(EaseInQuart, EaseOutQuart, t, b, c, d);
    public static float EaseOutInQuart(float t, float b, float c, float d) => InOut(EaseOutQuart, EaseInQuart, t, b, c, d);

    public static float EaseInQuint(float t, float b, float c, float d) => c * Power(t / d, 5) + b;
    public static float EaseOutQuint(float t, float b, float c, float d) => Out(EaseInQuint, t, b, c, d);
    public static float EaseInOutQuint(float t, float b, float c, float d) => InOut(EaseInQuint, EaseOutQuint, t, b, c, d);
    public static float EaseOutInQuint(float t, float b, float c, float d) => InOut(EaseOutQuint, EaseInQuint, t, b, c, d);

    public static float EaseInSine(float t, float b, float c, float d) => c * (1 - MathF.Cos(t / d * MathF.PI / 2)) + b;
    public static float EaseOutSine(float t, float b, float c, float d) => c * MathF.Sin(t / d * MathF.PI / 2) + b;
    /// <summary>
    /// Half a cosine wave covers both halves in one formula, so the InOut helper isn't needed.
    /// </summary>
    public static float EaseInOutSine(float t, float b, float c, float d) => c / 2 * (1 - MathF.Cos(MathF.PI * t / d)) + b;
    public static float EaseOutInSine(float t, float b, float c, float d) => InOut(EaseOutSine, EaseInSine, t, b, c, d);

    // The exponential curves miss their ends by a thousandth, and make up for it in one jump where they can.
    public static float EaseInExpo(float t, float b, float c, float d) =>
        t == 0 ? b : c * MathF.Pow(2, 10 * (t / d - 1)) + b - c * 0.001f;
    /// <summary>
    /// The factor 1.001 brings the curve to about 1.00002 of the change, 1.001 * (1 - 1 / 1024),
    /// just before the check sets the exact end.
    /// </summary>
    public static float EaseOutExpo(float t, float b, float c, float d) =>
        t == d ? b + c : c * 1.001f * (1 - MathF.Pow(2, -10 * t / d)) + b;
    public static float EaseInOutExpo(float t, float b, float c, float d)
    {
        if (t == 0) return b;
        if (t == d) return b + c;
        // Runs from 0 to 2, with half time at 1. There the two branches give 0.4995 and 0.50025 of
        // c above b, so they meet to within a thousandth of c.
        var u = t / (d / 2);
        return u < 1
            ? c / 2 * MathF.Pow(2, 10 * (u - 1)) + b - c * 0.0005f
            : c / 2 * 1.0005f * (2 - MathF.Pow(2, -10 * (u - 1))) + b;
    }
    public static float EaseOutInExpo(float t, float b, float c, float d) => InOut(EaseOutExpo, EaseInExpo, t, b, c, d);

    /// <summary>
    /// Past t = d the root is taken of a negative number and gives NaN, so t has to stay in range.
    /// </summary>
    public static float EaseInCirc(float t, float b, float c, float d) => c * (1 - MathF.Sqrt(1 - Power(t / d, 2))) + b;
    public static float EaseOutCirc(float t, float b, float c, float d) => Out(EaseInCirc, t, b, c, d);
    public static float EaseInOutCirc(float t, float b, float c, float d) => InOut(EaseInCirc, EaseOutCirc, t, b, c, d);
    public static float EaseOutInCirc(float t, float b, float c, float d) => InOut(EaseOutCirc, EaseInCirc, t, b, c, d);

    public static float EaseInElastic(float t, float b, float c, float d)
    {
        if (t == 0) return b;
        if (t == d) return b + c;
        // Swing(0) is -1, so the curve runs into b + c without a jump. At the other end up to c /
        // 1024 would be left over, which the check for t == 0 removes.
        return b - c * MathF.Pow(2, 10 * (t / d - 1)) * Swing(t - d, d * 0.3f);
    }
    public static float EaseOutElastic(float t, float b, float c, float d)
    {
        if (t == 0) return b;
        if (t == d) return b + c;
        return b + c + c * MathF.Pow(2, -10 * t / d) * Swing(t, d * 0.3f);
    }
    public static float EaseInOutElastic(float t, float b, float c, float d)
    {
        if (t == 0) return b;
        if (t == d) return b + c;
        // Runs from -1 to 1. At 0 the swing is -1, and both branches give b + c / 2, so the halves
        // join.
        var u = t / (d / 2) - 1;
        var swing = Swing(u * d, d * 0.45f);
        return u < 0
            ? b - c / 2 * MathF.Pow(2, 10 * u) * swing
            : b + c + c / 2 * MathF.Pow(2, -10 * u) * swing;
    }
    public static float EaseOutInElastic(float t, float b, float c, float d) => InOut(EaseOutElastic, EaseInElastic, t, b, c, d);

    public static float EaseInBack(float t, float b, float c, float d) => c * Back(t / d, Overshoot) + b;
    public static float EaseOutBack(float t, float b, float c, float d) => Out(EaseInBack, t, b, c, d);
    public static float EaseInOutBack(float t, float b, float c, float d)
    {
        // Runs from 0 to 2. The overshoot is raised because each half covers only c / 2: Back now
        // dips to about -0.2, and half of that is again a tenth of c.
        var u = t / (d / 2);
        return u < 1
            ? c / 2 * Back(u, Overshoot * 1.525f) + b
            : c - c / 2 * Back(2 - u, Overshoot * 1.525f) + b;
    }
    public static float EaseOutInBack(float t, float b, float c, float d) => InOut(EaseOutBack, EaseInBack, t, b, c, d);

    /// <summary>
    /// Here Out holds the formula and In is its mirror, the other way round from the Out helper.
    /// </summary>
    public static float EaseInBounce(float t, float b, float c, float d) => c - EaseOutBounce(d - t, 0, c, d) + b;
    public static float EaseOutBounce(float t, float b, float c, float d)
    {
        const float Steepness = 7.5625f, Part = 2.75f;
        var u = t / d;
        // Picks one of four parabolas, which meet where the height is 1. For u = 0.5 the second
        // applies: 7.5625 * (0.5 - 1.5 / 2.75)^2 + 0.75 = 0.765625.
        var (middle, height) = u < 1 / Part ? (0f, 0f) : u < 2 / Part ? (1.5f, 0.75f)
            : u < 2.5f / Part ? (2.25f, 0.9375f) : (2.625f, 0.984375f);
        return c * (Steepness * Power(u - middle / Part, 2) + height) + b;
    }
    public static float EaseInOutBounce(float t, float b, float c, float d) => InOut(EaseInBounce, EaseOutBounce, t, b, c, d);
    public static float EaseOutInBounce(float t, float b, float c, float d) => InOut(EaseOutBounce, EaseInBounce, t, b, c, d);

    // Out is In seen from the other end.
    static float Out(EaseFunction inwards, float t, float b, float c, float d) => b + c - inwards(d - t, 0, c, d);

    /// <summary>
    /// Each half runs at double speed over half the change, and the second starts at b + c / 2,
    /// where the first ends. EaseInOutQuad with b = 0, c = 16, d = 4 and t = 3 calls EaseOutQuad(2,
    /// 8, 8, 4), which is 14.
    /// </summary>
    static float InOut(EaseFunction first, EaseFunction second, float t, float b, float c, float d) =>
        t < d / 2 ? first(t * 2, b, c / 2, d) : second(t * 2 - d, b + c / 2, c / 2, d);

    /// <summary>
    /// Expects a power of 1 or more; anything lower gives x itself.
    /// </summary>
    static float Power(float x, int power)
    {
        var result = x;
        for (var i = 1; i < power; i++) result *= x;
        return result;
    }

    /// <summary>
    /// Gives 0 at u = 0 and 1 at u = 1, but is negative up to overshoot / (overshoot + 1). With
    /// Overshoot that is about 0.63, and the lowest point is about -0.1, a tenth of the change the
    /// wrong way.
    /// </summary>
    static float Back(float u, float overshoot) => u * u * ((overshoot + 1) * u - overshoot);

    /// <summary>
    /// The quarter period of delay puts the sine at -1 for t = 0, which the elastic curves need to
    /// join up with their ends.
    /// </summary>
    static float Swing(float t, float period) => MathF.Sin((t - period / 4) * 2 * MathF.PI / period);
}
