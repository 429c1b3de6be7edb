using Engine;
using Wyrmbinder;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>
/// What the story changes in the Shallows, each thing in both its states. The state that comes later plays its own clip when it is
/// switched on.
/// </summary>
public sealed class SeaProps
{
    const int Fare = 10;

    /// <summary>The script of the world. The story gives it its quests.</summary>
    public readonly KelmarSpecificEvents Events = new(), StonesEvents = new(), SkullEvents = new();

    /// <summary>What that script moves. The story adds what only it knows.</summary>
    public readonly KelmarThings Things = new();

    public readonly SceneObject magicStonesDoor, bigSkeletonHead;
    public readonly SceneObject Totem_Beach, Totem_Crabs, Totem_Pirates;

    public readonly SceneObject staticChain = HarbourChain.Hung(BaseCamp.Chain), animatedChain = HarbourChain.Falling(BaseCamp.Chain);
    /// <summary>Tobric's, on the slip. Which one is there is up to the story; the pirates' comes last.</summary>
    public readonly SceneObject BoatBroken = Boats.Create(nameof(BoatBroken), Boats.Stocks, BaseCamp.Slip),
        BoatMended = Boats.Create(nameof(BoatMended), Hulls.Tobrics.Whole, BaseCamp.Slip, above: 0.5f), ReefgrinsBoat = Boats.Create(nameof(ReefgrinsBoat), Hulls.Reefgrins.Whole, BaseCamp.Slip.Moved(0, 2), above: 0.4f);

    /// <summary>Where the Quillops are, and where a tap lets him ride.</summary>
    public readonly SceneObject Quillops = new(nameof(Quillops)) { Kelmar.Quillops.Pair("Quillop_Beach", PalmCoast.Mooring), Kelmar.Quillops.Pair("Quillop_Island", QuillopIsland.Mooring) };
    public readonly SceneObject FerryToTheIsland = Kelmar.Quillops.Ferry(nameof(FerryToTheIsland), PalmCoast.Mooring, "TP_QuillopIsland", Fare),
        FerryToTheBeach = Kelmar.Quillops.Ferry(nameof(FerryToTheBeach), QuillopIsland.Mooring, "TP_QuillopBeach", cost: 0);

    /// <summary>Swords for levers, which the story puts in; and the levers on the skull's rock that open the hidden cove.</summary>
    public readonly SceneObject PiratesSwordsSwitches, RNXZoneSwitches;

    /// <summary>Tobric's jetty.</summary>
    public readonly SceneObject PondFishing = FishingSpots.Pond("Kelmar_Pond", BaseCamp.Jetty.OnGround(), BaseCamp.Jetty.Yaw, BaseCamp.PondLevel);

    /// <summary>Switched off until somebody needs dark clouds.</summary>
    public readonly SceneObject Storm = Kelmar.Storm.Create();

    /// <summary>Where the script puts people.</summary>
    public readonly SceneObject JoryPosInFrontOfBoat = Mark(nameof(JoryPosInFrontOfBoat), BaseCamp.BeforeTheBoat), _orvin_meetup_vot_pos_00 = Mark(nameof(_orvin_meetup_vot_pos_00), ValleyOfTears.BesideHim);

    /// <summary>What closes the valley towards the crossroad, and the two short ways back.</summary>
    public readonly SceneObject ValleyBarrier = Across(nameof(ValleyBarrier), ValleyOfTears.Barrier), DriftwayBarrier = Across(nameof(DriftwayBarrier), StrandedCove.Barrier),
        CrabWalkBarrier = Across(nameof(CrabWalkBarrier), Paths.CrabWalk.Near(Shallows.At(60, -44)));

