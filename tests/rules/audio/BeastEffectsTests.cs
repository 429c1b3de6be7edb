/*
 * Sends a beast the messages of a fight and checks what BeastEffects makes of them: trails at the
 * hands, sparks where it is hit, and a flash of the body. The constructor gives the beast offsets
 * that leave no room for chance, such as an equal minimum and maximum height. The templates of its
 * EffectsManager are bare objects with names, by which a test finds the sparks in the scene.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerFightLogic;

namespace Tests;

public class BeastEffectsTests : GameTest
{
    readonly SceneObject beast, right = new("Right") { new Particles { Emits = false } }, left = new("Left") { new Particles { Emits = false } };
    readonly ModelView body = new() { Tint = 0x808080 };
    readonly Character fighter = new();

    public BeastEffectsTests()
    {
        Scenes.Add(new SceneObject("Effects manager")
        {
            new EffectsManager { FX_Hit02 = new("FX_Hit02"), FX_CriticalHit = new("FX_CriticalHit"), FX_ChargedHit = new("FX_ChargedHit") },
        });
        var chest = new SceneObject("Chest", at: new(0, 2, 0));
        beast = Scenes.Add(new SceneObject("Beast", at: new(3, 0, 0), yaw: 90)
        {
            fighter, body, chest, right, left,
            new BeastEffects
            {
                beastTr = chest, hitOffset = new(0, 0, 1), hitEffectHeightOffsetMin = 0.1f, hitEffectHeightOffsetMax = 0.1f, hitEffectLateralOffset = 0, hitEffectForwardOffset = 0.5f,
                BeastTrailEffectRH = right, BeastTrailEffectLH = left,
            },
        });
        Frames(70);
    }

    /// <summary>
    /// Reversing a move swaps the hand: CenterLeft trails on the left, and reversed on the right.
    /// CenterCenter takes both hands either way. HeavyLeft takes none, but both when it is
    /// reversed.
    /// </summary>
    [Theory]
    [InlineData(HitDirections.CenterLeft, false, false, true)]
    [InlineData(HitDirections.CenterRight, false, true, false)]
    [InlineData(HitDirections.CenterLeft, true, true, false)]
    [InlineData(HitDirections.CenterRight, true, false, true)]
    [InlineData(HitDirections.CenterCenter, false, true, true)]
    [InlineData(HitDirections.CenterCenter, true, true, true)]
    [InlineData(HitDirections.HeavyLeft, false, false, false)]
    [InlineData(HitDirections.HeavyLeft, true, true, true)]
    public void TheHandThatStrikesLeavesATrail(HitDirections direction, bool isReverse, bool rightEmits, bool leftEmits)
    {
        fighter.CurrentMove = new AttackMoveData("swipe") { hitDirection = direction, isReverse = isReverse };
        beast.Send(Messages.EnableHandTrail, fighter, required: true);
        Assert.Equal((rightEmits, leftEmits), (right.Get<Particles>()!.Emits, left.Get<Particles>()!.Emits));
        beast.Send(Messages.DisableHandTrail, required: true);
        Assert.Equal((false, false), (right.Get<Particles>()!.Emits, left.Get<Particles>()!.Emits));
    }

    /// <summary>
    /// At yaw 90 the beast looks along +X, and its chest is at (3, 2, 0). A hit without charge
    /// lands at x = 3 + 1 (hitOffset) + 0.5 (forward offset) = 4.5 and y = 2 + 0.1 = 2.1. With
    /// charge 2 the sparks fly at the chest itself.
    /// </summary>
    [Theory]
    [InlineData(false, 0, "FX_Hit02", 4.5f, 2.1f)]
    [InlineData(true, 0, "FX_CriticalHit", 4.5f, 2.1f)]
    [InlineData(true, 2, "FX_ChargedHit", 3, 2)]
    public void SparksFlyWhereTheBeastIsHit(bool isCritical, int charge, string effect, float x, float y)
    {
        beast.Send(Messages.OnBeastHit, new BeastFightLogic.MsgInfo(isCritical, charge), required: true);
        var sparks = Scenes.Find(effect)!;
        Assert.True(Vector3.Distance(new(x, y, 0), sparks.Position) < 0.001f, $"{sparks.Position}");
    }

    [Fact]
    public void AHitFlashesForAMoment()
    {
        var plain = body.Tint;
        beast.Send(Messages.OnStartBeastFlashEffect, required: true);
        Frames(3);
        Assert.NotEqual(plain, body.Tint);
        // A second flash begins while the first still colours the body. It has to last 3 more
        // frames, be over after 5, and lead back to the plain tint, not to the coloured one that
        // it met.
        beast.Send(Messages.OnStartBeastFlashEffect);
        Frames(3);
        Assert.NotEqual(plain, body.Tint);
        Frames(2);
        Assert.Equal(plain, body.Tint);
    }
}
