/*
 * Drives a Character through messages in a small scene built by hand, and checks its health, stun,
 * shield, death, names and remembered moves. Add comes first in a test that needs a scene: it sets
 * up the managers if there are none, then a battle with the fighter in it, and introduces the two
 * to each other. Three Ears write down what reaches the managers, the battle and the fighter's own
 * object, so a test can compare both the state and the order of the notices. xunit makes a new
 * instance for each test, so battle and Ears start fresh.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

public class CharacterTests : GameTest
{
    /// <summary>
    /// Its handlers are private and found by name, so a renamed method would hear nothing and the
    /// lists would stay empty.
    /// </summary>
    sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        void OnPlayerDead() => Heard.Add("dead");
        void OnAddPlayerDamage(int damage) => Heard.Add($"hurt {damage}");
        void OnAddShieldDamage(int damage) => Heard.Add($"shield {damage}");
        void OnNotifyStun() => Heard.Add("stun");
        void OnSliceEnd() => Heard.Add("slice");
    }

    /// <summary>
    /// They differ only in where Add puts them: beside the managers, beside the battle data, and
    /// beside the fighter.
    /// </summary>
    readonly Ear rules = new(), battleEar = new(), own = new();
    readonly BattleData battle = new() { slices = [new()] };

    Character Add(string name, ID id = ID.HungryWolf)
    {
        // A second call within a test keeps the managers that are there, and with them the Ear
        // that listens beside them.
        if (GameplaysManager.IfAny == null) Scenes.Add(new("GameManagers", tag: "GameManagers") { new GameManager(), new GameplaysManager(), rules });
        var fighter = new Character { id = id };
        Scenes.Add(new("Battle") { battle, battleEar, new SceneObject(name) { fighter, own } });
        fighter.Owner.Send(Messages.OnInitBattle, battle);
        // Setting up may already have told the managers something. Only what the test itself
        // causes shall be compared, so this comes last.
        rules.Heard.Clear();
        return fighter;
    }

    /// <summary>
    /// Health is cut to the range from 0 to the maximum: 120 of 100 becomes 100, and -5 becomes 0.
    /// </summary>
    [Theory]
    [InlineData(120, 100, 100)]
    [InlineData(-5, 100, 0)]
    [InlineData(31, 100, 31)]
    public void HealthStaysWithinItsBounds(int hp, int most, int expected)
    {
        var fighter = Add("Wolf");
        fighter.SetHp(hp, most);
        Assert.Equal((expected, most), (fighter.Hp, fighter.HpMax));
    }

    /// <summary>
    /// With tempCannotDie a blow of 30 takes nothing from 14 health, but from 15 it kills, so the
    /// border lies between them. The blow is told at its full 30 even where no health is lost, and
    /// the death is told after it. A blow of 4 that he survives counts as usual: 20 becomes 16.
    /// </summary>
    [Theory]
    [InlineData(14, 30, 14, "hurt 30")]
    [InlineData(15, 30, 0, "hurt 30,dead")]
    [InlineData(20, 4, 16, "hurt 4")]
    public void AProtectedHeroDoesNotFallFromLittle(int before, int damage, int after, string told)
    {
        var hero = Add("Player", ID.Jory);
        battle.tempCannotDie = true;
        hero.SetHp(before, 100);
        hero.Owner.Send(Messages.OnHealthDamage, damage);
        Assert.Equal((after, told), (hero.Hp, string.Join(',', rules.Heard)));
    }

    [Fact]
    public void ABeastWithoutHealthEndsTheSliceAndAMinionDoesNot()
    {
        var beast = Add("Wolf");
        beast.SetHp(5, 100);
        // The fraction is dropped on the way to the handler: 4.9 counts as 4, so one of the 5
        // points is left and the slice goes on.
        beast.Owner.SendNamed(nameof(Messages.OnHealthDamage), 4.9f);
        Assert.Equal((1, 0), (beast.Hp, battleEar.Heard.Count));
        beast.Owner.Send(Messages.OnHealthDamage, 1);
        Assert.Equal(["slice"], battleEar.Heard);

        // The minion hangs below the battle's object, where a notice of its end could be heard. 9
        // damage on 5 health stops at 0, and the count of 1 is still the beast's.
        var minion = new Character { id = ID.IceMarauder, hp = 5, hpMax = 5 };
        battle.Owner.Add(new SceneObject("minion_left") { minion });
        minion.Owner.Send(Messages.OnHealthDamage, 9);
        Expect.All((0, true, true, 1), (minion.Hp, minion.IsMinion, minion.IsLeftMinion, battleEar.Heard.Count));
    }

    /// <summary>
    /// From 8 energy the blows of 5 leave 3, 0 and 0. The first asks for nothing; the second and
    /// the third each ask, which makes two notices. The end of the stun fills the energy up to 8
    /// again.
    /// </summary>
    [Fact]
    public void EveryBlowOnAWornOutBeastAsksForItsStun()
    {
        var beast = Add("Wolf");
        beast.Owner.Send(Messages.OnResetStunEnergy, 8f);
        foreach (var damage in (float[])[5, 5, 5]) beast.Owner.Send(Messages.OnStunDamage, damage);
        Assert.Equal((0f, 2), (beast.StunEnergy, own.Heard.Count));
        beast.Owner.Send(Messages.OnStunned, 1f);
        Assert.True(beast.IsStunned);
        beast.Owner.Send(Messages.OnEndStunned);
        Assert.Equal((8f, false), (beast.StunEnergy, beast.IsStunned));
    }

    /// <summary>
    /// 5 of 20 less 4 leaves 1, which is 5 percent on a scale to 100. The next 4 stop at 0 and
    /// break the shield, and healing by 50 stops at the maximum of 20.
    /// </summary>
    [Fact]
    public void AShieldHoldsUntilItIsBroken()
    {
        var hero = Add("Player", ID.Jory);
        hero.OnSetShieldEnergy(5, 20);
        hero.Owner.Send(Messages.OnShieldDamage, 4);
        Expect.All((1, false, 5f), (hero.ShieldEnergy, hero.IsShieldBroken, hero.GetShieldPercent));
        hero.Owner.Send(Messages.OnShieldDamage, 4);
        Assert.Equal((0, true), (hero.ShieldEnergy, hero.IsShieldBroken));
        hero.Owner.Send(Messages.OnHealShield, 50);
        Assert.Equal(20, hero.ShieldEnergy);
    }

    /// <summary>
    /// The countdown starts when IsDead is set. Revived after 150 frames, the beast is still there
    /// at 210, so reviving has stopped the countdown. The second death counts from the beginning:
    /// the beast is there after 175 frames and gone after 185.
    /// </summary>
    [Fact]
    public void TheDeadLieThereForAWhileUnlessTheyAreRevived()
    {
        var beast = Add("Wolf");
        beast.SetHp(0, 100);
        beast.IsDead = true;
        Frames(150);
        beast.Owner.Send(Messages.OnRevive, true, required: true);
        Frames(60);
        Assert.Equal((true, 100), (beast.Owner.IsActive, beast.Hp));
        beast.IsDead = true;
        Frames(175);
        Assert.True(beast.Owner.IsActive);
        Frames(10);
        Assert.False(beast.Owner.IsActive);
    }

    [Fact]
    public void DailyEnemiesHaveTheNamesOfTheOthers()
    {
        Assert.Equal(GetNameFromID(ID.FishCorsair), GetNameFromID(ID.DailyCorsair));
        // Only the wolf belongs to the battle that is told its difficulty. The other character is
        // in no scene, and its name gets no level.
        var (wolf, frisel) = (Add("Wolf"), new Character { id = ID.Frisel });
        battle.Owner.Send(Messages.SetDifficulty, MonsterSpawner.SpawnDifficulty.hard);
        Assert.EndsWith(" Lv 3", wolf.CharacterName);
        Assert.Equal(GetNameFromID(ID.Frisel), frisel.CharacterName);
        // A nameKey goes before the id when the name is looked up, and the level is still added
        // behind it.
        wolf.nameKey = nameof(ID.HellHound);
        Assert.Equal($"{GetNameFromID(ID.HellHound)} Lv 3", wolf.CharacterName);
    }

    /// <summary>
    /// CurrentMove sorts a move by its kind, so the guard does not push out the blow. Only null
    /// clears both, and the evading direction with them.
    /// </summary>
    [Fact]
    public void EachKindOfMoveIsRememberedUntilThereIsNone()
    {
        var fighter = Add("Wolf");
        var (blow, guard) = (new AttackMoveData("blow"), new DefenseMoveData("guard", MoveData.MoveTypes.Evade) { evadeDir = EvadeDirections.Left });
        fighter.CurrentMove = blow;
        fighter.CurrentMove = guard;
        Expect.All((blow, guard, EvadeDirections.Left), (fighter.CurrentAttackMove, fighter.CurrentDefenseMove, fighter.EvadingDir));
        fighter.CurrentMove = null;
        Expect.All((null, null, EvadeDirections.None), (fighter.CurrentAttackMove, fighter.CurrentDefenseMove, fighter.EvadingDir));
    }
}
