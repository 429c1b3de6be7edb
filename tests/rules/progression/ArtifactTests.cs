using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Tests;

/// <summary>What artifacts say and cost, and how their pieces are found.</summary>
public class ArtifactTests : SavedWorldTest
{
    static ArtifactsManager Artifacts => ArtifactsManager.Instance;

    [Theory]
    [InlineData(0, "", "7.5 2 ")]
    [InlineData(1, "", "7 2 ")]
    [InlineData(0, "ok", "7.5 2 OK")]
    public void ADescriptionHasTheValuesOfItsLevelOrOfTheFirst(int level, string word, string expected) => Play("Frisel", () =>
    {
        var artifact = Made(level, new(word, 7.5f, 2, 0, 4, 2));
        artifact.SetArtifactDescription("$1 $2 $$");
        Assert.Equal(expected, artifact.ArtifactDescription);
    });

    [Theory]
    [InlineData(ArtifactRarities.Rare, 5, 6, 2, 24)]
    [InlineData(ArtifactRarities.Epic, 2, 4, 3, 0)]
    public void HeldPiecesLowerThePriceButNeverBelowNothing(ArtifactRarities rarity, int each, int needed, int held, int price)
    {
        var artifact = Made(level: 1, new("", 1, 0, 0, needed, each));
        (artifact.ArtifactRarity, artifact.Data.ArtifactExpNext, artifact.Data.ArtifactExp) = (rarity, needed, held);
        Assert.Equal(price, artifact.ArtifactUpgradeCost);
    }

    [Fact]
    public void FindsBeginWithTheAmuletOfLifeAndEndWhenAllThatCanBeFoundIsWhole() => Play("Frisel", () =>
    {
        Assert.Equal((ArtifactTypes.None, 0), (Artifacts.DropArtifactTapping(), Artifacts.GetTotalPiecesDropped()));
        Artifacts.EnableArtifacts();
        Chance.Seed(3);
        var found = Enumerable.Range(0, 4000).Select(static _ =>
        {
            var piece = Artifacts.DropArtifactTapping();
            if (piece != ArtifactTypes.None) Artifacts.CollectPiece(piece);
            return piece;
        }).ToArray();
        Assert.All((int[])[0, 1, 3, 5], i => Assert.Equal(ArtifactTypes.AmuletOfLife, found[i]));
        var all = Enum.GetValues<ArtifactCategories>().SelectMany(Artifacts.GetArtifactsByCategory).ToArray();
        Assert.Equal(Enumerable.Range(1, 19), all.Select(static artifact => artifact.ArtifactIndex));
        Assert.All(all, static artifact => Assert.Equal(artifact.UnlockedByCode ? 0 : 5, artifact.ArtifactLevel));
        Assert.Equal(14 * 100f / 19, Artifacts.GetArtifactsPercent(), 0.01f);
        Assert.Equal(3, all.Count(static artifact => artifact.ArtifactEnabled));
    });

    [Theory]
    [InlineData("Frisel", false)]
    [InlineData("Skae", true)]
    public void TheThirdWorldKnowsArtifactsFromTheStart(string world, bool known) => Play(world, () => Assert.Equal(known, Artifacts.ArtifactsEnabled()));

    static Artifact Made(int level, ArtifactLevelValues values) => new(ArtifactTypes.RuneOfFire, ArtifactCategories.Rune)
    {
        ArtifactMaxLevel = 2, LevelValues = { [1] = values, [2] = values }, Data = { ArtifactLevel = level },
    };
}