    /// <param name="areWaysOpen">As the story leaves them; otherwise as it finds them.</param>
    public SeaProps(bool areWaysOpen)
    {
        magicStonesDoor = MagicStones.Create(CrabFlats.Stones, areWaysOpen);
        magicStonesDoor.Add(StonesEvents);
        bigSkeletonHead = SkullHead.Create(SkullCave.Mouth, areWaysOpen);
        bigSkeletonHead.Add(SkullEvents);
        Totem_Beach = Totems.Create(nameof(Totem_Beach), WreckBeach.Totem, areWaysOpen);
        Totem_Crabs = Totems.Create(nameof(Totem_Crabs), CrabFlats.Totem, areWaysOpen);
        Totem_Pirates = Totems.Create(nameof(Totem_Pirates), PiratesTotem.Totem, areWaysOpen);

        var script = new SceneObject("KelmarSpecificEvents") { Events, Things };
        PiratesSwordsSwitches = Group(nameof(PiratesSwordsSwitches), script, nameof(Events.OpenPiratesPortal), Levers.Sword, PiratesTotem.Levers, 0, 2, 1);
        RNXZoneSwitches = Group(nameof(RNXZoneSwitches), script, nameof(Events.UnlockRNXZoneSecret), Levers.Lever, SkullCave.Levers, SkullCave.LeversInTurn);
        (Events.animatedChain, Events.staticChain, Events.boatToHide, Events.fishingSpotToHide) = (animatedChain, staticChain, BoatBroken, PondFishing);
        (Events.QuillopBeachSpot, Events.QuillopIslandSpot) = (FerryToTheIsland.Get<TravelSpot>(), FerryToTheBeach.Get<TravelSpot>());
        Events.QuillopBeachSpot!.OnTravel.Add(script, nameof(Events.ActivateQuillop_Island));
        Events.QuillopIslandSpot!.OnTravel.Add(script, nameof(Events.ActivateQuillop_Beach));
        Script = script;
        (Things.magicStonesDoor, Things.bigSkeletonHead) = (magicStonesDoor, bigSkeletonHead);
        (Things.Totem_Beach, Things.Totem_Crabs, Things.Totem_Pirates) = (Totem_Beach, Totem_Crabs, Totem_Pirates);
        (Things.Quillop_Beach, Things.Quillop_Island) = (Quillops.Need("Quillop_Beach"), Quillops.Need("Quillop_Island"));
        (Things.PiratesSwordsSwitches, Things.RNXZoneSwitches) = (PiratesSwordsSwitches, RNXZoneSwitches.Need<SwitchGroup>());
        (Things.JoryPosInFrontOfBoat, Things.OrvinsPlaceInTheValley) = (JoryPosInFrontOfBoat, _orvin_meetup_vot_pos_00);

        // Somebody has to find the swords first.
        foreach (var slot in PiratesSwordsSwitches.Children)
        {
            slot.Get<SphereCollider>()!.Enabled = areWaysOpen;
            slot.Child("anim/sword")!.SetActive(areWaysOpen);
        }
        foreach (var before in Before) before.SetActive(!areWaysOpen);
        foreach (var after in After) after.SetActive(areWaysOpen);
        foreach (var notYet in (SceneObject[])[animatedChain, ReefgrinsBoat, FerryToTheBeach, Quillops.Child("Quillop_Island")!]) notYet.SetActive(false);
    }

    public SceneObject Script { get; }

    public SceneObject[] All =>
    [
        PondFishing, .. Before, .. After, animatedChain, ReefgrinsBoat, magicStonesDoor, bigSkeletonHead, Totem_Beach, Totem_Crabs, Totem_Pirates,
        FerryToTheIsland, FerryToTheBeach, PiratesSwordsSwitches, RNXZoneSwitches, JoryPosInFrontOfBoat, _orvin_meetup_vot_pos_00,
    ];

    /// <summary>What the map shows, which never changes.</summary>
    public SceneObject[] Landmarks => [magicStonesDoor, bigSkeletonHead, Totem_Beach, Totem_Crabs, Totem_Pirates];

    SceneObject[] Before => [staticChain, BoatBroken, ValleyBarrier, DriftwayBarrier, CrabWalkBarrier];

    SceneObject[] After => [BoatMended];

    static SceneObject Mark(string name, Spot spot) => new(name, spot.OnGround(), spot.Yaw);

    /// <summary>Levers in a row, counted from the left of whoever stands before them. They are to be pulled in the given order.</summary>
    static SceneObject Group(string name, SceneObject script, string handler, Func<string, System.Numerics.Vector3, float, SceneObject> kind, Spot middle, params int[] order)
    {
        SceneObject[] levers = [.. order.Order().Select(i => middle.Moved(((order.Length - 1) / 2f - i) * 1.9f, 0)).Select((spot, i) => kind($"{name}{i}", spot.OnGround(), spot.Yaw))];
        return new(name)
        {
            new SwitchGroup { Combination = [.. order.Select(i => levers[i].Get<Switch>()!)], OnCombinationComplete = { { script, handler } } },
            levers,
        };
    }

    static SceneObject Across(string name, Spot spot) => new(name) { Rockfall(SeaRocks.Heap, spot) };
}
