/*
 * Runs the page where gems buy one opening of the ancient chest. OnOpen takes the payment, draws
 * the prize at once, records it as owed and only then opens the chest. ChestReward later hands
 * over that same prize, so it relies on OnOpen having run. The static flag rewarding is up from
 * payment to handover, and meanwhile the menu is hidden and OnExit refuses.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>The page of the ancient chest. The more pieces the player has, the more often it gives him coins instead.</summary>
public sealed class UIArtifactChestHUD : Component
{
    public UITextField TitleLabelText = null!, CostLabelText = null!, CostAmountText = null!;

    /// <summary>Makes way while a prize is given.</summary>
    public SceneObject Menu = null!;

    ChestPrize prize;
    Due due = null!;

    /// <summary>
    /// The flag is static and outlives the page. A scene that ends in the middle of a handover
    /// would otherwise leave it up, with the menu hidden and OnExit refusing.
    /// </summary>
    static UIArtifactChestHUD() => Scenes.Ended += static () => rewarding = false;

    public static int OPEN_COST => Setting.Whole("Artifacts_Chest_Open_Cost");

    /// <summary>From the payment until the prize is handed over.</summary>
    public static bool rewarding { get; private set; }

    protected override void WhenEnabled()
    {
        TitleLabelText.Show(LocalizationsManager.GetLocaleString("ancient_chest_title"));
        CostLabelText.Show(LocalizationsManager.GetLocaleString("magic_chest_subtitle"));
        CostAmountText.Show($"{OPEN_COST}");
    }

    protected override void EachFrame() =>
        Menu.SetActive(!rewarding && !UIRoot.Instance.IsOpen("RewardPage") && UIArtifactCollectedMenu.Shown == null);

    public void OnOpen()
    {
        // These refusals come before the payment, so that no gems are taken when there is no chest
        // to open.
        if (ArtifactsChest.Opening || WorldGame.IsFading || WorldGame.Instance.CurrentArtifactsChest is not { } chest) return;
        if (!Store.TakesGems(OPEN_COST)) return;
        rewarding = true;
        GameAudioManager.Instance.PlaySound("Interface/cash");
        prize = Draw();
        due = prize.Owe();
        chest.Open();
    }

    public void OnExit()
    {
        if (rewarding || WorldGame.IsFading) return;
        GameAudioManager.Instance.PlaySound("Interface/click");
        WorldGame.Instance.CurrentArtifactsChest?.DisableArtifactsChest();
    }

    public IEnumerator<Wait> ChestReward(Vector3 chestPos) =>
        prize.Piece == ArtifactTypes.None ? prize.Pour(chestPos, due, whenDone: static () => rewarding = false) : GivePiece(chestPos);

    /// <summary>Whoever has paid gets something: where no piece is wanted any more, the consolation.</summary>
    internal static ChestPrize Draw()
    {
        var (owned, certain) = (ArtifactsManager.Instance.GetArtifactsPercent(), Setting.Number("Artifacts_Chest_Guaranteed_Perc"));
        // Up to the guaranteed percentage a piece is tried for without a draw; above it the bar
        // rises with what is owned. With 60 owned, 40 guaranteed and a multiplier of 1.5, the draw
        // must exceed 30, so about 70 in 100 win.
        var isPiece = owned <= certain || (owned < 100 && IsLucky((owned - certain) * Setting.Number("Artifacts_Chest_Chance_multiplier")));
        if (isPiece && ArtifactsManager.Instance.DropArtifactTapping() is { } piece and not ArtifactTypes.None)
            return new("", Piece: piece);
        // The upper end of a whole-number range is left out, hence the + 1 that lets the maximum
        // be drawn.
        var coins = Chance.Range(Setting.Whole("Artifacts_Chest_Consolation_Coins_Min"),
            Setting.Whole("Artifacts_Chest_Consolation_Coins_Max") + 1);
        return new("no_luck", coins, Potions: Setting.Whole("Artifacts_Chest_Consolation_Potions_Min"));
    }

    static bool IsLucky(float needed)
    {
        var draw = Chance.Range(0f, 100f);
        Log.Info($"CHANCE: {draw} needs: {needed}");
        return draw > needed;
    }

    IEnumerator<Wait> GivePiece(Vector3 chestPos)
    {
        EffectsManager.Instance.AddItemCoinCommon(chestPos + new Vector3(0, 0.3f, 0), 1, 0);
        PrizeChest.Shaker.StartShake(CameraManager.ShakeTypes.MoreUp, 0.012f, 0.11f, 0, 0);
        yield return Wait.Seconds(1.15f);
        due.Settle();
        WorldGame.Instance.GenericHUD.CollectedArtifact(prize.Piece);
        rewarding = false;
    }
}
