using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ImpactTests : DressedWolfTest
{
    sealed class Dust : Component;

    readonly IceGolemLogic golem = new() { uppercutFxDelay = 0.25f, effectPrefab = new("Dust") { new Dust() } };

    protected override void Dress(BattleData battle) => battle.mainBeastGO!.Add(golem);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnUppercutTearsUpTheGroundUnlessItIsStopped(bool isBlocked)
    {
        BeginFight(HoundBlows.Bite);
        if (isBlocked) host.Input.Key(Keyboard.S).Begin();
        Until(static () => Beast.IsAttackingReturn || Beast.IsBeingBlocked);
        golem.OnUpperCutStart();
        Frames(12);
        Assert.Null(Scenes.FindFirst<Dust>());
        Frames(6);
        Assert.Equal(!isBlocked, Scenes.FindFirst<Dust>() != null);
    }
}
