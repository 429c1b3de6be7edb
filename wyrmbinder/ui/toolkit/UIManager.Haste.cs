using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Presses at one place, or of one key, that follow each other within a moment are one run. A run pays only what had its price on the screen
// when it began. Anything else takes part in it as soon as it has been seen for a moment. But the next line of a talk has only to outlast a
// double click, and what comes up on the road or in a fight can be pressed at once.
public sealed partial class UIManager
{
    /// <summary>Seconds that it takes to see what has come up, and those for which the finger is up in a double click.</summary>
    const double Moment = 0.5, DoubleClick = 0.2;

    /// <summary>A finger, or the hand that presses Enter and Space.</summary>
    sealed class Hand
    {
        public Vector2 Place;
        /// <summary>When its run began, when it pressed last, and when that was a button.</summary>
        public double BeganAt, PressedAt = double.NegativeInfinity, PressedButtonAt = double.NegativeInfinity;
        /// <summary>What it presses has got its price since the run began.</summary>
        public bool IsHasty;
    }

    readonly Hand[] fingers = [new(), new(), new(), new()];
    readonly Hand keys = new();
    // Whose press or release is answered just now.
    Hand? heard;
    // Since when the same menu is in front, or none; and when he has last paid.
    double menuSince, paidAt;

    /// <summary>What is pressed or let go just now was pressed before anybody can have read what it costs.</summary>
    internal bool IsHasty => heard is { IsHasty: true };

    /// <summary>From now on things may cost something else.</summary>
    internal void Pays() => paidAt = Time.Real;

    /// <summary>Where a finger has pressed a button that is gone, the world behind it is as new as a button would be.</summary>
    internal bool IsMeantForTheWorld(in Touch touch) =>
        fingers[touch.Finger] is var hand && (IsSeen(hand.PressedButtonAt) || hand.PressedButtonAt < hand.BeganAt);

    /// <summary>
    /// A finger goes to what it sees. But a key presses whatever is in front, and so does a finger where one button fills the screen.
    /// </summary>
    bool IsMeant(UIButton button, Hand hand) =>
        IsSeen(SeenSince(button), IsTalk(button) ? DoubleClick : Moment)
        || (SeenSince(button) < hand.BeganAt && hand != keys && !FillsScreen(button));

    /// <summary>Outside of menus only a talk fills the screen.</summary>
    bool IsTalk(UIButton button) => menu == null && FillsScreen(button);

    static bool IsSeen(double since, double enough = Moment) => Time.Real - since >= enough;

    bool FillsScreen(UIButton button) => UICamera is { } camera && PlaceOf(button).Reach.Y >= camera.FlatHalfHeight;

    /// <summary>Where he fights or is on his way, things come up to be pressed at once.</summary>
    double SeenSince(UIButton button) => IsPartOfPlay(button) ? menuSince : PricedSince(button);

    double PricedSince(UIButton button) => Math.Max(button.ShownAt, Math.Max(menuSince, paidAt));

    bool IsPartOfPlay(UIButton button) =>
        (ActivePage is { IsMenu: false, Owner: var page } && IsBelow(button, page)) || button.Get<UIFlyingButton>() != null;

    /// <summary>Before anything comes up in this frame, and also while nobody listens: that doesn't stop a hand that hammers.</summary>
    void FeelHands()
    {
        var touches = Touches.All;
        for (var i = 0; i < touches.Count; i++)
            if (touches[i].Phase == TouchPhase.Began) Feel(fingers[touches[i].Finger], touches[i].Position);
        if (Keyboard.Enter.WentDown || Keyboard.Space.WentDown) Feel(keys, default);
    }

    static void Feel(Hand hand, Vector2 place)
    {
        var goesOn = Time.Real - hand.PressedAt < Moment && Vector2.Distance(place, hand.Place) < Screen.Height * 0.03f;
        if (!goesOn) hand.BeganAt = Time.Real;
        (hand.Place, hand.PressedAt) = (place, Time.Real);
    }

    void NotePress(UIButton button, Hand hand) =>
        (hand.PressedButtonAt, hand.IsHasty) = (Time.Real, PricedSince(button) >= hand.BeganAt);
}
