using Raylib_cs;

namespace Engine;

/// <summary>Collects what is seen from somewhere, then draws each mesh once for all its places.</summary>
static partial class DrawList
{
    /// <summary>Makes the program for a lot ready, with or without bones. None: the driver can't run it.</summary>
    public delegate ShaderProgram? Programs(Lot lot, bool hasBones);

    // A software renderer fills pixels on other threads than it sorts triangles on, but only those it has been handed. At the end
    // of each portion its threads wait for each other, so there is none for the last few triangles.
    const int TrianglesAtOnce = 5000, AtLeastLeft = 5000;
    // Enough to be filled while the figures are being prepared, which have many triangles and few pixels.
    const int BeforeFigures = 2000;

    static readonly List<Lot> lots = [];
    static readonly List<(ModelView View, Lot Lot)> figures = [];
    static readonly List<(ModelView View, Lot Lot, float Away, uint Lamps)> sheer = [];
    static int planned, unsent, left;

    /// <summary>Triangles sent to the graphics card since the frame began.</summary>
    public static int Triangles { get; set; }
    public static IReadOnlyList<(ModelView View, Lot Lot)> Figures => figures;
    public static bool IsEmpty => lots.Count + figures.Count + sheer.Count == 0;

    /// <summary>Forgets what was collected without drawing it.</summary>
    public static void Forget()
    {
        foreach (var lot in lots) lot.Clear();
        lots.Clear();
        figures.Clear();
        sheer.Clear();
    }

    /// <summary>Draws and forgets all that can't be seen through.</summary>
    public static void Draw(Programs programs)
    {
        // What is near hides much of the rest, so it goes first. Of that, the ground has the most pixels for the fewest triangles.
        lots.Sort(static (a, b) => a.Ring != b.Ring ? a.Ring.CompareTo(b.Ring) : a.Look.CompareTo(b.Look));
        (left, var done) = (planned, 0);
        for (; done < lots.Count && lots[done].IsUnderfoot; done++) Draw(programs, lots[done]);
        if (done > 0) HandOver();
        for (var enough = left - BeforeFigures; done < lots.Count && left > enough; done++) Draw(programs, lots[done]);
        if (figures.Count > 0) HandOver();
        foreach (var (view, lot) in figures) Draw(programs, view, lot);
        figures.Clear();
        for (; done < lots.Count; done++) Draw(programs, lots[done]);
        lots.Clear();
    }

    /// <summary>Draws and forgets what lets things behind it shine through, the farthest first.</summary>
    public static void DrawSheer(Programs programs)
    {
        if (sheer.Count == 0) return;
        sheer.Sort(static (a, b) => b.Away.CompareTo(a.Away));
        Rlgl.EnableColorBlend();
        foreach (var one in sheer)
        {
            if (Fades(one.View, one.Lot))
            {
                Rlgl.ColorMask(false, false, false, false);
                DrawSheer(programs, one);
                Rlgl.ColorMask(true, true, true, true);
            }
            DrawSheer(programs, one);
        }
        sheer.Clear();
    }

    static void DrawSheer(Programs programs, in (ModelView View, Lot Lot, float Away, uint Lamps) one)
    {
        if (one.View.Pose != null) Draw(programs, one.View, one.Lot);
        else
        {
            one.Lot.Add(one.View.Seen.Place, one.Away);
            one.Lot.Lamps = one.Lamps;
            Draw(programs, one.Lot);
        }
    }

    static void Draw(Programs programs, Lot lot)
    {
        if (programs(lot, false) != null) Send(lot.Mesh, lot.Places, lot.Part);
        lot.Clear();
    }

    static void Draw(Programs programs, ModelView view, Lot lot)
    {
        lot.Lamps = Lamp.Reaching(view.Seen.Pieces[0].Centre, view.Seen.Pieces[0].Radius);
        var program = programs(lot, true);
        lot.Lamps = 0;
        if (program == null) return;
        program.Set("bones", view.Seen.Bones(view));
        program.Set("tint", view.Tint);
        Send(lot.Mesh);
    }

    /// <summary>Draws a mesh in several places, or without any where its bones lead it.</summary>
    public static void Send(MeshBuffer mesh, ReadOnlySpan<Instance> places = default, (int First, int Count) part = default)
    {
        if (places.IsEmpty) mesh.Draw();
        else mesh.Draw(places, part);
        var triangles = (part.Count > 0 ? part.Count / 3 : mesh.Triangles) * Math.Max(1, places.Length);
        (Triangles, unsent, left) = (Triangles + triangles, unsent + triangles, left - triangles);
        if (unsent >= TrianglesAtOnce && left >= AtLeastLeft) HandOver();
    }

    static void HandOver()
    {
        unsent = 0;
        Gl.Flush();
    }
}
