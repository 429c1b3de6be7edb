/*
 * Makes a bent sword of two models: the half with the hilt, and a glowing tip on a child object
 * that stands where the first half ends. On lays it on an anvil, inactive until somebody turns it
 * on, and returns the component, through which the tip can be reached and turned.
 */
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>Jory's sword, which lies on the anvil as long as he works there, and not on his back.</summary>
sealed class BentSword : Component
{
    public const float Degrees = 26;
    const float Top = 1.13f, Half = 0.42f;

    static readonly Colour steel = 0xA8B4C8, gold = 0xE0A838;

    public static readonly Sculpt HiltHalf = new("bent-sword-hilt", cell: 0.01f, triangles: 220, s =>
    {
        s.Limb("root", new(0, 0, -0.16f), new(0, 0, 0), 0.022f, 0.024f, 0x6A4630).Hard();
        s.Limb("root", new(-0.13f, 0, 0.02f), new(0.13f, 0, 0.02f), 0.024f, 0.024f, gold).Hard().Shining();
        s.Limb("root", new(0, 0, 0.04f), new(0, 0, Half), 0.05f, 0.045f, steel).Squashed(1, 0.25f, 1).Hard().Shining();
    });

    /// <summary>Red hot, or it would not bend back.</summary>
    public static readonly Sculpt TipHalf = new("bent-sword-tip", cell: 0.01f, triangles: 120, s =>
        s.Limb("root", default, new(0, 0, Half), 0.045f, 0.008f, 0xFF8A3C).Squashed(1, 0.25f, 1).Hard().Glowing(0.7f));

    /// <summary>
    /// It pivots at the break, since TipHalf begins at its own origin. At yaw 0 both halves are in
    /// line, and the blade ends at 0.84.
    /// </summary>
    public SceneObject Tip { get; } = new("Tip", new(0, 0, Half), yaw: -Degrees) { new ModelView(TipHalf) };

    public static BentSword On(Spot anvil)
    {
        var sword = new BentSword();
        _ = new SceneObject("Sword on the anvil", anvil.OnGround(Top), anvil.Yaw + 90, active: false) { sword, new OffHisBack("Sword"), new ModelView(HiltHalf), sword.Tip };
        return sword;
    }
}
