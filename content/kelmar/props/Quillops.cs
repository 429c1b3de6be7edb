/*
 * Models a spiny swimmer and puts it into the world in two ways. Pair sets two visible bodies on
 * the water through Swimmer, while Ferry makes a separate object that shows nothing itself but
 * takes the tap and holds the TravelSpot. The nested component GoodNature sits beside that
 * TravelSpot and keeps its price within the player's gold.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Round, spiny, good-natured swimmers. Two are always waiting on the shore where they are needed.</summary>
public static class Quillops
{
    static readonly Colour skin = 0xF0A850, belly = 0xFFF0D0, spine = 0x2C8C8C, dark = 0x2A2024;

    public static readonly Sculpt Model = new("quillop", cell: 0.05f, triangles: 1800, s =>
    {
        s.Ball("root", Up(0.5f), 1.3f, skin).Squashed(1, 0.86f, 1.08f).Soft(0.05f);
        s.Ball("root", new(0, -0.1f, 0.5f), 1.05f, belly).Painting().Soft(0.15f);
        s.BothSides((_, x) =>
        {
            s.Ball("root", new(x * 0.55f, 0.95f, 1.1f), 0.3f, belly).Hard();
            s.Ball("root", new(x * 0.57f, 0.97f, 1.32f), 0.14f, dark).Hard().Shining(0.9f);
            s.Limb("root", new(x * 1.15f, 0.3f, 0.1f), new(x * 1.9f, 0.1f, -0.3f), 0.28f, 0.34f, spine).Squashed(1, 0.3f, 1).Hard();
        });
        s.Detail(0.025f, () => s.Strand("root", new(-0.5f, 0.42f, 1.29f), new(0, 0.24f, 1.5f), new(0.5f, 0.42f, 1.29f), 0.045f, 0.045f, dark).Hard());
        for (var row = 0; row < 3; row++)
            for (var i = -2; i <= 2; i++)
            {
                // Three rows tilt by 58, 90 and 122 degrees, from forwards over the top to the
                // back. The sideways share, up to 0.84, fans a row out, and normalising keeps the
                // spines equally long. They start 1.05 from the body's middle, under its skin,
                // which is about 1.12 away at the top.
                var way = System.Numerics.Vector3.Transform(System.Numerics.Vector3.UnitZ, Angles.Rotation(-58 - row * 32, 0, 0));
                way = System.Numerics.Vector3.Normalize(way + new System.Numerics.Vector3(i * 0.42f, 0, 0));
                s.Limb("root", Up(0.5f) + way * 1.05f, Up(0.5f) + way * 1.72f, 0.13f, 0.03f, spine).Hard();
            }
        s.Limb("root", new(0, 0.5f, -1.2f), new(0, 0.9f, -1.95f), 0.18f, 0.42f, spine).Squashed(0.3f, 1, 1).Hard();
    });

    /// <summary>Two of them on the water.</summary>
    public static SceneObject Pair(string name, Spot mooring) => new(name)
    {
        Swimmer(mooring), Swimmer(mooring.Moved(3.2f, 1.4f, -25)),
    };

    /// <summary>A tap on it asks whether one wants to ride, for gold.</summary>
    public static SceneObject Ferry(string name, Spot mooring, string destination, int cost) =>
        new(name, mooring.On(Floor.Level(0.4f)).OnGround(), mooring.Yaw, layer: Layers.Tappable)
        {
            new TravelSpot { TP_Destination = destination, TravelSpotCost = cost, Mask = Tap.Felt }, new GoodNature { Fare = cost },
            Touchable(2.4f, above: 0.6f),
        };

    /// <summary>They take no more than one has.</summary>
    sealed class GoodNature : Component
    {
        /// <summary>
        /// The full price is kept here because TravelSpotCost is overwritten; a minimum taken from
        /// that alone could fall but never rise again.
        /// </summary>
        public required int Fare;

        /// <summary>
        /// With a fare of 10, 7 gold makes the ride cost 7, and an empty purse makes it free. The
        /// owner must have a TravelSpot, or this throws.
        /// </summary>
        protected override void EachFrame() => Owner.Get<TravelSpot>()!.TravelSpotCost = Math.Min(Fare, GameData.Gold);
    }

    static SceneObject Swimmer(Spot spot) => new("Quillop", spot.On(Floor.Level(0)).OnGround(), spot.Yaw + 180)
    {
        new Afloat(), Body(Model, new() { Sway = 5, Breath = 0.05f }),
    };
}
