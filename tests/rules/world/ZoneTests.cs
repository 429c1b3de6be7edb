/*
 * Tests how the hero's position decides the current habitat, its air, its inhabitants and the gate
 * where he comes back. Build lays two zones along the z axis with a gate between them, and GoTo
 * moves the hero and lets the triggers react. The fields are shared with the built scene, so tests
 * compare and read the very objects that the game changes.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ZoneTests : WorldTest
{
    readonly Ear ear = new();
    readonly Air air = new() { SkyAbove = 0x406080, SkyBelow = 0x808080, FogEnd = 120 };
    readonly Habitat camp = new() { fogColor = 0xFFFFFF, viewDistance = 300 }, wild = new() { fogColor = 0x202020, viewDistance = 150, EnterEvent = "Enter", ExitEvent = "Leave" };
    /// <summary>
    /// Sits in the wild zone without a quest requirement, so only the zone decides whether it is
    /// active.
    /// </summary>
    readonly SceneObject wolf = new("Wolf") { new WorldEntity { questRequirement = WorldEntity.QuestRequirementForEntity.None } };
    static readonly Vector3 inCamp = default, inWild = new(0, 0, 50);

    /// <summary>
    /// Camp covers z from -20 to 20 and the wild from 30 to 70, with a cave from 45 to 55 inside
    /// it. The gate's two volumes lie in the gap, around 24 on the camp side and 28 on the wild
    /// side.
    /// </summary>
    void Build()
    {
        Things.Add(() => new("Air") { air });
        var (inner, outer) = (new SceneObject("TP_Wild"), new SceneObject("TP_Camp"));
        Things.Add(() => new("Habitats", tag: "Habitats")
        {
            new HabitatsManager(),
            new SceneObject("0_Camp") { camp, Volume("Volume", inCamp, 40, new HabitatTrigger()) },
            new SceneObject("1_Wild")
            {
                wild, ear, wolf, Volume("Volume", inWild, 40, new HabitatTrigger()), Volume("Cave", inWild, 10, new HabitatTrigger { isSubTrigger = true }),
                new SceneObject("Gate") { new HabitatEntrance { marker_entrance = inner, marker_exit = outer }, Volume("Inside", new(0, 0, 28), 2, new HabitatGateTrigger()), Volume("Outer", new(0, 0, 24), 2, new HabitatGateTrigger()) },
            },
        });
        Walk();
    }

    static SceneObject Volume(string name, Vector3 at, float length, Component trigger) =>
        new(name, at, layer: Layers.Volumes) { trigger, new BoxCollider { Size = new(40, 40, length), IsTrigger = true } };

    void GoTo(Vector3 place)
    {
        // He is set down without walking, so he touches no volume on the way. Four frames let the
        // triggers notice him.
        Hero.Owner.Position = place;
        Frames(4);
    }

    [Fact]
    public void EachZoneHasItsOwnAirAndInhabitants()
    {
        Build();
        Expect.All((camp, 300f, 300f, false), (HabitatsManager.Instance.CurrentHabitat, Camera.Main!.Far, air.FogEnd, wolf.IsActive));
        GoTo(inWild);
        Seconds(1);
        // The colour is on its way after a second: already below white, not yet at the wild's
        // 0x20, about 0.13. It has arrived after a little over two.
        Assert.InRange(air.SkyBelow.R, 0.2f, 0.9f);
        Seconds(1.2f);
        Assert.Equal(wild.fogColor, air.SkyBelow);
        Expect.All((wild, 150f, true), (HabitatsManager.Instance.CurrentHabitat, air.FogEnd, wolf.IsActive));

        // At z 60 he has left the cave but not the wild. A sub trigger must not send a second
        // enter or a leave.
        GoTo(inWild + new Vector3(0, 0, 10));
        Assert.Equal(["enter"], ear.Heard);
        GoTo(inCamp);
        Assert.Equal(["enter", "leave"], ear.Heard);
        Assert.False(wolf.IsActive);
    }

    [Fact]
    public void AGateIsWhereHeComesBack()
    {
        Build();
        GoTo(new(0, 0, 24));
        // The camp side alone changes nothing. The side reached last after the other one decides:
        // 24 then 28 gives TP_Wild, 28 then 24 gives TP_Camp.
        Assert.Equal("TP_BaseCamp", GameData.LastGateName);
        GoTo(new(0, 0, 28));
        Assert.Equal("TP_Wild", GameData.LastGateName);
        GoTo(inWild);
        GoTo(new(0, 0, 28));
        GoTo(new(0, 0, 24));
        Assert.Equal("TP_Camp", GameData.LastGateName);
        // Coming from the camp and touching only its own side again keeps the name.
        GoTo(inCamp);
        GoTo(new(0, 0, 24));
        Assert.Equal("TP_Camp", GameData.LastGateName);
    }
}
