/*
 * Plays the later quests from bookmarks instead of from the start, once up to the open door and
 * once from the door to the end. Both tests restart the game and then ask the scene again, so they
 * check what is kept as well as what happens. The small properties at the top read the live scene
 * at each call and give the answer for that moment.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The snow world from the climb to the pass until Frisel sleeps, and the days after.</summary>
public class LastActsTests(ITestOutputHelper output)
{
    /// <summary>
    /// Lower bound for the gems gained at the end, with up to 10 more allowed: who had 12 must have
    /// 42 to 52.
    /// </summary>
    const int PriceOfTheDearestDoor = 30;

    static bool IsThere(string thing) => Scenes.Find(thing, inactiveToo: true) is { IsActive: true };
    /// <summary>
    /// The door counts as open when its collider is off, since that is what lets the hero through.
    /// </summary>
    static bool IsDoorOpen => !Scenes.Find("fri_door", inactiveToo: true)!.Get<BoxCollider>()!.Enabled;
    /// <summary>
    /// Either of the two effects is enough, and without a habitat manager the answer is false.
    /// </summary>
    static bool IsSnowing => HabitatsManager.IfAny is { atmosfericFx1.IsOn: true } or { atmosfericFx2.IsOn: true };
    static bool IsOver => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests();

    [Fact, Long]
    public void TheHeightsLeadToAnOpenDoorThatIsStillOpenNextTime()
    {
        // The level range of 10 to 11 further down depends on this start at level 7, so the two
        // must be changed together.
        using var game = new Bookmark("Frisel", "21_ClimbTheHighPass", "TP_BaseCamp", Level: 7, Gear: 6).Open();
        var traveller = new Traveller(game, Skill.Average);
        traveller.PlayUpTo("29_DefeatMurkjaw");
        // Reaching Murkjaw's quest must not open the door yet. It has to happen between here and
        // the next quest.
        Assert.False(IsDoorOpen);
        Assert.Contains("Murkjaw", Shown.Step!.GetStatus());
        traveller.PlayUpTo("30_EnterTheHall");
        output.WriteLine($"{traveller.Diary}");
        Assert.True(IsDoorOpen);
        Assert.InRange(GameData.PlayerLevel, 10, 11);

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree);
        Assert.True(IsDoorOpen && IsSnowing && IsThere("The circle's star"));
        Assert.True(Scenes.Find("wolf_light", inactiveToo: true)!.IsActiveSelf);
        Assert.False(Scenes.Find("HeightsRockfall", inactiveToo: true)!.IsActiveSelf);
    }

    [Fact, Long]
    public void FriselSleepsTheSnowStopsForGoodAndThePayBuysADoor()
    {
        using var game = new Bookmark("Frisel", "30_EnterTheHall", "TP_HighPass", Level: 11, Gear: 10).Open();
        // Who loses goes out to rest, and then comes back to the door.
        var traveller = new Traveller(game, Skill.Good);
        traveller.PlayUpTo("32_TakeTheRing");
        Assert.Equal("TP_FriselBattle", GameData.LastGateName);
        Assert.Equal(SnowMusic.Lullaby.Name, GameAudioManager.Instance!.GetLastMusic());

        // Who leaves now finds him asleep, and the ring where it fell.
        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree);
        Assert.True(IsThere("Frisel asleep") && IsThere("The fallen ring") && IsSnowing);
        // The habitat itself must carry the lullaby after the restart, not just the music that was
        // playing when he fell asleep.
        Assert.Equal(SnowMusic.Lullaby.Name, Scenes.Find(FriselsHall.Place.Name, inactiveToo: true)!.Get<Habitat>()!.Audio!.Music);

        // Read before the reward page, so that the difference later holds the whole pay.
        var gems = GameData.Gems;
        traveller.PlayUntil(static () => Shown.Page == "FinalRewardPage");
        // The page, the popup and the free screen are awaited one after the other, which also
        // fixes their order.
        traveller.PlayUntil(static () => UIRoot.Instance.IsActive("CongratulationsPopup"));
        traveller.PlayUntil(static () => IsOver);
        output.WriteLine($"{traveller.Diary}");
        Assert.InRange(GameData.Gems - gems, PriceOfTheDearestDoor, PriceOfTheDearestDoor + 10);
        Assert.Equal(("0_BaseCamp", false), (HabitatsManager.Instance.CurrentHabitat?.Owner.Name, IsSnowing));

        game.StartAgain();
        traveller.PlayUntil(static () => IsOver);
        // After the end the sleeper stays, while the snow and the ring are gone. Before it, all
        // three were there.
        Assert.True(IsDoorOpen && IsThere("Frisel asleep") && !IsSnowing && !IsThere("The fallen ring"));
        Assert.Equal(3, QuestManager.Instance.ActiveQuests.Count);
    }
}
