using Raylib_cs;

namespace Engine;

/// <summary>Collects what is seen from somewhere, then draws each mesh once for all its places.</summary>
static class DrawList
{
    /// <summary>Makes the program for a lot ready, with or without bones. None: the driver can't run it.</summary>
    public delegate ShaderProgram? Programs(Lot lot, bool hasBones);

    // Everybody looks at the figures, so they have to be more exact than the rest.
    const float FigureShare = 0.4f;
    // The corners of anything smaller lie close enough together to catch a shadow.
    const float WideRadius = 7;
    // A thing is gone where it is no larger than a surface may be off, and grows to its size until it is this much larger.
    const float Whole = 1.6f;
    // A software renderer fills pixels on other threads than it sorts triangles on, but only those it has been handed.
    const int TrianglesAtOnce = 3000;

    static readonly List<Lot> lots = [];
    static readonly List<(ModelView View, Lot Lot)> figures = [];
    static readonly List<(ModelView View, Lot Lot, float Away)> sheer = [];
    static int unsent;

    /// <summary>Triangles sent to the graphics card since the frame began.</summary>
    public static int Triangles { get; set; }
    public static IReadOnlyList<(ModelView View, Lot Lot)> Figures => figures;
    public static bool IsEmpty => lots.Count + figures.Count + sheer.Count == 0;

    /// <summary>What a camera sees.</summary>
    public static void Collect(in Sight sight, uint layers)
    {
        foreach (var view in ModelView.All)
            if (view.Owner.IsIn(layers)) Collect(sight, view, isShadow: false);
    }

    /// <summary>What casts a shadow: either all that moves, or all that stands still.</summary>
    public static void CollectShadows(in Sight sight, uint layers, bool ofMoving)
    {
        foreach (var view in ModelView.All)
            if (view.Seen.Moves == ofMoving && view.CastsShadow && view.Owner.IsIn(layers)) Collect(sight, view, isShadow: true);
    }

    static void Collect(in Sight sight, ModelView view, bool isShadow)
    {
        if (!isShadow && view.Tint.A <= 0) return;
        var isFigure = view.Pose != null;
        foreach (ref readonly var piece in view.Seen.Pieces.AsSpan())
        {
            if (!sight.Sees(piece.Centre, piece.Radius)) continue;
            var away = sight.Distance(piece.Centre);
            // A large piece may come much closer than its middle.
            var error = sight.ErrorAt(isFigure ? away : away - piece.Radius) * (isFigure && !isShadow ? FigureShare : 1);
            if (piece.Radius <= error) continue;
            var shadesPixels = !isShadow && (Quality.Current.LightsPixels || piece.Radius > WideRadius) && Shadows.FallOn(piece.Centre, piece.Radius);
            var lot = piece.Batch.LotFor(error / piece.Size, shadesPixels);
            if (!isShadow && view.Tint.A < 1) sheer.Add((view, lot, away));
            else if (isFigure) figures.Add((view, lot));
            else
            {
                if (lot.Places.IsEmpty) lots.Add(lot);
                lot.Add(piece.Radius >= error * Whole ? view.Seen.Place : view.Seen.Place.Shrunk((piece.Radius / error - 1) / (Whole - 1)), away);
            }
        }
    }

    /// <summary>Draws and forgets all that can't be seen through.</summary>
    public static void Draw(Programs programs)
    {
        // What is near hides much of the rest, so it goes first, and figures before all.
        foreach (var (view, lot) in figures) Draw(programs, view, lot);
        figures.Clear();
        lots.Sort(static (a, b) => a.Away.CompareTo(b.Away));
        foreach (var lot in lots) Draw(programs, lot);
        lots.Clear();
    }

    /// <summary>Draws and forgets what lets things behind it shine through, the farthest first.</summary>
    public static void DrawSheer(Programs programs)
    {
        if (sheer.Count == 0) return;
        sheer.Sort(static (a, b) => b.Away.CompareTo(a.Away));
        Rlgl.EnableColorBlend();
        foreach (var (view, lot, away) in sheer)
        {
            if (view.Pose != null) Draw(programs, view, lot);
            else
            {
                lot.Add(view.Seen.Place, away);
                Draw(programs, lot);
            }
        }
        sheer.Clear();
    }

    static void Draw(Programs programs, Lot lot)
    {
        if (programs(lot, false) != null) Send(lot.Mesh, lot.Places);
        lot.Clear();
    }

    static void Draw(Programs programs, ModelView view, Lot lot)
    {
        if (programs(lot, true) is not { } program) return;
        program.Set("bones", view.Seen.Bones(view));
        program.Set("tint", view.Tint);
        Send(lot.Mesh);
    }

    /// <summary>Draws a mesh in several places, or without any where its bones lead it.</summary>
    public static void Send(MeshBuffer mesh, ReadOnlySpan<Instance> places = default)
    {
        if (places.IsEmpty) mesh.Draw();
        else mesh.Draw(places);
        var triangles = mesh.Triangles * Math.Max(1, places.Length);
        Triangles += triangles;
        if ((unsent += triangles) < TrianglesAtOnce) return;
        unsent = 0;
        Gl.Flush();
    }
}
