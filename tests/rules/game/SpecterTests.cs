using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class SpecterTests : DressedWolfTest
{
    static readonly AttackMoveData vanishes = new("Specter_vanish")
    {
        chargeAnim = HoundBlows.Bite.Data.chargeAnim, attackAnim = HoundBlows.Bite.Data.attackAnim, attackReturnAnim = HoundBlows.Bite.Data.attackReturnAnim,
        correctEvade = EvadeDirections.LeftOrRight, callbackForCharge = nameof(SpecterLogic.OnSpectralAttack), callbackForChargeDelay = 0.4f,
    };

    SpecterLogic specter = new();

    protected override void Dress(BattleData battle)
    {
        var beast = battle.mainBeastGO!;
        beast.Get<Character>()!.rootTr = beast.GetBelow<Animator>(inactiveToo: true)!.Owner;
        beast.Add(specter = new()
        {
            gameplayType = GameplayTypes.Fight, spectralLeftAttack = HoundBlows.Bite, spectralrightAttack = HoundBlows.Bite, spectralCenterTr = battle.firstBeastPos!,
            spectralLeftTr = Place(battle, "specterLeft", -2, 0, 2, yaw: 135), spectralRightTr = Place(battle, "specterRight", 2, 0, 2, yaw: 225),
            vanishFX = Place(battle, "vanish", 0, 1, 3), reapperFX = Place(battle, "reappear", 0, 0, 0), reapperFxCenterTr = Place(battle, "comesBack", 0, 1, 3),
            reappearFxLeftTr = Place(battle, "comesLeft", -2, 1, 2), reapperFxRightTr = Place(battle, "comesRight", 2, 1, 2),
            disappearFxLeftPos = Place(battle, "goesLeft", -1, 1, 1), disappearFxRightPos = Place(battle, "goesRight", 1, 1, 1),
        });
    }

    static bool IsSeen => Beast.rootTr!.IsActive;
    static bool IsUnhittable => Beast.Get<BeastFightLogic>()!.Unhittable;
    static bool IsAt(SceneObject? place) => Vector3.Distance(Beast.Owner.Position, place!.Position) < 0.01f;

    void UntilItStrikesFromASide()
    {
        Until(static () => !IsSeen);
        Assert.InRange(SecondsUntil(static () => IsSeen), 0.78f, 0.85f);
        Assert.True(Beast.IsAttackingOnly && (IsAt(specter.spectralLeftTr) || IsAt(specter.spectralRightTr)));
    }

    float SecondsUntil(Func<bool> happens)
    {
        var began = TimeManager.time;
        Until(happens);
        return TimeManager.time - began;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItStrikesFromASideAndComesBack(bool isBlocked)
    {
        BeginFight(vanishes);
        if (isBlocked) host.Input.Key(Keyboard.S).Begin();
        UntilItStrikesFromASide();
        var isLeft = IsAt(specter.spectralLeftTr);
        Assert.Equal((isLeft ? specter.reappearFxLeftTr : specter.reapperFxRightTr)!.Position, specter.reapperFX!.Position);

        Until(static () => !Beast.IsAttackingOnly);
        Assert.Equal(isBlocked, Hero.Hp == Hero.HpMax);
        Assert.Equal((isLeft ? 0.3f : 0.4f) + (isBlocked ? 0.2f : 0), SecondsUntil(static () => !IsSeen), 0.04f);
        Assert.Equal((isLeft != isBlocked ? specter.disappearFxLeftPos : specter.disappearFxRightPos)!.Position, specter.reapperFX.Position);

        Assert.Equal(0.7f, SecondsUntil(static () => IsSeen), 0.04f);
        Assert.True(IsAt(specter.spectralCenterTr) && Beast.IsIdle && !IsUnhittable);
        UntilItStrikesFromASide();
    }

    [Fact]
    public void WornOutItReelsWhereItCanBeHit()
    {
        BeginFight(vanishes);
        Beast.Owner.Send(Messages.OnResetStunEnergy, 1f);
        UntilItStrikesFromASide();
        host.Input.Key(Keyboard.A).Begin();
        Until(static () => Beast.IsStunned);
        Frames(2);
        Assert.True(IsSeen && IsAt(specter.spectralCenterTr) && !IsUnhittable);
        UntilItStrikesFromASide();
    }

    [Fact]
    public void AFightThatEndsWhileItIsGoneBringsItBack()
    {
        BeginFight(vanishes);
        UntilItStrikesFromASide();
        Until(static () => !IsSeen);
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Assert.True(IsSeen);
        Assert.Same(specter.spectralCenterTr, Battle.CurrentSliceData!.beastPosTr);
    }

    [Fact]
    public void ItIsBeatenBetweenItsAttacks()
    {
        BeginFight(vanishes, HoundBlows.Sweep, HoundBlows.Slam.Data);
        var (places, health, wasUnhittable, misses) = (new HashSet<SceneObject?>(), 0, false, 0);
        FightToTheEnd(() =>
        {
            places.Add(Battle.CurrentSliceData!.beastPosTr);
            if (wasUnhittable && IsUnhittable) Assert.Equal(health, Beast.Hp);
            if (IsUnhittable && Hero.IsAttackingReturn) misses++;
            (health, wasUnhittable) = (Beast.Hp, IsUnhittable);
        });
        Assert.Equal(3, places.Count);
        Assert.NotEqual(0, misses);
    }
}
