using Engine;

namespace Content.Kelmar;

/// <summary>What the title stands over.</summary>
public static class TitleScene
{
    public static SceneObject Create() => TitlePage.Flight(WreckBeach.Sands.Middle.OnGround(2), 11.8f, height: 3, yaw: -52);
}
