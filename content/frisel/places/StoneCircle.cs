/*
 * Lays out a ring of standing stones and a heath beside it, and gathers them into one Place with
 * their ground, climate, gate and sounds. Build and Hide are handed to that Place as methods and
 * yield the scenery and the finds. Stones, moss and chests are measured from the two clearings, so
 * they shift along with them, while Heights and some of the Brinks are fixed points in the world.
 */
using Engine;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>On a shoulder over the lake stand stones that are older than the winter. Four of them have a sign that can be woken.</summary>
public static class StoneCircle
{
    /// <summary>
    /// Static fields are set in the order they are written, and Heath, SignStones and Place read
    /// this one, so it has to stay above them.
    /// </summary>
    public static readonly Clearing Circle = new(Rimewold.At(-140, 102, -12), 12);
    /// <summary>Beside it, where something roams.</summary>
    public static readonly Clearing Heath = new(Circle.Middle.Moved(30, 0, 90), 9);

    /// <summary>The four with a sign, each looking at the middle.</summary>
    public static readonly Spot[] SignStones = [.. from degrees in (float[])[50, 110, 230, 310] select Circle.Edge(degrees, 1.2f)];

    public static readonly Place Place = new("9_StoneCircle")
    {
        Rooms = [Circle.Middle.Disc(24), Heath.Middle.Disc(15)],
        Heights = [new(-110, 14, 108), new(-156, 14, 100)],
        Clearings = [Circle, Heath],
        Brinks =
        [
            (Circle.Edge(185, 20).Disc(12), -1),
            (Heath.Edge(20, 16).Disc(14), -2),
            // The ears of the black wolf's cave look over these.
            (Rimewold.At(-124, 124).Disc(5), 2), (Rimewold.At(-120, 154).Disc(7), 2),
        ],
        Bare =
        [
            (Circle.Middle.Disc(5), Soils.Moss),
            (Heath.Middle.Moved(1, 3).Disc(4), Soils.Heath),
            .. from stone in SignStones select ((Region)stone.Disc(2), Soils.Moss),
        ],
        Growth = 0.08f,
        Climate = new(Fog: 0xE8D0DC, Sky: new(0.56f, 0.46f, 0.52f), Sunlight: 0xF4CA98, Shade: 0x98AADA) { Mist = 0.03f },
        Sounds = PlaceSounds.Circle,
        Gates = [("TP_StoneCircle", Roads.OverTheHeights.Near(Rimewold.At(-122, 82)))],
        ComesBackTo = "TP_StoneCircle",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The menhirs take bearings that the sign stones leave free. Their last number comes from the
    /// bearing, so it varies without chance: 26 % 7 is 5 and gives 1.1, while 252 and 336 leave no
    /// remainder and give 0.8.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from stone in SignStones select Stony(LookedAt(Round(CircleThings.SignStone, stone, 0.95f))),
        .. from degrees in (float[])[26, 80, 138, 190, 252, 336]
           select Stony(Round(CircleThings.Menhir, Circle.Edge(degrees, 1.2f).Turned(degrees), 0.8f, 0.8f + degrees % 7 * 0.06f)),
        Solid(CircleThings.Trilith, Circle.Edge(280, 3.4f)),
        new("Light", Circle.Edge(280, 1).OnGround(4)) { new Lamp { Colour = 0x8FE8FF, Strength = 1.8f, Reach = 10 } },
        .. Waymarks.Stakes(Roads.OverTheHeights),
    ];

    /// <summary>
    /// The chest shares bearing 280 with the trilith in Build, so the two have to move together.
    /// OnGround gives a bare position, which is why the yaw is read from the same spot a second
    /// time.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "CircleTrilith", Nook(Circle, 280)),
        Hideaway("CircleHeath", Nook(Heath.Middle.Turned(-40), before: 3.4f)),
        Secrets.Hand(Circle.Edge(325, 7).OnGround(), Circle.Edge(325, 7).Yaw),
        .. Rabbits(Heath.Edge(-70, 1), Heath.Edge(60, 2), Circle.Edge(215, 7), Circle.Edge(40, 7)),
    ];
}
