using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>What the title stands over: Jory has found the beast, or the beast has found Jory. All of it is gone when the game begins.</summary>
public static class TitleScene
{
    const float SunYaw = 48, CameraAway = 11.8f;

    // Out of sight of the valley, so that nothing of it has to be drawn.
    static readonly Vector3 slope = new(0, 0, -1400);

    public static SceneObject Create()
    {
        var flight = TitlePage.Flight(At(default, 2.4f), CameraAway, height: At(default, 1.7f).Y, yaw: -52);
        flight.Add(new SceneObject("Evening", angles: new(20, SunYaw, 0))
        {
            new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xD2CEE6, Glow = 0xFFCFA6, LightFromSky = 0xA3B2DE, LightFromGround = 0xA89CB0,
                Clouds = 0.4f, FogStart = 12, FogEnd = 135 },
            new Sun { Colour = 0xFFC795, Strength = 2.8f },
        });
        flight.Add(new SceneObject("Slope", slope) { new ModelView(FriselLand.Ground) { SharedMaterial = Material.Snow } });
        flight.Add(Jory.Create("Jory", At(new(0, -2.3f), -0.05f), yaw: 0, begins: "Pla_guard"));
        var beast = FriselBeast.Fighter.Body("Frisel beast", At(new(0, 1.3f), -0.1f), yaw: 180);
        beast.Add(new AudioSource { Clip = BeastCries.Breathing, MinDistance = CameraAway, MaxDistance = 4 * CameraAway });
        beast.Add(new Delayed3DSound());
        flight.Add(beast);
        flight.Add(new SceneObject("Things") { Things(), Trees() });
        return flight;
    }

    // Inside the camera's circle only what is too low to hide their feet.
    static SceneObject[] Things() =>
    [
        Thing(Rocks.Stone, 50, 5.6f), Thing(Rocks.Stone, 60, 6.1f, 0.55f), Thing(Rocks.Stone, 205, 5.8f, 0.8f),
        Thing(Rocks.Stone, 300, 6, 0.7f),
        Thing(Rocks.Boulder, 292, 14, 1.2f), Thing(Rocks.IceCrystals, 284, 13.2f, 1.3f), Thing(Rocks.Crag, 338, 16, 1.1f),
        Thing(SlopeThings.Signpost, 352, 13),
        Thing(SlopeThings.Fence, 24, 13.5f), Thing(Rocks.Boulder, 72, 14), Thing(Rocks.IceCrystals, 80, 13.4f, 1.5f),
        Thing(SlopeThings.FallenLog, 132, 13.2f, 1.2f),
        Thing(Rocks.Crag, 172, 15), Thing(Rocks.IceCrystals, 180, 13.6f, 1.2f), Thing(Rocks.Boulder, 236, 14.5f, 0.9f),
    ];

    // In clumps all around, but open towards the sun, so that it reaches the two.
    static IEnumerable<SceneObject> Trees()
    {
        var random = new Random(17);
        for (var degrees = 0; degrees < 360; degrees += 30)
            for (var i = 0; i < 5; i++)
            {
                var (turn, size) = (degrees + 17 * random.NextSingle() + (i > 2 ? 15 : 0), 0.85f + 0.5f * random.NextSingle());
                var away = (i > 2 ? 20 + i * 5 : 14.5f + i * 3.5f) + 3 * random.NextSingle();
                if (MathF.Abs(turn - SunYaw - 180) < 22 && away < 30) continue;
                yield return Thing(i switch { 0 when degrees % 60 == 0 => Firs.Young, 0 => Firs.Broad, < 3 => Firs.Tall, _ => Firs.Far },
                    turn, away, size);
            }
    }

    static SceneObject Thing(Sculpt model, float degrees, float away, float size = 1)
    {
        var spot = default(Spot).Around(degrees, away);
        return new(model.Name, At(spot, -0.05f), spot.Yaw, scale: new(size)) { new ModelView(model) };
    }

    static Vector3 At(Spot spot, float above) => slope + FriselLand.At(spot.X, spot.Z) + new Vector3(0, above, 0);
}
