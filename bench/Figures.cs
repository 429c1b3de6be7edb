/*
 * Holds the table that the program picks from, one row for each measurement. An argument selects
 * the rows whose name contains it, in any case: "amulets" finds one row, which is measured in this
 * process, while "sound" finds two. When several are found, each is started in a process of its
 * own with its full name as the argument, one after the other, in the order of the table. The
 * parent then prints the last line of the child's output that begins with that name.
 */
using Engine;

namespace Bench;

/// <summary>What the game costs, and what it may cost.</summary>
static class Figures
{
    /// <summary>
    /// No name may be contained in another: its child process would find two rows instead of one
    /// and start children itself, without end. Measure must return a single line, because the
    /// parent keeps just the line that starts with the name. Goal is text that is printed beside
    /// the result and compared with nothing, so a missed goal shows only to the reader. Building
    /// the table measures nothing, since it holds delegates; rows that need an argument wrap the
    /// call in a lambda, which also delays reading Quality.Steps until the row is run.
    /// </summary>
    public static readonly (string Name, string Goal, Func<string> Measure)[] All =
    [
        ("message to an object with 6 components, 1 handler", "100 ns, 0 bytes", SceneCosts.Message),
        ("steady frame of 1,000 objects with 3 components each", "0.5 ms, 0 bytes", SceneCosts.SteadyFrame),
        ("40 figures of 30 bones, posed and blended", "1 ms", Crowd.Cost),
        ("a clip of the hero shown for the first time", "0.5 ms", ClipCosts.First),
        ("ray into a world of 200,000 triangles", "5 µs, 0 bytes", PhysicsCosts.Ray),
        ("a hero's move over it", "20 µs, 0 bytes", PhysicsCosts.Walk),
        ("frame with 1,000 resting and 20 moving colliders", "0.2 ms, 0 bytes", PhysicsCosts.Step),
        ("500 queued rows, written and on the disk", "10 ms", SaveCosts.FiveHundredRows),
        ("page of 200 elements, a finger on it", "0.3 ms, 0 bytes", InterfaceCosts.Page),
        ("popup of 400 elements, opened and closed", "5 ms", InterfaceCosts.Popup),
        ("achievements opened for the first time", "30 ms", static () => MenuCosts.FirstOpening("AchievementsMenu")),
        ("amulets opened for the first time", "30 ms", static () => MenuCosts.FirstOpening("EquipmentPopup")),
        ("frame of the achievements, scrolling", "1 ms, 0 bytes", MenuCosts.Scrolling),
        ("cut-scene step of 40 entries that all come at once", "20 µs, 0 bytes", CutsceneCosts.Step),
        ("frame with 100 quests and 500 things to tap", "0.3 ms, 0 bytes", StoryCosts.Frame),
        ("frame of the largest fight", "0.3 ms, 0 bytes", FightCosts.Frame),
        ("60 s of a fight", "1 s", FightCosts.SixtySeconds),
        ("150 live effects in a frame", "0.3 ms, 0 bytes", EffectCosts.LiveEffects),
        ("a sound begins while 31 others play", "10 µs, 0 bytes", EffectCosts.ThirtyTwoSounds),
        ("32 sounds mixed for a frame, on the device's thread", "2 ms, 0 bytes", EffectCosts.MixOfThirtyTwo),
        ("a setting looked up", "50 ns, 0 bytes", TextCosts.Setting),
        ("a text looked up", "50 ns, 0 bytes", TextCosts.Text),
        ("all texts read", "20 ms", TextCosts.AllTexts),
        ("a saved game from its start to the world", "1 s", TextCosts.Boot),
        ("from the program's start to the title in a window", "2 s", StartCosts.ToTheTitle),
        ("from a door of the map into its world", "2 s", WorldCosts.Doors),
        ("snow world loaded", "1 s", WorldCosts.Load),
        ("frame of the snow world, running", "0.3 ms, 0 bytes", WorldCosts.Run),
        ("500 things to tap in a frame", "0.2 ms, 0 bytes", ThingCosts.FiveHundred),
        ("first scene at the lowest quality", "80 frames/s, 45,000 triangles", PictureCosts.Lowest),
        ("first scene at the highest quality", "30 frames/s, 150,000 triangles", PictureCosts.Highest),
        ("roads of the snow world at the lowest quality", "80 frames/s, 45,000 triangles", static () => RoadCosts.Lowest(Tour.Snow)),
        ("roads of the sea world at the lowest quality", "80 frames/s, 45,000 triangles", static () => RoadCosts.Lowest(Tour.Sea)),
        ("roads of the fire world at the lowest quality", "80 frames/s, 45,000 triangles", static () => RoadCosts.Lowest(Tour.Fire)),
        ("roads of the sea world at the pace of the game", "40 frames/s, 100 % of the pixels", static () => RoadCosts.Played(Tour.Sea)),
        ("first seconds of the snow world", "40 frames/s, 100 % of the pixels", static () => RoadCosts.FirstSeconds(Tour.Snow)),
        ("first seconds of the sea world", "40 frames/s, 100 % of the pixels", static () => RoadCosts.FirstSeconds(Tour.Sea)),
        ("first seconds of the fire world", "40 frames/s, 100 % of the pixels", static () => RoadCosts.FirstSeconds(Tour.Fire)),
        ("roads of the snow world at the highest quality", "30 frames/s, 150,000 triangles", static () => RoadCosts.Highest(Tour.Snow)),
        ("roads of the sea world at the highest quality", "30 frames/s, 150,000 triangles", static () => RoadCosts.Highest(Tour.Sea)),
        ("roads of the fire world at the highest quality", "30 frames/s, 150,000 triangles", static () => RoadCosts.Highest(Tour.Fire)),
        ("fights in the valley at the lowest quality", "80 frames/s", static () => RoadCosts.Fights(Quality.Steps[0])),
        ("fights in the valley at the highest quality", "30 frames/s", static () => RoadCosts.Fights(Quality.Steps[^1])),
        ("longest frame from the camp into the first fight", "50 ms", RoadCosts.LongestFrame),
        ("first scene against a bare loop", "0.8", PictureCosts.AgainstBare),
        ("memory after all worlds, twice", "350 MB", RoadCosts.Memory),
    ];
}
