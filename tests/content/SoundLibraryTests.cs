/*
 * Checks the sounds that three worlds load: their names, the build and length of their tunes, and
 * how they sound when rendered. KnownIn takes the clips from the one audio player among a world's
 * senses; All has those of the snow world, Everywhere those of all three. For loudness, Heard
 * turns a tune into samples, and RangeOf and LeanOf boil these down to decibels. Two further tests
 * look at where music goes on after a round, and at the clips that fighters hold in their fields.
 */
using Content;
using Content.Frisel;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Tests;

public class SoundLibraryTests : GameTest
{
    readonly SoundName[] All = KnownIn(SnowSenses.Create());

    /// <summary>
    /// Worlds may share clips, so doubles are dropped here. The list is put together anew at each
    /// call, which is why tests ask for it once and filter the result.
    /// </summary>
    SoundName[] Everywhere => [.. All.Concat(KnownIn(Content.Kelmar.SeaSenses.Create())).Concat(KnownIn(Content.Skae.FireSenses.Create())).Distinct()];

    static SoundName[] KnownIn(IEnumerable<SceneObject> senses)
    {
        // Single throws unless exactly one of the objects carries an audio player, so a second one
        // in a world's senses breaks each test that reads its clips.
        var player = senses.Select(static o => o.Get<GameAudioManager>()).OfType<GameAudioManager>().Single();
        return [.. player.GenericAudioClips, .. player.SceneAudioClips];
    }

    [Fact]
    public void NoTwoSoundsShareAName() => Assert.Empty(All.GroupBy(c => c.Name).Where(g => g.Count() > 1).Select(g => g.Key));

    [Fact]
    public void AllThatTheRulesAskForByNameIsThere()
    {
        string[] asked =
        [
            "click", "click_pause", "open_quest_popup", "close_quest_popup", "open_equipment_popup", "close_equipment_popup", "popup_dialogue", "cash", "cash_completed",
            "potion_collect", "get_diamond", "get_xp", "level_up", "revive", "boost_equip", "achievement_popup", "victory_popup", "quest_completed", "new_quest",
            "critical_hit", "combo_health", "combo_shield", "snowball_tap", "upgrade_sword", "upgrade_shield", "upgrade_armor",
            "fire_explosion", "ice_explosion", "leech_explosion", "emblem_wall", "artifact_fragment",
            "artifact_unlock", "artifact_reveal", "artifact_piece_menu", "equip_artifact", "music_magic_chest",
            "special_1", "special_2", "special_3", "hard_strike", "ralenti", "hit_shield", "beast_swish0", "beast_swish5", "beast_landing", "goblin_knife_bounce",
            "open_chest", "treasure_big", "money_rocks", "bridge_repair", "orvin", "open_portal", "explosion_door", "ysolde_smile", "rocks_big", "rocks_small",
            "ambient_wind", "music_offgame", "music_frisel_world", "music_frisel_battle",
            .. Enumerable.Range(0, 4).Select(i => $"footsteps_wood{i}"), .. Enumerable.Range(0, 5).Select(i => $"footstep_snow{i}"),
            .. Enumerable.Range(0, 6).SelectMany(i => (string[])[$"footstep_rock{i}", $"footstep_generic{i}"]),
            .. Enumerable.Range(0, 3).Select(i => $"sword_strikes{i}"), .. Enumerable.Range(0, 3).Select(i => $"swish{i}"), .. Enumerable.Range(0, 10).Select(i => $"human_effort{i}"),
        ];
        // Goes one way: a name that is asked for and missing fails, while clips that nobody asks
        // for here are allowed. Only the snow world's clips count.
        Assert.Empty(asked.Except(All.Select(c => c.Name)));
    }

