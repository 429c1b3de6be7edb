/*
 * Asks whether the player wants to buy the next level of an artifact for gems, and carries it out.
 * Setup has to run before a click, as it stores the artifact and the row it was opened from.
 * OnBuyClick takes the gems, raises the level, redraws that row and the screen, and closes the
 * menu before the effect plays.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Offers the pieces that an artifact still needs for its next level, for gems.</summary>
public sealed class UIArtifactUpgradeMenu : Component
{
    public UIArtifactPicture ArtifactIcons = null!;
    public UITextField ArtifactTitleText = null!, ArtifactInfoText = null!;
    public UIBitmapTextField GemAmountText = null!;

    Artifact m_pArtifact = null!;
    UIArtifactItem m_pSelectedArtifactItem = null!;

    static UIEquipmentPopup Screen => WorldGame.Instance.EquipmentMenu.Needed();

    public void Setup(Artifact artifact, UIArtifactItem item)
    {
        (m_pArtifact, m_pSelectedArtifactItem) = (artifact, item);
        ArtifactIcons.Show(artifact);
        ArtifactTitleText.Show(artifact.ArtifactName);
        GemAmountText.text = $"{artifact.ArtifactUpgradeCost}";
        // At level 0 the question is about buying the artifact; at level 2 it names level 3.
        var question = artifact.ArtifactLevel == 0
            ? GetLocaleString("popup_buy_artifact")
            : $"{GetLocaleString("popup_upgrade_artifact_prefix")} {artifact.ArtifactLevel + 1}{GetLocaleString("popup_upgrade_artifact_postfix")}";
        ArtifactInfoText.Show($"{question} {artifact.NextDescription}");
    }

    public void OnBuyClick()
    {
        var (artifact, row) = (m_pArtifact, m_pSelectedArtifactItem);
        if (artifact.IsAtMaxLevel) return;
        UIEquipmentPopup.NextMenu = UIEquipmentPopup.MenuOf(artifact.ArtifactCategory);
        // The cost is asked for again here, so it fits the artifact's state at the click and not
        // at Setup.
        if (!Store.TakesGems(artifact.ArtifactUpgradeCost)) return;
        ArtifactsManager.Instance.LevelUpArtifact(artifact.ArtifactType);
        row.ShowChange();
        Screen.HideArtifactUpgrade();
        // The position is read after the row was redrawn, so the effect lands on the picture now
        // shown.
        Screen.ShowArtifactUpgradeEffect(row.PicturePosition);
    }

    public void OnCancelClick()
    {
        Screen.HideArtifactUpgrade();
        GameAudioManager.Instance.PlaySound("Interface/close_equipment_popup");
    }
}
