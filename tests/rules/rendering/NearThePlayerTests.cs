/*
 * Plays one game in which a villager, a meadow and a windy pass lie 30 away from the hero, and
 * moves him there and back. What is near him must come on and what he leaves must go off, each at
 * its own pace, so the waits and their order are part of the check.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class NearThePlayerTests
{
    [Fact]
    public void FiguresGroupsAndGustsComeAndGoWithHim()
    {
        SceneObject figure = new("Figure"), critter = new("Critter"), gust = new("Gust", active: false) { new Particles { Burst = 5 } };
        Scenes.Register("Near", () => Content.Yard.With(
        [
            new("Villager", at: new(0, 0, 30)) { new NPC_Culler { gfxMdl = figure, visibleDistance = 20 }, figure },
            new("Meadow", at: new(0, 0, 30)) { new CulledObject { VisibleDistance = 20 }, critter },
            new("Pass", at: new(0, 0, 30), layer: Layers.Volumes)
            {
                new BoxCollider { Size = new(8), IsTrigger = true }, new SnowWind { windFX = gust.Get<Particles>()! }, gust,
            },
        ]));
        using var game = PlayedGame.Start("Near", inWindow: false);
        game.Wait(1);
        // The figure goes off within the first second, while the critter is still on and takes
        // until some time before 4.2.
        Assert.True(!figure.IsActive && critter.IsActive);
        game.Wait(3.2f);
        Assert.False(critter.IsActive || gust.IsActive);

        var player = WorldGame.Instance.PlayerTransform;
        player.Position = new(0, 0, 30);
        game.Wait(0.3f);
        Assert.True(figure.IsActive && critter.IsActive && gust.IsActive);
        // Whoever else comes through takes no wind along.
        var wolf = Scenes.Add(new SceneObject("Wolf", at: new(2, 0, 30)) { new Mover() });
        // The wolf needs this time inside the volume, so that its jump to x = 20 counts as leaving
        // it.
        game.Wait(0.2f);
        wolf.Position = new(20, 0, 30);
        game.Wait(0.2f);
        Assert.True(gust.IsActive);
        game.Wait(15);
        // The first burst has died out. Particles must then return though nobody entered again, so
        // the gust repeats while the hero stays.
        Assert.Equal(0, gust.Get<Particles>()!.Count);
        game.Until(() => gust.Get<Particles>()!.Count > 0, within: 16);
        player.Position = default;
        game.Wait(0.3f);
        Assert.False(gust.IsActive);
    }
}
