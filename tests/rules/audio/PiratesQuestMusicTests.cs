/*
 * Checks that the pirates' music starts by itself some time after a world is loaded, but only at
 * Kelmar and only while its quest is active.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class PiratesQuestMusicTests
{
    [Theory]
    [InlineData("Kelmar", true, true)]
    [InlineData("Kelmar", false, false)]
    [InlineData("Frisel", true, false)]
    public void AtSeaItComesBackWithTheGameWhileItsQuestLasts(string world, bool isUnderWay, bool plays)
    {
        using var game = PlayedGame.Start("Yard", inWindow: false);
        var music = new PiratesQuestMusic { theQuest = new() };
        Scenes.Register(world, () => Yard.With([new("Pirates") { music.theQuest, music }]));
        Scenes.Load(world);
        game.Wait(1);
        // Added only after the load, and nothing plays yet after one second; the music must come
        // within the next 1.5.
        if (isUnderWay) QuestManager.Instance.ActiveQuests.Add(music.theQuest);
        var audio = GameAudioManager.Instance!;
        Assert.False(audio.TempMusicPlaying);

        game.Wait(1.5f);
        Assert.Equal(plays, audio.TempMusicPlaying);
        music.StopPiratesMusic();
        Assert.False(audio.TempMusicPlaying);
    }
}
