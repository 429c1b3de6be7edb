using Engine;
using Wyrmbinder;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>A domed tomb with a crack of light in it. He who lies there only wants it put out.</summary>
public static class KingsTomb
{
    /// <summary>Where the king fights, before his tomb, and where his watch stands.</summary>
    public static readonly Clearing Court = new(Cinders.At(275, -48, 165), 13), Watch = new(Cinders.At(248, -36, 120), 9);

    /// <summary>Its middle; the door looks at the court.</summary>
    public static readonly Spot Tomb = Court.Edge(0, 8);

    /// <summary>Between the two flames before it. Who lies there looks at the court.</summary>
    public static readonly Spot Bed = Tomb.Moved(0, 9);

    public static readonly Spot[] Relics =
        [Court.Edge(-70, 3), Court.Edge(75, 3), Court.Edge(-125, 4), Watch.Edge(70, 2), Watch.Edge(-100, 2), Court.Edge(130, 4)];

    public static readonly Place Place = new("7_Mausoleum")
    {
        Rooms = [Court.Middle.Disc(20), Tomb.Disc(13), Watch.Middle.Disc(13)],
        Heights = [new(248, -14.6f, -36)],
        Clearings = [Court, Watch, new(Tomb, 8)],
        Bare = [(Court.Middle.Disc(10), Soils.Flags), (Tomb.Moved(0, 9).Disc(5), Soils.Flags)],
        Climate = new(Fog: 0x34384A, Sky: new(0.42f, 0.46f, 0.52f), Sunlight: 0xE8C8B4, Shade: 0x6C7CA0) { Mist = 0.03f },
        Sounds = PlaceSounds.Tomb,
        Gates = [("TP_Mausoleum", CinderRoads.ToTheTomb.Near(Cinders.At(240, -22)))],
        ComesBackTo = "TP_Mausoleum",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>One of the four holes in its door, with what belongs there.</summary>
    internal static SceneObject InTheDoor(int number)
    {
        var seen = Skae.Tomb.Hole(number);
        var hole = new Mark(Tomb.OnGround(), Tomb.Yaw + 180)[seen.X, seen.Y, seen.Z];
        return Crystals.InItsHole(hole, Tomb.Yaw);
    }

    static IEnumerable<SceneObject> Build() =>
    [
        // A sword for each of his men, in rows as they stood.
        .. from side in (float[])[-1, 1] from row in Enumerable.Range(0, 5) from file in Enumerable.Range(0, 2)
           select Trunk(WarThings.Sword, Court.Middle.Moved(side * (14.6f + file * 1.8f), row * 3.2f - 8), 1.15f),
        .. from side in (float[])[-1, 1] select Fires.ColdFlame(Tomb.Moved(side * 3.4f, 8.6f).OnGround(0.3f), 1.1f, light: 1),
        .. from spot in (Spot[])[Court.Edge(165, 2), Court.Edge(-165, 2), Watch.Edge(160, 1.6f), Watch.Edge(-160, 1.6f)]
           select Stony(Round(StoneKnight.Model, spot, 0.9f, 1.5f)),
        .. Waymarks.ColdFlames(CinderRoads.ToTheTomb),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "TombBehind", Nook(Tomb.Turned(180), before: 2)),
        Chest(Chests.Small, "TombCourt", Nook(Court, 95)),
        Chest(Chests.Small, "TombWatch", Nook(Watch, 190)),
        Chest(Chests.Middle, "TombCorner", Nook(Court, -110)),
        .. Pots(Jars.Target, Watch.Edge(110, 2.2f)),
        CodeStone.For(Artifact.ArtifactTypes.AmuletOfIron, Court.Edge(-48, 3).OnGround(), Court.Edge(-48, 3).Yaw),
        .. Mosquitoes(Watch.Edge(40, 2)),
    ];
}
