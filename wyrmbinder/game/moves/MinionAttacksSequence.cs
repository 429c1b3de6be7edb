namespace Wyrmbinder;

/// <summary>The order in which minions join in.</summary>
public sealed class MinionAttacksSequence(params GameplaysManager.MinionAttackTypes[] attacks)
{
    public GameplaysManager.MinionAttackTypes[] attacks { get; } = attacks;
}
