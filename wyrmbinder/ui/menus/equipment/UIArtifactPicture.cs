using Engine;

namespace Wyrmbinder;

/// <summary>
/// Shows an artifact before the colour of its rarity: whole once it is put together, until then a shadow with the pieces found.
/// </summary>
public sealed class UIArtifactPicture : Component
{
    static readonly Colour shadow = new(0.1f, 0.13f, 0.24f, 0.9f);

    // The quarters in the order in which they are found: around the clock, from the upper left.
    static readonly (int X, int Y)[] quarters = [(0, 1), (1, 1), (1, 0), (0, 0)];

    public Dictionary<Artifact.ArtifactTypes, SpriteName> Pictures = [];
    public SpriteView Whole = null!;
    public SpriteView[] Pieces = [];

    /// <summary>One for each rarity, in their order.</summary>
    public SceneObject[] Rarities = [];

    public void Show(Artifact artifact)
    {
        Sprite? sprite = Pictures.GetValueOrDefault(artifact.ArtifactType);
        (Whole.Sprite, Whole.Colour) = (sprite, artifact.ArtifactLevel > 0 ? Colour.White : shadow);
        for (var i = 0; i < Pieces.Length; i++)
            Pieces[i].Sprite = sprite != null && artifact.ArtifactLevel == 0 && i < artifact.Data.ArtifactExp
                ? Quarter(sprite, quarters[i]) : null;
        for (var i = 0; i < Rarities.Length; i++) Rarities[i].SetActive(i == (int)artifact.ArtifactRarity);
    }

    static Sprite Quarter(Sprite whole, (int X, int Y) at)
    {
        var half = whole.Area.Size / 2;
        var part = new Area(at.X * half.X, at.Y * half.Y, half.X, half.Y);
        return whole.Part(whole.Name, part, whole.Pivot - whole.Offset - new System.Numerics.Vector2(part.X, part.Y));
    }
}
