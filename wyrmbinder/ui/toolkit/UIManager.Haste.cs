using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Who presses again at once still means what he has pressed, and no menu that has come up since. Nor does he pay for anything.
public sealed partial class UIManager
{
    /// <summary>Seconds between two presses of the same haste, and those that it takes to see what has come up.</summary>
    const double Haste = 0.5;
    /// <summary>Whoever has opened or bought something with a press has not read the next price before he presses there again.</summary>
    const double Reading = 0.7;
    const double DoubleClick = 0.25;

    /// <summary>What a finger has done last, or the hand that presses Enter and Space.</summary>
    sealed class Hand
    {
        public UIButton? Button;
        public Vector2 Place;
        public double MeantAt = double.NegativeInfinity, PressedAt = double.NegativeInfinity;
        /// <summary>How long it had rested before it pressed here again.</summary>
        public double Rest;
        public bool IsHasty;
        public bool HasPaid;
    }

    readonly Hand[] fingers = [new(), new(), new(), new()];
    readonly Hand keys = new();
    // Whose press or release is answered just now.
    Hand? heard;

    /// <summary>What is pressed or let go just now was pressed before anybody can have read what it costs.</summary>
    internal bool IsHasty => heard is { IsHasty: true };

    /// <summary>It was the second half of one, which many a hand does to every button.</summary>
    internal bool IsDoubleClick => heard is { Rest: < DoubleClick };

    /// <summary>What is pressed or let go just now takes something from him, and he has yet to see what more would cost.</summary>
    internal void Pays() => heard?.HasPaid = true;

    /// <summary>This finger comes down where it has just pressed a button. That may be gone, but nothing behind it is meant.</summary>
    internal bool IsStillPressing(in Touch touch) =>
        fingers[touch.Finger] is { Button: not null } hand && IsAt(hand, touch.Position) && Time.Real - hand.PressedAt < Haste;

    /// <summary>Also while nobody listens, for that doesn't stop a hand that hammers.</summary>
    void FeelHands()
    {
        var touches = Touches.All;
        for (var i = 0; i < touches.Count; i++)
            if (touches[i].Phase == TouchPhase.Began) Feel(fingers[touches[i].Finger], touches[i].Position);
        if (Keyboard.Enter.WentDown || Keyboard.Space.WentDown) Feel(keys, default);
    }

    static void Feel(Hand hand, Vector2 place)
    {
        hand.Rest = IsAt(hand, place) ? Time.Real - hand.PressedAt : double.PositiveInfinity;
        hand.IsHasty = hand.Rest < (hand.HasPaid ? Reading : Haste);
        if (!hand.IsHasty) (hand.Button, hand.MeantAt) = (null, double.NegativeInfinity);
        (hand.Place, hand.PressedAt, hand.HasPaid) = (place, Time.Real, false);
    }

    static bool IsAt(Hand hand, Vector2 place) => Vector2.Distance(place, hand.Place) < Screen.Height * 0.03f;

    bool IsMeant(UIButton? button, Hand hand)
    {
        if (button != null && !(IsPartOfPlay(button) && (hand.Button == null || IsPartOfPlay(hand.Button))))
        {
            var seen = Time.Real - button.ShownAt;
            // Where nothing else is left to press, a key finds the way out.
            var (isNew, isWayOut) = (seen < Haste, hand.IsHasty && button.Get<UIMainButton>() is { IsWayOut: true });
            hand.IsHasty |= isNew || (hand.Rest < Reading && seen <= hand.Rest);
            // Who has pressed nothing at all may only have missed what was there already, and with keys one goes through a list as fast as
            // one likes.
            var isStillAtIt = Time.Real - hand.MeantAt < Reading && (isNew || hand.Button != null)
                && (hand != keys || ListOf(button) == null);
            if (button != hand.Button && (isStillAtIt || (hand == keys && (isNew || isWayOut)))) return false;
        }
        (hand.Button, hand.MeantAt) = (button, Time.Real);
        return true;
    }

    /// <summary>Where he fights, listens or is on his way, each press counts, unless it was still meant for a menu.</summary>
    bool IsPartOfPlay(UIButton button) => (ActivePage is { IsMenu: false, Owner: var page } && IsBelow(button, page))
        || (FrontPopup == null && Attention.IsOn(Sight.Talk)) || button.Get<UIFlyingButton>() != null;
}
