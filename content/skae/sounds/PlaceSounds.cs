using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What each place sounds like: its music and its air.</summary>
static class PlaceSounds
{
    public static HabitatAudio Road() => Of(FireMusic.AshRoad, CinderAir.AshRoad);
    public static HabitatAudio Camp() => Of(FireMusic.Camp, CinderAir.Camp);
    public static HabitatAudio Ridge() => Of(FireMusic.Ridge, CinderAir.Ridge);
    public static HabitatAudio Cave() => Of(FireMusic.Cave, CinderAir.Cave);
    public static HabitatAudio Yard() => Of(FireMusic.SiegeYard, CinderAir.SiegeYard);
    public static HabitatAudio Battlefield() => Of(FireMusic.Battlefield, CinderAir.Battlefield);
    public static HabitatAudio Fields() => Of(FireMusic.LavaFields, CinderAir.Lava);
    public static HabitatAudio Tomb() => Of(FireMusic.Mausoleum, CinderAir.Mausoleum);
    public static HabitatAudio Pits() => Of(FireMusic.Pits, CinderAir.Pits);
    public static HabitatAudio Eyrie() => Of(FireMusic.Eyrie, CinderAir.Eyrie);
    public static HabitatAudio Tube() => Of(FireMusic.Pits, CinderAir.ColdTube);

    static HabitatAudio Of(SoundName music, SoundName air) => ZoneSounds.Of(music, 0.5f, air, 0.4f);
}
