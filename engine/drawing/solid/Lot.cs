namespace Engine;

/// <summary>
/// All things in sight that can be drawn with one call: the same mesh, in the same way, each in its own place. Of a ground it
/// may be one <see cref="Plot"/>.
/// </summary>
sealed class Lot(Batch batch, int level, Shade shade, int plot)
{
    Instance[] places = [];
    int count;

    public Material Material => batch.Material;
    /// <summary>What is looked up for each pixel, not for each corner.</summary>
    public Shade Shade => shade;
    public bool IsFloor => batch.IsFloor;
    /// <summary>A bit for each lamp that reaches any of them.</summary>
    public uint Lamps { get; set; }
    public int Triangles => plot < 0 ? batch.Model.SizeOf(level).Triangles : Part.Count / 3;
    public MeshBuffer Mesh => batch.Mesh(level);
    /// <summary>The indices of its mesh that are drawn; all, if there are none.</summary>
    public (int First, int Count) Part => plot < 0 ? default : (Mesh.Plots[plot].First, Mesh.Plots[plot].Count);
    public ReadOnlySpan<Instance> Places => places.AsSpan(0, count);
    /// <summary>It is a part of the ground close to the eye, which nothing hides but what stands on it.</summary>
    public bool IsUnderfoot { get; set; }
    /// <summary>How far the nearest one is, so that what hides others is drawn before them.</summary>
    public float Away { get; private set; }
    /// <summary>The same for all that are about as far away. The nearer they are, the more it matters who hides whom.</summary>
    public int Ring => IsUnderfoot ? -1 : (int)(2 * MathF.Sqrt(Away));
    /// <summary>The same for those that are drawn in the same way: after each other they cost less.</summary>
    public int Look { get; } = batch.Material.Number * 8 + (int)shade;

    public void Add(in Instance place, float away)
    {
        Away = count == 0 ? away : Math.Min(Away, away);
        if (count == places.Length) Array.Resize(ref places, Math.Max(4, count * 2));
        places[count++] = place;
    }

    public void Clear() => (count, Lamps, IsUnderfoot) = (0, 0, false);
}