    /// <summary>Or it would begin anew in the middle of a phrase, and another way each time.</summary>
    [Fact]
    public void EachStaveEndsWithItsTune()
    {
        var tunes = Everywhere.OfType<Tune>().ToArray();
        Assert.NotEmpty(tunes);
        // Each part is measured by its longest stave. Beside one of 8 bars, staves of 4 or 2 come
        // out even, but one of 3 leaves 8 % 3 = 2, and the tune is named.
        Assert.Empty(tunes.Where(static tune => tune.Parts.Any(static part => part.Any(stave => part.Max(static other => other.Bars) % stave.Bars != 0))).Select(static tune => tune.Name));
    }

    /// <summary>Whoever strikes a hundred times a minute must not hear the same blow each time.</summary>
    [Fact]
    public void VariantsDiffer()
    {
        var kinds = new SoundKinds(Project.OfContent);
        // A family is what remains of the name without its last digit, so swish0, swish1 and
        // swish2 are variants of "swish". Families of one or two are not judged, nor are sounds
        // whose kind is SoundKinds.Others.
        var families = Everywhere.OfType<SoundEffect>().Where(sound => sound.Varies && char.IsAsciiDigit(sound.Name[^1]) && kinds.Of(sound.Name) != SoundKinds.Others)
            .GroupBy(static sound => sound.Name[..^1]).Where(static family => family.Count() > 2).ToArray();
        // Guards the filter above: if names or kinds change so that hardly a family is found, the
        // check below would pass for lack of anything to compare.
        Assert.True(families.Length > 25);
        Assert.All(families, static family => Assert.True(Contrast.Between(family.Select(static sound => sound.Finish())) > 2.3f, $"All of {family.Key} sound alike."));
    }

    /// <summary>A tune that comes round sooner is known by heart before the place is left.</summary>
    [Fact]
    public void TheMusicOfPlacesLastsNearlyAMinute()
    {
        Assert.True(MusicOfPlaces.Length > 25);
        Assert.Empty(MusicOfPlaces.Where(static tune => tune.Length < 54).Select(static tune => $"{tune.Name}: {tune.Length:F0} s"));
    }

    // That of fights is softer.
    Tune[] MusicOfPlaces => [.. Everywhere.OfType<Tune>().Where(static tune => tune is { Loops: true, Volume: > 0.5f }
        && ((string[])["frisel", "kelmar", "skae"]).Any(tune.Name.Contains) && !((string[])["title", "lullaby"]).Any(tune.Name.Contains))];

    /// <summary>It is heard longest of all, so it has quiet moments too, and belongs to both ears.</summary>
    [Fact]
    public void TheMusicOfPlacesBreathesAndLeansToNoSide() => Assert.All(MusicOfPlaces, static tune =>
    {
        var heard = Heard(tune);
        var (range, lean) = (RangeOf(heard), LeanOf(heard));
        Assert.True(range >= 5, $"{tune.Name} is always equally loud: {range:F1} dB");
        Assert.True(MathF.Abs(lean) < 1.5f, $"{tune.Name} leans to one side: {lean:F1} dB");
    });

    /// <summary>Music that is always equally loud is soon not heard any more, and leaves no room for what happens.</summary>
    [Fact]
    public void TheMusicOfFightsBreathes()
    {
        // && binds before ||, so a "battle" tune counts only below half volume, but a "combat"
        // tune at any volume.
        var music = Everywhere.OfType<Tune>().Where(static tune => tune.Name.Contains("battle") && tune.Volume < 0.5f || tune.Name.Contains("combat")).ToArray();
        // The number is exact, so whoever adds or removes music of fights has to change it here
        // too.
        Assert.Equal(8, music.Length);
        Assert.All(music, static tune =>
        {
            Assert.True(tune.Length >= 75, $"{tune.Name} comes round after {tune.Length:F0} s");
            Assert.InRange(RangeOf(Heard(tune)), 8, 14);
        });
    }

