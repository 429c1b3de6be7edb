using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The quest book: a sheet for each thing to do. After the story it has today's three tasks, and a chest for them all.</summary>
public static class QuestBook
{
    static readonly Colour headline = 0x7A2418;

    static readonly ObjectClip
        ticks = new("DailyQuestTick@", length: 0.9f)
        {
            Scale = { { 0, 0 }, { 0.35f, 0 }, { 0.36f, 2.4f }, { 0.55f, 1, Ease.In }, { 0.7f, 1.15f }, { 0.9f, 1 } },
        },
        wobbles = new("Wobbles", length: 1.4f, Wrap.Loop)
        {
            Angles = { { 0, default }, { 0.1f, new(0, 0, 8) }, { 0.25f, new(0, 0, -8) }, { 0.4f, new(0, 0, 4) }, { 0.5f, default }, { 1.4f, default } },
        },
        rises = new("Rises", length: 1.8f)
        {
            Position = { { 0, default }, { 1.8f, new(0, 0.9f, 0), Ease.Out } }, Alpha = { { 0, 1 }, { 1.3f, 1 }, { 1.8f, 0 } },
        };

    public static SceneObject Create()
    {
        var menu = new UIQuestMenu { QuestItems = [new(), new(), new()], DailyQuestItems = [new(), new(), new()] };
        var popup = PopupParts.Animated("QuestMenu", UIRoot.QUEST_POPUP_PRIORITY, menu);
        popup.Get<UIAnimatedPopup>()!.Hesitation = 0.1f;
        // Its lesson teaches how it is closed, so that must work.
        var window = popup.Get<UIPopup>()!;
        window.OnBackKey = UIPopup.BackKeys.AlwaysPressesItsButton;
        window.onShow.Add(popup, nameof(menu.OnShow));
        popup.Child("AnimatedObj")!.Add([menu.NormalMenu = Story(menu), menu.DailyMenu = Today(menu)]);
        return popup;
    }

    static SceneObject Story(UIQuestMenu menu) => Page("Menu", "quest_book", menu,
        Entry(menu.QuestItems[0], nameof(QuestManager.SkipFirst)),
        Entry(menu.QuestItems[1], nameof(QuestManager.SkipSecond)),
        Entry(menu.QuestItems[2], nameof(QuestManager.SkipThird)),
        Row("Foot", MainButton("btOn", Calls(menu.Owner, nameof(menu.OnCloseClick)), Label("Text", "quest_book_close")).Silent().AtLeast(2.2f, 0.54f)))
        .Wide(6.8f);

    static SceneObject Entry(UIQuestItem item, string skip)
    {
        var buys = new UIButton();
        var entry = Paper("Quest",
            Row("Task",
                Picture("Sign", QuestMarks.Goal, 0.5f),
                Column("Words",
                    Heading("tfQuestName", out item.tfQuestName, 27, headline).Left(),
                    Paragraph("tfQuestDescription", out item.tfQuestDescription, 23, Skin.Ink).Left(),
                    Row("BGFooter", Heading("tfQuestStatus", out item.tfQuestStatus, 21, 0x1E3A78).Left().Grows()).As(out item.BGFooter))
                    .Gap(0.02f).Grows(),
                Button("SkipQuestButton", buys, Line("tfSkip", out item.tfSkip, 18), Picture("Gem", Icons.Gem, 0.3f)).As(out item.SkipQuestButton))
                .Gap(0.18f).Centred(),
            Badge().Pinned(-1, 1, new(0.45f, -0.06f)).As(out item.NewIcon));
        buys.onReleaseEvent.Add(entry, nameof(AsksManager.OnSkip));
        return entry.Having(item).Having(new AsksManager { Handler = skip });
    }

