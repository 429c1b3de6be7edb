using System.Numerics;
using Engine;
using static Content.PropKit;

namespace Content;

/// <summary>Stones on top of each other, in rows that begin at the ground, and how they come down.</summary>
/// <param name="Stone">About a metre wide, around its middle.</param>
/// <param name="Rows">How many stones lie in each.</param>
public sealed record Pile(ModelName Stone, Vector3 Size, params int[] Rows)
{
    public const float FallSeconds = 1.6f;

    IEnumerable<(string Name, Vector3 At, int Number)> Stones =>
        Rows.SelectMany((count, row) => Enumerable.Range(0, count).Select(i => new Vector3(i - (count - 1) / 2f, row + 0.45f, 0)))
            .Select((place, number) => ($"Stone{number}", place * Size * 0.92f, number));

    public SceneObject Standing(string name) => new(name) { Stones.Select(stone => Make(stone.Name, stone.At, Tilt(stone.Number), Size)) };

    /// <summary>Flat on both sides of the way.</summary>
    public SceneObject Fallen(string name) =>
        new(name) { Stones.Select(stone => Make(stone.Name, Landing(stone.At, stone.Number), Tumbled(stone.Number), Size * 0.5f)) };

    /// <summary>Moves the stones of <see cref="Standing"/> to where they are <see cref="Fallen"/>, the lowest first.</summary>
    /// <param name="vanishes">They crumble away there.</param>
    public ObjectClip Fall(bool vanishes)
    {
        var clip = new ObjectClip("Fall", FallSeconds + (vanishes ? 0.8f : 0));
        foreach (var (name, at, number) in Stones)
        {
            var (stone, landing, start) = (clip[name], Landing(at, number), 0.03f * number);
            var lands = start + 0.45f + 0.1f * at.Y;
            stone.Position.Add(start, at);
            stone.Position.Add(start + 0.16f, Vector3.Lerp(at, landing, 0.3f) with { Y = at.Y + 0.25f }, Ease.Out);
            stone.Position.Add(lands, Vector3.Lerp(at, landing, 0.8f) with { Y = landing.Y }, Ease.In);
            stone.Position.Add(lands + 0.12f, Vector3.Lerp(at, landing, 0.9f) with { Y = landing.Y + 0.2f }, Ease.Out);
            stone.Position.Add(lands + 0.26f, landing, Ease.In);
            stone.Angles.Add(start, Tilt(number));
            stone.Angles.Add(lands + 0.26f, Tumbled(number), Ease.Out);
            stone.Scale.Add(start, Size);
            stone.Scale.Add(lands, Size * 0.5f);
            if (!vanishes) continue;
            stone.Scale.Add(FallSeconds, Size * 0.5f);
            stone.Scale.Add(clip.Length, 0, Ease.In);
        }
        return clip;
    }

    Vector3 Landing(Vector3 from, int number) =>
        new((number % 2 * 2 - 1) * Size.X * (Rows[0] * 0.36f + number % 3 * 0.14f), Size.Y * 0.1f, Around(number * 77, from.Y * 0.5f + Size.Z).Z);

    static Vector3 Tilt(int number) => new(number * 7 % 9 - 4, number % 2 * 180 + number * 5 % 13 - 6, number * 11 % 9 - 4);

    static Vector3 Tumbled(int number) => Tilt(number) + new Vector3(170, number * 37 % 90, 12);

    SceneObject Make(string name, Vector3 at, Vector3 angles, Vector3 size) =>
        new(name, at, angles: angles, scale: size) { new ModelView(Stone) { Tint = Bright } };
}
