/*
 * Turns the name of an event into a template, a place and a number of seconds, and hands them to
 * Once or Often, which both end in Effects.AddCachedEffect. Once makes a copy that is destroyed
 * when its time is over; Often shows one from the pool of Effects, which is then switched off and
 * can be used again. Coins go through Throw, which also sets their value and sideways force.
 * Without a template or a living Effects nothing is shown, and the copy that comes back is null.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Effects that are shown at a place, each for its own time.
public sealed partial class EffectsManager
{
    public SceneObject? AddPuff(Vector3 position) => Often(FX_PuffLittle, position, 1);
    public SceneObject? AddAshPuff(Vector3 position) => Often(Fx_AshPuff_effect, position, 1);
    public SceneObject? AddSandPuff(SceneObject place) => Once(Fx_GroundHit_effect, place.Position, 1, place.Rotation);
    public SceneObject? AddWaterSplash(Vector3 position) => Once(FX_WaterSplash, position, 2.5f);
    public SceneObject? AddWaterSplashLittle(Vector3 position) => Often(FX_WaterSplashLittle, position, 2.5f);
    public void AddExplosionBig(Vector3 position) => Once(FX_ExplosionBig, position, 2);
    public void AddDeathEffect(Vector3 position) => Once(FX_MonstersDeath, position, 4.5f);
    public void AddLightPofEffect(Vector3 position) => Once(Fx_LightPoff, position, 1.5f);

    public SceneObject? AddCritterTap(Vector3 position) => Once(FX_CritterTap, position, 0.6f);
    public void AddCollectEffect(Vector3 position) => Once(Fx_Snow_puff, position, 1);
    /// <summary>
    /// A kept copy may have been shown before, so Reset is sent at every showing, new copy or not.
    /// </summary>
    public void AddMold(Vector3 position) => Often(Mold, position, 10)?.Send(Messages.Reset);

    public void AddHealEffect(Vector3 position, SceneObject parent)
    {
        // Nothing is shown during a talk or a scene. The copy leaves the common parent of the
        // effects for the given one, which suits Once: it is destroyed after 3.5 seconds and no
        // pool hands it out again.
        if (!IsTold) Once(FX_Heal, position, 3.5f)?.SetParent(parent);
    }
    public void AddFireRuneHitFx(Vector3 position) => Once(FX_FireRune_Hit, position, 1);
    public void AddIceRuneHitFx(Vector3 position) => Once(FX_IceRune_Hit, position, 1);
    public void AddLeechRuneHitFx(Vector3 position) => Once(FXLeechRune_Hit, position, 1);

    public void OnCutsceneGroundHitEffect(Vector3 position) => Once(Fx_GroundHit_effect, position, 3);
    public void OnCutsceneGroundHitBigEffect(Vector3 position) => Once(Fx_GroundHit_Big_effect, position, 3);
    public void OnCutsceneEnemyHitEffect(Vector3 position) => Once(FX_Hit01, position, 2);
    public void OnCutsceneGroundHitAltEffect(SceneObject place) => Once(AltGroundExplosion, place.Position, 3, place.Rotation);
    public void OnCutsceneGroundHitBigAltEffect(SceneObject place) => Once(AltBigGroundExplosion, place.Position, 5, place.Rotation);

    /// <summary>Throws up something that the player has won. It is only seen: whoever calls this pays.</summary>
    /// <param name="lateralForce">How far to the side it may fly.</param>
    public SceneObject? AddCoin(Vector3 position, int value, float lateralForce) => Throw(Coin, position, 1.35f, value, lateralForce);
    public SceneObject? AddGemCoin(Vector3 position, int value, float lateralForce) => Throw(GemCoin, position, 3, value, lateralForce);
    public SceneObject? AddPotionCoin(Vector3 position, int value, float lateralForce) =>
        Throw(PotionCoin, position, 3, value, lateralForce);
    public SceneObject? AddItemCoinCommon(Vector3 position, int value, float lateralForce) =>
        Throw(ItemCoin, position, 3, value, lateralForce);

    /// <summary>The hero has reached a new level.</summary>
    public void AddLevelUpEffect()
    {
        if (Hero is { } hero) Once(Fx_LevelUp, hero.Position, 3);
    }

    /// <summary>
    /// Null while there is no world game, and then a new level shows nothing.
    /// </summary>
    static SceneObject? Hero => WorldGame.IfAny?.PlayerChar.Owner;

    static SceneObject? Once(SceneObject? template, Vector3 position, float seconds, Quaternion? rotation = null) =>
        Effects.AddCachedEffect(position, template, seconds, cache: false, rotation);

    /// <summary>
    /// The copy belongs to the pool: after its seconds the same object may appear elsewhere for
    /// another caller, so don't hold on to it.
    /// </summary>
    static SceneObject? Often(SceneObject? template, Vector3 position, float seconds, Quaternion? rotation = null) =>
        Effects.AddCachedEffect(position, template, seconds, cache: true, rotation);

    static SceneObject? Throw(SceneObject? template, Vector3 position, float seconds, int value, float lateralForce)
    {
        var thrown = Once(template, position, seconds);
        // Null only if nothing was thrown; a template for this must carry a Coin, as it is needed
        // here.
        if (thrown?.Need<Coin>() is not { } coin) return thrown;
        coin.Value = value;
        coin.SetPosToReach(lateralForce);
        return thrown;
    }
}
