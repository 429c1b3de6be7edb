using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>What is heard on the way through the snow world.</summary>
public class ZoneSoundsTests
{
    [Fact]
    public void TheTitleHasItsMusicToItself()
    {
        using var game = PlayedGame.Start("Frisel", inWindow: false, withStory: false);
        game.Wait(5);
        Assert.Equal([SnowMusic.Title.Name], Loops);
    }

    [Fact]
    public void EachZoneHasItsOwnMusicAndAirAlsoAfterAFight()
    {
        UIStartPage.ChangedScene = true;
        using var game = PlayedGame.Start("Frisel", inWindow: false, withStory: false);
        game.Wait(1);
        var zones = new HashSet<Habitat>();
        foreach (var place in Teleporter.Instance.Owner.Children.ToArray()) zones.Add(Visit(place.Name));
        Assert.Equal(Scenes.FindAll<Habitat>().Count, zones.Count);
        Assert.Distinct(zones.SelectMany(zone => (string[])[zone.Audio!.Music, zone.Audio.Ambient]));
        Assert.All(zones.SelectMany(zone => zone.Audio!.AmbientSounds), name => Assert.NotNull(GameAudioManager.Instance!.GetSoundClip(name)));

        var (hub, rules, wolf) = (WorldGame.Instance, GameplaysManager.Instance, game.Find("MonsterSpawner(first)"));
        GameData.SwordLevel = 17;
        Visit("TP_WolfDenFromBaseCamp");
        hub.Player.Owner.Position = wolf.Position - wolf.Forward * 3;
        game.Until(() => rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.Equal([PlaceAir.Den.Name, SnowMusic.Battle.Name], Loops);

        var player = new Duelist(hub.PlayerChar, rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!, Skill.Good with { Answers = 1 });
        game.Until(() => { player.Play(); return UIRoot.Instance.IsActive("RewardPage"); }, within: 120);
        game.Wait(3);
        Assert.Equal([PlaceAir.Den.Name, SnowMusic.Den.Name], Loops);
        Assert.Equal(SnowMusic.Pass.Name, Visit("TP_HighPass").Audio!.Music);
        Assert.Equal(SnowMusic.Camp.Name, Visit("TP_BaseCamp").Audio!.Music);

        Habitat Visit(string place)
        {
            Teleporter.Instance.Teleport(place, 0, 0, 0);
            game.Wait(3);
            var zone = HabitatsManager.Instance.CurrentHabitat!;
            Assert.Equal([zone.Audio!.Ambient, zone.Audio.Music], Loops);
            return zone;
        }
    }

    /// <summary>The air and the music that can be heard now.</summary>
    static IEnumerable<string> Loops =>
        from source in GameAudioManager.Instance!.Owner.Components.OfType<AudioSource>()
        where source is { IsPlaying: true, Loop: true, Mute: false, Volume: > 0.1f }
        select source.Clip!.Name;
}
