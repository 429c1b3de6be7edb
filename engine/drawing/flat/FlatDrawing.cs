using System.Numerics;

namespace Engine;

/// <summary>Draws everything flat: sprites, texts, particles, lines.</summary>
static class FlatDrawing
{
    /// <param name="Part">Of the screen, from -1 to 1.</param>
    public readonly record struct Seen(Flat What, float Distance, Area Part);

    static readonly List<Flat> all = [];
    static readonly List<Seen> seen = [];
    static readonly Brush brush = new();
    static Printer? printer;

    public static void Add(Flat flat)
    {
        flat.Index = all.Count;
        all.Add(flat);
    }

    public static void Remove(Flat flat)
    {
        var last = all[^1];
        (all[flat.Index], last.Index) = (last, flat.Index);
        all.RemoveAt(all.Count - 1);
    }

    public static void Open() => printer = Printer.Make();

    /// <summary>Those of what is flat in the world, such as flames, in the last picture.</summary>
    public static int TrianglesInWorld { get; private set; }

    public static void Draw(in View view, bool canBeHidden)
    {
        var painted = Paint(view);
        if (view.Camera == Camera.Main) DrawList.Triangles += TrianglesInWorld = painted.Triangles;
        printer?.Print(painted, canBeHidden);
    }

    /// <summary>Keeps what lies behind everything flat from being drawn, where a camera shows it later anyway.</summary>
    public static void Cover(in View view)
    {
        brush.Begin(view);
        brush.Take(new(Ink.Speck));
        foreach (var flat in all)
        {
            if (!flat.Owner.IsIn(view.Layers)) continue;
            brush.MoveTo(default, flat.Mask.OrNone());
            if (flat.Solid is { } solid) brush.Shape(new(flat.Owner), solid);
        }
        printer?.Cover(brush);
    }

    /// <summary>
    /// Reads the sheets that may be needed in mid-step and the common letters, and draws nothing in every way that there is.
    /// </summary>
    public static void Rehearse()
    {
        if (Scenes.FindFirst<TextView>() == null) return;
        foreach (var font in (ReadOnlySpan<Font>)[Font.Regular, Font.Bold])
            for (var letter = '!'; letter <= 'z'; letter++) brush.Atlas.Hold(font[new(letter)]);
        var inWorld = Scenes.FindAll<SpriteView>().Where(view => view.Owner.Layer != Layers.Interface).Select(view => view.Sprite?.Sheet);
        foreach (var sheet in Sprites.EverydaySheets.Union(inWorld.OfType<Sheet>()))
        {
            printer?.Rehearse(sheet.Texture, brush.Atlas.Texture);
            sheet.Stays = true;
        }
    }

    public static void Close()
    {
        Sheet.UnloadAll();
        brush.Atlas.Unload();
        printer?.Unload();
        printer = null;
    }

    /// <summary>Collects what a camera sees, without a window too.</summary>
    public static Brush Paint(in View view)
    {
        brush.Begin(view);
        foreach (var (flat, _, part) in InOrder(view))
        {
            brush.MoveTo(part, flat.Mask.OrNone());
            flat.Draw(brush);
        }
        return brush;
    }

    /// <summary>All that a camera sees, each over those before it.</summary>
    public static List<Seen> InOrder(in View view)
    {
        FindSeen(view);
        seen.Sort(static (a, b) => Compare(a, b));
        return seen;
    }

    static int Compare(in Seen a, in Seen b)
    {
        var (first, second) = (a.What, b.What);
        if (first.SortingLayer != second.SortingLayer) return first.SortingLayer.CompareTo(second.SortingLayer);
        if (first.SortingOrder != second.SortingOrder) return first.SortingOrder.CompareTo(second.SortingOrder);
        if (a.Distance != b.Distance) return b.Distance.CompareTo(a.Distance);
        return first.Serial.CompareTo(second.Serial);
    }

    static void FindSeen(in View view)
    {
        seen.Clear();
        var toClip = view.WorldToClip;
        foreach (var flat in all)
        {
            var owner = flat.Owner;
            if (!owner.IsIn(view.Layers) || !IsSeen(flat.Bounds, toClip, out var part)) continue;
            seen.Add(new(flat, Vector3.Dot(owner.Position - view.Eye, view.Forward), part));
        }
    }

    /// <summary>The part of the screen that a box touches, from -1 to 1.</summary>
    static bool IsSeen((Vector3 Min, Vector3 Max) box, in Matrix4x4 toClip, out Area part)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var behind = 0;
        for (var i = 0; i < 8; i++)
        {
            var corner = new Vector3((i & 1) == 0 ? box.Min.X : box.Max.X, (i & 2) == 0 ? box.Min.Y : box.Max.Y,
                (i & 4) == 0 ? box.Min.Z : box.Max.Z);
            var clip = Vector4.Transform(corner, toClip);
            if (clip.W <= 1e-4f)
            {
                behind++;
                continue;
            }
            var place = new Vector2(clip.X, clip.Y) / clip.W;
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
        // A box that reaches past the eye can be anywhere.
        if (behind > 0) (min, max) = (-Vector2.One, Vector2.One);
        part = new(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        return behind < 8 && part.Touches(new(-1, -1, 2, 2));
    }
}
