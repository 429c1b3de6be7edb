using Engine;

namespace Content;

/// <summary>
/// How someone fights who has a sword in his right hand and a shield on his left arm. Every cut ends where its counterpart
/// begins, so that blows flow into each other.
/// </summary>
public static class Swordplay
{
    public static readonly Clip Stance = new("Stance", length: 1.6f, loops: true)
    {
        Human.Ready(0, 0),
        Human.Ready(0.8f, 1),
        Human.Ready(1.6f, 0),
    };

    /// <summary>A cut from one side of the picture to another: -1 is left or low, 1 is right or high.</summary>
    public static Clip Cut(string name, (float Across, float Up) from, (float Across, float Up) to)
    {
        var middle = ((from.Across + to.Across) / 2, (from.Up + to.Up) / 2);
        return new(name, length: 0.34f)
        {
            Swing(0, (from.Across * 0.8f, from.Up * 0.8f), -0.2f),
            Swing(0.05f, (from.Across * 1.15f, from.Up * 1.15f), -0.5f, Ease.Out),
            Swing(0.14f, middle, 1, Ease.In),
            Swing(0.21f, (to.Across * 1.15f, to.Up * 1.15f), 0.9f, Ease.Out),
            Swing(0.34f, to, 0.7f),
        };
    }

    /// <summary>From the end of a cut back to the guard.</summary>
    public static Clip Recover(string name, (float Across, float Up) from) => new(name, length: 0.5f)
    {
        Swing(0, from, 0.7f),
        Swing(0.12f, (from.Across * 0.8f, from.Up * 0.5f), 0.35f),
        Human.Ready(0.5f, 0),
    };

    /// <summary>Draws the sword back behind the head with the whole body.</summary>
    public static readonly Clip PowerCharge = new("PowerCharge", length: 0.9f)
    {
        Human.Ready(0, 0),
        DrawnBack(0.35f, 1, Ease.Out),
        DrawnBack(0.9f, 1.1f),
    };

    public static readonly Clip PowerHold = new("PowerHold", length: 0.8f, loops: true)
    {
        DrawnBack(0, 1.1f),
        DrawnBack(0.1f, 1.16f),
        DrawnBack(0.2f, 1.08f),
        DrawnBack(0.3f, 1.18f),
        DrawnBack(0.4f, 1.1f),
        DrawnBack(0.5f, 1.17f),
        DrawnBack(0.6f, 1.09f),
        DrawnBack(0.7f, 1.15f),
        DrawnBack(0.8f, 1.1f),
    };

    public static readonly Clip PowerStrike = new("PowerStrike", length: 0.42f)
    {
        DrawnBack(0, 1.1f),
        DrawnBack(0.06f, 1.3f),
        Swing(0.17f, (0.1f, 0.1f), 1.5f, Ease.In),
        Swing(0.24f, (-0.5f, -1.2f), 1.8f, Ease.Out),
        Swing(0.42f, (-0.6f, -1.1f), 1.6f),
    };

    public static readonly Clip PowerRecover = new("PowerRecover", length: 0.6f)
    {
        Swing(0, (-0.6f, -1.1f), 1.6f),
        Swing(0.22f, (-0.4f, -0.8f), 1),
        Human.Ready(0.6f, 0),
    };

    /// <summary>His blow meets something that does not give way: the sword flies back, and he after it.</summary>
    public static readonly Clip Recoil = new("Recoil", length: 0.45f)
    {
        Swing(0, (0, 0.2f), 0.8f),
        new Key(0.09f, Ease.Out)
        {
            Shift = new(0, -0.02f, -0.16f), ["hips"] = new(-8, 30, 0), ["spine"] = new(-10, 10, 0), ["chest"] = new(-12, 14, 0), ["neck"] = new(6, -24, 0), ["head"] = new(8, -26, 0),
            ["armR"] = new(-120, 60, 30), ["foreR"] = new(-50, 0, 0), ["handR"] = new(-30, 0, 0), ["armL"] = new(-30, 10, -50), ["foreL"] = new(-50, 0, 0),
            ["legL"] = new(-40, -28, -5), ["shinL"] = new(30, 0, 0), ["footL"] = new(-4, 0, 0), ["legR"] = new(14, -4, 7), ["shinR"] = new(34, 0, 0), ["footR"] = new(-30, 0, 0), ["cloth"] = new(-10, 0, 0),
        },
        Human.Ready(0.45f, 0),
    };

