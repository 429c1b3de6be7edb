using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>The days after the story. Each brings a great beast, a smaller nuisance, and a chore.</summary>
/// <param name="nest">Where Skae sleeps when she is not up.</param>
public sealed class TheDays(SceneObject nest) : Chapter
{
    const int GreatBeasts = 1, Nuisances = 2, Chores = 3;

    protected override void Write()
    {
        var skae = Daily(GreatBeasts, "Daily_FlameBird", "Skae has caught fire again",
            Beat("To be fair, she always has. She is on the ridge, complaining.", SkaeDuels.Daily.Daily("daily skae", Ridge.Duel)),
            Pay(gold: 300, experience: 150));
        Unless(skae, nest);
        Daily(GreatBeasts, "Daily_Specter", "The Specter is back",
            Beat("You see it, then you don't, then it bites. It is at the pits.", Specter.Duel.Daily("daily specter", LavaPits.Ring)),
            Pay(gold: 300, experience: 150));
        Daily(GreatBeasts, "Daily_EternalKing", "Somebody has left a candle on",
            Beat("The Eternal King has got up to blow it out, and can't find it. He is in his court.",
                EternalKing.Duel.Daily("daily king", KingsTomb.Court)),
            Pay(gold: 300, experience: 150));

        Daily(Nuisances, "Daily_HellHounds", "Walkies",
            Beat("A hell hound has pulled its chain out of the rock, chain and rock included. It is in the lava fields.",
                HellHound.Duel.Daily("daily hound", LavaFields.Den)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_EternalHunter", "Out of season",
            Beat("A hunter has opened the season on everybody, on the old battlefield.",
                EternalHunter.Duel.Daily("daily hunter", OldBattlefield.Hunt)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_Sentry", "Still nobody has relieved him",
            Beat("The sentry on the ridge has started again from the beginning.", EternalKnight.Duel.Daily("daily sentry", Ridge.Watch)),
            Pay(gold: 200, experience: 100));

        Daily(Chores, "Daily_Beetles", "Garrow's slippers",
            Do("Beetles have moved into Garrow's slippers, at the camp. Scare five.", 5, GenericTaskTypes.ScareBeetles,
                from i in Enumerable.Range(0, 8) select Insects.Beetle(ForgeCamp.Yard.Middle.Around(45 * i, 6 + i % 2 * 5).OnGround())),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Toads", "A choir practice",
            Do("Fire toads sing on the ash road, all night, in parts. Scare five.", 5, GenericTaskTypes.ScareFireToad,
                from i in Enumerable.Range(0, 8) select Critters.FireToad(AshRoad.Rescue.Around(45 * i, 4 + i % 2 * 4).OnGround())),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Brimstone", "The forge wants feeding",
            Gather("Fetch four smoking stones from the lava fields for Garrow's forge.", 4,
                LavaFields.Brimstone.Select(static spot => Pickups.Brimstone("Brimstone", spot.OnGround()))),
            Pay(gold: 100, experience: 50));
    }
}
