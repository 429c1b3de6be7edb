using Engine;
using Wyrmbinder;
using static Content.ArtifactParts;
using static Content.Boxes;

namespace Content;

/// <summary>The template of the notice that a piece of an artifact was found.</summary>
public static class ArtifactFound
{
    // Over the page, and below every popup.
    const int Layer = PopupParts.Veil - 2;

    public static SceneObject Create()
    {
        var menu = new UIArtifactCollectedMenu();
        var notice = new SceneObject("ArtifactCollectedMenu") { menu };
        var likeness = Likeness(out menu.ArtifactIcons, 2.1f).Having(PopupParts.PopsIn(0.15f));
        likeness.Add(Rays("NewLevelGroup", 4.4f, Skin.Gold).As(out menu.NewLevelGroup));
        // Where the artifact will be once it has popped in.
        notice.Add(new SceneObject("Effects", at: new(0, 1, 0))
        {
            Burst("ArtifactEffect", Skin.Gold, 1.6f).As(out menu.ArtifactEffect), Burst("LittleEffect", Pieces).As(out menu.LittleEffect),
        });
        var words = Column("Menu",
            Heading("InfoText", out menu.InfoText, 36),
            likeness,
            Panel("Panel",
                Row("Head", Heading("Title", out menu.ArtifactTitleText, 28), Line("Rarity", out menu.RarityText, 18, Faint)),
                Paragraph("Description", out menu.DescriptionText, 21),
                Row("Progress",
                    LevelPaddle(out menu.LevelText, 22).As(out menu.LevelPaddle),
                    Row("ProgressLevelGroup", Bar("PiecesBar", out menu.PiecesBar, 2.4f, Pieces), Number("Pieces", out menu.ArtifactLevelText))
                        .As(out menu.ProgressLevelGroup)).Gap(0.2f)).Gap(0.06f).Wide(6),
            MainButton("ContinueButton", menu.ContinueButton = Calls(notice, nameof(menu.OnContinueClick)), Label("Text", "continue", 26))
                .AtLeast(2.6f, 0.6f).Silent()).Centred().Gap(0.14f);
        var veil = PopupParts.BlockButton();
        veil.Get<SpriteView>()!.Colour = ((Colour)0x0A1440).WithAlpha(0.82f);
        (veil.LocalPosition, words.LocalPosition) = (new(0, 0, -0.3f), new(0, 0, -0.31f));
        notice.Add([veil.OnLayer(Layer), words.Having(PopupParts.PopsIn()).OnLayer(Layer + 1)]);
        return notice;
    }
}
