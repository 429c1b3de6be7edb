/*
 * Compares names of sounds with the clips that the audio manager from SeaSenses holds. One test
 * takes the names from the places of Shallows, the other from a written list; both subtract the
 * known clips and expect nothing to be left, so a failure shows the missing names.
 */
using Content.Kelmar;
using Wyrmbinder;

namespace Tests;

public class SeaSoundsTests : GameTest
{
    /// <summary>
    /// Single wants exactly one audio manager, so none or two fail the tests already at
    /// construction.
    /// </summary>
    readonly GameAudioManager player = SeaSenses.Create().Select(static o => o.Get<GameAudioManager>()).OfType<GameAudioManager>().Single();

    IEnumerable<string> Known => player.GenericAudioClips.Concat(player.SceneAudioClips).Select(static clip => clip.Name);

    [Fact]
    public void EachPlaceHasItsOwnMusicAndAir()
    {
        HabitatAudio[] places = [.. Shallows.Places.Select(static place => place.Sounds())];
        // Music and ambient clips go into one sequence, so a clip shared by two places fails, and
        // so does a place using one clip for both.
        Assert.Distinct(places.SelectMany(static place => (string[])[place.Music, place.Ambient]));
        Assert.Empty(places.SelectMany(static place => (string[])[place.Music, place.Ambient, .. place.AmbientSounds]).Except(Known));
    }

    [Fact]
    public void AllThatTheRulesOfThisWorldAskForByNameIsThere()
    {
        string[] asked =
        [
            "kelmar_totem_activated", "open_portal", "orvin", "achievement_popup", "eagle_view", "music_pirates_battle", "music_fishing", "fish_catched", "fish_lost",
            "ralenti", "hard_strike", "hit_shield", "crab_dig", "crab_tunnel", "pirate_death1", "fuse", "fuse_right", "explosion",
            .. Numbered("water_splash", 8), .. Numbered("water_hit", 3), .. Numbered("fishing_rod_random", 4), .. Numbered("footstep_sand", 6), .. Numbered("footstep_water", 6),
            .. Numbered("kelmar_hit", 2), .. Numbered("kelmar_attack", 2), .. Numbered("human_effort", 10), .. Numbered("pirate_hit", 3), .. Numbered("swish", 3), .. Numbered("sword_strikes", 1),
        ];
        Assert.Empty(asked.Except(Known));

        // Counts from zero: ("kelmar_hit", 2) gives kelmar_hit0 and kelmar_hit1.
        static IEnumerable<string> Numbered(string name, int count) => Enumerable.Range(0, count).Select(i => name + i);
    }
}
