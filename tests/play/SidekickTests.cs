/*
 * Fights the same beast twice during a quest step that counts kills, and reads the count and the
 * quest banner. The first fight is lost after the sidekicks have fallen, and the step must stay
 * open at zero. In the second the beast itself falls too, and the banner must say that the step is
 * done. Both fights begin through FellTheSidekicks, which leaves the beast standing.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.Shown;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Who stands at the side of a beast is often of its kind, but a quest asks for the beast.</summary>
public class SidekickTests
{
    [Theory, Long]
    [InlineData("Frisel", "16_FindTheDynamite"), InlineData("Kelmar", "11_CrossTheFlats"), InlineData("Kelmar", "15_FindStickyTar")]
    [InlineData("Skae", "24_CloseTheFirePortal")]
    public void OnlyTheirChiefCounts(string world, string quest)
    {
        using var game = new Bookmark(world, quest, Bookmark.Camp).Open();
        game.EnterTheWorld();
        var step = Step!;
        // The beast is the one whose spawner lies nearest to the quest's goal; spawners that are
        // still inactive count too.
        var beast = Scenes.FindAll<MonsterSpawner>(inactiveToo: true).MinBy(static one => Vector3.Distance(one.Owner.Position, Goal!.Value))!;

        FellTheSidekicks();
        // With one hit point left he soon falls, and turning down the offer to be saved makes the
        // fight a lost one.
        Hero.SetHp(1, Hero.HpMax);
        game.Until(static () => UIManager.Instance.FrontPopup?.Get<UISaveMePopup>() != null, within: 60);
        UIManager.Instance.FrontPopup!.Get<UISaveMePopup>()!.Signal_OnSkipSaveMePopupRelease();
        game.GoOnUntil(static () => IsFree);
        Expect.All((step, 0, false), (Step, step.CurrentKills, Banner.Contains("Done!")));

        FellTheSidekicks();
        // Damage equal to all the hit points it has left, so one message is enough.
        Beast!.Owner.Send(Messages.OnHealthDamage, Beast.Hp);
        game.Until(static () => Banner.EndsWith("\nDone!"), within: 30);

        void FellTheSidekicks()
        {
            WorldGame.Instance.Player.Owner.Position = beast.battleTrigger.Position;
            game.GoOnUntil(static () => Mode == GameplayTypes.Fight);
            game.Wait(0.5f);
            var battle = GameplaysManager.Instance.CurrentBattleData!;
            var sidekicks = new[] { battle.minionLeft, battle.minionRight }.Where(static one => one?.IsActive == true).Select(static one => one!.Get<Character>()!).ToArray();
            // Unless a sidekick has the very id that the step counts, the zero below would prove
            // nothing.
            Assert.Contains(step.CharID, sidekicks.Select(static one => one.id));
            foreach (var one in sidekicks) one.IsDead = true;
            game.Wait(0.5f);
            Assert.Equal(0, step.CurrentKills);
        }
    }

    /// <summary>
    /// Empty while no quest step is shown, so a check on its words fails instead of throwing.
    /// </summary>
    static string Banner => WorldGame.Instance.GenericHUD is { QuestStepObj.IsActive: true } layer ? layer.QuestStepText!.text : "";
}
