/*
 * Pairs each place with its music and its air, both with a volume, and mostly with a few sounds
 * that are strewn in. The methods are independent of each other and pass their choice to the
 * imported Of, which makes the HabitatAudio.
 */
using Wyrmbinder;
using static Content.CreatureSounds;
using static Content.Kelmar.WaterSounds;
using static Content.ZoneSounds;

namespace Content.Kelmar;

/// <summary>What each place sounds like: its music, its air, and what is heard now and then.</summary>
public static class PlaceSounds
{
    public static HabitatAudio Wreck() => Of(SeaMusic.Wreck, 0.5f, ShoreAir.Wreck, 0.45f, every: 9, Seagull, Splashes[2]);
    public static HabitatAudio Camp() => Of(SeaMusic.Camp, 0.6f, ShoreAir.Camp, 0.45f, every: 14, Seagull);
    public static HabitatAudio Palms() => Of(SeaMusic.Coast, 0.5f, ShoreAir.Coast, 0.45f, every: 9, Seagull);
    public static HabitatAudio Snapjaw() => Of(SeaMusic.Sight, 0.5f, ShoreAir.Sight, 0.4f, every: 12, Seagull, Eagle);
    public static HabitatAudio Flats() => Of(SeaMusic.Flats, 0.5f, ShoreAir.Flats, 0.4f, every: 9, CreatureSounds.Crab, Splashes[5]);
    /// <summary>
    /// Without an interval and sounds, music and air are left to themselves, as in the Grotto.
    /// </summary>
    public static HabitatAudio Valley() => Of(SeaMusic.Valley, 0.55f, ShoreAir.Valley, 0.4f);
    public static HabitatAudio Cove() => Of(SeaMusic.Cove, 0.5f, ShoreAir.Cove, 0.45f, every: 18, Seagull);
    public static HabitatAudio Totem() => Of(SeaMusic.Pirates, 0.5f, ShoreAir.Totem, 0.35f, every: 14, ThingSounds.Wood);
    /// <summary>
    /// The highest splash used here: Splashes must hold at least eight.
    /// </summary>
    public static HabitatAudio Skull() => Of(SeaMusic.Skull, 0.5f, ShoreAir.Skull, 0.4f, every: 12, ThingSounds.Metal, Splashes[7]);
    public static HabitatAudio Grotto() => Of(SeaMusic.Hidden, 0.5f, ShoreAir.Hidden, 0.4f);
    public static HabitatAudio Island() => Of(SeaMusic.Island, 0.5f, ShoreAir.Island, 0.4f, every: 12, Seagull);
    /// <summary>
    /// Out here the air is as loud as the music; in the other places it stays below.
    /// </summary>
    public static HabitatAudio Ocean() => Of(SeaMusic.OpenSea, 0.5f, ShoreAir.OpenSea, 0.5f, every: 9, Splashes[0], Splashes[3]);
}
