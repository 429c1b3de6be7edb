using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>The bright traces that blades leave in the air, one for each way to cut. They belong to the moves.</summary>
public static class Slashes
{
    // Through half a circle before the fighter, at the height of his chest.
    static readonly ObjectClip sweep = new("Slash", length: 0.13f) { ["Arm"] = { Angles = { { 0, new(0, -95, 0) }, { 0.13f, new(0, 80, 0), Ease.Linear } } } };
    static readonly ObjectClip thrust = new("Thrust", length: 0.09f) { ["Arm"] = { Position = { { 0, new(0, 0, -0.5f) }, { 0.09f, new(0, 0, 0.7f), Ease.Out } } } };

    public static SceneObject Of(PlayerAttackTypes way) => way switch
    {
        PlayerAttackTypes.stab => Slash(way, 0, 0x86C6FF, thrust),
        PlayerAttackTypes.charged => Slash(way, -90, 0x6FD2FF, sweep, width: 0.65f, reach: 1.35f),
        _ => Slash(way, RollOf(way), 0x86C6FF, sweep),
    };

    /// <summary>How far the cut from left to right is rolled over.</summary>
    static float RollOf(PlayerAttackTypes way) => way switch
    {
        PlayerAttackTypes.leftToUp => 40,
        PlayerAttackTypes.leftToDown => -40,
        PlayerAttackTypes.downUp => 90,
        PlayerAttackTypes.UpDown => -90,
        PlayerAttackTypes.rightToLeft => 180,
        PlayerAttackTypes.rightToUp => 140,
        PlayerAttackTypes.rightToDown => -140,
        _ => 0,
    };

    static SceneObject Slash(PlayerAttackTypes way, float roll, Colour colour, ObjectClip clip, float width = 0.42f, float reach = 1.2f) => new($"Slash {way}")
    {
        new SceneObject("Plane", at: new(0, 1.1f, 0.5f), angles: new(0, 0, roll))
        {
            new SceneObject("Arm") { new SceneObject("Tip", at: new(0, 0, reach)) { new TrailView { Seconds = 0.16f, Width = width, Colour = colour.WithAlpha(0.85f), Glow = 0.2f } } },
            new ClipPlayer(clip) { StartsByItself = true },
        },
    };
}
