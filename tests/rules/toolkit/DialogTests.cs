/*
 * The constructor builds one interface with a confirm, a notice and a feedback popup, and the
 * tests open them by name through the root. Each popup is opened first and then set up with its
 * texts. Answers of the confirm popup go by method name to the Tent on the caller, which writes
 * them into the shared list. Taps rely on the places given here: yes at -1, no at 1, and the
 * feedback button at 0.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class DialogTests : ToolkitTest
{
    readonly UIRoot root = new();
    readonly UITextField cost = new(), stroke = new(), info = new(), more = new(), word = new();
    readonly SceneObject gold = new("Gold"), gems = new("Gems");
    readonly UIConfirmPopup confirm;
    readonly UINoticePopup notice;
    readonly UIFeedbackPopup feedback;
    readonly SceneObject caller;
    readonly List<string> answers = [];

    public DialogTests()
    {
        caller = Scenes.Add(new SceneObject("Caller") { new Tent(answers) });
        // The buttons are made first because each is needed twice, as a field of the popup and as
        // a component in the tree below.
        var (yes, no) = (new UIButton(), new UIButton());
        confirm = new() { InfoText = info, CostText = cost, GoldIcon = gold, GemsIcon = gems, ConfirmButton = yes, CancelButton = no };
        notice = new() { InfoText = info, InfoText2 = more, ButtonText = word };
        feedback = new() { InfoText = new(), ConfirmButton = new() };
        // The tree joins the scene only after the popups' fields are filled, so components that
        // start up find their references.
        Root.Add(new SceneObject("UI")
        {
            root,
            new SceneObject("ConfirmPopup")
            {
                new UIPopup { pausesGame = false }, new UIAnimatedPopup(), confirm,
                new SceneObject("AnimatedObj")
                {
                    gold, gems, new SceneObject("Info") { info },
                    new SceneObject("Cost", at: new(0, 2, 0)) { cost, new SceneObject("tfStroke") { stroke } },
                    new SceneObject("ConfirmButton", at: new(-1, 0, 0), layer: Layers.Interface) { new FlatCollider(), yes },
                    new SceneObject("CancelButton", at: new(1, 0, 0), layer: Layers.Interface) { new FlatCollider(), no, new UIBackButton() },
                },
            },
            new SceneObject("NoticePopup")
            {
                new UIPopup { pausesGame = false }, new UIAnimatedPopup(), notice,
                new SceneObject("More") { more }, new SceneObject("Word") { word },
            },
            new SceneObject("FeedbackPopup")
            {
                new UIPopup { pausesGame = false }, new UIAnimatedPopup(), feedback, feedback.InfoText,
                new SceneObject("AnimatedObj") { new SceneObject("ConfirmButton", layer: Layers.Interface) { new FlatCollider(), feedback.ConfirmButton, new UIBackButton() } },
            },
        });
    }

    /// <summary>
    /// Nothing calls these methods directly. Ask passes "Rest" and "Leave" as strings, so a method
    /// renamed here without its string would no longer be found. The popup comes as the argument,
    /// which is how its name gets into the answer.
    /// </summary>
    sealed class Tent(List<string> answers) : Component
    {
        void Rest(SceneObject popup) => answers.Add($"rest, {popup.Name}");
        void Leave(SceneObject popup) => answers.Add($"leave, {popup.Name}");
    }

    /// <summary>
    /// The frames after the setup let the popup open before a test taps on it.
    /// </summary>
    void Ask(Item.ItemID kind, int price)
    {
        root.OpenPopup("ConfirmPopup");
        confirm.Setup("Rest here?", kind, price, "Rest", "Leave", caller);
        Frames(2);
    }

    /// <summary>
    /// With a price the text stands left-aligned beside the icon; at zero it becomes a centred "ok"
    /// and moves to x 0.11. The icon follows the kind alone, so the gold one stays active even at
    /// price 0.
    /// </summary>
    [Theory]
    [InlineData(Item.ItemID.Gold, 50, "x 50", 0.8717895f, TextAnchor.MiddleLeft)]
    [InlineData(Item.ItemID.Gem, 3, "x 3", 0.8717895f, TextAnchor.MiddleLeft)]
    [InlineData(Item.ItemID.Gold, 0, "[ok]", 0.11f, TextAnchor.MiddleCentre)]
    public void AQuestionShowsItsPrice(Item.ItemID kind, int price, string text, float x, TextAnchor alignment)
    {
        Ask(kind, price);
        // Attributes take only constants, so the localized word is fetched here in place of the
        // marker.
        if (price == 0) text = LocalizationsManager.GetLocaleString("ok");
        Expect.All(("Rest here?", text, text, alignment), (info.text, cost.text, stroke.text, cost.alignment));
        Expect.All((kind == Item.ItemID.Gold, kind == Item.ItemID.Gem, x, 2), (gold.IsActive, gems.IsActive, cost.Owner.LocalPosition.X, cost.Owner.LocalPosition.Y));
    }

    /// <summary>
    /// Yes reports and leaves the popup open, since the asker may still have to check the price. No
    /// reports and closes it by itself.
    /// </summary>
    [Fact]
    public void ANoClosesTheQuestionAndAYesLeavesThatToTheAsker()
    {
        Ask(Item.ItemID.Gold, 5);
        Tap(-1);
        Assert.Equal(["rest, ConfirmPopup"], answers);
        Assert.True(root.IsActive("ConfirmPopup"));
        Tap(1);
        Frames(2);
        Assert.Equal("leave, ConfirmPopup", answers[^1]);
        Assert.False(root.IsAnyPopupOpen());
    }

    /// <summary>
    /// The back key stands for the cancel button, so it does nothing while that button is disabled
    /// and answers "leave" once it is normal again.
    /// </summary>
    [Fact]
    public void TheBackKeySaysNoIfThatCanBeSaid()
    {
        Ask(Item.ItemID.Gold, 5);
        confirm.CancelButton!.State = UIButton.StateType.Disabled;
        confirm.Owner.Send(Messages.OnBackButtonAction);
        Assert.Empty(answers);
        confirm.CancelButton.State = UIButton.StateType.Normal;
        confirm.Owner.Send(Messages.OnBackButtonAction);
        Assert.Equal(["leave, ConfirmPopup"], answers);
    }

    /// <summary>
    /// OnClose comes twice in each of the two rounds, yet the callback runs once a round, which
    /// gives 2. The second round also proves that a reopened notice can be answered again.
    /// </summary>
    [Fact]
    public void EachNoticeShowsItsOwnTextsAndIsAnsweredOnce()
    {
        var closed = 0;
        foreach (var text in (string[])["first", "second"])
        {
            root.OpenPopup("NoticePopup");
            notice.SetupHard(text, "more", "ok", () => closed++);
            Frames(2);
            Assert.Equal(text, info.text);
            notice.OnClose();
            notice.OnClose();
            Frames(2);
        }
        Assert.Equal((2, false), (closed, root.IsAnyPopupOpen()));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AMessageIsConfirmedByFingerOrKeyIfItHasAButton(bool hasButton)
    {
        // The loop variable hides the field of the same name. Both ways of confirming are tried in
        // turn; without a button neither may close the popup, so the second round opens one that
        // is still active.
        foreach (var confirm in (Action[])[() => Tap(0), () => feedback.Owner.Send(Messages.OnBackButtonAction)])
        {
            root.OpenPopup("FeedbackPopup");
            feedback.Setup("Saving...", hasButton);
            Frames(2);
            confirm();
            Frames(2);
            Assert.Equal(("Saving...", !hasButton), (feedback.InfoText!.text, root.IsActive("FeedbackPopup")));
        }
    }
}
