/*
 * Plays the whole entrance as its stage builds it, from the beast deep in the snow to the
 * hand-over to the fight, and takes samples after 30, 150 and 550 frames.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class EntranceTests : GameTest
{
    [Fact]
    public void TheBeastComesOutOfTheSnowAndTheFightBegins()
    {
        Scenes.Register("Entrance", EntranceStage.Build);
        Scenes.Load("Entrance");
        Frames(30);
        var beast = Scenes.Find("Frisel")!;
        var camera = Camera.Main!.Owner;
        Assert.True(beast.Position.Y < -4);
        Frames(120);
        Assert.True(beast.Position.Y > -1);
        Frames(400);
        Assert.Equal(GameplaysManager.GameplayTypes.Fight, GameplaysManager.Instance!.CurrentGameplayType);
        var hero = Scenes.FindTagged("Player")!;
        // Seen from the camera, the beast must lie farther ahead than the hero.
        Assert.True(camera.PointToLocal(beast.Position).Z > camera.PointToLocal(hero.Position).Z, "the camera is behind the hero");
        Assert.Empty(Errors);
    }
}
