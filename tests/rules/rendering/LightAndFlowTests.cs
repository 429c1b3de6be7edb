/*
 * Checks lights that change places or fade, and textures that scroll. Messages make LightsManager
 * swap the world's sun for the beast's, and FadeLight runs on the game's clock, which a test can
 * pause. Scrolling is checked as a plain calculation, for a manager's list of materials, and for a
 * single model. Materials can be shared, so these tests also look at those that must not move.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class LightAndFlowTests : GameTest
{
    static Material Water() => new("water", new("water"));

    [Fact]
    public void TheBeastsLightTakesThePlaceOfTheWorldsOnlyIfThereIsOne()
    {
        var (world, beast) = (new Sun(), new Sun());
        var lights = new LightsManager { envLight = world };
        Scenes.Add(new("Lights") { lights, new SceneObject("World") { world }, new SceneObject("Beast", active: false) { beast } });
        // No beast light is set yet, so the world's has to stay on or the scene would have none.
        lights.Owner.Send(Messages.OnActivateBeastLight, new Vector3(30, 10, 0));
        Assert.True(world.IsOn);
        lights.beastLight = beast;
        lights.Owner.Send(Messages.OnActivateBeastLight, new Vector3(40, 80, 0));
        // The first two numbers of the message become the light's rotation.
        Assert.True(beast.IsOn && !world.IsOn && Angles.Apart(beast.Owner.Rotation, Angles.Rotation(40, 80)) < 0.1f);
        lights.Owner.Send(Messages.OnDeactivateBeastLight);
        Assert.True(world.IsOn && !beast.IsOn);
    }

    [Fact]
    public void AFlashFadesByTheGamesClockAndBeginsAgainWhenSwitchedOn()
    {
        var (lamp, clock) = (new Lamp(), TimeManager.Instance.MasterSource!);
        var flash = Scenes.Add(new("Flash") { lamp, new FadeLight { StartIntensity = 4, Duration = 1 } });
        Frames(30);
        // Half of the duration has passed, so 4 has sunk to 2. The 30 paused frames must not
        // count, or the lamp would be out already.
        clock.Pause();
        Frames(30);
        Assert.Equal(2, lamp.Strength, 0.2f);
        clock.Resume();
        Frames(60);
        Assert.Equal(0, lamp.Strength);
        // No frame runs between switching on and reading, so the strength has to be set by the
        // switching itself.
        flash.SetActive(false);
        flash.SetActive(true);
        Assert.Equal(4, lamp.Strength);
    }

    /// <summary>
    /// Time 1.2 at 0.5 a step is 2.4 steps. Smooth, that gives 0.1 * 2.4 = 0.24, and -0.2 * 2.4 =
    /// -0.48, which wraps to 0.52. Otherwise only the 2 whole steps count: 0.2, and -0.4 wrapped to
    /// 0.6. A mirrored x scale holds x at 0 and leaves y alone.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 1.2f, 0.24f, 0.52f)]
    [InlineData(false, 1, 1.2f, 0.2f, 0.6f)]
    [InlineData(true, -1, 1.2f, 0, 0.52f)]
    public void AnOffsetFollowsFromTheTimeAndStaysWithinTheTexture(bool smooth, float scaleX, float time, float x, float y)
    {
        var water = Water();
        water.TextureScale = new(scaleX, 1);
        Assert.True(Vector2.Distance(new(x, y), new TexShiftDesc(water, 0.5f, new(0.1f, -0.2f), smooth).OffsetAt(time)) < 1e-4f);
    }

    [Fact]
    public void OnlyListedMaterialsFlowAndTheyAreLeftAsTheyWereFound()
    {
        var (river, foam, stranger) = (Water(), Water(), Water());
        var manager = new TexShiftManager { texShiftDescs = { new(river) } };
        Scenes.Add(new("Flow") { manager });
        manager.AddMaterial(foam, 1, Vector2.UnitX, true);
        // Adding a listed material again replaces its entry: foam then moves along y only.
        manager.AddMaterial(foam, 1, Vector2.UnitY, true);
        // Changing a material that was never added does not add it.
        manager.ChangeMaterial(stranger, 1, Vector2.One, true);
        Frames(20);
        Assert.True(river.TextureOffset is { X: > 0, Y: 0 } && foam.TextureOffset is { X: 0, Y: > 0 } && stranger.TextureOffset == default);
        manager.RemoveMaterial(foam);
        Frames(1);
        Assert.Equal(default, foam.TextureOffset);
        // The material outlives the manager, so its offset has to be put back as the manager goes.
        manager.Owner.DestroyNow();
        Assert.Equal(default, river.TextureOffset);
    }

    [Fact]
    public void OneModelScrollsAloneAndKeepsItsOldWayBesideANewOne()
    {
        var (shared, scroll) = (Water(), new UVOffsetAnimation { ScrollSpeed = 3 });
        var view = Scenes.Add(new("Fall") { new ModelView { SharedMaterial = shared }, scroll }).Get<ModelView>()!;
        Frames(60);
        scroll.ScrollDirection = UVOffsetAnimation.UVDirection.Left;
        Frames(60);
        // The first second moves y by 3. After the turn x goes to -3 while y runs on to 6, so a
        // new direction joins the old one and does not replace it.
        Assert.True(Vector2.Distance(new(-3, 6), view.Material.TextureOffset) < 0.2f, $"{view.Material.TextureOffset}");
        Assert.Equal(default, shared.TextureOffset);
    }
}
