using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class OrbitCameraTests : WorldTest
{
    Vector3 Head => Hero.Owner.Position + new Vector3(0, Cam.Height, 0);
    float Away => Vector3.Distance(Cam.Owner.Position, Head);
    float Yaw => Cam.Owner.Angle.Y;

    void Drag(Vector2 from, Vector2 way, int finger = 0, bool lifts = true)
    {
        Host.Input.Finger(finger).Begin(from);
        Frames(1);
        Host.Input.Finger(finger).Move(from + way);
        Frames(1);
        if (lifts) Host.Input.Finger(finger).End();
        Seconds(2);
    }

    [Fact]
    public void APostBeforeHimFadesAndOneBesideHimStays()
    {
        Walk();
        Cam.SetLook(0, 0);
        Seconds(2);
        var (eye, feet) = (Cam.Owner.Position, Hero.Owner.Position);
        var (between, atTheEye, aside) = (Post(aside: 0.2f, share: 0.5f), Post(aside: 0.7f, share: 0.85f), Post(aside: 1.6f, share: 0.5f));
        Seconds(1);
        Assert.Equal((0, 0, 1), (between.Tint.A, atTheEye.Tint.A, aside.Tint.A));

        // What he works on stays, unless it hides him.
        Cam.LookAtWork(atTheEye.Owner.Position);
        Seconds(1);
        Assert.Equal((0, 1), (between.Tint.A, atTheEye.Tint.A));
        Cam.LookAtWork(between.Owner.Position);
        Seconds(1);
        Assert.Equal((0, 0), (between.Tint.A, atTheEye.Tint.A));

        // What is seen of a post may hang below what stops him.
        ModelView Post(float aside, float share)
        {
            var view = new ModelView(Content.Skae.WarThings.Sword);
            Scenes.Add(new("Post", Vector3.Lerp(feet, eye, share) with { X = feet.X + aside, Y = feet.Y }) { new CapsuleCollider { Radius = 0.1f, Height = 2 }, new SceneObject("Model") { view } });
            return view;
        }
    }

    [Fact]
    public void WhatIsFixedToAThingThatFadesDoesNotStayInTheAir()
    {
        Walk();
        Cam.SetLook(0, 0);
        Seconds(2);
        var (middle, up) = (Vector3.Lerp(Hero.Owner.Position, Cam.Owner.Position with { Y = Hero.Owner.Position.Y }, 0.5f), new Vector3(0, 1, 0));
        Scenes.Add(new("Stone", middle)
        {
            new BoxCollider { Size = new(2.4f, 3, 0.4f), Centre = up }, new ModelView(Content.Frisel.CircleThings.SignStone),
        });
        var (inIt, besideIt) = (Bag(aside: 1), Bag(aside: 1.6f));
        Seconds(1);
        Assert.Equal((0, 1), (inIt.Tint.A, besideIt.Tint.A));

        ModelView Bag(float aside)
        {
            var view = new ModelView(Content.Frisel.JorysSatchel.Model);
            Scenes.Add(new("Bag", middle + up + new Vector3(aside, 0, 0), scale: new(0.5f)) { view });
            return view;
        }
    }

    [Fact]
    public void ABridgeStaysWhileSomebodyStandsOnIt()
    {
        Walk();
        Cam.SetLook(0, 0);
        Seconds(2);
        var bridge = new ModelView(Content.Frisel.CircleThings.SignStone);
        Scenes.Add(new("Bridge", Vector3.Lerp(Hero.Owner.Position, Cam.Owner.Position with { Y = 0 }, 0.5f), layer: WorldCamera.GroundLayer)
        {
            new BoxCollider { Size = new(2.4f, 0.4f, 2.4f) }, bridge,
        });
        var friend = Scenes.Add(new("Friend", bridge.Owner.Position + new Vector3(1, 0.2f, 0)) { new ModelView(Content.Ysolde.Figure) });
        Seconds(1);
        Assert.Equal(1, bridge.Tint.A);
        friend.Position += new Vector3(1, 0, 0);
        Seconds(1);
        Assert.Equal(0, bridge.Tint.A);
    }

    [Theory, InlineData(false, 0, 0), InlineData(true, 0, 1), InlineData(true, -3.9f, 0)]
    public void ADoorIsInTheWayWhereItsWingsAreNow(bool isOpen, float aside, float seen)
    {
        Walk();
        var door = Content.Frisel.HallDoor.Door(Content.Frisel.FriselsHall.Door, isOpen);
        (door.Position, door.Rotation) = (new(aside, 0, -1.2f), Quaternion.Identity);
        Scenes.Add(door);
        Seconds(4);
        Assert.Equal(seen, door.Need<ModelView>().Tint.A);
    }

    [Fact]
    public void WhatPassesTheLensAgainAndAgainDoesNotFlicker()
    {
        Walk();
        Seconds(2);
        var rope = new ModelView(Content.Skae.WarThings.Sword);
        var (between, aside) = (new Vector3(0, 0, -3), new Vector3(3, 0, -3));
        Scenes.Add(new("Rope", between) { rope });
        Seconds(0.5f);
        for (var i = 0; i < 10; i++)
        {
            rope.Owner.Position = i % 2 == 0 ? aside : between;
            Seconds(0.2f);
            Assert.Equal(0, rope.Tint.A);
        }
        rope.Owner.Position = aside;
        Seconds(0.5f);
        Assert.Equal(1, rope.Tint.A);
    }

    [Fact]
    public void ATreeBesideTheLensFadesWithTheFireInIt()
    {
        Walk();
        Cam.SetLook(0, 0);
        Seconds(2);
        var (tree, fire) = (new ModelView(Content.Frisel.Firs.Tall), new Particles());
        Scenes.Add(new("Tree", Cam.Owner.Position with { Y = 0 } + new Vector3(-1.8f, 0, 1.5f)) { tree, new SceneObject("Flames") { fire } });
        Seconds(1);
        Cam.Enabled = false;
        // The last picture from there is still to be drawn.
        Assert.Equal((0, 0), (tree.Tint.A, fire.Shown));
        Frames(1);
        Assert.Equal((1, 1), (tree.Tint.A, fire.Shown));
    }

    [Fact]
    public void OnTheWayToSomebodyElseItDoesNotLookThroughTheLand()
    {
        Walk();
        Seconds(2);
        Scenes.Add(new("Hill", at: new(0, 0, 20), layer: WorldCamera.GroundLayer)
        {
            new BoxCollider { Size = new(60, 10, 4) }, new ModelView(Content.Frisel.Rimewold.Landscape.Ground),
        });
        Cam.SetCameraTarget(Scenes.Add(new("Friend", at: new(0, 0, 60))));
        for (var frame = 0; frame < 90; frame++)
        {
            Frames(1);
            Assert.InRange(Camera.Main!.Near, 0, 2);
        }
    }

    [Theory]
    [InlineData(Keyboard.D, 1)]
    [InlineData(Keyboard.Right, 1)]
    [InlineData(Keyboard.A, -1)]
    [InlineData(Keyboard.Left, -1)]
    public void KeysTurnItUnlessTheInputIsLocked(Keyboard key, int side)
    {
        Walk();
        Host.Input.Key(key).Begin();
        Seconds(0.5f);
        Hub.LockInput();
        Seconds(3);
        Assert.InRange(side * MathF.IEEERemainder(Yaw, 360), 30, 70);
    }

    [Fact]
    public void ADragTurnsItAndAButtonDoesNot()
    {
        Walk();
        Drag(new(600, 400), new(100, 0));
        var yaw = Yaw;
        Assert.InRange(yaw, 10, 180);

        var button = new SceneObject("Button", layer: Layers.Interface) { new FlatCollider(), new UIButton() };
        Pages.Owner.Add(button);
        Frames(1);
        Drag(new(640, 360), new(100, 0));
        Assert.Equal(yaw, Yaw, 0.1f);
        button.Destroy();

        Hub.LockInput();
        Drag(new(600, 400), new(100, 0));
        Assert.Equal(yaw, Yaw, 0.1f);
        Hub.UnlockInput();

        Drag(new(600, 400), default, lifts: false);
        Drag(new(300, 400), new(100, 0), finger: 1);
        Assert.Equal(yaw, Yaw, 0.1f);
    }

    [Fact]
    public void BeforeAWallItComesInSoftlyAndGoesBackBehindIt()
    {
        Walk();
        Seconds(1);
        Assert.Equal(5.5f, Away, 0.05f);
        var wall = Scenes.Add(new("Wall", at: new(0, 0, -3.8f), layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(20, 10, 1) } });
        for (var (frame, before) = (0, Away); frame < 60; frame++, before = Away)
        {
            Frames(1);
            Assert.InRange(Away - before, -0.3f, 0.01f);
            Assert.Equal(0, Cam.Owner.Forward.Y, 0.05f);
        }
        Assert.InRange(Cam.Owner.Position.Z, -3.2f, -2.8f);
        wall.Destroy();
        Seconds(4);
        Assert.Equal(5.5f, Away, 0.05f);
    }

    [Fact]
    public void WithAWallRightBehindHimItStaysBehindHisShoulder()
    {
        Enter("Frisel");
        Frames(1);
        (Cam.Enabled, Hero.Enabled) = (true, true);
        Scenes.Add(new("Wall", at: new(0, 0, 1.1f), layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(20, 10, 1) } });
        Seconds(1);
        Host.Input.Key(Keyboard.D).Begin();
        for (var (frame, before) = (0, Away); frame < 170; frame++, before = Away)
        {
            Frames(1);
            Assert.InRange(Away - before, -0.3f, 0.3f);
            Assert.InRange(Cam.Owner.Forward.Y, -0.55f, 0.1f);
            Assert.True(Camera.Main!.ToViewport(Head) is { X: > 0.3f and < 0.7f, Y: > 0.3f and < 0.7f, Z: > 1.5f });
        }
        Host.Input.Key(Keyboard.D).End();
        Cam.SetLook(180, 0);
        Seconds(2);
        Assert.InRange(Away, 2.3f, 2.5f);
        Assert.Equal((0, 180), (Cam.Owner.Forward.Y, MathF.Abs(Yaw)), static (wanted, seen) => MathF.Abs(wanted.Item1 - seen.Item1) < 0.05f && MathF.Abs(wanted.Item2 - seen.Item2) < 1);
    }

    [Fact]
    public void ItRisesOverASlopeBehindHim()
    {
        Walk();
        Scenes.Add(new("Slope", at: new(0, 0, -0.5f), angles: new(30, 0, 0), layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(20, 1, 20), Centre = new(0, -0.5f, -10) } });
        Seconds(3);
        Assert.InRange(Away, 3.5f, 5.5f);
        Assert.True(Cam.Owner.Position.Y > 2.3f);
        Assert.Equal(0.5f, Camera.Main!.ToViewport(Head).Y, 0.02f);
    }

    [Theory]
    [InlineData(0, 45, 120, 45)]
    [InlineData(0, 45, -120, 315)]
    [InlineData(170, 30, 260, 200)]
    [InlineData(90, 45, 100, 100)]
    public void ItsTurnCanBeHeldInAnArc(float middle, float arc, float wanted, float reached)
    {
        Walk();
        Cam.EnableRotationLimitOnY(Vector3.Transform(Vector3.UnitZ, Angles.Turn(middle)), arc);
        Cam.SetLook(wanted, 0);
        Seconds(3);
        Assert.Equal(reached, Yaw, 0.5f);
    }

    [Fact]
    public void ItCanBeLedSomewhereAndComesBack()
    {
        Walk();
        var place = Scenes.Add(new("Lookout", at: new(30, 5, 30), yaw: 90));
        Cam.StartCamAnim(place, 2, 6, bPersist: false);
        Seconds(1.9f);
        Assert.Equal(0, Vector3.Distance(place.Position, Cam.Owner.Position), 0.1f);
        Seconds(4);
        Assert.Equal(5.5f, Away, 0.1f);

        Cam.StartCamAnim(place, 0.5f, 6, bPersist: true);
        Seconds(3);
        Assert.Equal(0, Vector3.Distance(place.Position, Cam.Owner.Position), 0.1f);
        place.DestroyNow();
        Seconds(4);
        Assert.Equal(5.5f, Away, 0.1f);
    }

    [Fact]
    public void ARestoreCanWait()
    {
        Walk();
        Cam.SetLook(150, 10);
        Seconds(2);
        Cam.Restore(2, bInstantRestore: true);
        Seconds(1.8f);
        Assert.Equal(150, Yaw, 1f);
        Seconds(0.3f);
        Assert.Equal(0, Vector3.Distance(Cam.Owner.Position, new(0, 1.6f, -5.5f)), 0.1f);
    }

    [Fact]
    public void AShakeDoesNotAddUp()
    {
        Walk();
        Seconds(2);
        var (place, forward) = (Cam.Owner.Position, Cam.Owner.Forward);
        // An upright shake goes on as the last one went, and so pushes one way only.
        foreach (var type in (CameraManager.ShakeTypes[])[CameraManager.ShakeTypes.MoreDown, CameraManager.ShakeTypes.Vertical])
            CameraManager.Instance.StartShake(type, 0.1f, 2, 0, 0, true, true);
        Seconds(1.5f);
        Assert.InRange(Vector3.Distance(forward, Cam.Owner.Forward), 0.08f, 0.13f);
        Assert.InRange(Vector3.Distance(place, Cam.Owner.Position), 0.08f, 0.13f);
        Seconds(2);
        Assert.Equal(0, Vector3.Distance(forward, Cam.Owner.Forward), 0.01f);
    }
}
