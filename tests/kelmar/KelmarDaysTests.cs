/*
 * Checks Kelmar's daily quests through the shared days test, and adds a check that a felled palm
 * is upright again, its nuts hidden, once new daily quests are drawn.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class KelmarDaysTests() : DaysTest("Kelmar", "Daily_Kelmar", "Kelmar in his bed")
{
    [Fact]
    public void APalmThatWasFelledStandsOnTheNextDayAgain()
    {
        using var game = Open();
        game.EnterTheWorld();
        var palm = Scenes.FindAll<CrumbleObject>(inactiveToo: true).Single();
        palm.Fall();
        game.Wait(3);
        Expect.All((true, true), (palm.Fallen, palm.Owner.Child("Nuts")!.IsActiveSelf));
        QuestManager.Instance.NewDailyQuests();
        game.Wait(1);
        // Nuts is active only while the palm lies.
        Expect.All((false, false, 0), (palm.Fallen, palm.Owner.Child("Nuts")!.IsActiveSelf, MathF.Round(palm.Owner.Child("Palm")!.LocalAngles.X)));
    }
}
