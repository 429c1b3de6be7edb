using Raylib_cs;

namespace Engine;

/// <summary>Collects what is seen from somewhere, then draws each mesh once for all its places.</summary>
static class DrawList
{
    /// <summary>Makes the program for a lot ready, with or without bones. None: the driver can't run it.</summary>
    public delegate ShaderProgram? Programs(Lot lot, bool hasBones);

    // Everybody looks at the figures, so they have to be more exact than the rest.
    const float FigureShare = 0.55f;
    // Nearer than this, the corners of anything but a small thing lie too far apart to catch a shadow.
    const float Near = 9, Small = 0.7f;
    // Closer to its edge than this, a leaf would fill the picture.
    const float BeforeTheEye = 1.4f;
    // A thing that is no longer left out grows to its size until it seems this much larger.
    const float Whole = 1.3f;
    // Rock that is higher than twice this is a landmark, and seen from farther.
    const float Towering = 8;
    // Ground that rises higher than this above the eye mostly lies behind cliffs, and so waits as if it were so much farther.
    const float Slope = 8, BehindCliffs = 20;
    // A software renderer fills pixels on other threads than it sorts triangles on, but only those it has been handed.
    const int TrianglesAtOnce = 3000;

    static readonly List<Lot> lots = [];
    static readonly List<(ModelView View, Lot Lot)> figures = [];
    static readonly List<(ModelView View, Lot Lot, float Away, uint Lamps)> sheer = [];
    static int unsent;

    /// <summary>Triangles sent to the graphics card since the frame began.</summary>
    public static int Triangles { get; set; }
    /// <summary>The triangles of what has been collected.</summary>
    public static int Planned { get; private set; }
    public static IReadOnlyList<(ModelView View, Lot Lot)> Figures => figures;
    public static bool IsEmpty => lots.Count + figures.Count + sheer.Count == 0;

    /// <summary>What a camera sees.</summary>
    public static void Collect(in Sight sight, uint layers)
    {
        Planned = 0;
        Lamp.Choose(sight);
        foreach (var view in ModelView.All)
            if (view.Owner.IsIn(layers) && view.Tint.A > 0) Collect(sight, view, isShadow: false);
    }

    /// <summary>What casts a shadow: either all that moves, or all that stands still.</summary>
    public static void CollectShadows(in Sight sight, uint layers, bool ofMoving)
    {
        Planned = 0;
        foreach (var view in ofMoving ? ModelView.Moving : ModelView.All)
            if (view.Seen.Moves == ofMoving && view.CastsShadow && view.Owner.IsIn(layers)) Collect(sight, view, isShadow: true);
    }

    static void Collect(in Sight sight, ModelView view, bool isShadow)
    {
        var isFigure = view.Pose != null;
        foreach (ref readonly var piece in view.Seen.Pieces.AsSpan())
        {
            if (!sight.Sees(piece.Centre, piece.Radius)) continue;
            // A large piece may come much closer than its middle.
            var (away, nearest) = (sight.Distance(piece.Centre), sight.Distance(piece.Centre, piece.Half));
            var (error, size) = view.Seen.Pieces.Length > 1
                ? OfTile(sight, view, piece, away, nearest)
                : OfThing(sight, view, piece, isFigure ? away : nearest, isShadow);
            if (!isShadow && view.SeenWithin < float.PositiveInfinity)
                size = MathF.Min(size, MathF.Min(view.SeenWithin / MathF.Max(nearest, 0.01f), away / (piece.Radius + BeforeTheEye)));
            if (!(size > 1) || !sight.Sees(piece.Centre, piece.Half)) continue;
            if (sight.Hills?.Hide(piece.Centre, float.Hypot(piece.Half.X, piece.Half.Z), piece.Centre.Y + piece.Half.Y) == true) continue;

            var lamps = isShadow ? 0 : Lamp.Reaching(piece.Centre, piece.Radius);
            var lot = piece.Batch.LotFor(error / piece.Size, !isShadow && ShadesPixels(piece, nearest, isFigure), lamps != 0);
            Planned += lot.Triangles;
            if (!isShadow && (view.Tint.A < 1 || lot.Material.Finish.IsSheer)) sheer.Add((view, lot, away, lamps));
            else if (isFigure) figures.Add((view, lot));
            else
            {
                if (lot.Places.IsEmpty) lots.Add(lot);
                lot.Add(size >= Whole ? view.Seen.Place : view.Seen.Place.Shrunk((size - 1) / (Whole - 1)), IsSlope(sight, view, piece) ? away + BehindCliffs : away);
                lot.Lamps |= lamps;
            }
        }
    }

    /// <summary>How many metres it may be off, and how many times as large it is as what is left out.</summary>
    static (float Error, float Size) OfThing(in Sight sight, ModelView view, in Seen.Piece piece, float away, bool isShadow)
    {
        var error = sight.ErrorAt(away) * (!isShadow && (view.Pose != null || view.IsLookedAt) ? FigureShare : 1);
        return (error, piece.Radius / (error * sight.Smallest));
    }

    // A tile never shrinks, and a hole in the ground or the water would be seen from anywhere.
    static (float Error, float Size) OfTile(in Sight sight, ModelView view, in Seen.Piece piece, float away, float nearest)
    {
        var isRock = !view.HidesWhatIsBehind && piece.Half.Y > 2;
        var isGone = isRock && nearest > sight.RocksWithin * MathF.Max(1, piece.Half.Y / Towering);
        return (sight.ErrorAt(isRock ? (away + nearest) / 2 : nearest) * sight.LandShare, isGone ? 0 : Whole);
    }

    static bool IsSlope(in Sight sight, ModelView view, in Seen.Piece piece) =>
        view.HidesWhatIsBehind && piece.Centre.Y + piece.Half.Y > sight.Eye.Y + Slope;

    static bool ShadesPixels(in Seen.Piece piece, float away, bool isFigure) =>
        isFigure ? Quality.Current.LightsPixels
        : piece.Batch.IsFloor ? away < 3 * Near || Shadows.FallOn(piece.Centre, piece.Radius)
        : (Quality.Current.LightsPixels || (piece.Radius > Small && away < Near)) && Shadows.FallOn(piece.Centre, piece.Radius);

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
        foreach (var (view, lot, away, lamps) in sheer)
        {
            if (view.Pose != null) Draw(programs, view, lot);
            else
            {
                lot.Add(view.Seen.Place, away);
                lot.Lamps = lamps;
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
        lot.Lamps = Lamp.Reaching(view.Seen.Pieces[0].Centre, view.Seen.Pieces[0].Radius);
        var program = programs(lot, true);
        lot.Lamps = 0;
        if (program == null) return;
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
