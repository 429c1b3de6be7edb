using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Tells the rules that the hero bought one of the three.</summary>
static class Blessings
{
    public static readonly Message[] All = [Messages.OnActivateArmorBooster, Messages.OnActivateShieldBooster, Messages.OnActivateSwordBooster];
}
