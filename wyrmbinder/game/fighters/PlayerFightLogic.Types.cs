namespace Wyrmbinder;

// The words that blows are described with, the hero's and those he takes.
public sealed partial class PlayerFightLogic
{
    /// <summary>A cut by its way, as the hero sees it.</summary>
    public enum PlayerAttackTypes { leftToRight, leftToUp, leftToDown, downUp, UpDown, rightToLeft, rightToUp, rightToDown, stab, charged }

    public enum HitTypes { Normal, Heavy }

    /// <summary>Where a blow comes from and, after it, where the fighter stood who takes it.</summary>
    public enum HitDirections { CenterCenter, CenterLeft, CenterRight, LeftLeft, RightRight, HeavyCenter, HeavyLeft, HeavyRight, BlockHit }
}
