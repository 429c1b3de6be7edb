namespace Engine;

/// <summary>All things in sight that can be drawn with one call: the same mesh, in the same way, each in its own place.</summary>
sealed class Lot(Batch batch, int level, bool shadesPixels)
{
    Instance[] places = [];
    int count;

    public Material Material => batch.Material;
    /// <summary>Shadows are looked up for each pixel, not for each corner.</summary>
    public bool ShadesPixels => shadesPixels;
    public bool IsFloor => batch.IsFloor;
    /// <summary>A bit for each lamp that reaches any of them.</summary>
    public uint Lamps { get; set; }
    public int Triangles => batch.Model.SizeOf(level).Triangles;
    public MeshBuffer Mesh => batch.Mesh(level);
    public ReadOnlySpan<Instance> Places => places.AsSpan(0, count);
    /// <summary>How far the nearest one is, so that what hides others is drawn before them.</summary>
    public float Away { get; private set; }

    public void Add(in Instance place, float away)
    {
        Away = count == 0 ? away : Math.Min(Away, away);
        if (count == places.Length) Array.Resize(ref places, Math.Max(4, count * 2));
        places[count++] = place;
    }

    public void Clear() => (count, Lamps) = (0, 0);
}
