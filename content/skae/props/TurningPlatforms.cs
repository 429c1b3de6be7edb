using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Three stone spans on pillars, each with the colour of its switch. In line they are a bridge.</summary>
public static class TurningPlatforms
{
    public const float Span = 6, Length = 3 * Span;
    const float Width = 2.6f;

    public static readonly Colour[] Colours = [0x2888FF, 0xFFB818, 0x30C030];
    public static readonly Sculpt First = Platform(0), Second = Platform(1), Third = Platform(2);

    public static readonly Sculpt Winch = new("platform-winch", cell: 0.025f, triangles: 1300, s =>
    {
        s.Box("root", Up(0.1f), new(0.92f, 0.16f, 0.54f), 0.06f, 0x4A4450).Soft(0.02f);
        s.Box("root", Up(0.5f), new(0.75f, 0.4f, 0.38f), 0.08f, 0x6E6470).Soft(0.02f);
        foreach (var height in (float[])[0.34f, 0.84f]) s.Box("root", Up(height), new(0.8f, 0.05f, 0.43f), 0.03f, 0x2E2C34).Hard().Shining(0.5f);
        for (var i = 0; i < 3; i++)
        {
            var foot = new Vector3((i - 1) * 0.45f, 0.9f, 0);
            s.Limb("root", foot, foot + new Vector3(0, 0.55f, -0.2f), 0.045f, 0.04f, 0x3A3A44).Hard().Shining(0.5f);
            s.Ring("root", foot, 0.09f, 0.035f, 0x8A6A34).Hard().Shining(0.5f);
            s.Ball("root", foot + new Vector3(0, 0.6f, -0.22f), 0.13f, Colours[i]).Hard().Shining(0.6f).Glowing(0.25f);
        }
    });

    /// <summary>The bridge begins there and goes <see cref="Length"/> metres along its yaw. A tap on the winch beside it opens the page.</summary>
    /// <param name="areInLine">For a world in which it has been solved.</param>
    public static SceneObject Puzzle(Vector3 at, float yaw, bool areInLine = false)
    {
        var puzzle = new SkaeMinigame_Platforms { CamTarget = Lookout(from: new(13, 13, Length / 2), to: new(2, 0, Length / 2)) };
        var place = new SceneObject("SkaePlatforms", at, yaw)
        {
            puzzle,
            puzzle.CamTarget,
            Pillar(0, First, startsAt: areInLine ? 0 : 1, out puzzle.Platforms1),
            Pillar(1, Second, startsAt: areInLine ? 0 : 2, out puzzle.Platforms2),
            Pillar(2, Third, startsAt: areInLine ? 0 : 1, out puzzle.Platforms3),
        };
        place.Add(new SceneObject("Winch", at: new(-2.6f, -0.2f, -2), layer: Layers.Tappable)
        {
            new OnTapEvent
            {
                PlayerDistance = Tap.COLLECT_DISTANCE, Mask = Tap.Felt, Caller = place, Function = nameof(puzzle.StartMinigame), AnswersFromAfar = true,
            },
            Touchable(1.3f, above: 0.8f),
            Body(Winch, Heavy()),
            new SceneObject("Solid") { new BoxCollider { Size = new(1.5f, 2, 0.8f), Centre = Up(0.5f) } },
        });
        return place;
    }

    static SceneObject Pillar(int number, Sculpt model, int startsAt, out PlatformsGroup group)
    {
        var stops = new SceneObject("Positions") { Enumerable.Range(0, 3).Select(static i => new SceneObject($"pos{i}", yaw: i * 120)) };
        group = new() { Positions = stops, StartPos = startsAt, MoveSpeed = 280 };
        return new($"Pillar {number + 1}", at: new(0, 0, Span * (number + 0.5f)))
        {
            stops,
            new SceneObject("Platform", tag: "Rock", layer: WorldCamera.GroundLayer)
            {
                group, new ModelView(model), new BoxCollider { Size = new(Width, 0.8f, Span), Centre = Up(-0.4f) },
                from side in (float[])[-1, 1] select new SceneObject("Kerb") { new BoxCollider { Size = new(0.2f, 1.4f, Span), Centre = new(side * 1.25f, 0.7f, 0) } },
            },
        };
    }

    static Sculpt Platform(int number) => new($"turning-platform-{number + 1}", cell: 0.06f, triangles: 700, s =>
    {
        s.Limb("root", Up(-5), Up(-1.4f), 1.3f, 0.9f, 0x3E3840).Soft(0.1f);
        for (var i = -2; i <= 2; i++)
            s.Box("root", new(0, -0.4f, i * 1.19f), new(Width / 2 - i * i * 0.07f, 0.4f, 0.6f), 0.14f, Colour.Mix(0x6E6670, 0x5E5662, i & 1))
                .Hard(0.02f);
        s.BothSides((_, x) =>
        {
            for (var i = -2; i <= 2; i++) s.Box("root", new(x * 1.24f, 0.1f, i * 1.19f), new(0.14f, 0.2f + (i & 1) * 0.06f, 0.5f), 0.06f, 0x4E4652).Hard();
        });
        s.Ring("root", Up(-0.03f), 0.75f, 0.1f, Colours[number]).Hard().Glowing(0.4f);
        s.BothSides((_, z) => s.Limb("root", new(0, -0.03f, z * 0.8f), new(0, -0.03f, z * 2.7f), 0.1f, 0.1f, Colours[number]).Hard().Glowing(0.4f));
    });
}
