using System.Numerics;

namespace Engine;

public sealed partial class Particles
{
    // Within these distances from an eye in the world, specks turn from invisible to whole, so that none hits it like a ball.
    const float Nearest = 0.6f, Near = 2.6f;
    // Of its radius: so far above its place is the middle of a cloud.
    const float Rests = 0.7f;
    // And so many times as far as they are large, before one sees that they are flat.
    const float Flat = 1.5f;

    public override (Vector3 Min, Vector3 Max) Bounds => Follows ? (reach.Min + Owner.Position, reach.Max + Owner.Position) : reach;

    internal override void Draw(Brush brush)
    {
        if (count == 0 || Shown <= 0) return;
        brush.Take(Sprite != null
            ? new(Ink.Sprite, Sprite.Sheet)
            : new(Speck switch { Speck.Flame => Ink.Flame, Speck.Cloud => Ink.Cloud, _ => Ink.Speck }));
        ref readonly var view = ref brush.View;
        var origin = Follows ? Owner.Position : default;
        var scale = Scale;
        var isInWorld = view.Camera.FlatHalfHeight <= 0;
        var wide = 1 / view.ToScreen.M11;
        var (first, last) = ((Vector4)Colour, (Vector4)(LastColour ?? Colour));
        var isCloud = Speck == Speck.Cloud && Sprite == null;

        for (var i = 0; i < count; i++)
        {
            ref readonly var one = ref living[i];
            var middle = one.Position + origin;
            var colour = Vector4.Lerp(first, last, one.Age);
            colour.W *= Shown * Rise(one.Age, FadeIn) * Rise(1 - one.Age, FadeOut);
            var radius = one.Size * scale * (1 + (Growth - 1) * one.Age) / 2;

            var distance = 1f;
            if (isInWorld)
            {
                var way = middle - view.Eye;
                distance = Vector3.Dot(way, view.Forward);
                if (distance < Nearest || MathF.Abs(Vector3.Dot(way, view.Right)) > distance * wide + radius) continue;
                colour.W *= Math.Min(1, (distance - Nearest) / (Math.Max(Near, Flat * radius) - Nearest));
            }
            // What is smaller than a pixel would flicker: it becomes a pixel that is hardly there.
            var least = brush.Pixel * distance;
            if (radius < least)
            {
                colour.W *= radius * radius / (least * least);
                radius = least;
            }

            var (up, right) = (view.Up * radius, view.Right * radius);
            if (Streak > 0) (up, right) = Stretch(one.Velocity + Wind, radius, view);
            else if (one.Turn != 0)
            {
                var (sin, cos) = MathF.SinCos(one.Turn * MathF.PI / 180);
                (up, right) = (up * cos + right * sin, right * cos - up * sin);
            }
            if (isCloud) middle.Y += Rests * radius;
            if (isInWorld)
            {
                // Each is a ball: what is behind its front, such as the ground, doesn't cut it off. Clouds lie on that.
                var nearer = Math.Max(0.3f, 1 - (isCloud ? 2 : 1) * radius / distance);
                (middle, up, right) = (Vector3.Lerp(view.Eye, middle, nearer), up * nearer, right * nearer);
            }
            var mixed = Corner.Mix(colour, Glow);
            if (Sprite == null) DrawSpeck(brush, middle, right, up, mixed, isCloud ? view.Up / (4 * up.Length()) : default);
            else brush.Picture(middle - right - up, middle + right - up, middle + right + up, middle - right + up, Sprite.Area, mixed);
        }
    }

    static float Rise(float share, float until) => share < until ? share / until : 1;

    // One triangle around a round speck is half the work of a square.
    void DrawSpeck(Brush brush, Vector3 middle, Vector3 right, Vector3 up, uint colour, Vector3 rise)
    {
        const float Side = 1.7320508f;
        brush.Shape([At(-Side, -1), At(Side, -1), At(0, 2)]);

        Corner At(float x, float y)
        {
            var way = right * x + up * y;
            // A cloud is told how high it is there.
            return new(middle + way, new(x, y), colour,
                rise == default
                    ? Corner.Values(Hardness, Speck == Speck.Star ? 1 : 0)
                    : Corner.Values(0.5f + Vector3.Dot(way, rise), Hardness));
        }
    }

    (Vector3 Up, Vector3 Right) Stretch(Vector3 way, float radius, in View view)
    {
        var seen = way - view.Forward * Vector3.Dot(way, view.Forward);
        var speed = seen.Length();
        if (speed < 1e-4f) return (view.Up * radius, view.Right * radius);
        var along = seen / speed;
        return (along * (radius + speed * Streak / 2), Vector3.Cross(along, view.Forward) * radius);
    }
}
