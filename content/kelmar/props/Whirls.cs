using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Whirls of light on the pirates' rock and below it. Whoever steps into one is elsewhere.</summary>
public static class Whirls
{
    public static SceneObject To(string gate, string name, Spot spot)
    {
        var whirl = Create(name, spot);
        whirl.Add(new TeleportTrigger { TP_Name = gate, SaveTP = true });
        return whirl;
    }

    /// <param name="handler">Of the world's script, for a way that changes something.</param>
    public static SceneObject Calling(string handler, string name, Spot spot)
    {
        var whirl = Create(name, spot);
        whirl.Add(new KelmarSpecificEvents());
        whirl.Add(new ReachTrigger { DontDeactivate = true, OnReach = { { whirl, handler } } });
        return whirl;
    }

    static SceneObject Create(string name, Spot spot) => new(name, spot.OnGround(0.4f), spot.Yaw, layer: Layers.Volumes)
    {
        PropKit.Touchable(1.1f, above: 0.6f), Glimmers.Halo("Halo", radius: 1.1f), EffectKit.Motes(0x14B4DC, rate: 30, width: 1.6f, speed: 1.6f, size: 0.2f),
    };
}
