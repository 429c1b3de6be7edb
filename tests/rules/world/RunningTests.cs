using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>How it is to run through the real snow world.</summary>
public class RunningTests : SnowWorldTest
{
    static readonly List<RayHit> hits = [];

    static Vector3 Head => Place + new Vector3(0, Cam.Height, 0);
    static bool IsOnGround => Hero.GetController()!.IsOnGround;

    // All else that stands between them fades.
    static void AssertViewIsFree()
    {
        var camera = Camera.Main!;
        // Where the sight of him passes the near plane.
        var (eye, way) = (camera.Owner.Position, Head - camera.Owner.Position);
        var lens = eye + way * (camera.Near / Vector3.Dot(way, camera.Owner.Forward));
        Physics.RayAll(lens, Head - lens, Vector3.Distance(lens, Head), Cam.groundLayer, hits);
        if (hits.Exists(static hit => hit.Collider.Owner.Get<ModelView>() is { IsLand: true })) Assert.Fail($"From {camera.Owner.Position} one looks into a wall; the hero is at {Place}.");
    }

    [Theory]
    [InlineData(1 / 144.0, 1 / 144.0)]
    [InlineData(1 / 60.0, 1 / 60.0)]
    [InlineData(1 / 20.0, 1 / 20.0)]
    [InlineData(0.008, 0.07)]
    public void TheRoadIsRunWithoutAJoltThereAndBack(double shortestFrame, double longestFrame)
    {
        var random = new Random(1);
        FrameTime = () => double.Lerp(shortestFrame, longestFrame, Math.Pow(random.NextDouble(), 3));
        foreach (var way in (Vector2[][])[Road, [.. Enumerable.Reverse(Road)]])
        {
            var (begun, place, eye) = (Host.Now, Place, Cam.Owner.Position);
            var (heroSpeed, eyeSpeed) = (Vector3.Zero, Vector3.Zero);
            RunAlong(way, () =>
            {
                var (heroNow, eyeNow) = ((Place - place) / Time.Delta, (Cam.Owner.Position - eye) / Time.Delta);
                // First he turns around.
                if (Host.Now - begun > 2)
                {
                    Assert.True(IsOnGround, $"He floats at {Place}.");
                    Assert.True(Flat(heroNow).Length() is > 5 and < 6.05f, $"He runs {Flat(heroNow).Length()} at {Place}.");
                    Assert.True(Vector3.Distance(heroNow, heroSpeed) < 3, $"He stumbles at {Place}.");
                    Assert.True(Vector3.Distance(eyeNow, eyeSpeed) < 15, $"The view jumps at {Place}.");
                    Assert.InRange(Camera.Main!.ToViewport(Head).Y, 0.3f, 0.7f);
                    AssertViewIsFree();
                }
                (place, eye, heroSpeed, eyeSpeed) = (Place, Cam.Owner.Position, heroNow, eyeNow);
            });
        }
    }

    [Fact]
    public void TwentyMinutesInAllDirectionsKeepHimOnTheGround()
    {
        var (random, road, seen, inTheAir) = (new Random(4), Road, new HashSet<(int, int)>(), 0f);
        Host.Input.Key(Keyboard.W).Begin();
        for (var minute = 0; minute < 20; minute++)
        {
            var start = road[minute * road.Length / 20];
            Hero.Owner.Position = Physics.Ray(Roads.Main.Course.MinBy(point => Vector2.Distance(Flat(point), start)) + 2.5f * Vector3.UnitY, -Vector3.UnitY, 5, Layers.Mask(Layers.Default, WorldCamera.GroundLayer))!.Value.Point;
            Cam.RestoreCam();
            var standsStill = 0;
            for (var turn = 0; turn < 20; turn++)
            {
                var from = Place;
                Cam.SetLook(random.Next(360), random.Next(-15, 30));
                Seconds(3, () =>
                {
                    // He may hop off a boulder.
                    inTheAir = IsOnGround ? 0 : inTheAir + Time.Delta;
                    if (inTheAir > 0.6f || Place.Y < Rimewold.At(Place.X, Place.Z).OnGround().Y - 0.5f) Assert.Fail($"He has left the ground at {Place}.");
                    AssertViewIsFree();
                });
                var isOnABridge = Rimewold.Terrain.FromWays(Place.X, Place.Z) < 0;
                Assert.True(isOnABridge || Rimewold.Terrain.FromRim(Place.X, Place.Z) > -3, $"He got out at {Place}.");
                standsStill = Vector3.Distance(from, Place) < 1 ? standsStill + 1 : 0;
                Assert.True(standsStill < 5, $"He is caught at {Place}.");
                seen.Add(((int)Place.X / 10, (int)Place.Z / 10));
            }
        }
        Assert.True(seen.Count > 50, $"He saw {seen.Count} places only.");
    }

    [Fact]
    public void AFightThatLeavesHimInTheSnowDoesNotDropHim()
    {
        var ground = Place;
        Hero.Enabled = false;
        Hero.Owner.Position -= Vector3.UnitY;
        Hero.Enabled = true;
        Seconds(1);
        Assert.Equal(ground.Y, Place.Y, 0.05f);
    }

    [Fact]
    public void AFirBehindHimFadesAndComesBack()
    {
        var fir = Scenes.FindAll<ModelView>().Where(static view => view.Model == Firs.Tall && view.Get<Collider>() != null)
            .MaxBy(static view => Rimewold.Terrain.FromRim(view.Owner.Position.X, view.Owner.Position.Z))!;
        void StandBeforeIt()
        {
            Hero.Owner.Position = Rimewold.At(fir.Owner.Position.X + 0.5f, fir.Owner.Position.Z + 3).OnGround();
            Cam.SetLook(0, 0);
            Seconds(2);
        }
        StandBeforeIt();
        Assert.Equal(0, fir.Tint.A);
        Cam.SetLook(180, 0);
        Seconds(2);
        Assert.Equal(1, fir.Tint.A);

        StandBeforeIt();
        GameplaysManager.Instance.OnChangeGameplay(GameplaysManager.GameplayTypes.Cutscene);
        Frames(1);
        Assert.Equal(1, fir.Tint.A);
    }

    [Fact]
    public void SnowAndTheBridgeAreHeard()
    {
        var heard = new HashSet<string>();
        var sources = Scenes.FindAll<AudioSource>();
        RunAlong(Road, () => heard.UnionWith(sources.Where(static s => s.IsPlaying).Select(static s => s.Clip!.Name[..^1])));
        Assert.Superset(new HashSet<string> { "footstep_snow", "footsteps_wood" }, heard);
    }

    [Fact]
    public void ARunningFrameLeavesNoGarbage()
    {
        // A reward that waits holds up the count of his steps, which is saved each second.
        AchievementsManager.Instance.AddStep("Walk", 1_000_000);
        var yaw = 0f;
        Host.Input.Key(Keyboard.W).Begin();
        Assert.Equal(0, GameTest.Garbage(() =>
        {
            Cam.SetLook(yaw += 3, 0);
            Frames(1);
        }, times: 600));
    }
}
