using Engine;

namespace Tests;

/// <summary>Somebody without a mouse is no worse off: each world begins as well for him.</summary>
public class KeysAloneJourneyTests
{
    [Theory, Long]
    [InlineData("Frisel")]
    [InlineData("Kelmar")]
    [InlineData("Skae")]
    public void KeysAreEnoughForTheFirstTenMinutes(string world)
    {
        using var game = PlayedGame.Start(world == "Frisel" ? Content.Worlds.First : world, inWindow: false);
        game.HasLessons = true;
        Chance.Seed(1);
        var traveller = new Traveller(game, Skill.Good) { World = world, UsesKeys = true };
        traveller.PlayUntil(() => traveller.Diary.Minutes > 10);
        Terminal.Say($"{traveller.Diary}");
        Assert.InRange(traveller.Diary.Entries.Count, 4, 20);
    }
}
