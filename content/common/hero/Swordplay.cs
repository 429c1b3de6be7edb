using static Content.SwordPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>What the hero does with his sword.</summary>
public static class Swordplay
{
    public static readonly Act Stance = new([(0, Ready()), (0.8f, Ready(1)), (1.6f, Ready())], "Pla_idle_fight") { Loops = true };
    public static readonly Act Draw =
        new([(0, Posture.AtEase), (0.2f, Unsheathing, Out), (0.38f, Swinging(1.1f, 0.4f, 0.2f), Out), (0.7f, Ready())], "Pla_drawSword");
    public static readonly Act Cheer = new(
    [
        (0, Ready()), (0.3f, AboutToCheer), (0.5f, Cheering(1), Overshoot),
        (1.1f, Cheering(0.96f)), (1.5f, Ready() with { Face = Mien.Friendly }),
    ]);

    /// <summary>His blow meets something that does not give way: the sword flies back, and he after it.</summary>
    internal static readonly Act Recoil = new([(0, Swinging(0, 0.2f, 0.8f)), (0.09f, Repelled, Out), (0.45f, Ready())]);

    internal static readonly PowerBlow Power = new();

    internal static readonly Cut[] Cuts =
    [
        new(PlayerAttackTypes.leftToRight, 1, 0), new(PlayerAttackTypes.leftToUp, 0.8f, 0.8f), new(PlayerAttackTypes.leftToDown, 0.8f, -0.8f),
        new(PlayerAttackTypes.rightToLeft, -1, 0), new(PlayerAttackTypes.rightToUp, -0.8f, 0.8f),
        new(PlayerAttackTypes.rightToDown, -0.8f, -0.8f),
        new(PlayerAttackTypes.downUp, 0, 1), new(PlayerAttackTypes.UpDown, 0, -1),
    ];

    internal static Move[] All => [Stance, Draw, Cheer, Recoil, Power, .. Cuts];
}
