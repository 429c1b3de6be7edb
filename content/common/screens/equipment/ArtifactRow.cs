using Engine;
using Workshop;
using Wyrmbinder;
using static Content.ArtifactParts;
using static Content.Boxes;

namespace Content;

/// <summary>The template of a row in the lists of artifacts, with all its looks.</summary>
public static class ArtifactRow
{
    public const float High = 1.3f;

    const float PictureSize = 1.08f, ButtonWide = 1.4f;

    public static SceneObject Create()
    {
        var item = new UIArtifactItem();
        var row = Stack("UIArtifactItem").On(Frames.Tile).High(High).Having(item);
        item.SelectedBG = Column("SelectedBG").On(Frames.LitTile);
        item.SelectedBG.LocalPosition = new(0, 0, -2 * Skin.Above);
        return row.Holding(item.SelectedBG, Known(item).As(out item.ShowStuff), Hidden(item).As(out item.HiddenStuff));
    }

    static SceneObject Known(UIArtifactItem item) => Row("ShowStuff",
        Likeness(out item.ArtifactIcons, PictureSize).Pressable(Calls(item.Owner, nameof(item.OnPlusClickDebug))),
        Column("Words",
            Row("Head", Heading("TitleText", out item.ArtifactTitleText, 23), Line("Rarity", out item.RarityText, 16, Faint)).Along(UIBox.Places.Start),
            Paragraph("DescText", out item.ArtifactDescText, 18).Left().Grows(),
            Row("_AquiredStuff",
                LevelPaddle(out item.ArtifactLevelText, 17),
                Bar("PiecesBar", out item.PiecesBar, 1.5f, Pieces),
                Number("tfPiecesAmount", out item.ArtifactPiecesAmountText, 0.18f)).Along(UIBox.Places.Start).High(0.26f).As(out item.AquiredStuff),
            Row("_NotAquiredStuff",
                Label("Caption", "artifact_pieces", 17, Faint),
                Number("tfPieces", out item.ArtifactPiecesText, 0.2f)).Along(UIBox.Places.Start).High(0.26f).As(out item.NotAquiredStuff)).Gap(0.01f).Grows(),
        Round("Plus", Calls(item.Owner, nameof(item.OnPlusClick)), Icons.Plus, 0.56f, sound: null).As(out item.PlusButton),
        Stack("EquipCheckbox",
            Button("Active", Calls(item.Owner, nameof(item.OnUnequipClick)), Picture("Tick", GearPictures.Tick, 0.3f), Label("Text", "artifact_worn", 20))
                .Padded(0.14f, 0.04f).Wide(ButtonWide).Silent(),
            RedButton("NotActive", Calls(item.Owner, nameof(item.OnEquipClick)), Label("Text", "artifact_wear", 22)).Wide(ButtonWide).Silent())
            .As(out item.EquipCheckbox)).Centred().Padded(0.14f, 0.1f);

    static SceneObject Hidden(UIArtifactItem item) => Row("HiddenStuff",
        Stack("HiddenIcons", Outline("Amulet", AmuletPictures.Explorer), Outline("Rune", RunePictures.Fighter), Outline("Emblem", ArtifactPictures.Wall))
            .As(out item.HiddenIcons),
        Paragraph("UnknownText", out item.UnknownText, 23, Faint).Left().Grows(),
        Button("RevealButton", Calls(item.Owner, nameof(item.OnRevealClick)),
            Line("tfReveal", out item.ArtifactRevealText, 22),
            Picture("Gold", Icons.Coin, 0.34f).As(out item.GoldCostIcon),
            Picture("Gems", Icons.Gem, 0.34f).As(out item.GemCostIcon),
            Heading("tfRevealAmount", out item.ArtifactRevealCostText, 22)).AtLeast(2.3f, 0.54f).As(out item.RevealButton),
        Button("RevealButtonWithCode", Calls(item.Owner, nameof(item.OnRevealWithCodeClick)),
            Picture("Lock", GearPictures.Padlock, 0.34f), Label("Text", "secret_code_button", 22)).AtLeast(2.3f, 0.54f).As(out item.RevealButtonWithCode))
        .Centred().Padded(0.14f, 0.1f);

    static SceneObject Outline(string category, Portrait like)
    {
        var outline = Picture(category, like, PictureSize, new(0.02f, 0.03f, 0.08f, 0.7f));
        outline.Add(new SceneObject("Mark", at: new(0, -0.04f, Skin.Above)) { Skin.Number("?", Skin.Title, Faint) });
        return outline;
    }
}
