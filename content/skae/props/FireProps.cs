using Engine;
using Wyrmbinder;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Skae;

/// <summary>What the story changes in the land, each thing in both its states.</summary>
public sealed class FireProps
{
    /// <summary>What the world's script moves. The story adds what only it knows.</summary>
    public readonly SkaeThings Things = new();

    /// <summary>"BaseCampStuff". Its handler wants to know the first quest.</summary>
    public readonly SceneObject Camp;

    /// <summary>Before the knights' cave. Skae burns it down.</summary>
    public readonly SceneObject Barricade = Across("Barricade", WarThings.Barricade, KnightsCave.Barred), BarricadeBurnt = Ashes(KnightsCave.Barred);
    /// <summary>What lies in the cave and must not be woken.</summary>
    public readonly SceneObject[] CaveKnights = [.. KnightsCave.Sleepers.Select(SleepingKnights.Create)];

    /// <summary>The catapult with the gate that it breaks. It keeps its state itself.</summary>
    public readonly SceneObject Catapult;

    /// <summary>On the short way from the battlefield back to the ridge.</summary>
    public readonly SceneObject RampGate = SiegeGate.Shut("RampGate", Ridge.RampGate), RampGateOpen = SiegeGate.Open("RampGateOpen", Ridge.RampGate);

    /// <summary>They keep their state themselves.</summary>
    public readonly SceneObject Platforms;
    /// <summary>At both ends, until the platforms are a bridge.</summary>
    public readonly SceneObject PlatformChains = new("PlatformChains")
    {
        SiegeGate.Chain(Nook(LavaFields.Bridge.Moved(0, -5), before: 0.3f)),
        SiegeGate.Chain(Nook(LavaFields.Bridge.Moved(0, TurningPlatforms.Length + 5, 180), before: 0.3f)),
    };

    /// <summary>They keep their state themselves.</summary>
    public readonly SceneObject Rocks;
    /// <summary>It keeps its state itself.</summary>
    public readonly SceneObject Mausoleum;
    public readonly SceneObject Portal = FirePortal.Burning(LavaPits.Portal), PortalClosed = FirePortal.Closed(LavaPits.Portal);

    /// <summary>On the short way from the pits back to the ash road.</summary>
    public readonly SceneObject TubePlug = new("TubePlug") { Rockfall(Basalt.Heap, CinderRoads.ColdTube.Near(Cinders.At(38, 112))).Select(Basalt.Stony) };

    /// <param name="areWaysOpen">As the story leaves them; otherwise as it finds them.</param>
    public FireProps(bool areWaysOpen)
    {
        Camp = ForgeCamp.Pitched(isFound: !areWaysOpen);
        Catapult = areWaysOpen ? Siege.Fired(SiegeYard.Catapult.OnGround(), SiegeYard.Catapult.Yaw) : Siege.Catapult(SiegeYard.Catapult.OnGround(), SiegeYard.Catapult.Yaw);
        Platforms = TurningPlatforms.Puzzle(LavaFields.Bridge.OnGround(), LavaFields.Bridge.Yaw, areInLine: areWaysOpen);
        Rocks = areWaysOpen ? new("Rocks, fallen") : Breakables.Rocks("FragileRocks_Skae1", LavaFields.Rocks.OnGround(), LavaFields.Rocks.Yaw, "FragileRocks_Skae1");
        Mausoleum = areWaysOpen ? Tomb.InRuins(KingsTomb.Tomb) : Tomb.Create(KingsTomb.Tomb);
        (Things.BaseCampStuff, Things.FragileRocks) = (Camp.Get<SkaeBaseCampHandler>()!, Rocks);
        Things.firePortal_flareGlowFx = Portal.Need<Particles>("firePortal_flareGlowFx");
        foreach (var before in Before) before.SetActive(!areWaysOpen);
        foreach (var after in After) after.SetActive(areWaysOpen);
    }

    public SceneObject[] All => [Camp, .. Before, .. After, Catapult, Platforms, Rocks, Mausoleum, .. CaveKnights, LightSleepers.Among(CaveKnights)];

    /// <summary>What the map shows, which never changes.</summary>
    public SceneObject[] Landmarks => [RampGate, Catapult, Platforms, Mausoleum, Portal];

    SceneObject[] Before => [Barricade, RampGate, PlatformChains, Portal, TubePlug];

    SceneObject[] After => [BarricadeBurnt, RampGateOpen, PortalClosed];

    static SceneObject Across(string name, Workshop.Sculpt model, Spot spot) =>
        new(name) { from side in (float[])[-1, 1] from piece in UpToTheRim(model, spot, side, length: 4, depth: 1.6f) select Hiding(piece) };

    static SceneObject Ashes(Spot spot) =>
        new("BarricadeBurnt") { from side in (float[])[-1, 1] select Thing(WarThings.Burnt, spot.Moved(side * 3.6f, 0, side * 20)) };
}
