using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Collects what is seen from somewhere, then draws each mesh once for all its places.</summary>
static class DrawList
{
    /// <summary>Makes the program for a material ready, with or without bones. None: the driver can't run it.</summary>
    public delegate ShaderProgram? Programs(Material material, bool hasBones);

    // Everybody looks at the figures, so they have to be more exact than the rest.
    const float FigureShare = 0.35f;

    static readonly List<Batch> batches = [];
    static readonly List<(ModelView View, Batch Batch, int Level)> figures = [];
    static readonly List<(ModelView View, Batch Batch, int Level, float Away)> sheer = [];

    /// <summary>Triangles sent to the graphics card since the frame began.</summary>
    public static int Triangles { get; set; }

    /// <summary>What a camera sees.</summary>
    public static void Collect(in Sight sight, uint layers)
    {
        foreach (var view in ModelView.All)
            if ((layers >> view.Owner.Layer & 1) != 0) Collect(sight, view, view.Pose == null ? 1 : FigureShare, canBeSheer: true);
    }

    /// <summary>What casts a shadow: either all that moves, or all that stands still.</summary>
    public static void CollectShadows(in Sight sight, uint layers, bool ofMoving)
    {
        foreach (var view in ModelView.All)
            if ((layers >> view.Owner.Layer & 1) != 0 && view.CastsShadow && view.Seen.Moves == ofMoving) Collect(sight, view, 1, canBeSheer: false);
    }

    static void Collect(in Sight sight, ModelView view, float errorShare, bool canBeSheer)
    {
        foreach (ref readonly var piece in view.Seen.Pieces.AsSpan())
        {
            if (!sight.Sees(piece.Centre, piece.Radius)) continue;
            var away = sight.Distance(piece.Centre);
            // A large piece may come much closer than its middle.
            var nearest = view.Pose == null ? away - piece.Radius : away;
            var level = piece.Batch.LevelFor(sight.ErrorAt(nearest) * errorShare / piece.Size);
            if (canBeSheer && view.Tint.A < 1) sheer.Add((view, piece.Batch, level, away));
            else if (view.Pose != null) figures.Add((view, piece.Batch, level));
            else
            {
                if (piece.Batch.IsEmpty) batches.Add(piece.Batch);
                piece.Batch.Add(level, view.Seen.Place, away);
            }
        }
    }

    /// <summary>Draws and forgets all that can't be seen through.</summary>
    public static void Draw(Programs programs)
    {
        // What is near hides much of the rest, so it goes first, and figures before all.
        foreach (var (view, batch, level) in figures) Draw(programs, view, batch, level);
        figures.Clear();
        batches.Sort(static (a, b) => a.Away.CompareTo(b.Away));
        foreach (var batch in batches) Draw(programs, batch);
        batches.Clear();
    }

    /// <summary>Draws and forgets what lets things behind it shine through, the farthest first.</summary>
    public static void DrawSheer(Programs programs)
    {
        if (sheer.Count == 0) return;
        sheer.Sort(static (a, b) => b.Away.CompareTo(a.Away));
        Rlgl.EnableColorBlend();
        foreach (var (view, batch, level, _) in sheer)
        {
            if (view.Pose != null) Draw(programs, view, batch, level);
            else
            {
                batch.Add(level, view.Seen.Place, 0);
                Draw(programs, batch);
            }
        }
        sheer.Clear();
    }

    static void Draw(Programs programs, Batch batch) =>
        Triangles += programs(batch.Material, false) == null ? batch.Forget() : batch.Draw();

    static void Draw(Programs programs, ModelView view, Batch batch, int level)
    {
        if (programs(batch.Material, true) is not { } program) return;
        program.Set("bones", view.Seen.Bones(view));
        program.Set("tint", view.Tint);
        var mesh = batch.Mesh(level);
        mesh.Draw();
        Triangles += mesh.Triangles;
    }
}
