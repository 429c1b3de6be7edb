using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a player sees and hears of those who threaten him. When a blow will land is not among it.</summary>
sealed class Eyes
{
    readonly Warnings[] warnings = [.. Scenes.FindAll<Warnings>(inactiveToo: true)];
    readonly HashSet<WarningSign> shown = [];
    readonly List<WarningSign> appeared = [];

    /// <summary>A limb is lit: something is coming.</summary>
    public bool SomethingGlows { get; private set; }
    /// <summary>It has left the hand that threw it, and the sign is still to come.</summary>
    public bool SomethingFlies { get; private set; }
    /// <summary>The signs that have come up, with their sounds, since he looked last.</summary>
    public IReadOnlyList<WarningSign> NewSigns => appeared;
    public bool SeesASign => shown.Count > 0;

    /// <summary>Once in a frame.</summary>
    public void Look()
    {
        appeared.Clear();
        SomethingGlows = SomethingFlies = false;
        foreach (var one in warnings)
        {
            var isHere = one.IsAlive() && one.IsOn;
            SomethingGlows |= isHere && one.Glows;
            SomethingFlies |= isHere && one.HasThrown;
            if (!isHere || !one.Sign.IsShown) shown.Remove(one.Sign);
            else if (shown.Add(one.Sign)) appeared.Add(one.Sign);
        }
    }

    public bool Shows(WarningSign sign) => shown.Contains(sign);

    /// <summary>The key that a sign asks for.</summary>
    public static Keyboard KeyFor(int side) => side switch { < 0 => Keyboard.A, > 0 => Keyboard.D, _ => Keyboard.S };
}
