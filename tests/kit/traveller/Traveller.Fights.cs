using Engine;
using Wyrmbinder;
using static Tests.Shown;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

// Whoever stands in his way.
sealed partial class Traveller
{
    readonly HashSet<string> givenUp = [];

    /// <summary>He lowers his sword the first time that he meets anybody.</summary>
    public bool GivesUpOnce { get; init; }

    static bool IsFighting => Mode is not (GameplayTypes.None or GameplayTypes.OpenWorld or GameplayTypes.Cutscene)
        && !HasPopup && !IsTalking && Lesson is null or UISwipeTutorial;

    bool Fight()
    {
        if (!IsFighting || GameplaysManager.Instance!.CurrentBattleData?.mainBeastGO?.Get<Character>() is not { } beast) return false;
        var (hero, name) = (WorldGame.Instance!.PlayerChar!, beast.Owner.GetAbove<MonsterSpawner>()?.Owner.Name ?? beast.Owner.Name);
        if (beast.Hp == beast.HpMax) Diary.Meet(name, hero);
        var duelist = new Duelist(hero, beast, skill, new Fingers());
        var standsStill = GivesUpOnce && !givenUp.Contains(name) && beast.Owner.GetAbove<FightLesson>() == null;
        for (var end = game.Host.Now + 120; IsFighting && game.Host.Now < end; game.Frames(1))
        {
            if (!standsStill) duelist.Play();
            Diary.See(beast);
        }
        // Some fights can't be lost.
        if (hero.IsDead || IsFighting) givenUp.Add(name);
        foreach (var key in (Keyboard[])[Keyboard.S, Keyboard.Space]) Fingers.Hold(key, false);
        return true;
    }
}
