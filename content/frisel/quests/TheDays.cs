using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>The days after the story.</summary>
/// <param name="bedroom">Where Frisel sleeps when he is not up.</param>
public sealed class TheDays(SceneObject bedroom) : Chapter
{
    /// <summary>Who still waits for rope: Corwen, the bridge, and the bell.</summary>
    static Mark[] Customers => [OldWood.Doorstep, River.Bridge.Moved(-2.4f, -11), BellLedge.Tower];

    /// <summary>When the last of them is beaten, the first is back.</summary>
    static string[] Goblins => ["toll", "stores", "shallows", "bend"];

    protected override void Write()
    {
        var frisel = Feat("Daily_Frisel", "The wrong side of the bed",
            Beat("Frisel is up, and throwing things, in the old court on the pass.", FriselDuels.Rested.Daily("daily frisel", HighPass.Court)));
        Unless(frisel, bedroom);
        Feat("Daily_Vilemaw", "The brother",
            Beat("Vilemaw has moved into Murkjaw's hollow, and has heard about you.", Vilemaw.Duel.Daily("daily vilemaw", MurkjawsHollow.Hollow)));
        Feat("Daily_Ulgrot", "Trousers",
            Beat("Ulgrot wants his buckle back. He is at his camp, holding things up.", Ulgrot.Again.Daily("daily ulgrot", UlgrotsCamp.Ring)));
        Feat("Daily_BothHands", "You hide behind it",
            Do("Says Ysolde. Beat the goblin in the bend of the pass, or the wolf on the heath, without your shield.", 1, GenericTaskTypes.NoShieldBattle),
            Against("bend", "heath"),
            Pay(gold: 200, experience: 100));

        Nuisance("Daily_RunicWolves", "Corwen was right",
            Beat("The runic wolves are back: one in the den, and one at Corwen's door.",
                RunicWolf.Duel.Daily("daily lair", WolfDen.Lair), RunicWolf.Duel.Daily("daily dooryard", OldWood.Dooryard)));
        Nuisance("Daily_Ranger", "Twenty gold to cross",
            Beat("A ranger has put the toll up, on the far bank of the river.", Ranger.Duel.Daily("daily bank", River.Bank)));
        Nuisance("Daily_IceGolem", "Somebody keeps stacking him",
            Beat("The ice golem is on his feet again, on the frozen lake.", IceGolem.Duel.Daily("daily golem", FrozenLake.Golem)));
        Nuisance("Daily_Sidesteps", "Elsewhere",
            Do("Corwen says nothing bites a man who isn't there. Step aside from four blows.", 4, GenericTaskTypes.Evades),
            Against(Goblins));
        Nuisance("Daily_Daggers", "Freshly sharpened",
            Do("The goblins by the river have sharpened everything. Stop four blows with your shield, or they'll sulk.", 4, GenericTaskTypes.Blocks),
            Against(Goblins));

        Chore("Daily_Rabbits", "Lodgers again",
            Do("Rabbits are eating the woodyard, outside the camp. Scare five.", 5, GenericTaskTypes.ScareRabbit,
                Eight(Critters.Rabbit, BaseCamp.Woodyard.Moved(4, -1), near: 3)));
        Chore("Daily_Crows", "The scarecrow's day off",
            Do("Stand in for the scarecrow, across the river. Scare five crows.", 5, GenericTaskTypes.ScareCrow, Tellers.Create()));
        Chore("Daily_Firewood", "The fire wants feeding",
            Gather("Fetch five pine logs from the woodcutters' path.", 5,
                Roads.Woodcutters.Every(9).Skip(1).Take(8)
                    .Select(static (spot, i) => Pickups.PineLog("PineLog", spot.Moved(i % 2 == 0 ? 1.5f : -1.5f, 0).OnGround()))));
        Chore("Daily_Toll", "Small change",
            Do("The goblins have put jars out at your bridge again, for the toll. Break five.", 5, GenericTaskTypes.BrokeJar,
                from i in Enumerable.Range(0, 8) select Jars.Clay("Jar", River.Bridge.Moved(i % 2 == 0 ? 3.4f : -3.4f, -13 - i * 2.2f).OnGround())));
        Chore("Daily_Pocket", "A hole in a pocket",
            Do("A goblin has run home along the trail with the toll in his trousers. Find gold in the snow, ten times.", 10, GenericTaskTypes.GoldByTappingEnv,
                Roads.Trail.Every(9).SkipLast(2).TakeLast(7).Select(static (spot, i) => Pickups.Coins("Coins", spot.Moved(i % 2 == 0 ? 1.6f : -1.6f, 0).OnGround()))));
        Chore("Daily_Potion", "It tastes of something",
            Do("Orvin has stirred something into the potions. Get hurt, drink one, and find out what.", 1, GenericTaskTypes.DrinkPotion),
            Against([.. Goblins, "prowl", "thicket"]),
            Pay(gold: 100, experience: 50, potions: 1));
        Chore("Daily_Rope", "What you came for",
            Work("Three customers still wait for their rope: Corwen, your bridge, and the bell. Deliver it.",
                [.. Customers.Select(static (customer, i) => new Job(Crafts.Lifts, customer) { Leaves = [new($"Rope {i}", customer.At, customer.Yaw) { new ModelView(RopeCoil.Model) }] })]),
            Counts("Ropes"));
    }
}
