/*
 * Draws one artifact as a row and handles the clicks on it: revealing it for currency or by code,
 * buying pieces, putting it on and taking it off. Init binds the artifact, and Refresh then picks
 * ShowKnown or ShowHidden by what the artifact's data says. The click handlers change the artifact
 * through ArtifactsManager and redraw afterwards, here or through the equipment screen. The price
 * of a reveal depends on a saved step that all rows share, and static properties carry the choice
 * over to the keypad page.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>One artifact in a list of the equipment screen: still hidden, known but in pieces, or whole and ready to be worn.</summary>
public sealed class UIArtifactItem : Component
{
    const string StepKey = "ArtifactRevealCostStep";

    /// <summary>All of one that is known, and all of one that is not.</summary>
    public SceneObject ShowStuff = null!;
    public SceneObject HiddenStuff = null!;

    /// <summary>Of a known one: what it has once it is whole, and until then.</summary>
    public SceneObject AquiredStuff = null!, NotAquiredStuff = null!;

    /// <summary>Shown while it is worn.</summary>
    public SceneObject SelectedBG = null!;

    public UITextField ArtifactTitleText = null!, ArtifactDescText = null!, RarityText = null!, UnknownText = null!;
    public UITextField ArtifactRevealCostText = null!, ArtifactRevealText = null!;
    public UIBitmapTextField ArtifactLevelText = null!, ArtifactPiecesText = null!, ArtifactPiecesAmountText = null!;
    public UIBar PiecesBar = null!;
    public UIArtifactPicture ArtifactIcons = null!;

    /// <summary>Its children are named after the categories.</summary>
    public SceneObject HiddenIcons = null!;

    /// <summary>Its child "Active" takes the artifact off, "NotActive" puts it on.</summary>
    public SceneObject EquipCheckbox = null!;

    public SceneObject RevealButton = null!, RevealButtonWithCode = null!, GemCostIcon = null!, GoldCostIcon = null!;
    public SceneObject PlusButton = null!;

    Artifact m_pArtifact = null!;

    /// <summary>
    /// These statics outlive the scene, while the row and the position belong to it.
    /// </summary>
    static UIArtifactItem() => Scenes.Ended += static () => (LastPosReveal, LastCodeArtifact, LastCodeArtifactItem) = (default, null, null);

    /// <summary>Where the picture was in the row whose code is asked for.</summary>
    public static Vector3 LastPosReveal { get; private set; }

    /// <summary>What the keypad unlocks.</summary>
    public static Artifact? LastCodeArtifact { get; set; }

    /// <summary>The row that the screen has scrolled to last.</summary>
    public static UIArtifactItem? LastCodeArtifactItem { get; set; }

    /// <summary>
    /// Follows whichever half of the row is visible, so its value can change with a Refresh.
    /// </summary>
    public Vector3 PicturePosition => (HiddenStuff.IsActiveSelf ? HiddenIcons : ArtifactIcons.Owner).Position;

    /// <summary>Each reveal is dearer than the last, whichever artifact it is for.</summary>
    static int RevealCostStep
    {
        // Limited both on reading and on writing, so a stored number outside the range from 0 to
        // REVEAL_MAX_STEP still gives a usable step.
        get => Kept(DataManager.GetNumber(StepKey));
        set => DataManager.SetGenericData(StepKey, Kept(value));
    }

    /// <summary>
    /// Null if the table has no entry for the present step; then ShowHidden offers no reveal button
    /// and OnRevealClick does nothing.
    /// </summary>
    static ArtifactRevealValue? RevealValue =>
        WyrmbinderDataLoader.Instance.ArtifactsRevealValuesDictionary.GetValueOrDefault(RevealCostStep);
    static UIEquipmentPopup Screen => WorldGame.Instance.EquipmentMenu.Needed();

    public void Init(Artifact artifact)
    {
        m_pArtifact = artifact;
        PiecesBar.Init(0, artifact.Data.ArtifactExpNext);
        Refresh();
    }

    public Artifact GetArtifact() => m_pArtifact;

    public void Refresh()
    {
        var (artifact, data) = (m_pArtifact, m_pArtifact.Data);
        artifact.FillFromXML();
        // A single piece is enough to make it known, and so is a reveal.
        var isKnown = data.ArtifactTotalExp > 0 || data.ArtifactWasRevealed;
        ShowStuff.SetActive(isKnown);
        HiddenStuff.SetActive(!isKnown);
        SelectedBG.SetActive(artifact.ArtifactEnabled);
        if (isKnown) ShowKnown(artifact);
        else ShowHidden(artifact);
    }

    /// <summary>
    /// The price is looked up once, before the step rises, and everything that changes the artifact
    /// comes after the payment. If the store refuses, step and artifact stay as they were.
    /// </summary>
    public void OnRevealClick()
    {
        var artifact = m_pArtifact;
        if (artifact.Data.ArtifactWasRevealed || RevealValue is not { } price) return;
        // Set before the payment, so that it also holds when the store refuses and the method ends
        // there.
        UIEquipmentPopup.NextMenu = UIEquipmentPopup.MenuOf(artifact.ArtifactCategory);
        if (!(price.CurrencyType == "Gems" ? Store.TakesGems(price.Value) : Store.TakesGold(price.Value))) return;
        // Read while the row is still hidden. After the refresh below, PicturePosition would give
        // the place of the artifact's picture instead of that of the hidden icon.
        var place = PicturePosition;
        // At step 3 this reveal is paid at the price of step 3, and the next one costs that of
        // step 4. At REVEAL_MAX_STEP the step stays where it is.
        RevealCostStep++;
        ArtifactsManager.Instance.CollectPiece(artifact.ArtifactType);
        artifact.Data.ArtifactWasRevealed = true;
        artifact.Save();
        // The whole category is redrawn, not just this row, because the other hidden rows in it
        // show the price that has just risen.
        Screen.RefreshCategory(artifact.ArtifactCategory);
        Screen.ShowArtifactRevealEffect(place);
    }

    /// <summary>
    /// The popup with this row closes here, so the keypad page finds the artifact and the place of
    /// its picture in the static properties, which are filled first.
    /// </summary>
    public void OnRevealWithCodeClick()
    {
        (LastPosReveal, LastCodeArtifact, UISecretCodesMenu.FromStoneHand) = (PicturePosition, m_pArtifact, false);
        UIRoot.Instance.ClosePopup("EquipmentPopup");
        UIManager.Instance.GoToPage("SecretCodesMenu");
    }

    public void OnPlusClick()
    {
        GameAudioManager.Instance.PlaySound("Interface/popup_dialogue");
        Screen.ShowArtifactUpgrade(m_pArtifact, this);
    }

    public void OnPlusClickDebug()
    {
        // Without cheats the click has no effect. With them it adds one piece for nothing, and the
        // effect plays only if that piece has raised the level.
        if (!UIWorldHUD.Cheats) return;
        var (artifact, before) = (m_pArtifact, m_pArtifact.ArtifactLevel);
        ArtifactsManager.Instance.CollectPiece(artifact.ArtifactType);
        Refresh();
        if (artifact.ArtifactLevel != before) Screen.ShowArtifactUpgradeEffect(PicturePosition);
    }

    public void OnEquipClick()
    {
        ArtifactsManager.Instance.EnableArtifact(m_pArtifact.ArtifactType);
        GameAudioManager.Instance.PlaySound("equip_artifact", 0.7f);
        ShowChange();
    }

    public void OnUnequipClick()
    {
        ArtifactsManager.Instance.DisableArtifact(m_pArtifact.ArtifactType);
        ShowChange();
    }

    /// <summary>What he wears changes what his gear is worth, and what a repair costs.</summary>
    internal void ShowChange()
    {
        Refresh();
        // No flag is set, since no gear level has risen and no dot has to light up.
        Screen.UpdatePopup(false, false, false);
    }

    void ShowKnown(Artifact artifact)
    {
        var (level, pieces, needed) = artifact.Now;
        ArtifactIcons.Show(artifact);
        ArtifactTitleText.Show(artifact.ArtifactName);
        ArtifactDescText.Show(artifact.ArtifactDescription);
        RarityText.Show(Text("rarity_", artifact.ArtifactRarity));
        ArtifactLevelText.text = $"{level}";
        ArtifactPiecesText.text = $"{pieces}/{needed}";
        ArtifactPiecesAmountText.text = $"{pieces}/{needed}";
        // Level 0 means that the artifact is known but not yet whole.
        AquiredStuff.SetActive(level > 0);
        NotAquiredStuff.SetActive(level == 0);
        PiecesBar.SetValue(pieces, needed);
        // At the highest level there is nothing left to collect, so the bar, the amount and the
        // plus button go.
        foreach (var forMore in (ReadOnlySpan<SceneObject>)[PiecesBar.Owner, ArtifactPiecesAmountText.Owner, PlusButton])
            forMore.SetActive(!artifact.IsAtMaxLevel);
        // Below level 1 both children are off, so an artifact in pieces can be neither put on nor
        // taken off.
        EquipCheckbox.Need("Active").SetActive(level > 0 && artifact.ArtifactEnabled);
        EquipCheckbox.Need("NotActive").SetActive(level > 0 && !artifact.ArtifactEnabled);
    }

    void ShowHidden(Artifact artifact)
    {
        var (category, price) = (artifact.ArtifactCategory, RevealValue);
        // There are three cases. One found in the open world shows a "secret_" text and no button,
        // even if it has a code as well. One with just a code shows its name and the code button.
        // Any other shows an "unknown_" text and the button with the price, if there is a price.
        var wantsCode = artifact is { UnlockedInOpenWorld: false, UnlockedByCode: true };
        foreach (var icon in HiddenIcons.Children) icon.SetActive(icon.Name == $"{category}");
        UnknownText.Show(wantsCode ? artifact.ArtifactName : Text(artifact.UnlockedInOpenWorld ? "secret_" : "unknown_", category));
        RevealButtonWithCode.SetActive(wantsCode);
        RevealButton.SetActive(!wantsCode && !artifact.UnlockedInOpenWorld && price != null);
        ArtifactRevealText.Show(LocalizationsManager.GetLocaleString("reveal"));
        ArtifactRevealCostText.Show($"x{price?.Value}");
        GemCostIcon.SetActive(price?.CurrencyType == "Gems");
        // Whatever is not "Gems" counts as gold, the same split by which OnRevealClick takes the
        // payment.
        GoldCostIcon.SetActive(price?.CurrencyType != "Gems");
    }

    static int Kept(int step) => Math.Max(0, Math.Min(step, REVEAL_MAX_STEP));

    /// <summary>
    /// Builds the text key from the name of the enum value, so renaming a value changes the key
    /// that is looked up. The invariant lower case keeps the key the same under every system
    /// language.
    /// </summary>
    internal static string Text(string prefix, Enum kind) =>
        LocalizationsManager.GetLocaleString(prefix + kind.ToString().ToLowerInvariant());
}
