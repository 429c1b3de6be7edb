using Wyrmbinder;
using static Tests.Shown;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.QuestStep.GenericTaskTypes;

namespace Tests;

// Whoever stands in his way.
sealed partial class Traveller
{
    readonly HashSet<string> givenUp = [];
    /// <summary>From the first blow of a battle until he is free again.</summary>
    Duelist? duelist;

    /// <summary>He lowers his sword the first time that he meets anybody.</summary>
    public bool GivesUpOnce { get; init; }

    static bool IsFighting => Mode is not (GameplayTypes.None or GameplayTypes.OpenWorld or GameplayTypes.Cutscene)
        && UIManager.IfAny?.FrontPopup == null && !IsTalking && Lesson is null or UISwipeTutorial;

    bool Fight()
    {
        if (!IsFighting || Beast is not { } beast) return false;
        if (duelist == null) Diary.Meet(beast);
        var (hero, name) = (Hero, Diary.Meetings[^1].Fight);
        // He keeps his gems until a beast has beaten him.
        var losses = Diary.Meetings.Count(one => one.Fight == name && one.IsLost) - (GivesUpOnce ? 1 : 0);
        duelist ??= new(hero, beast, skill, new Fingers(game.HasNoPointer))
        {
            // Who has beaten him so is not the one whom the task means.
            BuysPotions = losses > 0 ? 2 : 0, NeverBlocks = losses <= 0 && Asks(NoShieldBattle), NeverStepsAside = losses <= 0 && Asks(NoEvadesBattle),
        };
        var standsStill = GivesUpOnce && !givenUp.Contains(name) && beast.Owner.GetAbove<FightLesson>() == null;
        for (var end = game.Host.Now + 120; IsFighting && game.Host.Now < end; game.Frames(1))
        {
            if (!standsStill) duelist.Play();
            Album?.LookAt(beast);
        }
        // Some fights can't be lost.
        if (hero.IsDead || IsFighting) givenUp.Add(name);
        Fingers.LetGo();
        return true;
    }
}
