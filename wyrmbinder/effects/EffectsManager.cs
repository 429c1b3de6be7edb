/*
 * Holds the templates and readies them for the other parts of the class, which show them through
 * Effects. Effects is added on creation, because the start already uses it to show the templates
 * once out of sight. After that, a loaded scene clears idle copies from the pool, and a new battle
 * sets the beast that blows are judged by.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Shows what happens in a world: sparks, puffs, coins, floating numbers. Its fields hold the templates, each named like its
/// field; one that is missing is simply not seen.
/// </summary>
public sealed partial class EffectsManager : Manager<EffectsManager>
{
    static readonly string[] rare = [nameof(CriticalText), nameof(ItemCoin)];

    public SceneObject? FX_Hit01, FX_Hit01_small, FX_Hit02, FX_ChargedHit, FX_PerfectBlock, FX_CriticalHit;
    public SceneObject? CriticalText, DamageText, FadeLittleText, FireDmgText, IceDmgText, PlayerDamageText,
        PlayerChargedText, ShieldText, AbsorbText;
    public SceneObject? Fx_Snow_puff, Fx_Ground_Smash, Fx_GroundHit_effect, Fx_GroundHit_Big_effect;
    public SceneObject HealText = null!, ExperienceText = null!;
    public SceneObject? CollectText, HintText, Coin, Fx_LightPoff, Fx_LevelUp, FX_Heal;
    public SceneObject CurseText = null!;
    public SceneObject? FX_MonstersDeath, GemCoin, Mold, PotionCoin, ItemCoin, FX_ExplosionBig, FX_WaterSplash;
    public SceneObject? AltGroundExplosion, AltBigGroundExplosion, FX_PuffLittle, FX_WaterSplashLittle;
    public SceneObject? Fx_AshPuff_effect, FX_CritterTap;
    public SceneObject? FX_FireRune_Hit, FX_IceRune_Hit, FXLeechRune_Hit;

    /// <summary>
    /// Null before the first battle, and then the beast of the latest one. OnPlayBladeEffect treats
    /// a blow as critical while it is stunned.
    /// </summary>
    Character? beastCharacter;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.Add<Effects>();
    }

    protected override void WhenStarted()
    {
        // GetFields finds public fields only, so a template in a private one would not be shown in
        // advance. Empty fields and constants such as TextLayer fail the type test.
        foreach (var field in GetType().GetFields())
            if (!rare.Contains(field.Name) && field.GetValue(this) is SceneObject template) Effects.Precache(template);
    }

    /// <summary>
    /// Copies that are still switched on stay in the pool.
    /// </summary>
    protected override void WhenSceneLoaded() => Effects.ClearEffects();

    void OnInitBattle(BattleData battle) => beastCharacter = battle.Beast.Need<Character>();

    public void ShakeEffect(CameraManager.ShakeTypes type, float strength, float duration, float smoothStart, float smoothEnd) =>
        CameraManager.Instance.StartShake(type, strength, duration, smoothStart, smoothEnd);
}
