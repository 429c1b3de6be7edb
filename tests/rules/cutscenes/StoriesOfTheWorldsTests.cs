/*
 * Loads each listed world in turn and checks the cut-scenes found in it, those on inactive objects
 * included, for reported problems and for sound names that have no clip.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The cut-scenes and the moves that the game really has.</summary>
public class StoriesOfTheWorldsTests : GameTest
{
    public static TheoryData<string> Names => ["Frisel", "Arena", "ArenaFrisel", "ArenaIceGolem", "ArenaUlgrot"];

    [Theory]
    [MemberData(nameof(Names))]
    public void NothingInThemHangsOrIsSilent(string world)
    {
        Worlds.Register();
        Scenes.Load(world);
        Frames(3);
        var stories = Scenes.FindAll<Cutscene>(inactiveToo: true);
        // Without this, both checks below would pass on a world in which no cut-scene was found.
        Assert.NotEmpty(stories);
        Assert.Empty(stories.SelectMany(CutsceneCheck.ProblemsWith));
        Assert.All(stories.SelectMany(static s => s.CutsceneDatas).SelectMany(SoundsOf), static name => Assert.NotNull(GameAudioManager.Instance!.GetSoundClip(name)));
    }

    /// <summary>
    /// Absent and empty names are dropped, so only a name that is set must have a clip.
    /// </summary>
    static IEnumerable<string> SoundsOf(CutsceneData data) =>
        new[] { data.clipName, data.beastAnimData?.customSoundName, data.beastAnimData?.customSoundNameTwo }.OfType<string>().Where(static name => name != "");
}
