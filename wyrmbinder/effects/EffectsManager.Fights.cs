using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What the blows of a fight look like.
public sealed partial class EffectsManager
{
    // How far the hero's hips are above the ground he stands on.
    const float Hips = 0.8f;

    public void OnPlayerHitEffect(Character character) =>
        Often(FX_Hit01, character.Owner.Position + new Vector3(0, Hips + 0.28f, 0.05f), 2);

    public void OnPlayerShieldEffect(Character character) =>
        Often(FX_PerfectBlock, character.Owner.Position + new Vector3(0, Hips + 0.285f, 0) - character.Owner.Right * 0.1f, 2);

    public void OnBlockEffect(Character character, bool isPerfect)
    {
        if (isPerfect) OnPlayerShieldEffect(character);
        else OnPlayerHitEffect(character);
    }

    public void OnPlayBladeEffect(Character character)
    {
        if (beastCharacter is { IsStunned: true }) OnBeastCriticalHit(character);
        else OnBeastNormalHit(character);
    }

    public void OnBeastNormalHit(Character character) => AddSlash(character);

    /// <summary>The trace of the blade in the attacker's present move.</summary>
    public void AddSlash(Character character)
    {
        // A body that lunges has left the fighter's place.
        var body = character.Need<CharacterAnimator>().AnimatorComp.Owner;
        Often((character.CurrentMove as AttackMoveData)?.effectPrefab, body.Position, 0.7f, character.Owner.Rotation);
    }

    public void OnBeastCriticalHit(Character character)
    {
        OnBeastNormalHit(character);
        OnCriticalFlash();
    }

    /// <summary>Lights up the page of the fight, if it is the one that is open.</summary>
    public void OnCriticalFlash() => Flash(UIManager.Instance.ActivePage?.Get<UIIngamePage>()?.CriticalAnimation);

    /// <summary>The same in red, for what the hero takes.</summary>
    public void OnHitFlash() => Flash(UIManager.Instance.ActivePage?.Get<UIIngamePage>()?.HitAnimation);

    static void Flash(SceneObject? flash)
    {
        // A fight that is left for the title goes on behind the page that has closed.
        if (flash?.Parent is not { IsActive: true }) return;
        flash.SetActive(true);
        var player = flash.GetBelow<ClipPlayer>().Needed();
        player.Stop();
        player.Play();
    }
}
