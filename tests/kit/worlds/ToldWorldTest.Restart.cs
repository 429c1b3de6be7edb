using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep.StepType;

namespace Tests;

// A world is the same for whoever plays on and for whoever comes back the next day.
public abstract partial class ToldWorldTest
{
    static bool IsSettled => Shown.IsFree && Shown.Step is not { IsCompleted: true };

    [Fact, Long(2)]
    public void AfterEveryQuestTheWorldIsAsItWasLeft()
    {
        using var game = Begin();
        var traveller = new Traveller(game, Skill.Good) { World = world, Curiosity = 0 };
        traveller.PlayUntil(static () => IsSettled);
        GameData.PlayerLevel = GameData.SwordLevel = GameData.ShieldLevel = GameData.ArmorLevel = 12;
        DataManager.SavePlayerData();

        var wrong = new List<string>();
        while (Shown.Step?.GetQuest() is { IsDailyQuest: false } quest)
        {
            while (!quest.IsCompleted)
            {
                var step = Shown.Step!;
                if (!LeavesTraces(step)) step.Complete();
                traveller.PlayUntil(() => step.IsCompleted);
                Settle(game, traveller);
            }
            var left = Look(game);
            game.ComeBack();
            var found = Look(game);
            wrong.AddRange(left.Except(found).Select(thing => $"After {quest.Owner.Name} it is gone: {thing}"));
            wrong.AddRange(found.Except(left).Select(thing => $"After {quest.Owner.Name} it is there: {thing}"));
        }
        Assert.True(QuestManager.Instance.HasCompletedAllNormalQuests());
        Assert.Empty(wrong);
    }

    [Fact]
    public void WhoLeavesBetweenTheLastDeedAndItsPraiseIsPraisedOnceWhenHeComesBack()
    {
        string last;
        using (Begin()) last = QuestManager.Instance.NormalQuests[^1].Owner.Name;
        using var game = new Bookmark(world, last, Bookmark.Camp, Level: 11, Gear: 11).Open();
        var traveller = new Traveller(game, Skill.Good) { World = world };
        traveller.PlayUntil(static () => Shown.IsFree);
        while (!QuestManager.Instance.HasCompletedAllNormalQuests())
        {
            QuestManager.Instance.DebugCompleteQuest();
            game.Frames(1);
        }
        // To the title, and there he ends the game.
        GameManager.Instance.QuitGame();
        game.Until(static () => Shown.Page == "StartPage");
        game.StartAgain();
        traveller.PlayUntil(static () => IsPraised);

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree || IsPraised);
        game.Wait(3);
        Assert.False(IsPraised);
    }

    /// <summary>He ends the game, goes back to the title, or goes on by way of the map.</summary>
    [Fact]
    public void WhoLeavesDuringTheOpeningSeesItAgainAndWhoLeavesLaterDoesNot()
    {
        using var game = Begin();
        var traveller = new Traveller(game, Skill.Good) { World = world };
        foreach (var leave in (Action[])[game.StartAgain, static () => GameManager.Instance.QuitGame(), () => GameManager.LoadWorld(world, passesTitle: true)])
        {
            Assert.True(SeesTheOpening());
            game.Wait(6);
            leave();
            game.Until(static () => !IsOpening);
        }
        Assert.True(SeesTheOpening());

        // He has read what to do. The first footprints he has to have followed, too.
        traveller.PlayUntil(() => Shown.IsFree && QuestManager.Instance.NormalQuests[0] is var first
            && (world == World.First.Scene ? first.StepsCompleted > 0 : !first.GetBackupStep().IsNew));
        game.StartAgain();
        Assert.False(SeesTheOpening());

        bool SeesTheOpening()
        {
            traveller.PlayUntil(static () => IsOpening || Shown.IsFree);
            return IsOpening;
        }
    }

    static bool IsOpening => CutscenesManager.IfAny?.CurrentCutscene is { } scene && scene == Scenes.FindFirst<StoryCheck>()?.Story?.Prologue;
    static bool IsPraised => UIRoot.IfAny?.IsActive("CongratulationsPopup") == true;

    /// <summary>He has to do it himself, because the world changes while he does. For all else it is enough that it is done.</summary>
    static bool LeavesTraces(QuestStep step) => step.Type is INTERACT or EXPLORE or DIALOGUE or WAIT_MSG_EVENT
        || (step.Type == KILL && (step.CharID == World.Current.Beast || step.CharID == Character.ID.VampireBat));

    /// <summary>Hears and sees what follows a step, which may be a fight or a shot.</summary>
    static void Settle(PlayedGame game, Traveller traveller)
    {
        do
        {
            game.GoOnUntil(static () => IsSettled || Shown.Page is "BowHUD" || GameplaysManager.Instance.IsFightGameplay(), within: 300);
            traveller.PlayUntil(static () => IsSettled);
            game.Wait(1);
        }
        while (!IsSettled);
    }

    /// <summary>
    /// What can be seen or run into, from the same place. Critters come and go, his arms are now in his hands and now on his back,
    /// and what was brought for a task and is left over stays until the world is left.
    /// </summary>
    static HashSet<string> Look(PlayedGame game)
    {
        Teleporter.Instance.Teleport(Bookmark.Camp, 0, 0, 0);
        game.Wait(2);
        game.EnterTheWorld();
        return [.. Scenes.FindAll<Component>().Where(static part => part is ModelView or Collider { Enabled: true }
            && part.Owner.GetAbove<CulledObject>() == null && part.Owner.GetAbove<WorldPlayer>() == null && part.Owner.GetAbove<OnlyForStep>() == null).Select(PathOf)];
    }

    static string PathOf(Component part)
    {
        var path = part.GetType().Name;
        for (var thing = part.Owner; thing != null; thing = thing.Parent) path = $"{thing.Name}/{path}";
        return path;
    }
}
