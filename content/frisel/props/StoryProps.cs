using Engine;
using Wyrmbinder;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>
/// What the story changes in the land, each thing in both its states. The state that comes later plays its own clip when it is
/// switched on.
/// </summary>
public sealed class StoryProps
{
    static readonly ObjectClip ringing = new("ringing", length: 2, Wrap.Loop)
    {
        ["Bell"] = { Angles = { { 0, new(-32, 0, 0) }, { 1, new(32, 0, 0) }, { 2, new(-32, 0, 0) } } },
        // With the two who have hold of it, and then by itself.
        ["Rope"] = { Position = { { 0, default }, { 0.2f, default }, { 0.42f, new(0, -0.45f, 0) }, { 0.58f, default }, { 0.8f, new(0, -0.45f, 0) }, { 1.4f, new(0, 0.2f, 0) }, { 2, default } } },
    };

    public static Spot OnTheHeights => Roads.OverTheHeights.Near(Rimewold.At(-99, 62));
    static Spot AmongTheWoodcutters => Roads.Woodcutters.Near(Rimewold.At(22, -130));
    public static Spot BelowTheWatch => Roads.Watchmens.Near(Rimewold.At(-138, -116));

    public readonly SceneObject DeadTrunkBlocker = DeadTrunk.Standing(BellLedge.Crossing), DeadTrunkBridge = DeadTrunk.Fallen(BellLedge.Crossing);
    public readonly SceneObject[] BridgePlanks = Frisel.GoblinBridge.Planks();
    public readonly SceneObject GoblinBridgeBroken, GoblinBridge = Frisel.GoblinBridge.Mended(River.Bridge);
    public readonly SceneObject GoblinFenceNormal = GoblinFence.Whole(UlgrotsCamp.Fence), GoblinFenceAnim = GoblinFence.Blown(UlgrotsCamp.Fence);
    public readonly SceneObject goblin_light = HallDoor.GoblinLight(FriselsHall.Door), wolf_light = HallDoor.WolfLight(FriselsHall.Door);
    public readonly SceneObject Door;

    /// <summary>No crow has ever minded it, and in the end it lies down: it is put where the other is when that appears.</summary>
    public readonly SceneObject Scarecrow = Trunk(GoblinThings.Scarecrow, River.Scarecrow), ScarecrowRests;

    public readonly SceneObject staticBell = InTower("staticBell", Bell()), staticRope = InTower("staticRope", Rope());
    public readonly SceneObject animatedBell = InTower("animatedBell", Bell(), Rope());

    /// <summary>Nailed across its end on this side of the river.</summary>
    public SceneObject BridgeBars => GoblinBridgeBroken.Child("End/Bars")!;

    /// <summary>Rockfalls on the short ways back, and on the half of the ring that would lead around Ulgrot.</summary>
    public readonly SceneObject WoodcuttersRockfall = Across("WoodcuttersRockfall", AmongTheWoodcutters);
    public readonly SceneObject WatchmensRockfall = Across("WatchmensRockfall", BelowTheWatch);
    public readonly SceneObject HeightsRockfall = Across("HeightsRockfall", OnTheHeights);
    /// <summary>Nobody clears away more of them than the width of the path.</summary>
    readonly SceneObject[] rubble =
    [
        Beside("WoodcuttersRubble", AmongTheWoodcutters), Beside("WatchmensRubble", BelowTheWatch), Beside("HeightsRubble", OnTheHeights),
    ];

    /// <param name="areWaysOpen">As the story leaves them; otherwise as it finds them.</param>
    public StoryProps(bool areWaysOpen)
    {
        GoblinBridgeBroken = Frisel.GoblinBridge.Broken(River.Bridge, BridgePlanks);
        foreach (var plank in BridgePlanks) plank.SetActive(false);
        Door = HallDoor.Door(FriselsHall.Door, areWaysOpen);
        foreach (var before in Before) before.SetActive(!areWaysOpen);
        foreach (var after in After) after.SetActive(areWaysOpen);
        Scarecrow.Name = nameof(Scarecrow);
        ScarecrowRests = new("ScarecrowRests", River.Scarecrow.Moved(1.6f, 0.6f).OnGround(0.22f), active: false) { LocalRotation = Angles.Rotation(-86, River.Scarecrow.Yaw + 40, 0) };
        ScarecrowRests.Add(new ReplaceTrasform { Target = ScarecrowRests, Replacement = Scarecrow, AtEnabling = true });
        DeadTrunkBridge.Add(new Replaces { Other = DeadTrunkBlocker });
        GoblinBridge.Add(new Replaces { Other = GoblinBridgeBroken });
        animatedBell.Add(new ClipPlayer(ringing) { StartsByItself = true });
        animatedBell.SetActive(false);
    }

    public SceneObject[] All => [.. Before, .. After, .. rubble, Door, Scarecrow, ScarecrowRests, staticBell, staticRope, animatedBell];

    /// <summary>What the map shows, which never changes.</summary>
    public SceneObject[] Landmarks => [DeadTrunkBlocker, GoblinFenceNormal, staticBell];

    SceneObject[] Before => [DeadTrunkBlocker, GoblinBridgeBroken, GoblinFenceNormal, WoodcuttersRockfall, WatchmensRockfall, HeightsRockfall];

    SceneObject[] After => [DeadTrunkBridge, GoblinBridge, GoblinFenceAnim, goblin_light, wolf_light];

    static SceneObject InTower(string name, params SceneObject[] parts) => new(name, BellLedge.Tower.OnGround(), BellLedge.Tower.Yaw) { parts };

    static SceneObject Bell() => new("Bell", at: new(0, WatchThings.Yoke, 0)) { new ModelView(WatchThings.Bell) };

    // Nobody bumps into a rope, and what has no body is never faded for hiding somebody.
    static SceneObject Rope() => new("Rope") { new ModelView(WatchThings.BellRope) };

    // One heap to each side of the middle.
    static SceneObject Across(string name, Spot middle) => new(name)
    {
        from side in (int[])[-1, 1] select Stony(Hiding(UpToTheRim(Rocks.Heap, middle, side, length: 4, depth: 2.4f).First())),
    };

    static SceneObject Beside(string name, Spot middle) => new(name) { Rockfall(Rocks.Heap, middle, gap: 4) };

    /// <summary>What was there before is gone as soon as this appears.</summary>
    sealed class Replaces : Component
    {
        public SceneObject? Other;

        protected override void WhenEnabled() => Other?.SetActive(false);
    }
}
