using Engine;

namespace Wyrmbinder;

/// <summary>A question with up to three answers. However it is closed, one is given: the first, unless the player chose another.</summary>
public sealed class UIAlertPopup : Component
{
    public UITextField tfTitle = null!, tfMessage = null!;
    /// <summary>Each has a text field below it.</summary>
    public UIButton[] Buttons = [];

    string[] labels = [];

    public void Ask(string title, string message, string[] answers, bool pausesGame)
    {
        Close();
        var window = Need<UIPopup>();
        (labels, window.pausesGame) = (answers, pausesGame);
        UIManager.Instance.PushPopup(window);
        tfTitle.Show(title);
        tfMessage.Show(message);
        foreach (var (i, button) in Buttons.Index())
        {
            button.Owner.SetActive(i < labels.Length);
            if (i < labels.Length) button.Owner.GetBelow<UITextField>().Needed().Show(labels[i]);
        }
    }

    public void OnAnswer(UIButton button)
    {
        Answer(Array.IndexOf(Buttons, button));
        Close();
    }

    public void OnRemoved(UIPopup window) => Answer(0);

    protected override void WhenDestroyed() => Answer(0);

    void Close() => UIManager.Instance.RemovePopupFromStack(Need<UIPopup>());

    void Answer(int place)
    {
        if (labels.ElementAtOrDefault(place) is not { } label) return;
        labels = [];
        AlertViewBindings.Answer(label);
    }
}
