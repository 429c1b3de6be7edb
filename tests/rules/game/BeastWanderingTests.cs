/*
 * Watches a beast outside a fight, where MonsterSpawner moves it. Add builds the smallest world
 * for that, with camera, hero, managers and a spawner that holds an area and a battle, and
 * switches it to the open world. One test then follows a free wolf for many frames, the other
 * pushes a locked one away and expects it back.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class BeastWanderingTests : GameTest
{
    /// <summary>
    /// Only fills the field until Add puts the real wolf here, so each test calls Add first.
    /// </summary>
    SceneObject wolf = new("none");

    void Add(bool lockBeast)
    {
        Scenes.Add(new("Main Camera", tag: "MainCamera") { new CameraManager() });
        Scenes.Add(JoryFights.Create(at: new(40, 0, 3)));
        Scenes.Add(new("GameManagers", tag: "GameManagers") { new GameManager(), new GameplaysManager() });
        wolf = HungryWolf.Fighter.Create("beast");
        wolf.Position = new(0, 0, 2);
        // Turned and stretched on purpose, so that a beast which ignored the area's yaw or scale
        // would be caught outside it.
        var area = new SceneObject("area", at: new(0, 0, 5), yaw: 30, scale: new(12, 1, 6));
        var place = new SceneObject("firstBeastPos", at: new(1, 0, 4));
        Scenes.Add(new("Spawner")
        {
            new MonsterSpawner { lockBeast = lockBeast, wanderArea = area, dontHideForDist = true }, area,
            new SceneObject("battle") { new BattleData { mainBeastGO = wolf, firstBeastPos = place }, place, wolf },
        });
        GameplaysManager.Instance.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        wolf.Broadcast(Messages.OnGameplayChanged, GameplaysManager.GameplayTypes.OpenWorld);
        // What this battle lacks to be fought is of no interest here.
        Frames(1);
        Errors.Clear();
    }

    [Fact]
    public void AFreeBeastStrollsInItsArea()
    {
        Add(lockBeast: false);
        var area = wolf.Parent!.Parent!.Child("area")!;
        var (way, rests, last) = (0f, 0, wolf.Position);
        // Of 3600 frames all count for the way and the rests, but the place is checked only from
        // frame 1200 on.
        for (var i = 0; i < 60 * 60; i++)
        {
            Frames(1);
            var step = Vector3.Distance(wolf.Position, last);
            (way, last) = (way + step, wolf.Position);
            if (step < 1e-4f) rests++;
            if (i < 1200) continue;
            // In the area's own space its edges lie at 0.5, whatever its scale. The limit of 0.51
            // thus allows 0.12 along the side of 12 and 0.06 along the side of 6.
            var inside = area.PointToLocal(wolf.Position);
            Assert.True(MathF.Abs(inside.X) < 0.51f && MathF.Abs(inside.Z) < 0.51f);
        }
        Assert.InRange(way, 8, 60);
        // Both bounds matter: fewer rests would mean that it never pauses, more that it hardly
        // walks.
        Assert.InRange(rests, 600, 3300);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ALockedBeastKeepsItsPlaceAndWatchesTheHero()
    {
        Add(lockBeast: true);
        // Far from firstBeastPos, so that standing at (1, 0, 4) three frames later proves that it
        // was put back.
        wolf.Position = new(9, 0, 9);
        Frames(3);
        Assert.Equal(new Vector3(1, 0, 4), wolf.Position);
        Assert.InRange(Angles.Apart(wolf.Forward, GameManager.Instance.playerGO.Position - wolf.Position), 0, 1);
    }
}
