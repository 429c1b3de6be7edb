using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>The days after the story.</summary>
/// <param name="nest">Where Skae sleeps when she is not up.</param>
/// <param name="bed">The same for the king.</param>
public sealed partial class TheDays(SceneObject nest, SceneObject bed) : Chapter
{
    protected override void Write()
    {
        var skae = Feat("Daily_FlameBird", "Skae has caught fire again",
            Beat("To be fair, she always has. She is on the ridge, complaining.", SkaeDuels.Daily.Daily("daily skae", Ridge.Duel)),
            Talk(Jory.Says("She sneezed, and it rained cinders. Then she was asleep.", Happy)));
        Unless(skae, nest);
        Feat("Daily_Specter", "The Specter is back",
            Beat("You see it, then you don't, then it bites. It is at the pits.", SpectersGrin.Hide(Specter.Again.Daily("daily specter", LavaPits.Ring))),
            Talk(Jory.Says("Is it still behind me?", Worried), Ysolde.Says("No. That's your shadow.")));
        var king = Feat("Daily_EternalKing", "Somebody has left a candle on",
            Beat("The Eternal King has got up to blow it out, and can't find it. He is in his court.", EternalKing.Again.Daily("daily king", KingsTomb.Court)),
            Talk(Jory.Says("I've blown it out for him. It was in his crown.", Happy)));
        Unless(king, bed);
        var soup = Feat("Daily_Soup", "The large bowl",
            Do("Garrow needs your shield for soup. Beat the hound at the pits, or the hunter below the eyrie, without it.", 1, GenericTaskTypes.NoShieldBattle),
            Against("kennel", "ledge"),
            Pay(gold: 300),
            Talk(Ysolde.Says("Garrow says thank you. There's a noodle in your shield.")));
        // None of the day's other tasks counts these: it goes by the kind.
        Feat("Daily_Relief", "Relief at last",
            Beat("A captain has come to the ridge to relieve the sentry. He wants to be saluted first.", HunterDuels.Captain.Roaming("daily captain", Ridge.Duel, hell)),
            Talk(Jory.Says("I saluted. It seemed polite.")));
        Feat("Daily_Pups", "They grow so fast",
            Beat("The pups from the portal have grown up since yesterday. They are at the pits, and still hungry.", HellHound.GrownUp.Roaming("daily pups", LavaPits.Ring, hell)),
            Talk(Jory.Says("One of them gave me its paw. I gave it back.", Happy)));

        Nuisance("Daily_HellHounds", "Walkies",
            Beat("A hell hound has pulled its chain out of the rock, chain and rock included. It is in the lava fields.",
                HellHound.Again.Daily("daily hound", LavaFields.Den)),
            Talk(Jory.Says("He has put the rock down at my feet. I think I'm meant to throw it.", Worried)));
        Nuisance("Daily_EternalHunter", "Out of season",
            Beat("A hunter has opened the season on everybody, on the old battlefield.", EternalHunter.Again.Daily("daily hunter", OldBattlefield.Hunt)),
            Talk(Ysolde.Says("I've told him the season is over. He asked who won.")));
        Nuisance("Daily_Sentry", "Still nobody has relieved him",
            Beat("The sentry on the ridge has started again from the beginning.", EternalKnight.Again.Daily("daily sentry", Ridge.Watch)),
            Talk(Jory.Says("I said I'd relieve him. He didn't look relieved.", Worried)));
        Nuisance("Daily_Singed", "Singed: eleven",
            Do("Ysolde keeps count. Step aside from four blows, and she'll count those instead.", 4, GenericTaskTypes.Evades),
            Against("embers", "late watch", "kennel"),
            Talk(Ysolde.Says("Four aside, none singed. I'll need a new page.", Happy)));
        var garrow = Busy(Content.Garrow.Create(BehindTheAnvil.OnGround(), BehindTheAnvil.Yaw, "Garrow at home"),
            (Crafts.Forges.State, 1), (Crafts.Forges.State, 1), ("Garrow_Idle", 7));
        Always(shield);
        Nuisance("Daily_Dent", "Garrow's new hammer",
            Work("He would so like to try it. Have somebody dent your shield, and lay it on his anvil.", LaysHisShieldDown),
            Against("scrapyard", "embers", "late watch"),
            Pay(gold: 150),
            HeHitsItNineTimes(garrow));

        var beetles = Chore("Daily_Beetles", "Garrow's slippers",
            Do("Beetles have moved into Garrow's slippers, at the camp. Scare five.", 5, GenericTaskTypes.ScareBeetles,
                Eight(Insects.Beetle, ForgeCamp.Yard.Middle.Turned(25), near: 3)),
            Talk(Jory.Says("One slipper is still moving.", Worried)));
        During(beetles, Placing.Thing(ForgeThings.Slippers, ForgeCamp.Yard.Middle.Moved(0.4f, 0.6f, 150), 1.5f));
        Chore("Daily_Toads", "A choir practice",
            Do("Fire toads sing on the ash road, all night, in parts. Scare five.", 5, GenericTaskTypes.ScareFireToad, Eight(Critters.FireToad, AshRoad.Rescue)),
            Talk(Ysolde.Says("The bass was good.", Sad)));
        Chore("Daily_Brimstone", "The forge wants feeding",
            Gather("Fetch four smoking stones from the lava fields for Garrow's forge.", 4,
                LavaFields.Brimstone.Select(static spot => Pickups.Brimstone("Brimstone", spot.OnGround()))),
            Talk(Jory.Says("They smell like Garrow's soup.", Worried)));
        var cabbage = Chore("Daily_Cabbage", "A new year, a new cabbage",
            Do("Garrow has made pickles again, and they have begun to hum. Break five jars with the bow.", 5, GenericTaskTypes.BrokeJar,
                ForgeCamp.OldJars.Select(static spot => Jars.Target("Old jar", spot.OnGround()))),
            Talk(Ysolde.Says("The last one knew the whole tune.", Sad)));
        Chore("Daily_Barrels", "Whose are these?",
            Do("More powder barrels have rolled into the lava fields. Clear three of them away, from a distance.", 3, GenericTaskTypes.BrokeBarrel,
                from i in Enumerable.Range(0, 5) select Barrels.Target(LavaFields.Field.Edge(i * 72, -2).OnGround())),
            Talk(Ysolde.Says("Whosever they were, he has heard it by now.")));
        var note = NoteOnThePole.Create(AshRoad.Pole.Towards(AshRoad.Rescue));
        Always(note);
        Chore("Daily_Bats", "He has moved",
            Shoot("Bats still call at Garrow's old pole, on the ash road. Shoot five, and they'll tell the others.", 5, Character.ID.VampireBat,
                Bats.Swarm("DailyBats", AshRoad.Pole.OnGround(5.4f))),
            Talk(Ysolde.IsHeard("Five. I've left a note on the pole. Moved, no address.").With(Show(note)).Of(new(note))));
        Chore("Daily_Butts", "Ysolde never misses",
            Do("So she says. Take her bow to the butts beside the camp, and win the match against the clock.", 1, GenericTaskTypes.WinBowChallenge),
            At(ForgeCamp.Butts.Edge(180, -1).Moved(-1.9f, 0.4f)),
            Talk(Ysolde.Says("I never miss. I said so.", Happy)));

        TheyComeHome(garrow, Story["26_KillSkae3"], skae, soup, cabbage);
    }

    void TheyComeHome(SceneObject garrow, Quest end, Quest skae, Quest soup, Quest cabbage)
    {
        ForGood(end, AfterTheScene(Garrow.Vanishes()));
        AtHome(garrow,
        [
            (end, Garrow.Says("Good day. Nothing has exploded since breakfast. I am looking into it.")),
            (skae, Garrow.Says("She is out again? Most regrettable. I had the kettle on.", Sad)),
            (soup, Garrow.Says("The soup was excellent. Your shield now has a flavour.", Happy)),
            (cabbage, Garrow.Says("You shot my pickles? From what distance? To the inch, please.", VeryHappy)),
        ]);
        AtHome(Content.Orvin.AtHome(ForgeCamp.Wizard),
        [
            (end, Orvin.Says("I, Orvin, fear no fire! Is my hat smoking? It feels as if it were.", Worried)),
            (skae, Orvin.Says("The bird sleeps? Then I shall whisper. I, ORVIN... sorry.", Worried)),
        ]);
        Answer(Ysolde,
        [
            (end, Ysolde.Says("The road home is still there. I look every morning.")),
            (skae, Ysolde.Says("She's nineteen inches again. Don't tell her.", Happy)),
        ]);
    }
}
