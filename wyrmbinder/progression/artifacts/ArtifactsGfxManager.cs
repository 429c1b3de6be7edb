using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>Shows on the hero what he wears: each rune has a sword of its own, and each emblem a shield.</summary>
public sealed class ArtifactsGfxManager : Component
{
    public enum SwordRuneType { FireSword, IceSword, LeechSword, FighterSword, FencerSword }

    /// <summary>In the order of <see cref="SwordRuneType"/>.</summary>
    static readonly ArtifactTypes[] runes =
        [ArtifactTypes.RuneOfFire, ArtifactTypes.RuneOfIce, ArtifactTypes.RuneOfLeech,
            ArtifactTypes.RuneOfTheFighter, ArtifactTypes.RuneOfTheFencer];

    public ModelView Sword = null!, Shield = null!;

    /// <summary>What they are without an artifact.</summary>
    public ModelName? defaultSword, defaultShield;

    public Dictionary<ArtifactTypes, ModelName> Swords = [], Shields = [];

    /// <summary>What plays around the blade. The fencer has the fighter's.</summary>
    public SceneObject sword_fire_fx = null!, sword_ice_fx = null!, sword_leech_fx = null!, sword_fighter_fx = null!;

    ArtifactTypes rune, emblem;

    public void EnableSwordRune(ArtifactTypes runeType)
    {
        if (Swords.ContainsKey(runeType)) ShowSword(runeType);
    }

    /// <summary>Leaves the sword alone if it shows another rune.</summary>
    public void DisableSwordRune(SwordRuneType eType)
    {
        if (runes[(int)eType] == rune) ShowSword(ArtifactTypes.None);
    }

    public void EnableShieldEmblem(ArtifactTypes emblemType)
    {
        if (Shields.TryGetValue(emblemType, out var shield)) (emblem, Shield.Model) = (emblemType, shield);
    }

    /// <summary>Leaves the shield alone while its emblem is still worn.</summary>
    public void DisableShieldEmblem()
    {
        if (ArtifactsManager.Instance.Worn(emblem) == null) (emblem, Shield.Model) = (ArtifactTypes.None, defaultShield);
    }

    void ShowSword(ArtifactTypes type)
    {
        (rune, Sword.Model) = (type, Swords.GetValueOrDefault(type) ?? defaultSword);
        sword_fire_fx.SetActive(type == ArtifactTypes.RuneOfFire);
        sword_ice_fx.SetActive(type == ArtifactTypes.RuneOfIce);
        sword_leech_fx.SetActive(type == ArtifactTypes.RuneOfLeech);
        sword_fighter_fx.SetActive(type is ArtifactTypes.RuneOfTheFighter or ArtifactTypes.RuneOfTheFencer);
    }
}
