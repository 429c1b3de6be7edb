using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>The hero has fallen. Gems raise him again, more with each time in a battle; or he retreats.</summary>
public sealed class UISaveMePopup : Component
{
    public UITextField tfTitle = null!, tfDescription = null!, tfSkip = null!, tfContinue = null!, tfYouLost = null!, tfLostValue = null!;
    public UIBitmapTextField tfPrice = null!;
    public UIButton btContinue = null!;
    /// <summary>All that tells of lost gold.</summary>
    public SceneObject Loss = null!;

    static GameplaysManager gameplaysManager => GameplaysManager.Instance;

    protected override void WhenEnabled()
    {
        tfTitle.text = GetLocaleString("defeat");
        tfDescription.text = GetLocaleString("keep_fighting");
        tfSkip.text = GetLocaleString("retreat");
        tfContinue.text = GetLocaleString("yes");
        tfYouLost.text = GetLocaleString("you_lost");
        tfLostValue.text = $"-{Percent(10)}";
        tfPrice.text = $"x{gameplaysManager.ReviveGemCost}";
        Loss.SetActive(gameplaysManager is { HasLostCoins: true });
        var canPay = GameData.Gems >= gameplaysManager.ReviveGemCost;
        tfPrice.color = Store.PriceColour(canPay);
        tfPrice.ApplyParameters();
        btContinue.State = Store.ButtonState(canPay);
    }

    public void Signal_OnSkipSaveMePopupRelease()
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        Close();
        gameplaysManager.Owner.Send(Messages.OnSurrenderPlayerButton, required: true);
    }

    public void Signal_OnContinueGameRelease()
    {
        if (!Store.TakesGems(gameplaysManager.ReviveGemCost)) return;
        GameAudioManager.Instance.PlaySound("Interface/revive");
        Close();
        gameplaysManager.Owner.Send(Messages.OnRevivePlayer, required: true);
        AchievementsManager.Instance.AddStep("Revive", 1);
    }

    void Close() => UIManager.Instance.RemovePopupFromStack(Owner.Name);
}
