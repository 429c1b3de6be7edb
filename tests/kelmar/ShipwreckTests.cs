/*
 * Plays the voyage battle in a small scene of its own, with the ocean and two quests, and checks
 * that defeat and survival lead to the same state. Write supplies the quests and Build the scene
 * around them. The test moves the hero to the battle, ends it in one of two ways, and takes the
 * start of the recovery quest as the sign that he has been stranded.
 */
using System.Numerics;
using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The voyage ends on the same shore, whether the boat breaks or the hero falls, and that is what its quest waits for.</summary>
public class ShipwreckTests() : WorldScriptTest("Kelmar")
{
    const string Voyage = "20_TakeTheBoatToSeaFixed", Recovery = "21_RecoverHealth";

    /// <summary>
    /// Some 80 units from the battle at (0, 40), while the last check allows 2, so he cannot pass
    /// by staying where he fought.
    /// </summary>
    static readonly Vector3 stranded = new(-40, 0, -30);

    static Character Hero => Hub.PlayerChar;
    static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;

    protected override void Write()
    {
        foreach (var name in (string[])[Voyage, Recovery]) Quest(name, name, WaitFor("Wait.", name), At(Vector3.Zero));
    }

    protected override IEnumerable<SceneObject> Build(Story story)
    {
        SceneObject[] scene = [.. Yard.With([], battles: [KelmarBeast.Voyage(new(0, 40))], story: story, senses: SeaSenses.Create())];
        Below(scene, "Teleporter").Add(new SceneObject("TP_Stranded", stranded));
        return [.. scene, new("Things") { new KelmarThings { RecoverHealth = story[Recovery] } }, new("Ocean") { new Ocean { scale = 0.5f } }];
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HeWakesStrandedWithThirtyHitPoints(bool falls)
    {
        Begin();
        Played.Until(static () => Quests.IsActive(Voyage));
        Ocean.Instance!.Owner.SetActive(true);
        Hub.Player.Owner.Position = new(0, 0.5f, 40);
        Played.Until(static () => Mode == GameplayTypes.Fight, within: 15);
        if (falls)
        {
            // The fall is made by hand: all his health is taken, he is marked dead, and the
            // message of the surrender button follows.
            Hero.Owner.Send(Messages.OnHealthDamage, Hero.Hp);
            Hero.IsDead = true;
            GameplaysManager.Instance.Owner.Send(Messages.OnSurrenderPlayerButton);
        }
        else Hero.SetHp(10, Hero.HpMax);
        Played.Until(static () => Quests.IsActive(Recovery), within: 20);
        Played.Wait(1);
        // He comes here with no health in one case and at most 10 in the other, so the thirty must
        // be set by the stranding and not carried over.
        Expect.All((30, GameplayTypes.OpenWorld, false), (Hero.Hp, Mode, Scenes.FindAll<Shipwreck>().Exists(static wreck => wreck.Owner.IsActive)));
        Assert.InRange(Vector3.Distance(Hub.Player.Owner.Position, stranded), 0, 2);
    }
}
