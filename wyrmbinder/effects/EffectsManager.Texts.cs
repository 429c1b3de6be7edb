using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Floating texts lie on a plane of their own before the camera, each where it has room.
public sealed partial class EffectsManager
{
    public enum DamageTextElements { None, Fire, Ice }

    /// <summary>The layer of the floating texts. Only their own camera sees it.</summary>
    public const int TextLayer = 6;

    readonly TextRoom textRoom = new();
    SceneObject? hint;

    static bool IsTold => Attention.IsOn(Sight.Talk | Sight.Scene);

    public void AddExperienceText(Vector3 position, string text) => AddWords(ExperienceText, position, 0.5f, 2, text);
    public void AddHealText(Vector3 position, string text) => AddWords(HealText, position, 1.1f, 2, text);
    public void AddCurseText(Vector3 position, string text) => AddWords(CurseText, position, 1.8f, 0.8f, text);
    /// <summary>Names what was picked up.</summary>
    public void AddCollectText(Vector3 position, string text) => AddWords(CollectText, position, 0.6f, 0.75f, text);

    /// <summary>Says something of a thing, however far it is.</summary>
    public void AddHintText(Vector3 position, string text)
    {
        // An impatient player taps again.
        hint.OrNone()?.SetActive(false);
        hint = AddWords(HintText, position, 0, 2, text);
    }

    public void AddFadeLittleText(Vector3 position, string text, Vector3 scale)
    {
        if (Once(FadeLittleText, position, 0.5f) is not { } copy) return;
        copy.LocalScale = scale;
        Letters(copy).Text = text;
    }

    /// <summary>Shows what a blow has cost.</summary>
    /// <param name="damage">What the hero loses comes as a negative number.</param>
    public void AddDamageText(Vector3 position, int damage, bool isCritical = false, bool isPlayerHit = false, bool isCharged = false,
        DamageTextElements element = DamageTextElements.None, bool isWeak = false)
    {
        if (Attention.IsOn(Sight.Teaching)) return;
        var (template, offset, seconds) =
            isCharged ? (PlayerChargedText, default, 1.5f)
            : isPlayerHit ? (PlayerDamageText, new(-1, -1, 0), 0.7f)
            : isCritical ? (CriticalText, new(0, -0.6f, -4), 0.7f)
            : element switch
            {
                DamageTextElements.Ice => (IceDmgText, new(1.3f, -0.55f, -4), 0.7f),
                DamageTextElements.Fire => (FireDmgText, new(1.4f, -0.55f, -4), 0.7f),
                DamageTextElements.None => (DamageText, new Vector3(0, 0, -4), 0.7f),
                _ => default,
            };
        var text = isWeak ? $"{LocalizationsManager.GetLocaleString("weak")}\n{damage}" : Numerals.Of(damage);
        Add(template, position, offset, seconds, text);
    }

    /// <summary>Shows what a blow has cost the shield.</summary>
    public void OnShieldDamage(Character character, int damage, bool absorbed)
    {
        if (damage <= 0 && !absorbed) return;
        Add(absorbed ? AbsorbText : ShieldText, character.Owner.Position, new(-0.5f, -0.6f, 0), 0.832f,
            absorbed ? LocalizationsManager.GetLocaleString("absorb_damage") : Numerals.Of(-damage));
    }

    /// <summary>Takes them away, for now faces are to be seen.</summary>
    public void ClearTexts() => textRoom.Clear();

    SceneObject? AddWords(SceneObject? template, Vector3 position, float above, float seconds, string text) =>
        IsTold ? null : Add(template, position + new Vector3(0, above, 0), new(0, 0.5f, 0), seconds, text);

    // The plane is 6.4 high and as wide as the screen: 9.6 on one of 960 × 640.
    SceneObject? Add(SceneObject? template, Vector3 position, Vector3 offset, float seconds, string text)
    {
        if (Camera.Main is not { } camera || Often(template, default, seconds) is not { } copy) return null;
        var (letters, seen, halfWidth) = (Letters(copy), camera.ToViewport(position), 3.2f * camera.Aspect);
        letters.Text = text;
        var wanted = new Vector2((seen.X * 2 - 1) * halfWidth + offset.X, seen.Y * 6.4f + offset.Y);
        copy.Position = new(textRoom.Take(letters, wanted, halfWidth), seen.Z + offset.Z);
        return copy;
    }

    static TextView Letters(SceneObject copy) => copy.GetBelow<TextView>().Needed();
}
