using System.Numerics;

namespace Engine;

static partial class DrawList
{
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
    // So near, the tiles of a ground are drawn plot by plot.
    const float PlotsWithin = 48;
    // Rock, ice and water hide much of the ground, which hides little of them. So it waits as if it were so much farther.
    const float UnderThings = 14;
    // Rock also hides much of the waters, the lava and the roofs of caves, which are flat and seem near long before they are seen.
    const float UnderRock = 7;
    // Ground within this covers much of a picture.
    const float Underfoot = 6;

    /// <summary>What a camera sees. Tells how many triangles that will be.</summary>
    public static int Collect(in Sight sight, uint layers)
    {
        planned = 0;
        Lamp.Choose(sight);
        foreach (var view in ModelView.All)
            if (view.Owner.IsIn(layers) && view.Tint.A > 0) Collect(sight, view, isShadow: false);
        return planned;
    }

    /// <summary>What casts a shadow: either all that moves, or all that stands still.</summary>
    public static int CollectShadows(in Sight sight, uint layers, bool ofMoving)
    {
        planned = 0;
        foreach (var view in ofMoving ? ModelView.Moving : ModelView.All)
            if (view.Seen.Moves == ofMoving && view.CastsShadow && view.Owner.IsIn(layers)) Collect(sight, view, isShadow: true);
        return planned;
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

            var level = piece.Batch.LevelFor(error / piece.Size);
            var place = view.Seen.Place;
            // The ground that one sees may lie so much lower, and the border of a tile would draw a line of shade on the next one.
            if (isShadow && view.HidesWhatIsBehind) place.Y.W -= error;
            if (view.Seen.Pieces.Length > 1 && !view.Seen.Moves && (isShadow || nearest < PlotsWithin)
                && piece.Batch.Mesh(level).Plots is { IsEmpty: false } plots)
            {
                CollectPlots(sight, view, place, piece, level, plots, isShadow);
                continue;
            }
            var lamps = isShadow ? 0 : Lamp.Reaching(piece.Centre, piece.Radius);
            var lot = piece.Batch.LotFor(level, isShadow ? Shade.None : ShadeOn(piece, nearest, isFigure), lamps != 0);
            planned += lot.Triangles * (!isShadow && Fades(view, lot) ? 2 : 1);
            if (!isShadow && ShinesThrough(view, lot)) sheer.Add((view, lot, away, lamps));
            else if (isFigure) figures.Add((view, lot));
            else Add(lot, size >= Whole ? place : place.Shrunk((size - 1) / (Whole - 1)),
                nearest + Waits(sight, view, piece), lamps);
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
        var isRock = !view.HidesWhatIsBehind && piece.Batch.IsHigh;
        var isGone = isRock && nearest > sight.RocksWithin * MathF.Max(1, piece.Half.Y / Towering);
        return (sight.ErrorAt(isRock ? (away + nearest) / 2 : nearest) * sight.LandShare, isGone ? 0 : Whole);
    }

    /// <summary>The parts of a tile that are seen.</summary>
    static void CollectPlots(in Sight sight, ModelView view, in Instance place, in Seen.Piece piece, int level, ReadOnlySpan<Plot> plots,
        bool isShadow)
    {
        var toWorld = view.Owner.ToWorld;
        var isRock = !view.HidesWhatIsBehind && piece.Batch.IsHigh;
        var behind = view.HidesWhatIsBehind ? UnderThings : isRock ? 0 : UnderRock;
        for (var i = 0; i < plots.Length; i++)
        {
            ref readonly var plot = ref plots[i];
            var (centre, half) = (Vector3.Transform(plot.Centre, toWorld), Seen.HalfIn(toWorld, plot.Half));
            if (!sight.Sees(centre, half) || sight.Hills?.Hide(centre, float.Hypot(half.X, half.Z), centre.Y + half.Y) == true) continue;
            var lamps = isShadow ? 0 : Lamp.Reaching(centre, half.Length());
            var lot = piece.Batch.LotFor(level,
                isShadow ? Shade.None : isRock ? OnRock(centre, half) : OnFloor(centre, half), lamps != 0, i);
            planned += lot.Triangles;
            var away = sight.Distance(centre, half);
            if (!isShadow && ShinesThrough(view, lot)) sheer.Add((view, lot, away, lamps));
            else
            {
                Add(lot, place, away + behind, lamps);
                // What rises higher than the eye may stand behind rock.
                lot.IsUnderfoot = !isShadow && view.HidesWhatIsBehind && away < Underfoot && centre.Y < sight.Eye.Y;
            }
        }
    }

    static void Add(Lot lot, in Instance place, float away, uint lamps)
    {
        if (lot.Places.IsEmpty) lots.Add(lot);
        lot.Add(place, away);
        lot.Lamps |= lamps;
    }

    static bool ShinesThrough(ModelView view, Lot lot) => view.Tint.A < 1 || lot.Material.Finish.IsSheer;

    /// <summary>
    /// Of a solid thing that fades only what is in front shines through, as if it were one layer: so its depth is drawn first.
    /// </summary>
    static bool Fades(ModelView view, Lot lot) => view.Tint.A < 1 && !lot.Material.Finish.IsSheer;

    static float Waits(in Sight sight, ModelView view, in Seen.Piece piece) =>
        !view.HidesWhatIsBehind ? 0 : piece.Centre.Y + piece.Half.Y > sight.Eye.Y + Slope ? BehindCliffs : UnderThings;

    static Shade ShadeOn(in Seen.Piece piece, float away, bool isFigure)
    {
        if (isFigure) return Quality.Current.LightsPixels ? Shade.All : Shade.None;
        if (piece.Batch.IsFloor) return OnFloor(piece.Centre, piece.Half);
        if (!Quality.Current.LightsPixels && (piece.Radius <= Small || away >= Near) || !Shadows.FallOn(piece.Centre, piece.Radius))
            return Shade.None;
        return Shade.All;
    }

    static Shade OnRock(Vector3 centre, Vector3 half) =>
        Shadows.OfMovingFallOn(centre, half) ? Shade.All : Shadows.FallOn(centre, half.Length()) ? Shade.Still : Shade.None;

    // Who casts a shadow on a floor mostly stands on it, too, and each further program costs more than a megabyte.
    static Shade OnFloor(Vector3 centre, Vector3 half) =>
        Shadows.OfMovingFallOn(centre, half) || GroundShade.FallsOn(centre, half) ? Shade.All
        : Shadows.FallOn(centre, half.Length()) ? Shade.Still : Shade.None;
}
