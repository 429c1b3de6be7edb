/*
 * Checks which flat rectangles FlatCollider.At finds under a point, and in which order. Under
 * hands At an array to fill, keeps as many entries as At returns and joins their owners' names, so
 * an expected order reads as one string. No frame is run between a change and a query.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class FlatColliderTests : GameTest
{
    static SceneObject Button(string name, float x = 0, float y = 0, float z = 0, int layer = 5) =>
        new(name, at: new(x, y, z), layer: layer) { new FlatCollider { Size = new(2, 1) } };

    static string Under(float x, float y, uint mask = 1 << 5, int room = 16)
    {
        var found = new FlatCollider[room];
        return string.Join(" ", found[..FlatCollider.At(new(x, y), mask, found)].Select(f => f.Owner.Name));
    }

    [Fact]
    public void AreFoundTheNearestFirstThenTheLaterInTheScene()
    {
        var page = new SceneObject("Page", at: new(10, 0, 1))
        {
            Button("a"), new SceneObject("Group") { Button("b"), Button("near", z: -0.5f) }, Button("c"), Button("far", z: 1), Button("world", layer: 0),
        };
        Scenes.Add(Button("later", 10, 0, 1));
        Scenes.Add(page);
        page.Child("a")!.Add(Button("inner"));
        // Page stands at z = 1, which puts near at 0.5 and far at 2. The rest tie at 1 and come in
        // reverse scene order: inner is a child of a and so precedes it, and later, added before
        // the page, ends the tie.
        Assert.Equal("near c b inner a later far", Under(10.9f, 0.4f));
        Assert.Equal("near c b", Under(10.9f, 0.4f, room: 3));
        Assert.Equal("world", Under(10, 0, 1));
        Assert.Equal("", Under(11.1f, 0));
        Assert.Equal("", Under(10, 0.6f));
    }

    [Fact]
    public void FollowTheirObjectsAtOnce()
    {
        var button = Scenes.Add(Button("a"));
        var area = button.Get<FlatCollider>()!;
        button.LocalRotation = Angles.Rotation(0, 0, 90);
        // Turned by 90 degrees, the 2 by 1 area reaches 0.5 sideways and 1 upwards.
        Assert.Equal(("", "a"), (Under(0.9f, 0), Under(0, 0.9f)));
        button.LocalScale = new(-3, 1, 1);
        Assert.Equal("a", Under(0, 2.9f));
        button.Position = new(50, 0, 9);
        Assert.Equal(("", "a"), (Under(0, 0.9f), Under(50, 0)));
        area.Centre = new(0, 2);
        // The centre turns with the object: (0, 2) becomes (-2, 0), so the area now lies around x
        // = 48.
        Assert.Equal(("", "a"), (Under(50, 0), Under(48, 0)));
        button.LocalScale = default;
        Assert.Equal("", Under(50, 0));
        button.LocalScale = Vector3.One;
        area.Enabled = false;
        Assert.Equal("", Under(48, 0));
        area.Enabled = true;
        button.SetActive(false);
        Assert.Equal("", Under(48, 0));
    }
}
