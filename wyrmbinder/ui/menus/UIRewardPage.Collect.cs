using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

// A tap on a circle hands out all of its kind, also what is still being counted.
public sealed partial class UIRewardPage
{
    /// <summary>Pieces that were collected here and get their own page as soon as this one has gone.</summary>
    internal int PiecesToShow { get; private set; }

    public void Signal_OnCollectGold(UIButton button) => Collect(ItemID.Gold);
    public void Signal_OnCollectXP(UIButton button) => Collect(ItemID.Xp);
    public void Signal_OnCollectGems(UIButton button) => Collect(ItemID.Gem);
    public void Signal_OnCollectPotions(UIButton button) => Collect(ItemID.Potion);

    public void Signal_OnCollectArtifact(UIButton button)
    {
        if (currentRD is not { eArtifactWon: not ArtifactTypes.None and var piece }) return;
        var before = ArtifactsManager.Instance.GetArtifact(piece)?.Now ?? default;
        Collect(ItemID.Artifact);
        GameManager.Instance.Start(ShowPiece(piece, before));
    }

    /// <summary>Takes the first circle that is left, for those who play with keys.</summary>
    public void Signal_OnCollectNext(UIButton button)
    {
        foreach (var kind in Due.Kinds)
        {
            if (!(currentRD?[kind] > 0)) continue;
            if (kind == ItemID.Artifact) Signal_OnCollectArtifact(button);
            else Collect(kind);
            return;
        }
    }

    void Collect(ItemID kind)
    {
        if (currentRD is not { } reward || reward[kind] < 1) return;
        reward.Increases.RemoveAll(increase => increase.Kind == kind);
        RemoveIncreaseObjects(kind);
        WriteAmount(kind);
        reward.Pay(kind);
        Circle(kind).OnTap();
    }

    IEnumerator<Wait> ShowPiece(ArtifactTypes piece, Progress before)
    {
        artifactElement.circle?.Enabled = false;
        PiecesToShow++;
        yield return Wait.Seconds(1);
        while (Manners.FoundPiece.MustWait) yield return Wait.Frame;
        PiecesToShow--;
        WorldGame.IfWorld?.GenericHUD.CollectedArtifact(piece, before);
    }
}
