/*
 * Checks what SceneObject.Copy takes along when it builds a second tree from a template. Battle
 * holds one member for each way of being copied: pointers into the template turn to the copy's own
 * objects, pointers elsewhere and plain classes are shared, and IOwnedData is duplicated. Settler
 * notes its position in WhenCreated, which shows that a copy is placed before it comes to life.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class CopyTests : GameTest
{
    sealed class Slice : IOwnedData
    {
        public int Health = 3;
        public SceneObject? Place;
    }

    sealed class Asset { public string Name = ""; }

    sealed class Battle : Component
    {
        public SceneObject? Inside, Outside;
        public Battle? Friend;
        public List<SceneObject> Spots = [];
        public Slice[] Slices = [];
        public Asset? Move;
        public int Gold { get; set; } = 1;
        public int Taken { get; private set; }
        /// <summary>
        /// Has no setter, so a copy can get its Health of 7 only by having its own Slice filled.
        /// </summary>
        public Slice Own { get; } = new();
        int secret;
        public int Secret { get => secret; init => secret = value; }
        /// <summary>
        /// Sets the two values whose setters are private or init; the twin must read 0 for both,
        /// while the openly settable Gold arrives as 40.
        /// </summary>
        public void Take() => (Taken, secret) = (5, 5);
    }

    [Fact]
    public void PointIntoThemselvesAndShareTheRest()
    {
        var outside = new SceneObject("Outside");
        var spot = new SceneObject("Spot", at: new(1, 2, 3));
        var battle = new Battle { Inside = spot, Outside = outside, Gold = 40, Move = new() { Name = "kick" }, Spots = { spot, outside } };
        battle.Slices = [new() { Health = 9, Place = spot }];
        battle.Own.Health = 7;
        battle.Friend = battle;
        battle.Take();
        var template = new SceneObject("Battle", active: true, tag: "Fight") { battle, spot };

        var copy = template.Copy(new(10, 0, 0), Angles.Turn(90));
        var twin = copy.Get<Battle>()!;
        Expect.All(("Battle", "Fight", true), (copy.Name, copy.Tag, copy.IsActive));
        Assert.False(battle.IsCreated);
        Assert.Same(copy.Children[0], twin.Inside);
        Assert.Same(outside, twin.Outside);
        Assert.Equal([copy.Children[0], outside], twin.Spots);
        Assert.Same(twin, twin.Friend);
        Assert.Same(battle.Move, twin.Move);
        Expect.All((40, 0, 0, 7), (twin.Gold, twin.Taken, twin.Secret, twin.Own.Health));
        Assert.NotSame(battle.Own, twin.Own);
        Assert.Equal(9, twin.Slices[0].Health);
        Assert.NotSame(battle.Slices[0], twin.Slices[0]);
        Assert.Same(copy.Children[0], twin.Slices[0].Place);
        // The turn of 90 takes the spot from (1, 2, 3) to (3, 2, -1), and the shift by (10, 0, 0)
        // then gives (13, 2, -1).
        AssertNear(new(13, 2, -1), twin.Inside!.Position);
    }

    sealed class Settler : Component
    {
        public Vector3 Home { get; private set; }
        protected internal override void WhenCreated() => Home = Owner.Position;
    }

    [Fact]
    public void AreInTheirPlaceWhenTheyComeToLife()
    {
        var parent = Scenes.Add(new SceneObject("Parent", at: new(5, 0, 0), yaw: 90));
        // Place and angle count in the world even under a moved and turned parent, and they
        // replace the template's own (7, 7, 7).
        var copy = new SceneObject("Settler", at: new(7, 7, 7)) { new Settler() }.Copy(new(1, 2, 3), Angles.Turn(30), under: parent);
        AssertNear(new(1, 2, 3), copy.Get<Settler>()!.Home);
        AssertNear(new(0, 30, 0), copy.Angle);
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"expected {expected}, got {actual}");
}
