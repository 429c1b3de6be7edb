using Engine;

namespace Workshop;

/// <summary>Makes the model that the game draws from its description, in levels of detail that are all whole.</summary>
static class ModelMaker
{
    // Each level may have this share of the triangles asked for, but gets more before it is wrong by more than so many cells.
    static readonly (float Share, float Cells)[] levels = [(1, 1), (0.45f, 1.6f), (0.2f, 2), (0.11f, 2)];
    // From afar a thing is seen in a coat that has this many cells from corner to corner.
    static readonly float[] coats = [48, 28, 16];
    // With fewer triangles nothing is itself any more.
    const int Fewest = 20;
    // A surface that is off by more than this share of how thick it is no longer has the same outline.
    const float NearSlack = 0.24f, FarSlack = 0.33f;
    // A loose piece is left out where it is no more than this many times as large as the rest is wrong.
    const float Speck = 4;
    // A level that covers this much more or less than the finest is another thing.
    const float Stranger = 0.3f;

    public static Model Make(Sculpt sculpt, Sculptor sculptor)
    {
        var (clay, rest) = (new Clay(sculptor.Parts), new Rest(sculptor));
        var skin = new Skin(clay, rest, new(sculptor, clay), sculpt.Cell);
        var made = new List<ModelLevel>();
        foreach (var (share, cells) in levels)
        {
            var isFinest = made.Count == 0;
            skin.Mesh.Slack = isFinest ? NearSlack : FarSlack;
            skin.Mesh.Reduce(Math.Max(Fewest, (int)(sculpt.Triangles * share)), cells * sculpt.Cell);
            // What nobody can see is not worth a triangle, even if there are some left.
            skin.Mesh.Reduce(0, sculpt.Cell / 50);
            if (!isFinest) skin.Mesh.LeaveOut(Speck * skin.Mesh.Error);
            made.Add(skin.Dress(isFinest));
        }

        // The limbs of a figure must not grow together.
        var isFigure = rest.Bones.Length > 1;
        foreach (var cell in isFigure ? [] : coats.Select(cells => clay.Extent.Size.Length() / cells).Where(cell => cell > 1.5f * sculpt.Cell))
        {
            var coat = skin.InCoat(cell);
            coat.Mesh.Slack = FarSlack;
            coat.Mesh.Reduce(Fewest, 0.5f * cell);
            // One that costs more than the thing itself is of no use.
            if (coat.Mesh.Triangles == 0 || 3 * coat.Mesh.Triangles >= made[^1].Indices.Length) continue;
            made.Add(coat.Dress(isFinest: false) with { Error = 0.6f * cell });
        }
        return new(sculpt.Name, isFigure ? new(rest.Bones) : null, [.. WorthKeeping(made, clay.Extent)]);
    }

    /// <summary>The finest, and then each that has its outline and is clearly cheaper than all that are more exact.</summary>
    static IEnumerable<ModelLevel> WorthKeeping(List<ModelLevel> made, Extent extent)
    {
        var around = new Extent(extent.Min - extent.Size * 0.1f, extent.Max + extent.Size * 0.1f);
        var (last, outline) = (made[0], new Silhouette(made[0], around));
        yield return last;
        foreach (var level in made.Skip(1).OrderBy(level => level.Error))
            if (level.Indices.Length < 0.8f * last.Indices.Length && outline.Unlike(new(level, around)) < Stranger) yield return last = level;
    }
}