    public static readonly Clip Draw = new("Draw", length: 0.7f)
    {
        new Key(0),
        new Key(0.2f, Ease.Out)
        {
            Shift = new(0, -0.05f, 0), ["hips"] = new(4, -10, 0), ["spine"] = new(6, -14, 0), ["chest"] = new(6, -16, 0), ["head"] = new(-8, 30, 0),
            ["armR"] = new(-50, -50, -10), ["foreR"] = new(-70, 0, 0), ["handR"] = new(30, 0, 0), ["armL"] = new(-10, 0, -16), ["foreL"] = new(-30, 0, 0),
            ["legL"] = new(-20, 10, -4), ["shinL"] = new(26, 0, 0), ["legR"] = new(4, 10, 4), ["shinR"] = new(16, 0, 0), ["footR"] = new(-16, 0, 0),
        },
        Swing(0.38f, (1.1f, 0.4f), 0.2f, Ease.Out),
        Human.Ready(0.7f, 0),
    };

    /// <summary>Both arms up: won.</summary>
    public static readonly Clip Cheer = new("Cheer", length: 1.5f)
    {
        Human.Ready(0, 0),
        new Key(0.3f) { Shift = new(0, -0.08f, 0), ["spine"] = new(10, 0, 0), ["armR"] = new(-40, 0, 10), ["foreR"] = new(-80, 0, 0), ["armL"] = new(-30, 0, -10), ["foreL"] = new(-60, 0, 0), ["legL"] = new(-24, 0, -4), ["shinL"] = new(40, 0, 0), ["legR"] = new(-20, 0, 4), ["shinR"] = new(40, 0, 0), ["footL"] = new(-14, 0, 0), ["footR"] = new(-18, 0, 0) },
        new Key(0.5f, Ease.Overshoot) { Shift = new(0, 0.03f, 0), ["spine"] = new(-8, 0, 0), ["chest"] = new(-8, 0, 0), ["head"] = new(-14, 0, 0), ["armR"] = new(-176, 0, 10), ["foreR"] = new(-6, 0, 0), ["handR"] = new(70, 0, 0), ["armL"] = new(-40, 0, -40), ["foreL"] = new(-80, 0, 0) },
        new Key(1.1f) { ["armR"] = new(-170, 0, 14), ["foreR"] = new(-12, 0, 0), ["handR"] = new(64, 0, 0), ["head"] = new(-10, 8, 0) },
        Human.Ready(1.5f, 0),
    };

    // The sword points to a place of the picture. The body turns with it, the eyes stay on the enemy; drive is how far the
    // weight is thrown into the blow.
    static Key Swing(float at, (float Across, float Up) sword, float drive, Ease ease = Ease.Flow)
    {
        var (x, y) = sword;
        var hips = 10 + 17 * x;
        return new(at, ease)
        {
            Shift = new(0.02f * x, -0.06f - 0.045f * drive, 0.28f + 0.3f * drive), ["hips"] = new(3 + 5 * drive, hips, 0),
            ["spine"] = new(4 + 5 * drive - 7 * y, 12 * x, -3 * x), ["chest"] = new(5 + 5 * drive - 8 * y, 16 * x, -4 * x), ["neck"] = new(-6, -18 * x, 0), ["head"] = new(-8 - 5 * drive + 8 * y, -24 * x - 4, 0),
            ["armR"] = new(-78 - 62 * y, 34 * x - 8, 6), ["foreR"] = new(-30 + 18 * drive, 0, 0), ["handR"] = new(66 - 14 * y, 0, 0),
            ["armL"] = new(-34 + 30 * drive, 8, -12 - 14 * drive), ["foreL"] = new(-64, 0, 0),
            ["legL"] = new(-36 - 12 * drive, 2 - hips, -5), ["shinL"] = new(36 + 12 * drive, 0, 0), ["footL"] = new(-4 - 5 * drive, 0, 0),
            ["legR"] = new(12 + 12 * drive, 24 - hips, 7), ["shinR"] = new(24 - 4 * drive, 0, 0), ["footR"] = new(-24 + 30 * drive, 0, 0), ["cloth"] = new(10 + 18 * drive, 0, -8 * x),
        };
    }

    static Key DrawnBack(float at, float effort, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.08f * effort, -0.12f * effort), ["hips"] = new(-2, 30 * effort, 0), ["spine"] = new(-4 * effort, 16 * effort, -4), ["chest"] = new(-8 * effort, 20 * effort, -6), ["neck"] = new(0, -28 * effort, 0), ["head"] = new(2, -34 * effort, 0),
        ["armR"] = new(-140 * effort, 34, 24), ["foreR"] = new(-70 * effort, 0, 0), ["handR"] = new(-10, 0, 0), ["armL"] = new(-70, 24, -6), ["foreL"] = new(-46, 0, 0),
        ["legL"] = new(-44, -30 * effort, -5), ["shinL"] = new(40, 0, 0), ["footL"] = new(2, 0, 0), ["legR"] = new(-6, 0, 9), ["shinR"] = new(48 * effort, 0, 0), ["footR"] = new(-34, 0, 0), ["cloth"] = new(4, 0, 0),
    };
}
