using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

public class SwipeTests : GameTest
{
    sealed class Ear : Component
    {
        public List<SwipeDirections> Heard { get; } = [];

        void OnSwipeRequest(SwipeDirections swipe) => Heard.Add(swipe);
    }

    readonly Ear ear = new();

    public SwipeTests() => Scenes.Add(new("Player") { new PlayerInputs(), ear });

    [Theory]
    [InlineData(50, 0, SwipeDirections.Right)]
    [InlineData(-50, 10, SwipeDirections.Left)]
    [InlineData(10, 50, SwipeDirections.Up)]
    [InlineData(-5, -50, SwipeDirections.Down)]
    [InlineData(50, 17, SwipeDirections.ToUpRight)]
    [InlineData(-50, 50, SwipeDirections.ToUpLeft)]
    [InlineData(50, -50, SwipeDirections.ToDownRight)]
    [InlineData(-40, -30, SwipeDirections.ToDownLeft)]
    [InlineData(8, 0, SwipeDirections.None)]
    public void TheWayOfTheFingerNamesTheCut(float x, float y, SwipeDirections expected) => Assert.Equal(expected, DirectionOf(new(x, y)));

    [Theory]
    [InlineData(799, 32, 0)]
    [InlineData(799, 33, 1)]
    [InlineData(800, 46, 0)]
    [InlineData(800, 47, 1)]
    public void ASwipeIsLongerOnALargeScreen(int height, float length, int swipes)
    {
        Host.Size = (1280, height);
        Drag(new Vector2(length, 0));
        Assert.Equal(swipes, ear.Heard.Count);
    }

    [Fact]
    public void OneDragCanHoldSeveralSwipesButNoneTwice()
    {
        Drag(new(60, 0), new(60, 0), new(0, -60));
        Drag(new Vector2(60, 0));
        Assert.Equal([SwipeDirections.Right, SwipeDirections.Down, SwipeDirections.Right], ear.Heard);
    }

    [Fact]
    public void ABattleHearsSwipesUntilItIsOver()
    {
        var (battle, battleEar) = (new BattleData(), new Ear());
        Scenes.Add(new("Battle") { battle, battleEar });
        ear.Owner.Send(Messages.OnInitBattle, battle);
        Drag(new Vector2(60, 0));
        ear.Owner.Send(Messages.OnGameplayChanged, GameplaysManager.GameplayTypes.OpenWorld);
        Drag(new Vector2(-60, 0));
        Assert.Equal([SwipeDirections.Right], battleEar.Heard);
    }

    void Drag(params Vector2[] ways)
    {
        var (finger, at) = (Host.Input.Finger(0), new Vector2(400, 400));
        finger.Begin(at);
        Frames(1);
        // The first movement only says where it begins.
        finger.Move(at += new Vector2(0, 0.01f));
        Frames(1);
        foreach (var way in ways)
            for (var i = 0; i < 4; i++)
            {
                finger.Move(at += way / 4);
                Frames(1);
            }
        finger.End();
        Frames(2);
    }
}
