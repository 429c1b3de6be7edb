/*
 * Builds one door of the world map as a tree of objects, and fills a UIBeastDoor with the parts it
 * works with. Create makes that component first; Shield and the signs then write their pieces into
 * its fields while the tree is put together. Clips reach their parts by object name, so the names
 * in clips and tree must agree. Depth orders the layers: the smaller z is, the nearer a thing
 * lies, from the shade at the back to the bursts in front.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>One door on the world map: locked, or open with its beast looking out.</summary>
public sealed record WorldDoor(WorldType World, Vector2 At, Portrait Arch, Portrait Beast, Colour Light)
{
    /// <summary>Its leaves fly off, and don't only swing.</summary>
    public bool FliesApart { get; init; }


    const string Left = "shield_gate_left", Right = "shield_gate_right";
    const float Rattles = 0.9f, Bursts = 0.8f;

    /// <summary>
    /// Tracks under a name move that child of the player's object, and the others move the object
    /// itself. A leaf has its origin at its outer edge, so narrowing x to 0 in swings folds it up
    /// against the side of the gate. In pulses and falls the constant is both the length and the
    /// time of the last key, so the two stay together when it changes.
    /// </summary>
    static readonly ObjectClip
        pulses = new("ShieldDoorPulse", Rattles)
        {
            Scale = { { 0, 1 }, { 0.12f, 1.06f }, { 0.3f, 1 }, { 0.42f, 1.08f }, { 0.6f, 1 }, { 0.72f, 1.12f }, { Rattles, 1 } },
        },
        swings = new("ShieldDoorExplosion", Bursts)
        {
            [Left] = { Scale = { { 0, 1 }, { 0.45f, new Vector3(0, 1, 1), Ease.Out } } },
            [Right] = { Scale = { { 0, 1 }, { 0.45f, new Vector3(0, 1, 1), Ease.Out } } },
        },
        fliesApart = new("ShieldDoorExplosionSkae", Bursts)
        {
            [Left] = { Angles = { { 0, default }, { 0.5f, new(0, 0, 110), Ease.Out } }, Scale = { { 0, 1 }, { 0.5f, 0, Ease.In } } },
            [Right] = { Angles = { { 0, default }, { 0.5f, new(0, 0, -110), Ease.Out } }, Scale = { { 0, 1 }, { 0.5f, 0, Ease.In } } },
        },
        shakes = new("PadlockPulse", 0.3f, Wrap.Loop)
        {
            ["padlock"] = { Angles = { { 0, default }, { 0.08f, new(0, 0, 18) }, { 0.22f, new(0, 0, -18) }, { 0.3f, default } } },
        },
        falls = new("padlock_anim", Bursts)
        {
            ["padlock"] =
            {
                Position = { { 0, default }, { 0.25f, new(0.2f, 0.5f, 0), Ease.Out }, { Bursts, new(0.6f, -1, 0), Ease.In } },
                Angles = { { 0, default }, { Bursts, new(0, 0, -170), Ease.Linear } },
                Alpha = { { 0, 1 }, { 0.55f, 1 }, { Bursts, 0 } },
            },
        },
        breathes = new("Breathes", 3.2f, Wrap.Loop) { Scale = { { 0, 1 }, { 1.6f, 1.05f, Ease.InOut }, { 3.2f, 1, Ease.InOut } } };

    public SceneObject Create()
    {
        // Explosion holds only the name of the chosen clip. The gate's player is given both clips,
        // so either name can be found there.
        var door = new UIBeastDoor { worldType = World, Explosion = (FliesApart ? fliesApart : swings).Name, doorButton = new() { inputLayer = 1 }, unlockButton = new() { inputLayer = 2 } };
        door.doorButton.normal = new("Plain");
        // Hover and press share one glow, which is why it is added under the button only once.
        door.doorButton.onHover = door.doorButton.onPressed = Glow("PointedAt", 3.2f, Colour.White, z: 0.3f);
        // Breathes scales the inner Beast, so the scale of IconBeast itself is left alone.
        door.IconBeast = new("IconBeast", at: new(0, -0.04f, -0.12f))
        {
            PopupParts.PopsIn(),
            new SceneObject("Beast") { new SpriteView(Beast), new ClipPlayer(breathes) { StartsByItself = true } },
        };
        // The chart is measured in tenths, so (27.5, 8) becomes (2.75, 0.8) here.
        return new(World.SceneName(), at: new(At / 10, 0))
        {
            door, Shield(door), door.IconBeast,
            new SceneObject("DoorButton") { new FlatCollider { Size = new(1.8f, 2.1f) }, door.doorButton, door.doorButton.normal, door.doorButton.onHover },
            Below(Panel("IconName", Heading("Text", out _, 25).Saying($"worldname_{World}".ToLowerInvariant())).Padded(0.24f, 0.08f))
                .As(out door.BeastName),
            Below(Paper("ComingSoon", Label("Text", "coming_soon", 20, Skin.Ink)).Padded(0.2f, 0.1f)).As(out door.ComingSoonObj),
            Below(RedButton("UnlockButton", door.unlockButton, Picture("Gem", Icons.Gem, 0.32f), Label("tfLabel", "unlock")).Silent()),
        };
    }

    /// <summary>
    /// Makes the players first, then hangs them on Gate and Padlock, the parents of the objects
    /// their clips name; elsewhere in the tree they would miss them. Mind that door.Light is the
    /// object with the rays, while Light alone is the record's colour.
    /// </summary>
    SceneObject Shield(UIBeastDoor door)
    {
        (door.GateAnim, door.PadlockAnim) = (new(pulses, swings, fliesApart), new(shakes, falls));
        (door.PadlockFX, door.DoorExplosionFX) = (Burst(Skin.Gold, 24, 2.5f), Burst(Light, 70, 5));
        return new("Shield")
        {
            Glow("Shade", 2.6f, new(0.1f, 0.06f, 0.02f, 0.55f), z: 0.35f),
            Opening("Normal", Light * Light * new Colour(0.42f, 0.36f, 0.5f)).As(out door.ShieldNormal),
            new SceneObject("Selected") { Opening("Opening", Light), Glow("Halo", 3.3f, Light, z: 0.25f), Motes() }.As(out door.ShieldSelected),
            PopupParts.Rays(new(0, 0, 0.2f), 4.4f, Colour.Mix(Light, Colour.White, 0.75f)).As(out door.Light),
            new SceneObject("Gate", at: new(0, 0, -0.02f))
            {
                door.GateAnim, Leaf(Left, -1), Leaf(Right, 1),
                new SceneObject("Symbol", at: new(0, 0.2f, -0.02f), scale: new(0.56f)) { new SpriteView(Beast) { Colour = new(0.45f, 0.32f, 0.25f, 0.92f) } }
                    .As(out door.BeastSymbol),
            },
            new SceneObject("Arch", at: new(0, 0, -0.08f)) { new SpriteView(Arch) },
            new SceneObject("Padlock", at: new(0, -0.42f, -0.15f)) { door.PadlockAnim, new SceneObject("padlock") { new SpriteView(DoorPictures.Padlock) } },
            new SceneObject("PadlockFX", at: new(0, -0.36f, -0.3f)) { door.PadlockFX },
            new SceneObject("DoorExplosionFX", at: new(0, 0, -0.3f)) { door.DoorExplosionFX },
        };
    }

    /// <summary>
    /// Hangs under Selected with the opening and the halo, so it comes and goes with them.
    /// </summary>
    SceneObject Motes() => new("SelectedFX", at: new(0, 0, -0.2f))
    {
        new Particles
        {
            Rate = 9, From = Source.Box(2, 1.8f, 0), Wind = new(0, 0.3f, 0), Life = (0.9f, 1.6f), Size = (0.1f, 0.24f), FadeIn = 0.3f,
            Speck = Speck.Star, Glow = 0.6f, Colour = Colour.White, LastColour = Light,
        },
    };

    /// <summary>It turns on its hinge.</summary>
    static SceneObject Leaf(string name, float side) => new(name, at: new(side * DoorPictures.HalfWidth, 0, 0))
    {
        new SceneObject("Wood", at: new(-side * DoorPictures.HalfWidth, 0, 0), scale: new(-side, 1, 1)) { new SpriteView(DoorPictures.Leaf) },
    };

    /// <summary>
    /// Used twice in the same place, under Normal and under Selected, so going from one to the
    /// other changes the light and not the shape.
    /// </summary>
    static SceneObject Opening(string name, Colour colour) => new(name) { new SpriteView(DoorPictures.Opening) { Colour = colour } };

    static SceneObject Glow(string name, float size, Colour colour, float z) =>
        new(name, at: new(0, 0, z), scale: new(size)) { new SpriteView(Ornaments.Glow) { Colour = colour } };

    /// <summary>
    /// The name, the paper and the unlock button all get this one place, so they would cover each
    /// other if shown together.
    /// </summary>
    static SceneObject Below(SceneObject sign)
    {
        sign.LocalPosition = new(0, -1.1f, -0.2f);
        return sign.AtMost(width: 2.5f);
    }

    /// <summary>
    /// It doesn't start when its object is enabled, so whoever holds it has to play it. Specks
    /// leave at anything from a third of the speed to all of it: 5 gives about 1.67 to 5.
    /// </summary>
    static Particles Burst(Colour colour, int count, float speed) => new()
    {
        PlaysWhenEnabled = false, Burst = count, Cone = 180, Speed = (speed / 3, speed), Drag = 2.5f, Life = (0.5f, 1.1f), Size = (0.14f, 0.4f),
        Speck = Speck.Star, Glow = 0.4f, Colour = Colour.White, LastColour = colour,
    };
}
