using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Finds the texts on the screen that can't be read: something lies over them, or the edge cuts them off.</summary>
static class Legibility
{
    /// <summary>Shares of a text that may be lost, and how high one is that is meant to be read, as a share of the screen.</summary>
    const float CutOff = 0.02f, Covered = 0.1f, Smallest = 0.012f;
    /// <summary>What shines through less than this is read.</summary>
    const float Clear = 0.5f;

    readonly record struct Layer(Flat What, Camera Eye, (Vector2 Min, Vector2 Max) At)
    {
        public Vector2 Size => At.Max - At.Min;
        public string? Words => What is SpriteGroup { Owner.Parent: var number } ? number!.Get<IText>()!.Words : (What as TextView)?.Text;
    }

    /// <summary>What of the interface hides a point of the world.</summary>
    public static string? Over(Vector3 point)
    {
        if (Camera.Main is not { } world) return null;
        var at = world.ToViewport(point).AsVector2() * 2 - Vector2.One;
        foreach (var layer in Look())
            if (SolidOf(layer) is var (min, max) && at == Vector2.Clamp(at, min, max)) return $"{layer.What.Owner.Parent}/{layer.What.Owner}";
        return null;
    }

    public static IEnumerable<string> Problems()
    {
        var layers = Look();
        var read = new List<(string Words, Layer Text)>();
        for (var i = 0; i < layers.Count; i++)
        {
            if (layers[i] is not { Words: { } written, What: var view and IColoured { Colour.A: > Clear } } text || string.IsNullOrWhiteSpace(written) || text.Size.Y < 2 * Smallest || IsWrittenOnAThing(text)) continue;
            var over = layers.GetRange(i + 1, layers.Count - i - 1).FindAll(one => IsSeen(one) && Common(one.At, text.At) > 0);
            // What floats behind a card that has stopped the game goes on when that is closed.
            if (view.Owner.Layer == EffectsManager.TextLayer && Attention.IsOn(Wyrmbinder.Sight.Pause)) continue;
            // The same words once more are the text whose shade this is, or a lesson's copy of a button.
            if (over.Exists(one => one.Words == written)) continue;
            // A veil dims all that is not to be read now.
            if (over.Exists(one => one.At.Min.X <= -0.99f && one.At.Max.X >= 0.99f && Common(one.At, text.At) > 0.99f)) continue;
            var said = $"\"{written}\" ({view.Owner.Parent?.Parent}/{view.Owner.Parent})";
            if (1 - Common((-Vector2.One, Vector2.One), text.At) > CutOff) yield return $"{said} is cut off";
            if (over.Find(one => SolidOf(one) is { } solid && Common(solid, text.At) > Covered) is { What: { } thing }) yield return $"{said} is under {thing.Owner.Parent}/{thing.Owner}";
            foreach (var (words, other) in read)
                if (MathF.Max(Common(other.At, text.At), Common(text.At, other.At)) > Covered) yield return $"{said} lies on \"{words}\"";
            read.Add((written, text));
        }
    }

    static List<Layer> Look()
    {
        var layers = new List<Layer>();
        foreach (var camera in Camera.InOrder())
        {
            if (camera.Canvas != null || camera.Frame != new Area(0, 0, 1, 1)) continue;
            foreach (var (what, _, part) in FlatDrawing.InOrder(camera.Look()))
                // What a list or the map cuts off is in nobody's way.
                if (what.Mask == null) layers.Add(new(what, camera, BoxOf(what, part)));
        }
        return layers;
    }

    /// <summary>Letters leave much of the height of their lines free.</summary>
    static (Vector2 Min, Vector2 Max) BoxOf(Flat what, Area part)
    {
        var free = what is TextView or SpriteGroup ? part.Height * 0.2f : 0;
        return (new(part.X, part.Y + free), new(part.Right, part.Top - free));
    }

    /// <summary>What floats in the world turns to the player.</summary>
    static bool IsWrittenOnAThing(Layer text) => text.Eye.FlatHalfHeight <= 0 && text.What.Owner.GetAbove<BillboardObject>() == null;

    static bool IsSeen(Layer layer) => layer.What is IColoured { Colour.A: > 0.25f };

    /// <summary>How much of a text lies in a rectangle.</summary>
    static float Common((Vector2 Min, Vector2 Max) area, (Vector2 Min, Vector2 Max) text)
    {
        var (common, whole) = (Vector2.Min(area.Max, text.Max) - Vector2.Max(area.Min, text.Min), text.Max - text.Min);
        return common is { X: > 0, Y: > 0 } ? common.X * common.Y / (whole.X * whole.Y) : 0;
    }

    /// <summary>Only the interface lies flat before the eye.</summary>
    static (Vector2, Vector2)? SolidOf(Layer layer)
    {
        if (layer is not { Eye.FlatHalfHeight: > 0, What.Solid: { } solid }) return null;
        var (min, max) = new Surface(layer.What.Owner).BoundsOf(solid);
        return (At(min), At(max));

        Vector2 At(Vector3 point) => layer.Eye.ToViewport(point).AsVector2() * 2 - Vector2.One;
    }
}
