using Engine;

namespace Wyrmbinder;

/// <summary>A question with a price. Whoever asks gets the answer as a message, and closes the popup himself after a yes.</summary>
public sealed class UIConfirmPopup : Component
{
    public UITextField InfoText = null!;
    public UITextField CostText = null!;
    public SceneObject GoldIcon = null!, GemsIcon = null!;
    public UIButton ConfirmButton = null!, CancelButton = null!;

    SceneObject? caller;
    string confirmHandler = "", cancelHandler = "";

    public int Cost { get; private set; }
    public Item.ItemID CostType { get; private set; }

    protected override void WhenStarted()
    {
        ConfirmButton.onPressedEvent.AddTarget(Owner, nameof(OnConfirmClick));
        CancelButton.onPressedEvent.AddTarget(Owner, nameof(OnCancelClick));
    }

    protected override void WhenEnabled() => GameAudioManager.Instance.PlaySound("Interface/open_quest_popup");

    public void Setup(string strText, Item.ItemID eCostType, int iCost, string strConfirmHandler,
        string strCancelHandler, SceneObject? pCaller)
    {
        (caller, confirmHandler, cancelHandler, Cost, CostType) = (pCaller, strConfirmHandler, strCancelHandler, iCost, eCostType);
        InfoText.Show(strText);
        GoldIcon.SetActive(eCostType == Item.ItemID.Gold);
        GemsIcon.SetActive(eCostType == Item.ItemID.Gem);

        // What costs nothing has no number to stand beside the icon.
        var isFree = iCost <= 0;
        CostText.Owner.LocalPosition = CostText.Owner.LocalPosition with { X = isFree ? 0.11f : 0.8717895f };
        var text = isFree ? LocalizationsManager.GetLocaleString("ok") : $"x {iCost}";
        foreach (var field in (ReadOnlySpan<UITextField>)[CostText, CostText.Owner.Need<UITextField>("tfStroke")])
        {
            field.alignment = isFree ? TextAnchor.MiddleCentre : TextAnchor.MiddleLeft;
            field.Show(text);
        }
    }

    public void OnConfirmClick() => Answer(confirmHandler);

    public void OnCancelClick()
    {
        Answer(cancelHandler);
        UIRoot.Instance.ClosePopup("ConfirmPopup");
    }

    void Answer(string handler)
    {
        // The second half of a double click would pay twice.
        if (Need<UIAnimatedPopup>().IsClosing) return;
        GameAudioManager.Instance.PlaySound("Interface/click");
        caller.OrNone()?.SendNamed(handler, Owner);
    }
}
