using Engine;

namespace Wyrmbinder;

/// <summary>Shows a piece that was found and what it did: it filled a bar, made the artifact whole, or raised its level.</summary>
public sealed class UIArtifactCollectedMenu : Component
{
    static readonly List<UIArtifactCollectedMenu> open = [];

    static UIArtifactCollectedMenu() => Scenes.Ended += open.Clear;

    public UITextField ArtifactTitleText = null!, InfoText = null!, DescriptionText = null!, RarityText = null!;
    public UIArtifactPicture ArtifactIcons = null!;

    /// <summary>For a new level, and for one more piece.</summary>
    public SceneObject ArtifactEffect = null!, LittleEffect = null!, NewLevelGroup = null!, ProgressLevelGroup = null!;

    public SceneObject LevelPaddle = null!;
    public UIBar PiecesBar = null!;
    public UIBitmapTextField LevelText = null!, ArtifactLevelText = null!;
    public UIButton ContinueButton = null!;

    /// <summary>The one in front, if any is there. Of several finds the earlier ones wait for the last.</summary>
    public static UIArtifactCollectedMenu? Shown => open.Count > 0 ? open[^1] : null;

    /// <summary>Adds a piece to the artifact, and shows that.</summary>
    public void Setup(Artifact? artifact)
    {
        if (artifact == null)
        {
            Log.Warn("Invalid dropped artifact! , please check your code");
            Owner.Destroy();
            return;
        }
        var before = artifact.Now;
        ArtifactsManager.Instance.CollectPiece(artifact.ArtifactType);
        Show(artifact, before);
    }

    /// <summary>Shows a piece that was added already.</summary>
    public void Show(Artifact artifact, Artifact.Progress before)
    {
        var (level, pieces, needed) = artifact.Now;
        var (hasRisen, isOnTheWay) = (level != before.Level, level == before.Level && !artifact.IsAtMaxLevel);
        InfoText.Show(LocalizationsManager.GetLocaleString(!hasRisen
            ? "artifact_piece_found" : level == 1 ? "artifact_completed" : "artifact_level_increase"));
        ArtifactTitleText.Show(artifact.ArtifactName);
        DescriptionText.Show(artifact.ArtifactDescription);
        RarityText.Show(UIArtifactItem.Text("rarity_", artifact.ArtifactRarity));
        ArtifactIcons.Show(artifact);
        LevelText.text = $"{level}";
        ArtifactLevelText.text = $"{pieces}/{needed}";
        PiecesBar.Init(before.Pieces, before.Needed);
        PiecesBar.SetValue(pieces, needed);
        LevelPaddle.SetActive(level > 0);
        ProgressLevelGroup.SetActive(isOnTheWay);
        LittleEffect.SetActive(isOnTheWay);
        NewLevelGroup.SetActive(!isOnTheWay);
        ArtifactEffect.SetActive(hasRisen);
        if (hasRisen && level == 1) Play("artifact_piece_menu");
        if (hasRisen || isOnTheWay) Play(hasRisen ? "artifact_unlock" : "artifact_reveal");

        Shown?.Owner.SetActive(false);
        open.Add(this);
    }

    public void OnContinueClick()
    {
        if (!open.Remove(this)) return;
        Play("Interface/click");
        Owner.SetActive(false);
        Owner.Destroy();
        Shown?.Owner.SetActive(true);
    }

    protected override void WhenDestroyed() => open.Remove(this);

    void OnBackButtonAction()
    {
        if (ContinueButton.IsReady()) OnContinueClick();
    }

    static void Play(string sound) => GameAudioManager.Instance.PlaySound(sound);
}
