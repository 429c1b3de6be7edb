/*
 * Pairs each place's music and air loop, each with its own volume, with the sounds heard now and
 * then, and hands them to Of. The every value sets how often those come, from 7 at the lake to 18
 * at the pass and the circle.
 */
using Wyrmbinder;
using static Content.ZoneSounds;

namespace Content.Frisel;

/// <summary>What each place sounds like: its music, its air, and what is heard now and then.</summary>
public static class PlaceSounds
{
    public static HabitatAudio Trail() => Of(SnowMusic.Trail, 0.5f, PlaceAir.Trail, 0.4f, every: 16, SnowAir.Avalanche, SnowAir.Trunk);
    public static HabitatAudio Camp() => Of(SnowMusic.Camp, 0.7f, SnowAir.Camp, 0.6f, every: 9, SnowAir.Logs);
    /// <summary>
    /// Howls is a whole array, so both wolves can be heard here.
    /// </summary>
    public static HabitatAudio Den() => Of(SnowMusic.Den, 0.5f, PlaceAir.Den, 0.35f, every: 12, PlaceAir.Howls);
    public static HabitatAudio Wood() => Of(SnowMusic.Wood, 0.5f, SnowAir.Valley, 0.35f, every: 9, SnowAir.Trunk, PlaceAir.Owl);
    public static HabitatAudio Bell() => Of(SnowMusic.Bell, 0.5f, PlaceAir.Ledge, 0.35f, every: 16, SnowAir.Trunk);
    public static HabitatAudio River() => Of(SnowMusic.World, 0.5f, PlaceAir.River, 0.35f, every: 12, SnowAir.Ice);
    public static HabitatAudio Goblins() => Of(SnowMusic.Goblins, 0.5f, PlaceAir.Goblins, 0.4f, every: 9, SnowAir.Logs);
    /// <summary>
    /// Only the deepest of the three groans, pitched at 0.78.
    /// </summary>
    public static HabitatAudio Pass() => Of(SnowMusic.Pass, 0.56f, SnowAir.Pass, 0.5f, every: 18, SnowAir.Avalanche, SnowAir.Ice[1]);
    public static HabitatAudio Lake() => Of(SnowMusic.Lake, 0.5f, PlaceAir.Lake, 0.3f, every: 7, SnowAir.Ice);
    public static HabitatAudio Circle() => Of(SnowMusic.Circle, 0.5f, PlaceAir.Circle, 0.35f, every: 18, PlaceAir.Owl, PlaceAir.Howls[0]);
    /// <summary>
    /// The larger wolf, at 330 against the 520 of the one heard at the circle.
    /// </summary>
    public static HabitatAudio Hollow() => Of(SnowMusic.Hollow, 0.5f, PlaceAir.Hollow, 0.45f, every: 11, PlaceAir.Howls[1], SnowAir.Trunk);
    public static HabitatAudio Hall() => Of(SnowMusic.Hall, 0.55f, PlaceAir.Hall, 0.4f, every: 14, SnowAir.Ice);
}
