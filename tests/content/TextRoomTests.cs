/*
 * Puts the texts of all languages into the game's real screens and collects what Looks finds wrong
 * with them. Say picks the story's texts of one kind in one language, Fill shows them one after
 * another in a field and notes the problems, and Judge fails at the end with the whole list. Where
 * several fields are read together, as in the quest book, a test fills them itself and adds to the
 * same list. Screens must be active before they are filled.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;
using static Tests.Stories;

namespace Tests;

/// <summary>Whatever is said anywhere has room where it is said, in every language.</summary>
public class TextRoomTests
{
    static readonly string[] languages = ["en", .. Tongues.Others];

    // Before the game starts, because asking starts others.
    readonly Stories.Text[] story = [.. Stories.All];
    /// <summary>
    /// Each test runs on an instance of its own, so the list starts empty. A test that adds to it
    /// has to end with Judge, or its findings are lost.
    /// </summary>
    readonly List<string> problems = [];

    /// <summary>Puts all texts of a kind into the field where they are read.</summary>
    void Fill(SceneObject screen, UITextField field, string language, IEnumerable<string> texts)
    {
        foreach (var words in texts)
        {
            field.Show(words);
            // New words can change the size of boxes further out, so the layout starts from the
            // outermost one before anything is judged.
            Outermost(field.Owner)?.LayOut();
            problems.AddRange(Looks.Problems(screen).Select(problem => $"In {language}, {problem}"));
        }
    }

    /// <summary>
    /// Climbs as long as each parent has a box too, and returns the last one found. If a label and
    /// its panel have boxes but the panel's parent has none, that is the panel's. A thing without a
    /// box gives null, and Fill then lays out nothing.
    /// </summary>
    static UIBox? Outermost(SceneObject? thing) => thing?.Get<UIBox>() is { } box ? Outermost(thing.Parent) ?? box : null;

    void Judge() => Assert.True(problems.Count == 0, string.Join('\n', problems));

    /// <summary>
    /// Without isDaily, daily and other quests both count. A text that a language lacks is shown in
    /// English, so its absence is no problem here; TranslationTests reports it.
    /// </summary>
    IEnumerable<string> Say(string language, Kinds kind, bool? isDaily = null) => story
        .Where(text => text.Kind == kind && (isDaily == null || text.Key.StartsWith("Daily_", StringComparison.Ordinal) == isDaily))
        .Select(text => language == "en" ? text.Words : Tongues.Of(language).GetValueOrDefault(text.Key, text.Words));

    [Fact]
    public void EveryTalkCanBeRead()
    {
        using var game = PlayedGame.Start("Talk", inWindow: false);
        var talks = DialogsManager.Instance;
        // All speakers are there at once, and their names lie over each other.
        talks.DialogCharGUI!.Child("animation/Portraits")!.SetActive(false);
        talks.DialogCharGUI.SetActive(true);
        talks.DialogStoryGUI!.SetActive(true);
        foreach (var language in languages)
        {
            Fill(talks.DialogCharGUI, talks.DialogCharText!, language, Say(language, Kinds.Line));
            Fill(talks.DialogStoryGUI, talks.DialogStoryText!, language, Say(language, Kinds.Caption));
        }
        Judge();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryQuestCanBeReadInTheBook(bool isDaily)
    {
        using var game = PlayedGame.Start("Talk", inWindow: false);
        game.Wait(1);
        UIRoot.Instance.OpenPopup("QuestMenu");
        game.Wait(1);
        var book = WorldGame.Instance.QuestMenu;
        // Looks should see a full page, so all rows are switched on, whatever quests the game has
        // open.
        foreach (var item in book.QuestItems) item.Owner.SetActive(true);
        book.NormalMenu!.SetActive(!isDaily);
        book.DailyMenu!.SetActive(isDaily);
        (UITextField? Name, UITextField? Words)[] rows = isDaily
            ? [.. book.DailyQuestItems.Select(static item => (item.tfTitle, item.tfDescription))]
            : [.. book.QuestItems.Select(static item => (item.tfQuestName, item.tfQuestDescription))];
        foreach (var language in languages)
        {
            string[] titles = [.. Say(language, Kinds.QuestTitle, isDaily)];
            // There may be more steps than titles, so titles start over: with 3 titles, the fourth
            // step gets the first one again. The pairs are then cut into pages of as many as the
            // book has rows.
            foreach (var quests in Say(language, Kinds.QuestStep, isDaily).Select((step, i) => (titles[i % titles.Length], step)).Chunk(rows.Length))
            {
                // Zip ends with the shorter side. With 5 rows and 12 steps, the third page fills
                // two rows, and the other three keep the words of the page before.
                foreach (var ((name, words), (title, step)) in rows.Zip(quests))
                {
                    name!.Show(title);
                    words!.Show(step);
                }
                // The rows are laid out by the game itself, so a frame has to pass before they are
                // judged.
                game.Frames(1);
                problems.AddRange(Looks.Problems(book.Owner).Select(problem => $"In {language}, {problem}"));
            }
        }
        Judge();
    }

    [Theory, Played]
    public void TheTitleTheRoadAndTheRewardsCanBeRead(bool inWindow)
    {
        using var visit = new MenuVisit(inWindow, withTitle: true);
        visit.Game.Wait(3);
        visit.Game.CheckLanguages(Screen("StartPage"), "title");
        Pages.GoToPage("WorldHUD");
        visit.Game.Wait(1);
        visit.Game.CheckLanguages(Screen("WorldHUD"), "road");
        var rewards = WorldGame.Instance.RewardPopup;
        // All kinds of prizes at once, with long numbers, so that the page is as full as it gets
        // here.
        rewards.PushRewardDatas(new()
        {
            rewardType = RewardTypes.Quest, eArtifactWon = Artifact.ArtifactTypes.RuneOfFire, dGoldWon = 99_999,
            dGemsWon = 99, dPotionsWon = 99, dXpWon = 9999, subTitleText = "Big feet",
        });
        // A medal that bounces just then is larger than its box.
        visit.Game.Wait(1.5f);
        visit.Game.CheckLanguages(Screen("RewardPage"), "reward");
        // CheckLanguages saw the page with one title; here each quest title takes its turn in that
        // field.
        foreach (var language in languages) Fill(rewards.Owner, rewards.tfQuestTitle!, language, Say(language, Kinds.QuestTitle));
        Judge();
    }

    [Fact]
    public void NamesQuestionsAndShoutsCanBeRead()
    {
        using var visit = new MenuVisit();
        var (beast, shout) = (Screen("IngamePage").Get<UIIngamePage>()!.enemyHealthBar!, Flyers.All.First().Owner);
        var (question, notice) = (Screen("ConfirmPopup").Get<UIConfirmPopup>()!, Screen("NoticePopup").Get<UINoticePopup>()!);
        // It rises from far below the place that it is given.
        shout.LocalPosition = new(0, 4, 0);
        UIRoot.Instance.Owner.Add(shout);
        // Chosen once by their English words and kept as keys, because another language may end
        // the same shout with another sign. Each language must have all these keys, or the lookup
        // below throws.
        string[] shouts = [.. Tongues.Of("en").Where(static text => text.Value.EndsWith('!')).Select(static text => text.Key)];
        foreach (var screen in new[] { Screen("IngamePage"), question.Owner, notice.Owner }) screen.SetActive(true);
        foreach (var language in languages)
        {
            var texts = Tongues.Of(language);
            // Names without a text in this language are passed over. The level is added because
            // the bar shows it behind the name.
            Fill(beast.Owner, beast.barText!, language,
                Enum.GetNames<Character.ID>().Append(nameof(Content.Skae.AshHound)).Where(texts.ContainsKey).Select(id => $"{texts[id]} Lv 3"));
            // The travel question is put together from three texts: a space follows the prefix,
            // but none comes before the postfix, which must bring its own if it needs one.
            Fill(question.Owner, question.InfoText!, language, [texts["popup_rest_tent"], texts["popup_fishing_spot"], texts["popup_buy_artifact"],
                .. texts.Where(static text => text.Key.StartsWith("habitat_", StringComparison.Ordinal))
                    .Select(place => $"{texts["popup_travel_spot_prefix"]} {place.Value}{texts["popup_travel_spot_postfix"]}")]);
            // Any text of more than 30 characters is tried, whether or not the game shows it in a
            // notice.
            Fill(notice.Owner, notice.InfoText!, language, texts.Values.Where(static words => words.Length > 30));
            Fill(shout, shout.Child("AnimatedObj/TfFlyerLabel")!.Get<UITextField>()!, language, shouts.Select(key => texts[key]));
        }
        Judge();
    }

    [Fact]
    public void EveryTipFitsItsPaper()
    {
        using var game = PlayedGame.Start("Yard", inWindow: false);
        var paper = LoadingWorld.Build().First(static part => part.Name == "LoadingScreen").Child("ShowStuff/TipText")!;
        // The size is kept from before the first tip, because the view may shrink its letters to
        // make words fit. Each tip starts from it again, or a long one would make the next look
        // too small.
        var (tip, size) = (paper.Get<TextView>()!, paper.Get<TextView>()!.Size);
        UIRoot.Instance.Owner.Add(paper);
        var tips = from language in languages from number in Enumerable.Range(1, 7) select Tongues.Of(language)[$"tips_{number}"];
        foreach (var words in tips)
        {
            (tip.Text, tip.Size) = (words, size);
            game.Frames(1);
            // Shrinking is allowed down to 70 percent of the first size; beyond that a tip counts
            // as too long even if it fits the width.
            Assert.True(tip.Area.Width < 7.6f && tip.Size > 0.7f * size, $"\"{words}\" is too long.");
        }
    }
}
