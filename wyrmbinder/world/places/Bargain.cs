using Engine;

namespace Wyrmbinder;

/// <summary>A thing of the world asks the player whether he wants something at its price.</summary>
static class Bargain
{
    const string Popup = "ConfirmPopup";

    /// <summary>A question waits. It may also go without an answer, when a pause leads somewhere else.</summary>
    public static bool IsOpen => UIRoot.Instance.IsOpen(Popup);

    /// <param name="yes">The handler of the thing that takes the price, and then closes the question.</param>
    /// <param name="no">The one that hears that he would rather not.</param>
    public static void Ask(SceneObject thing, string question, Item.ItemID currency, int price, string yes, string no) =>
        UIRoot.Instance.OpenPopup(Popup)?.Need<UIConfirmPopup>().Setup(question, currency, price, yes, no, thing);

    public static void Close() => UIRoot.Instance.ClosePopup(Popup);
}