    /// <summary>
    /// Renders a sound page by page and returns all of it as one array, in which left and right
    /// samples take turns. RangeOf and LeanOf rely on that order.
    /// </summary>
    static float[] Heard(SoundName name)
    {
        var sound = Sounds.Get(name.Name)!;
        var (all, window) = (new List<float>(), new float[Sound.Window * 2]);
        for (var page = 0; page < sound.Frames / Sound.Page; page++)
        {
            sound.Read(page, window);
            // A window holds more than its page. Its first pair of samples is skipped and one page
            // of pairs is taken, so Sound.Window must exceed Sound.Page by at least one, or the
            // slice throws.
            all.AddRange(window.AsSpan(2, Sound.Page * 2));
        }
        return [.. all];
    }

    /// <summary>From its thin parts to its full ones, in dB.</summary>
    static float RangeOf(float[] music)
    {
        // Three seconds of two channels make one moment, and the last may be shorter. Sorted from
        // soft to loud, they can be read by rank below.
        float[] moments = [.. music.Chunk(3 * 2 * Sound.Rate).Select(static moment => Loudness.Of(moment)).Order()];
        // Takes ranks near both ends instead of the extremes, so one silent or one very loud
        // moment doesn't decide. Of 30 moments, a minute and a half, it is number 28 minus number
        // 3, counted from 0. Music without samples has no moment and throws.
        return moments[(int)(moments.Length * 0.95f)] - moments[moments.Length / 10];
    }

    /// <summary>How much louder it is on the left than on the right, in dB.</summary>
    static float LeanOf(float[] music)
    {
        var (left, right) = (0.0, 0.0);
        // Sums the squares, which is the energy of each side; plain sums would cancel out, as
        // samples swing around zero.
        for (var i = 0; i < music.Length; i += 2) (left, right) = (left + music[i] * music[i], right + music[i + 1] * music[i + 1]);
        // Twice the energy on the left gives +3 dB, twice on the right -3 dB. If one side is
        // silent the result is infinite, and if both are it is NaN; the limit of 1.5 dB refuses
        // each of these.
        return (float)(10 * Math.Log10(left / right));
    }

    /// <summary>
    /// Each row has the second from which the music plays and the bar for which the next round is
    /// due. A bar has four beats, so at 120 beats a minute bar 24 would begin at 24 * 4 * 60 / 120
    /// = 48 s. The music should then stand at 44 s, since it has four seconds to rise.
    /// </summary>
    [Theory]
    [InlineData(10, 24)]
    [InlineData(50, 48)]
    [InlineData(90, 48)]
    public void TheMusicOfAGreatBeastIsAtItsNextRoundWhenTheFightGoesOn(float seconds, int bar)
    {
        var (player, rising) = (new GameAudioManager { AUDIO_SOURCES = 1, SceneAudioClips = [SnowMusic.GreatBattle, SnowMusic.Battle] }, new RisingMusic { Seconds = 4 });
        Scenes.Add(new SceneObject("Duel") { player, rising });
        player.PlayMusic(SnowMusic.GreatBattle.Name, 1, seconds);
        rising.OnRoundEnds();
        Assert.Equal(bar * 4 * 60 / SnowMusic.GreatBattle.BeatsPerMinute - 4, player.CurrentMusicOffset(), 0.01f);

        // Other music is left where it is: the end of a round doesn't move it from its seventh
        // second.
        player.PlayMusic(SnowMusic.Battle.Name, 1, 7);
        rising.OnRoundEnds();
        Assert.Equal(7, player.CurrentMusicOffset(), 0.01f);
    }

    /// <summary>Fighters play their sounds by name, so the player must know each.</summary>
    [Fact]
    public void TheSoundsOfFightersAreKnown()
    {
        Component[] sets = [FightSenses.Jory(), .. SnowFighters.All.Select(static meeting => meeting.Duel.Fighter.Voice())];
        // Looks through the public fields of each set, whatever their names, and takes single
        // clips as well as arrays. Empty fields and those of other types yield nothing, so a new
        // sound field is covered without a change here.
        var used = sets.SelectMany(s => s.GetType().GetFields().Select(f => f.GetValue(s))).SelectMany(v => v as SoundName[] ?? (v is SoundName one ? [one] : []));
        Assert.Empty(used.Select(c => c.Name).Except(All.Select(c => c.Name)));
    }
}
