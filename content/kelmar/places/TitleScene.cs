using System.Numerics;
using Engine;

namespace Content.Kelmar;

/// <summary>What the title stands over: somebody has come to see who is splashing. All of it is gone when the game begins.</summary>
public static class TitleScene
{
    const float CameraAway = 13;

    // Where the wreck and the whole northern shore are behind them.
    static readonly Spot shore = Shallows.IntoTheSea(Shallows.At(-156, 60), depth: 0.2f);

    public static SceneObject Create()
    {
        var middle = shore.Moved(0, 3.4f).On(Floor.Level(3)).OnGround();
        var flight = TitlePage.Flight(middle, CameraAway, height: 2.4f, yaw: 60);
        flight.Add(new SceneObject("Evening", angles: new(24, 250, 0))
        {
            new Air { SkyAbove = 0x4C86D0, SkyBelow = 0xF4D8C0, Glow = 0xFFC890, LightFromSky = 0xA8B4D8, LightFromGround = 0xB49C88, Clouds = 0.45f, FogStart = 20, FogEnd = 600 },
            new Sun { Colour = 0xFFD0A0, Strength = 2.5f },
        });
        flight.Add(Jory.Create("Jory", shore.OnGround(-0.05f), shore.Yaw, begins: "Pla_guard"));
        flight.Add(KelmarBeast.Fighter.Body("Kelmar beast", shore.Moved(0, 7).On(Floor.Level(-0.5f)).OnGround(), shore.Yaw + 180));
        return flight;
    }
}
