using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>The days after the story.</summary>
/// <param name="nest">Where Skae sleeps when she is not up.</param>
/// <param name="bed">The same for the king.</param>
public sealed class TheDays(SceneObject nest, SceneObject bed) : Chapter
{
    protected override void Write()
    {
        var skae = Feat("Daily_FlameBird", "Skae has caught fire again",
            Beat("To be fair, she always has. She is on the ridge, complaining.", SkaeDuels.Daily.Daily("daily skae", Ridge.Duel)));
        Unless(skae, nest);
        Feat("Daily_Specter", "The Specter is back",
            Beat("You see it, then you don't, then it bites. It is at the pits.", SpectersGrin.Hide(Specter.Again.Daily("daily specter", LavaPits.Ring))));
        var king = Feat("Daily_EternalKing", "Somebody has left a candle on",
            Beat("The Eternal King has got up to blow it out, and can't find it. He is in his court.", EternalKing.Again.Daily("daily king", KingsTomb.Court)));
        Unless(king, bed);
        Feat("Daily_Soup", "The large bowl",
            Do("Garrow needs your shield for soup. Beat the hound at the pits, or the hunter below the eyrie, without it.", 1, GenericTaskTypes.NoShieldBattle),
            Against("kennel", "ledge"),
            Pay(gold: 200, experience: 100));

        Nuisance("Daily_HellHounds", "Walkies",
            Beat("A hell hound has pulled its chain out of the rock, chain and rock included. It is in the lava fields.",
                HellHound.Duel.Daily("daily hound", LavaFields.Den)));
        Nuisance("Daily_EternalHunter", "Out of season",
            Beat("A hunter has opened the season on everybody, on the old battlefield.", EternalHunter.Duel.Daily("daily hunter", OldBattlefield.Hunt)));
        Nuisance("Daily_Sentry", "Still nobody has relieved him",
            Beat("The sentry on the ridge has started again from the beginning.", EternalKnight.Duel.Daily("daily sentry", Ridge.Watch)));
        Nuisance("Daily_Singed", "Singed: eleven",
            Do("Ysolde keeps count. Step aside from four blows, and she'll count those instead.", 4, GenericTaskTypes.Evades),
            Against("embers", "late watch", "kennel"));
        Nuisance("Daily_Dent", "Garrow's new hammer",
            Do("He would so like to try it. Have somebody dent your shield, and then have it mended.", 1, GenericTaskTypes.RepairShield),
            Against("scrapyard", "embers", "late watch"),
            Pay(gold: 100, experience: 50));

        Chore("Daily_Beetles", "Garrow's slippers",
            Do("Beetles have moved into Garrow's slippers, at the camp. Scare five.", 5, GenericTaskTypes.ScareBeetles,
                Eight(Insects.Beetle, ForgeCamp.Yard.Middle, near: 6)));
        Chore("Daily_Toads", "A choir practice",
            Do("Fire toads sing on the ash road, all night, in parts. Scare five.", 5, GenericTaskTypes.ScareFireToad, Eight(Critters.FireToad, AshRoad.Rescue)));
        Chore("Daily_Brimstone", "The forge wants feeding",
            Gather("Fetch four smoking stones from the lava fields for Garrow's forge.", 4,
                LavaFields.Brimstone.Select(static spot => Pickups.Brimstone("Brimstone", spot.OnGround()))));
        Chore("Daily_Cabbage", "A new year, a new cabbage",
            Do("Garrow has made pickles again, and they have begun to hum. Break five jars with the bow.", 5, GenericTaskTypes.BrokeJar,
                ForgeCamp.OldJars.Select(static spot => Jars.Target("Old jar", spot.OnGround()))));
        Chore("Daily_Barrels", "Whose are these?",
            Do("More powder barrels have rolled into the lava fields. Clear three of them away, from a distance.", 3, GenericTaskTypes.BrokeBarrel,
                from i in Enumerable.Range(0, 5) select Barrels.Target(LavaFields.Field.Edge(i * 72, -2).OnGround())));
        Chore("Daily_Bats", "He has moved",
            Shoot("Bats still call at Garrow's old pole, on the ash road. Shoot five, and they'll tell the others.", 5, Character.ID.VampireBat,
                Bats.Swarm("DailyBats", AshRoad.Pole.OnGround(5.4f))));
        Chore("Daily_Butts", "Ysolde never misses",
            Do("So she says. Take her bow to the butts beside the camp, and win the match against the clock.", 1, GenericTaskTypes.WinBowChallenge),
            At(ForgeCamp.Butts.Edge(180, -1).Moved(-1.9f, 0.4f)));
    }
}
