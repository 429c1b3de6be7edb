using Wyrmbinder;

namespace Content;

static class Sting
{
    /// <summary>What the blow that a beast deals now takes from who has neither shield nor armour.</summary>
    public static float Of(Character beast) => (beast.CurrentAttackMove, beast.CurrentBattleData) switch
    {
        (null, _) or (_, null) => 0,
        ({ hitType: PlayerFightLogic.HitTypes.Heavy }, var battle) => battle.BeastHeavyDamage,
        var (_, battle) => battle.BeastNormalDamage,
    };
}
