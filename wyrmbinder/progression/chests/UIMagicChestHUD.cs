/*
 * Runs the page where gold buys one opening of the wizard's chest. OnChestClick pays, draws the
 * prize, records it as owed and opens the chest; ChestReward then pours out that same prize, so it
 * needs OnChestClick first. While IsBusy holds, the title, subtitle and close button are hidden,
 * and clicks to open or leave are ignored.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The page of the wizard's chest: its price, a button to pay it and one to leave.</summary>
public sealed class UIMagicChestHUD : Component
{
    public UIButton btClose = null!;

    /// <summary>Make way while a prize is given.</summary>
    public SceneObject subTitleObj = null!, Title = null!;

    public UITextField tfTitle = null!, tfSubTitle = null!, tfSubTitleCost = null!;

    readonly MagicChestLuck luck = new();
    ChestPrize prize;
    Due due = null!;

    /// <summary>
    /// The flag is static, so if a scene ended before whenDone had run, the next page would find
    /// itself busy.
    /// </summary>
    static UIMagicChestHUD() => Scenes.Ended += static () => rewarding = false;

    public static int OPEN_COST => Setting.Whole("Magic_Chest_Open_Cost");

    /// <summary>A prize is flying out.</summary>
    public static bool rewarding { get; private set; }

    static bool IsBusy =>
        OrvinMagicChest.Opening || rewarding || UIRoot.Instance.IsOpen("RewardPage") || UIRoot.Instance.IsOpen("LevelUpPopup");

    protected override void WhenEnabled()
    {
        tfTitle.Show(LocalizationsManager.GetLocaleString("magic_chest_title"));
        tfSubTitle.Show(LocalizationsManager.GetLocaleString("magic_chest_subtitle"));
        tfSubTitleCost.Show($"{OPEN_COST}");
    }

    protected override void EachFrame()
    {
        var isFree = !IsBusy;
        Title.SetActive(isFree);
        subTitleObj.SetActive(isFree);
        btClose.Owner.SetActive(isFree);
    }

    public void OnChestClick()
    {
        if (IsBusy || WorldGame.IsFading || WorldGame.Instance.CurrentMagicChest is not { } chest) return;
        if (!Store.TakesGold(OPEN_COST)) return;
        GameAudioManager.Instance.PlaySound("Interface/cash");
        prize = luck.Draw();
        due = prize.Owe();
        chest.Open();
    }

    public void Signal_OnBtCloseRelease()
    {
        if (IsBusy || WorldGame.IsFading) return;
        GameAudioManager.Instance.PlaySound("Interface/click");
        WorldGame.Instance.CurrentMagicChest?.DisableMagicChest();
    }

    public IEnumerator<Wait> ChestReward(Vector3 chestPos)
    {
        // Set as soon as this is called, since the method is no iterator itself but returns the
        // one from Pour. With a yield in here it would be set only at the first step.
        rewarding = true;
        return prize.Pour(chestPos, due, whenDone: static () => rewarding = false);
    }
}
