/*
 * Makes a palm that shakes when it is tapped and at last falls, with coconuts where its crown
 * lands. A tap calls Crumble on the CrumbleObject, which holds the player and both clips. The
 * clips find "Palm" and "Nuts" by name, so the children in Create must keep those names.
 */
using Engine;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Palms that are only waiting for somebody to knock. What is left in their crowns rolls out where they land.</summary>
public static class DryPalms
{
    /// <summary>
    /// When the trunk strikes the ground, in the time of the fall clip; the nuts, the puff and the
    /// thud take their moment from it. The last bounce ends 0.34 later, at 1.84, and has to fit
    /// into the clip's length of 2.1.
    /// </summary>
    const float Lands = 1.5f;

    /// <summary>
    /// Ends upright, as it began, so that it can follow itself at the next tap.
    /// </summary>
    static readonly ObjectClip shake = new("Shake", 0.7f)
    {
        ["Palm"] = { Angles = { { 0, default }, { 0.1f, new(3, 0, 1), Ease.Out }, { 0.3f, new(-2, 0, 0) }, { 0.5f, new(1, 0, 0) }, { 0.7f, default } } },
        ["Nuts"] = { Active = { { 0, false } } },
    };

    static readonly ObjectClip fall = new("PalmFall", 2.1f)
    {
        ["Palm"] =
        {
            Angles = { { 0, default }, { 0.4f, new(4, 0, 0) }, { Lands, new(80, 0, 0), Ease.In }, { Lands + 0.17f, new(75, 0, 0), Ease.Out }, { Lands + 0.34f, new(80, 0, 0), Ease.In } },
        },
        ["Nuts"] = { Active = { { 0, false }, { Lands, true } } },
        Cues = { new(Lands, nameof(AnimEvents.AddPalmFallPuff)) },
    };

    static readonly SceneObject dust = new("PalmFallPuff") { Puff(SeaSenses.Sand, 1.4f, 12, 3, 1.3f), Splinters(SeaSenses.Sand, 6, 3.5f) };

    /// <summary>Three taps fell it the way that it looks, and it lies there until another day.</summary>
    public static SceneObject Create(string name, Spot spot)
    {
        // Made beforehand because both are needed twice: as parts of the palm and as references in
        // its CrumbleObject.
        var (player, glow) = (new ClipPlayer(shake, fall), Glimmers.Halo("Glow", radius: 0.9f));
        var middle = new SceneObject("FallPosition", at: new(0, 0.3f, 3.2f), angles: new(90, 0, 0));
        return new SceneObject(name, spot.OnGround(), spot.Yaw, layer: Layers.Tappable)
        {
            new CrumbleObject
            {
                TapTimes = 3, Anim = player, CrumbleClip = shake, FallClip = fall, SaveAndLoad = true, distanceEffect = glow,
                tapSoundName = "wood_knock", crumbleSoundName = "trunk_creak", thudSoundName = "trunk_thud", thudSoundDelay = Lands,
            },
            player,
            new AnimEvents { FallPosition = middle, FX_PalmFall = dust },
            new CapsuleCollider { Radius = 0.9f, Height = 5, Centre = Up(1.8f), IsTrigger = true },
            new SceneObject("Palm") { Shown(Palms.Dry), new BoxCollider { Size = new(0.5f, 5, 0.5f), Centre = Up(2.5f) } },
            new SceneObject("Nuts", active: false) { Nut(spot, -0.8f, 5.4f), Nut(spot, 0.7f, 6.3f), Nut(spot, 0.2f, 7.4f) },
            glow, middle,
        }.Tapped(nameof(CrumbleObject.Crumble));
    }

    /// <summary>
    /// The position is counted from the palm, so the height is the ground under the nut less the
    /// ground under the palm: 0.9 there and 1.2 here give -0.3.
    /// </summary>
    static SceneObject Nut(Spot palm, float right, float ahead) =>
        Pickups.Coconut("Coconut", new(right, palm.Moved(right, ahead).OnGround().Y - palm.OnGround().Y, ahead));
}
