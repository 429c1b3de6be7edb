using Engine;

namespace Content.Kelmar;

/// <summary>For who sleeps afloat: the <see cref="Whirl"/> and the waves rest meanwhile.</summary>
public sealed class Calming : Component
{
    static int asleep;

    static Calming() => Game.Forgotten += static () => asleep = 0;

    public static bool IsCalm => asleep > 0;

    protected override void WhenEnabled() => asleep++;
    protected override void WhenDisabled() => asleep = Math.Max(asleep - 1, 0);
}