    static SceneObject Badge()
    {
        var badge = Row("NewIcon", Heading("tfNew", out _, 17, Skin.Cream).Saying("new_label")).Padded(0.16f, 0).High(0.32f);
        var plate = Skin.Plate(Frames.LitRedPlate, 1, Colour.White, height: 0.32f);
        badge.Add(plate);
        badge.Get<UIBox>()!.Backs.Add(plate.Get<UINineSlice>()!);
        return badge.Having(PopupParts.PopsIn(0.35f));
    }

    static SceneObject Today(UIQuestMenu menu) => Page("MenuDaily", "daily_challenges", menu,
        Row("Day",
            Column("Tasks", [.. menu.DailyQuestItems.Select(Task)]).Grows(),
            Column("Prize",
                Chest(menu).Grows(),
                Row("Time", Picture("Hourglass", QuestPictures.Hourglass, 0.4f), Line("tfTime", out menu.DailyQuestTimeText, 24).Wide(1.2f)).Centred())
                .Wide(2))
            .Gap(0.16f))
        .Wide(8).Hidden();

    static SceneObject Task(UIDailyQuestItem item) => Paper("DailyQuest",
        Row("Task",
            Column("Words",
                Heading("tfTitle", out item.tfTitle, 25, headline).Left(),
                Paragraph("tfDescription", out item.tfDescription, 21, Skin.Ink).Left())
                .Gap(0.02f).Grows(),
            Stack("State",
                Heading("tfStatus", out item.tfStatus, 26, 0x1E3A78),
                Picture("Check", QuestPictures.Tick, 0.7f).Having(item.Check = new(ticks)).Hidden())
                .Wide(0.85f).Centred())
            .Centred())
        .Having(item);

    static SceneObject Chest(UIQuestMenu menu)
    {
        menu.GemsCollectAnimationText = Skin.Number("", Skin.Title, 0x9EEBFF);
        menu.CollectEffect = new("CollectEffect", at: new(0, 0.5f, -0.4f), active: false)
        {
            PopupParts.Confetti(default),
            new SceneObject("Gems") { menu.GemsCollectAnimationText, new ClipPlayer(rises) { StartsByItself = true } },
        };
        return Stack("Reward",
            Column("TreasureChest_Ghost",
                Picture("Chest", QuestPictures.ShutChest, 1.6f, new(0.45f, 0.52f, 0.75f, 0.75f)),
                Row("Prize", Picture("Gem", Icons.Gem, 0.4f), Number("Value", out menu.RewardGhostRewardValueText, 0.32f, 0x9EEBFF)).Centred(),
                Paragraph("tfRewardLabel", out _).Saying("complete_all"))
                .As(out menu.RewardGhost),
            Column("TreasureChest_Closed",
                Picture("Chest", QuestPictures.ShutChest, 1.8f).Having(new ClipPlayer(wobbles) { StartsByItself = true }),
                Heading("tfRewardLabel", out _).Saying("daily_reward_closed"))
                .Pressable(Calls(menu.Owner, nameof(menu.OnCollectDailyQuestsReward))).AsMain().Hidden().As(out menu.RewardClosed),
            Column("TreasureChest_Opened",
                Picture("Chest", QuestPictures.OpenChest, 1.8f),
                Paragraph("tfRewardLabelAcquired", out _).Saying("daily_reward_opened"))
                .Hidden().As(out menu.RewardAcquired),
            menu.CollectEffect);
    }

    static SceneObject Page(string name, string titleKey, UIQuestMenu menu, params SceneObject[] parts)
    {
        var page = Window(name, out var title, Calls(menu.Owner, nameof(menu.OnCloseClick)), parts);
        title.Owner.Saying(titleKey);
        page.Child("btClose")!.Add(new UIButtonKey { Key = Controls.Quests });
        return page;
    }

    /// <summary>The book is the same in all worlds, and each has a manager of its own.</summary>
    sealed class AsksManager : Component
    {
        public string Handler = "";

        public void OnSkip(UIButton button) => QuestManager.IfAny?.Owner.SendNamed(Handler, button, required: true);
    }
}
