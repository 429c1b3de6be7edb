using Engine;

namespace Content;

/// <summary>What the title stands over: Jory has found the beast, or the beast has found Jory. Both are gone when the game begins.</summary>
public static class TitleScene
{
    const float X = -13, Z = -40;

    public static SceneObject Create()
    {
        var flight = TitlePage.Flight(FriselValley.At(X, Z, above: 3), distance: 11, height: FriselValley.At(X, Z).Y + 1.6f, yaw: 64);
        flight.Add(Jory.Create("Jory", FriselValley.At(X - 0.25f, Z - 2.4f, -0.05f), yaw: 6, begins: "Pla_guard"));
        flight.Add(FriselBeast.Create("Frisel beast", FriselValley.At(X + 0.55f, Z + 1.9f, -0.1f), yaw: 190));
        return flight;
    }
}
