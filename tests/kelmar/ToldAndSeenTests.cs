/*
 * Opens the world at chosen quests through bookmarks and checks what the player finds there. One
 * test walks up to the first thing to gather and expects its lesson; the other looks whether a
 * figure is shown or hidden at a given quest.
 */
using Content.Kelmar;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Who and what the sea world's story speaks of is there.</summary>
public class ToldAndSeenTests
{
    static SceneObject Hero => WorldGame.Instance.Player.Owner;

    [Fact]
    public void WhoeverBeginsHereIsToldAtTheFirstCoconutThatThingsAreTouched()
    {
        using var game = new Bookmark("Kelmar", "02_GatherCoconuts", Bookmark.Camp).Open();
        game.HasLessons = true;
        // The book opens by itself, and is explained.
        game.Until(() =>
        {
            // Pressed on each pass of the wait, to get through whatever is shown until the lesson
            // of the quest menu has been watched and nothing is left open.
            game.Press(Keyboard.Enter);
            return TutorialsManager.IfAny?.HasWatched("QuestMenu_Tutorial") == true && Shown.IsFree;
        }, within: 60);
        var place = Scenes.FindFirst<TutorialTrigger>()!.Owner.Position;
        // He is set 5 units and then 2 before the trigger, with half a second at each, so that he
        // comes nearer while the game runs.
        foreach (var away in (float[])[5, 2])
        {
            Hero.Position = place - away * Hero.Forward;
            game.Wait(0.5f);
        }
        game.Until(static () => TutorialsManager.Instance.InTutorial, within: 5);
        Assert.Equal("Collectables_Tutorial", TutorialsManager.Instance.ActiveTutorialName);
        game.Press(Keyboard.F);
        game.Until(static () => !TutorialsManager.Instance.InTutorial, within: 5);
        // The one press of F has both ended the lesson and gathered the thing.
        Assert.Equal(1, Shown.Step!.ItemsCollected);
    }

    /// <summary>
    /// The rows belong together: the friend is there at quest 15 and gone at 16. At 28 Reefgrin is
    /// at home and the one before the skull is hidden, and at 29 his home is empty.
    /// </summary>
    [Theory]
    [InlineData("15_FindStickyTar", "TP_PalmCoast", "His friend", true)]
    [InlineData("16_CrossToTheIsland", "TP_PalmCoast", "His friend", false)]
    [InlineData("28_EnterTheSkull", "TP_SkullCave", "Reefgrin, at home", true)]
    [InlineData("28_EnterTheSkull", "TP_SkullCave", "Somebody before the skull", false)]
    [InlineData("29_DefeatReefgrin", "TP_SkullCave", "Reefgrin, at home", false)]
    public void SomebodyIsSeenWhereHeWillBeFoughtAndNobodyTwice(string quest, string gate, string who, bool isThere)
    {
        using var game = new Bookmark("Kelmar", quest, gate).Open();
        game.EnterTheWorld();
        game.Wait(2);
        // Inactive objects are searched too, so a hidden figure gives false, while one that does
        // not exist fails the test.
        Assert.Equal(isThere, Scenes.Find(who, inactiveToo: true)!.IsActive);
    }
}
