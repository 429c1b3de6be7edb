namespace Wyrmbinder;

/// <summary>The snow beast strikes with both fists. Its clip says when they land.</summary>
public sealed class FriselLogic : ImpactLogic
{
    public void OnDoubleAttackImpact() => ShakeGround();
}
