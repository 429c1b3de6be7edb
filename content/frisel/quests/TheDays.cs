using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>The days after the story. Each brings a great beast, a smaller nuisance, and a chore.</summary>
/// <param name="bedroom">Where Frisel sleeps when he is not up.</param>
public sealed class TheDays(SceneObject bedroom) : Chapter
{
    const int GreatBeasts = 1, Nuisances = 2, Chores = 3;

    protected override void Write()
    {
        var frisel = Daily(GreatBeasts, "Daily_Frisel", "The wrong side of the bed",
            Beat("Frisel is up, and throwing things, in the old court on the pass.", FriselDuels.Rested.Daily("daily frisel", HighPass.Court)),
            Pay(gold: 300, experience: 150));
        Unless(frisel, bedroom);
        Daily(GreatBeasts, "Daily_Vilemaw", "The brother",
            Beat("Vilemaw has moved into Murkjaw's hollow, and has heard about you.", Vilemaw.Duel.Daily("daily vilemaw", MurkjawsHollow.Hollow)),
            Pay(gold: 300, experience: 150));
        Daily(GreatBeasts, "Daily_Ulgrot", "Trousers",
            Beat("Ulgrot wants his buckle back. He is at his camp, holding things up.", Ulgrot.Duel.Daily("daily ulgrot", UlgrotsCamp.Ring)),
            Pay(gold: 300, experience: 150));

        Daily(Nuisances, "Daily_RunicWolves", "Corwen was right",
            Beat("The runic wolves are back: one in the den, and one at Corwen's door.",
                RunicWolf.Duel.Daily("daily lair", WolfDen.Lair), RunicWolf.Duel.Daily("daily dooryard", OldWood.Dooryard)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_Ranger", "Twenty gold to cross",
            Beat("A ranger has put the toll up, on the far bank of the river.", Ranger.Duel.Daily("daily bank", River.Bank)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_IceGolem", "Somebody keeps stacking him",
            Beat("The ice golem is on his feet again, on the frozen lake.", IceGolem.Duel.Daily("daily golem", FrozenLake.Golem)),
            Pay(gold: 200, experience: 100));

        Daily(Chores, "Daily_Rabbits", "Lodgers again",
            Do("Rabbits are eating the woodyard, outside the camp. Scare five.", 5, GenericTaskTypes.ScareRabbit,
                from i in Enumerable.Range(0, 8) select Critters.Rabbit(BaseCamp.Woodyard.Moved(4, -1).Around(45 * i, 3 + i % 2 * 4).OnGround())),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Crows", "The scarecrow's day off",
            Do("Stand in for the scarecrow, across the river. Scare five crows.", 5, GenericTaskTypes.ScareCrow,
                from i in Enumerable.Range(0, 8) select Birds.Crow(River.Scarecrow.Moved(0, 4).Around(-105 + 30 * i, 5 + i % 2 * 5).OnGround())),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Firewood", "The fire wants feeding",
            Gather("Fetch five pine logs from the woodcutters' path.", 5,
                Roads.Woodcutters.Every(9).Skip(1).Take(8)
                    .Select(static (spot, i) => Pickups.PineLog("PineLog", spot.Moved(i % 2 == 0 ? 1.5f : -1.5f, 0).OnGround()))),
            Pay(gold: 100, experience: 50));
    }
}
