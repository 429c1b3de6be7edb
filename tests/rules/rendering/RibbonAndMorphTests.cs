/*
 * Checks two meshes that are rewritten while in use: a ribbon that reuses a fixed ring of quads,
 * and a model bent towards another shape. Ribbon points differ only in z, so Quads can show the
 * mesh as spans of z, in the order of the mesh and not of the ribbon. It flushes first, because
 * pushed points reach the mesh only then.
 */
using System.Numerics;
using Engine;
using RNX.VFX;
using Wyrmbinder;

namespace Tests;

public class RibbonAndMorphTests : GameTest
{
    static Polyline.Point At(float z, bool isFirst = false) => new(new(0, 0, z), Vector3.UnitZ, Vector3.UnitY, 2, isFirst: isFirst);

    /// <summary>From where to where each quad reaches.</summary>
    static string Quads(Polyline ribbon)
    {
        ribbon.Flush();
        return string.Join(' ', ribbon.Mesh.Vertices.Chunk(4).Select(static quad => $"{quad[0].Z}-{quad[1].Z}"));
    }

    [Fact]
    public void ARibbonGoesRoundInItsMeshAndLeavesItsGapsOpen()
    {
        // Room for 4 points makes 3 quads, all folded up at 0 while there is a single point.
        var ribbon = new Polyline("ribbon", 4, At(0));
        Assert.Equal(("0-0 0-0 0-0", 1), (Quads(ribbon), ribbon.Count));
        for (var z = 1; z <= 3; z++) ribbon.PushBack(At(z));
        // The third push wraps round to the first quad, so 2-3 stands before 0-1 and 1-2. Front is
        // now at 1, and the length runs from there to 3.
        Expect.All(("2-3 0-1 1-2", 4, 2, At(1)), (Quads(ribbon), ribbon.Count, ribbon.Length, ribbon.Front));
        ribbon.PushBack(At(8, isFirst: true));
        ribbon.PushBack(At(9));
        // Moves the newest point in place, so 8-9 becomes 8-9.5 without a new quad. The point
        // marked first folded its quad to 8-8, which leaves the gap from 3 to 8 open.
        ribbon.Back = At(9.5f);
        Assert.Equal("2-3 8-8 8-9.5", Quads(ribbon));
        Assert.Equal(0, Garbage(() =>
        {
            ribbon.PushBack(At(1));
            ribbon.Flush();
        }));
    }

    [Fact]
    public void PointsKeepTheirBeatAndTheirDistance()
    {
        var ribbon = new Polyline("ribbon", 50, At(0)) { minTimeBetweenPoints = 0.1f, minDistBetweenPoints = 0.5f };
        for (var frame = 1; frame <= 100; frame++)
        {
            Frames(1, 0.03);
            ribbon.AddPoint(At(frame));
        }
        // 100 frames of 0.03 make 3 seconds, or 30 beats of 0.1, besides the first point. Waiting
        // 4 whole frames after each point would give only about 25, so the time left over has to
        // carry into the next beat.
        Assert.InRange(ribbon.Count, 30, 31);
        // Lets the beat pass, so that the refusal below comes from the missing distance alone. A
        // point marked first is taken even on the same spot.
        Frames(10);
        Assert.False(ribbon.AddPoint(ribbon.Back));
        Assert.True(ribbon.AddPoint(ribbon.Back with { isFirst = true }));
    }

    [Fact]
    public void AMorphPairsCornersByTheTextureAndLeavesTheSharedMeshAlone()
    {
        Vector2[] uvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        var square = new LiveMesh { Vertices = [new(0, 0, 0), new(0, 0, 1), new(1, 0, 1), new(1, 0, 0)], Uvs = uvs, Triangles = [0, 1, 2, 0, 2, 3] };
        // The corners come in another order than the square's, so pairing by index would mix up
        // the heights. By texture, the square's corners find 2, 4 and 6; the fourth has no partner
        // and stays at 0.
        var sail = new LiveMesh { Vertices = [new(1, 6, 1), new(0, 2, 0), new(0, 4, 1)], Uvs = [uvs[2], uvs[0], uvs[1]], Triangles = [0, 1, 2] };
        square.RecalculateNormals();
        sail.RecalculateNormals();
        var (view, morpher) = (new ModelView(square), new MeshMorpher { morphMesh = sail });
        Scenes.Add(new SceneObject("Morph") { view, morpher });
        foreach (var (share, heights) in ((float, float[])[])[(0.5f, [1, 2, 3, 0]), (7, [2, 4, 6, 0]), (-1, [0, 0, 0, 0])])
        {
            // Shares are held within 0 and 1: 7 gives the full heights and -1 the flat square.
            morpher.SetMorph(share);
            Assert.Equal(heights, ((LiveMesh)view.Model!).Vertices.Select(static vertex => vertex.Y));
            Assert.All(square.Vertices, static vertex => Assert.Equal(0, vertex.Y));
        }
    }
}
