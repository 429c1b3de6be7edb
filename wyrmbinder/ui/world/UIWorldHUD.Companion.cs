using Engine;

namespace Wyrmbinder;

// The companion's bow, and the page while the player steers her.
public sealed partial class UIWorldHUD
{
    /// <summary>Raises her bow.</summary>
    public SceneObject YsoldeIcon = null!;
    /// <summary>A quest is hers alone, so there is no changing back.</summary>
    public SceneObject YsoldeIconNotSwap = null!;
    public SceneObject YsoldeStuffWhenControlled = null!;
    /// <summary>What only the hero has, and his companion has not.</summary>
    public SceneObject PlayerStatusObject = null!, PotionsObject = null!;

    static Ysolde? PlayedCompanion => WorldGame.IsCompanionPlayed ? WorldGame.Instance.YsoldeNPC : null;

    /// <summary>The player steers the companion, or the hero again.</summary>
    public void SetAsYsoldeHUD(bool bValue)
    {
        foreach (var thing in (ReadOnlySpan<SceneObject>)[PlayerStatusObject, EquipmentButton.Owner, PotionsObject])
            thing.SetActive(!bValue);
        CheckYsoldeIcon();
    }

    public void CheckYsoldeIcon()
    {
        var isHerQuest = QuestManager.IfAny?.HasYsoldeOnlyQuests() == true;
        YsoldeIconNotSwap.SetActive(isHerQuest);
        var hasArchery = World.Current.HasArchery || WorldGame.Instance.BowHUD != null;
        YsoldeIcon.SetActive(hasArchery && !isHerQuest && Ysolde.HasBow);
        if (WorldGame.Instance.YsoldeNPC is { } companion)
            YsoldeStuffWhenControlled.SetActive(companion.IsControlledByPlayer() && !isHerQuest);
    }

    public void OnYsoldeIconClick(UIButton button) => OnBowIconClick(button);

    public void OnBowIconClick(UIButton button)
    {
        if (WorldGame.IsFading || TimeManager.Instance.MasterSource.IsPaused) return;
        GameAudioManager.Instance.PlaySound("ysolde_bow_equip");
        WorldGame.Instance.OpenBowSession();
    }

    public void OnJoryLittleIconClick(UIButton button)
    {
        if (PlayedCompanion is not { } companion) return;
        // He was away while she was steered, and she has to be able to follow him.
        if (WorldGame.Instance.Player.Owner is { } hero)
        {
            (hero.Position, hero.Rotation) = (companion.Owner.Position, companion.Owner.Rotation);
            hero.SetActive(true);
        }
        companion.SetControlledByPlayer(false, true);
        companion.EnableController();
    }
}
