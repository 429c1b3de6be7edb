using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>For tests of what the story leaves behind: somebody who reads nothing, and for whom the tasks are done.</summary>
static class Haste
{
    /// <summary>Answers whatever lies over the world.</summary>
    public static void GoOnUntil(this PlayedGame game, Func<bool> isThere, float within = 90)
    {
        for (var end = game.Played + within; !isThere(); game.Wait(0.5f))
        {
            Assert.True(game.Played < end, $"He does not get on from {UIManager.Get()?.FrontPopup?.Owner.Name ?? Shown.Page}.");
            game.Press(UIManager.Get()?.FrontPopup?.Owner.Name is "QuestMenu" or "EquipmentPopup" ? Keyboard.Back : Keyboard.Enter);
        }
    }

    /// <summary>Closes the game, opens it again, and goes into the world where he has left it.</summary>
    public static void ComeBack(this PlayedGame game)
    {
        game.Frames(2);
        game.StartAgain();
        game.EnterTheWorld();
    }

    public static void EnterTheWorld(this PlayedGame game)
    {
        game.GoOnUntil(static () => Shown.IsFree);
        game.Wait(0.5f);
    }
}
