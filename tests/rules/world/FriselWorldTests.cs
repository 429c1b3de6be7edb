using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FriselWorldTests
{
    [Fact]
    public void WhoeverRunsThroughItStaysOnItsGround()
    {
        Scenes.Register("FriselWorld", FriselWorld.Build);
        using var game = PlayedGame.Start("FriselWorld", inWindow: false);
        game.Wait(0.5f);
        var (hero, eye, cam) = (game.Find("Player"), Camera.Main!.Owner, WorldGame.Instance!.Cam!);
        foreach (var trigger in Scenes.FindAll<BattleTrigger>()) trigger.Owner.SetActive(false);

        var random = new Random(4);
        var seen = new HashSet<(int, int)>();
        game.Hold(Keyboard.W, () =>
        {
            for (var turn = 0; turn < 120; turn++)
            {
                if (turn % 40 == 0) Teleporter.Instance!.Teleport(((string[])["TP_BaseCamp", "TP_BaseCampBridge", "TP_FriselBattle"])[turn / 40], 0, 0, 0);
                cam.SetLook(random.Next(360), random.Next(-10, 30));
                for (var i = 0; i < 4; i++)
                {
                    game.Wait(0.5f);
                    var (place, view) = (hero.Position, eye.Position);
                    Assert.InRange(place.Y - FriselValley.At(place.X, place.Z).Y, -0.3f, 8);
                    Assert.True(FriselValley.FromCliffs(place.X, place.Z) > -3, $"He got out at {place}.");
                    Assert.True(view.Y > FriselValley.At(view.X, view.Z).Y, $"The camera is in the ground at {view}, and the hero at {place}.");
                    seen.Add(((int)place.X / 10, (int)place.Z / 10));
                }
            }
        });
        Assert.True(seen.Count > 25, $"He saw {seen.Count} places only.");
    }

    [Fact]
    public void CliffsCloseItAllAround()
    {
        // Everything that can be reached from the camp on slopes that one can stand on, in steps of half a metre.
        var reached = new HashSet<(int X, int Z)> { (0, -134) };
        var next = new Queue<(int X, int Z)>(reached);
        while (next.TryDequeue(out var at))
        {
            Assert.True(FriselValley.FromCliffs(at.X / 2f, at.Z / 2f) > -2.7f, $"There is a way out at {at.X / 2}, {at.Z / 2}.");
            foreach (var near in ((int X, int Z)[])[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
                if (FriselValley.Steepness(near.X / 2f, near.Z / 2f) < 1.25f && reached.Add(near)) next.Enqueue(near);
        }
        foreach (var (x, z) in ((int, int)[])[(6, 20), (55, -38), (-11, 85), (-80, 5)]) Assert.Contains((x * 2, z * 2), reached);
    }
}
