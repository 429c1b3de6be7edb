using Engine;
using Workshop;

namespace Content;

/// <summary>The faces of beasts, for the pages of fights.</summary>
public static class EnemyIcons
{
    public static readonly Portrait Frisel = new("frisel-icon", FriselBeast.Figure) { Middle = new(0, 2.85f, 0.6f), Height = 2.1f, ShownAt = 80 };
    public static readonly Portrait BlackWolf = new("wolf-icon", Wolf.Figure) { Middle = new(0, 1.12f, 0.7f), Height = 0.62f, Yaw = 32, ShownAt = 80 };
    public static readonly Portrait GoblinChief = new("goblin-icon", Goblin.Figure) { Middle = new(0, 1.02f, 0.05f), Height = 0.9f, ShownAt = 80 };

    /// <summary>By the numbers that the interface gives them: see <see cref="Wyrmbinder.UIRoot.GetEnemyIco"/>. Those of the other worlds come with their beasts.</summary>
    public static IEnumerable<SpriteName?> All => [Frisel, BlackWolf, null, GoblinChief];
}
