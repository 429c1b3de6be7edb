using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>The faces of beasts, for the pages of fights.</summary>
public static class EnemyIcons
{
    public static readonly Portrait Frisel = new("frisel-icon", FriselBeast.Figure) { Middle = new(0, 3.25f, 0.6f), Height = 2.9f, ShownAt = 80, IsInRing = true };
    public static readonly Portrait BlackWolf = new("wolf-icon", Wolf.Figure) { Middle = new(0, 1.17f, 0.62f), Height = 0.74f, Yaw = 24, ShownAt = 80, IsInRing = true };
    public static readonly Portrait GoblinChief = new("goblin-icon", Goblin.Figure) { Middle = new(0, 1, 0.05f), Height = 0.95f, ShownAt = 80, IsInRing = true };
    public static readonly Portrait Golem = new("golem-icon", IceGolem.Figure) { Middle = new(0, 2.75f, 0.5f), Height = 2.1f, ShownAt = 80, IsInRing = true };

    /// <summary>By the numbers that the interface gives them: see <see cref="Wyrmbinder.UIRoot.GetEnemyIco"/>. Those of the other worlds come with their beasts.</summary>
    public static IEnumerable<SpriteName?> All => [Frisel, BlackWolf, null, GoblinChief, Golem];
}
