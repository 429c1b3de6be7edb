/*
 * Writes the tasks that come after the story, in three kinds: Feat, Nuisance and Chore. Most are a
 * fight, a count or a gathering followed by a few words. Those that others speak of later are kept
 * in variables and handed to TheyComeHome, which settles Corwen and Orvin at the camp and ties
 * their lines, and Ysolde's, to those quests. The seats, the post and the list of goblins at the
 * top are shared, so that figures, jobs and tasks agree on them.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>The days after the story.</summary>
/// <param name="bedroom">Where Frisel sleeps when he is not up.</param>
public sealed class TheDays(SceneObject bedroom) : Chapter
{
    /// <summary>On a stump by the fire. His own door has a wolf before it every other day.</summary>
    static Spot CorwensSeat => BaseCamp.Fire.Around(-30, 2.5f);
    /// <summary>Where he waits for his rope, with his back to the bell.</summary>
    static Spot OrvinsPost => BellLedge.Tower.Moved(0, 4.4f);

    /// <summary>When the last of them is beaten, the first is back.</summary>
    static string[] Goblins => ["toll", "stores", "shallows", "bend"];

    /// <summary>
    /// TheyComeHome has to come last, since it needs the quests made before it.
    /// </summary>
    protected override void Write()
    {
        // Given as a function, so that he can be looked for when he is wanted. While Write runs,
        // the fight that leaves him lying there has yet to be fought.
        var sleeper = new Actor("Frisel in the court", static () => Remnant.Nearest(FriselScenes.Sleeper)) { Height = 1.2f };
        var frisel = Feat("Daily_Frisel", "The wrong side of the bed",
            Beat("Frisel is up, and throwing things, in the old court on the pass.", FriselDuels.Rested.Daily("daily frisel", HighPass.Court)),
            Talk(Jory.Says("Good night, Mister Frisel.").Of(sleeper), Ysolde.Says("It's noon.")));
        // While he is up in the court, the one asleep in the bedroom must be away, or there would
        // be two of him.
        Unless(frisel, bedroom);
        // Kept because Corwen has a line about it. Ulgrot's, below, is not, as nobody mentions him
        // later.
        var vilemaw = Feat("Daily_Vilemaw", "The brother",
            Beat("Vilemaw has moved into Murkjaw's hollow, and has heard about you.", Vilemaw.Duel.Daily("daily vilemaw", MurkjawsHollow.Hollow)),
            Talk(Ysolde.Says("That's both brothers. Let's hope there's no sister.")));
        Feat("Daily_Ulgrot", "Trousers",
            Beat("Ulgrot wants his buckle back. He is at his camp, holding things up.", Ulgrot.Again.Daily("daily ulgrot", UlgrotsCamp.Ring)),
            Talk(Jory.Says("I gave him a piece of rope. For the trousers.", Happy), Ysolde.Says("Did he sign for it?")));
        // Counts one fight of the kind NoShieldBattle, and Against says where such a fight can be
        // had. The text names the same two places in words, so a change to one needs a change to
        // the other.
        Feat("Daily_BothHands", "You hide behind it",
            Do("Says Ysolde. Beat the goblin in the bend of the pass, or the wolf on the heath, without your shield.", 1, GenericTaskTypes.NoShieldBattle),
            Against("bend", "heath"),
            Pay(gold: 300),
            Talk(Ysolde.Says("There you are. I knew there was somebody behind it.", Happy)));
        // None of the day's other tasks counts these: it goes by the kind.
        Feat("Daily_Landing", "The rent is due",
            Beat("A runic wolf has its den on the way up to the bell again. It takes you for the rent.", RunicWolf.InHisDen.Roaming("daily landing", BellLedge.Landing, hell)),
            Talk(Jory.Says("I told it I'm only the rope.", Worried)));
        Feat("Daily_Delivery", "Somebody expects you",
            Beat("Two marauders wait on the snow trail for whoever delivers things. That's you.", Marauder.WithAFriend.Roaming("daily trail", SnowTrail.Meadow, hell)),
            Talk(Ysolde.Says("They had a list. You were on it, under R for rope.")));
        // Stands in the same court as Daily_Frisel, so moving HighPass.Court moves both fights.
        Feat("Daily_RearGuard", "Nobody has told them",
            Beat("Ulgrot's rear guard is still covering his retreat, in the old court on the pass.", Ranger.LeftBehind.Roaming("daily rear guard", HighPass.Court, hell)),
            Talk(Jory.Says("I've told them. They'd like it in writing.")));

        // The second wolf stands at Corwen's door, and his line in TheyComeHome is about that
        // door. If the wolf moves, the line has to change too.
        var wolves = Nuisance("Daily_RunicWolves", "Corwen was right",
            Beat("The runic wolves are back: one in the den, and one at Corwen's door.",
                RunicWolf.Duel.Daily("daily lair", WolfDen.Lair), RunicWolf.Duel.Daily("daily dooryard", OldWood.Dooryard)),
            Talk(Ysolde.Says("Two wolves. Corwen had counted on three. He'll be disappointed.")));
        Nuisance("Daily_Ranger", "Twenty gold to cross",
            Beat("A ranger has put the toll up, on the far bank of the river.", Ranger.Duel.Daily("daily bank", River.Bank)),
            Talk(Jory.Says("He says crossing is free now. He says it quite quickly.", Happy)));
        Nuisance("Daily_IceGolem", "Somebody keeps stacking him",
            Beat("The ice golem is on his feet again, on the frozen lake.", IceGolem.Duel.Daily("daily golem", FrozenLake.Golem)),
            Talk(Jory.Says("Who keeps stacking him?", Worried), Ysolde.Says("Somebody tidy.")));
        // The four steps need not all be made in one fight: the goblins come back once the last of
        // them is beaten, so there is somebody left to strike.
        Nuisance("Daily_Sidesteps", "Elsewhere",
            Do("Corwen says nothing bites a man who isn't there. Step aside from four blows.", 4, GenericTaskTypes.Evades),
            Against(Goblins),
            Talk(Jory.Says("It bit where I was. I wasn't!", VeryHappy)));
        Nuisance("Daily_Daggers", "Freshly sharpened",
            Do("The goblins by the river have sharpened everything. Stop three blows with your shield, or they'll sulk.", 3, GenericTaskTypes.Blocks,
                Marauder.FreshlySharpened.Roaming("daily grindstone", River.Bank, hard)),
            // He may be beaten before he has struck three times.
            Against(Goblins),
            Talk(Ysolde.Says("Three notches in your shield. They'll be so pleased.")));

        Chore("Daily_Rabbits", "Lodgers again",
            Do("Rabbits are eating the woodyard, outside the camp. Scare five.", 5, GenericTaskTypes.ScareRabbit,
                Eight(Critters.Rabbit, BaseCamp.Woodyard.Moved(4, -1), near: 3)),
            Talk(Jory.Says("One of them has run off with a log.", Worried)));
        Chore("Daily_Crows", "The scarecrow's day off",
            Do("Stand in for the scarecrow, across the river. Scare five crows.", 5, GenericTaskTypes.ScareCrow, Tellers.Create()),
            Talk(Ysolde.Says("You make a very good scarecrow. It's the hair.", Happy)));
        // Takes a spot every 9 along the path and leaves out the first, so none lies right at its
        // start. The numbering begins after that, so the logs go 1.5 to one side and 1.5 to the
        // other, beginning with the positive side. Eight at most are laid and five wanted. Take is
        // content with fewer, so the path must give at least six spots.
        Chore("Daily_Firewood", "The fire wants feeding",
            Gather("Fetch five pine logs from the woodcutters' path.", 5,
                Roads.Woodcutters.Every(9).Skip(1).Take(8)
                    .Select(static (spot, i) => Pickups.PineLog("PineLog", spot.Moved(i % 2 == 0 ? 1.5f : -1.5f, 0).OnGround()))),
            Talk(Ysolde.Says("Five logs. That's one evening, or one of Orvin's spells.")));
        // Eight jars stand by turns at 3.4 and -3.4 beside the bridge's spot, from -13 to -28.4
        // along it. Five are wanted, which leaves three to spare.
        Chore("Daily_Toll", "Small change",
            Do("The goblins have put jars out at your bridge again, for the toll. Break five.", 5, GenericTaskTypes.BrokeJar,
                from i in Enumerable.Range(0, 8) select Jars.Clay("Jar", River.Bridge.Moved(i % 2 == 0 ? 3.4f : -3.4f, -13 - i * 2.2f).OnGround())),
            Talk(Jory.Says("There was a receipt in one of them. It's made out to me.", Worried)));
        // Of the spots along the trail it leaves out the last two and keeps the seven before them.
        // With twelve spots these are the fourth to the tenth, so the coins lie towards the far
        // end but stop short of it.
        Chore("Daily_Pocket", "A hole in a pocket",
            Do("A goblin has run home along the trail with the toll in his trousers. Find gold in the snow, ten times.", 10, GenericTaskTypes.GoldByTappingEnv,
                Roads.Trail.Every(9).SkipLast(2).TakeLast(7).Select(static (spot, i) => Pickups.Coins("Coins", spot.Moved(i % 2 == 0 ? 1.6f : -1.6f, 0).OnGround()))),
            Talk(Ysolde.Says("Ten. He'll be home by now, and wonder why he's so light.", Happy)));
        // A potion is of use only to somebody hurt, so this needs more places to fight than the
        // goblins alone: the two wolf spots are added. The pay includes a potion for the one that
        // was drunk.
        var potion = Chore("Daily_Potion", "It tastes of something",
            Do("Orvin has stirred something into the potions. Get hurt, drink one, and find out what.", 1, GenericTaskTypes.DrinkPotion),
            Against([.. Goblins, "prowl", "thicket"]),
            Pay(gold: 150, potions: 1),
            Talk(Jory.Says("It's parsnip.", Sad)));
        // One figure for the whole errand: the talk is turned to him, and Awaits ties him to the
        // quest. Content.Orvin is the type that makes him, while plain Orvin is the one who
        // speaks.
        var orvin = Content.Orvin.Create(OrvinsPost.OnGround(), OrvinsPost.Yaw, "Orvin at the bell");
        // The jobs go in the order given, Corwen first and then Orvin, as the text says. HandedTo
        // puts whoever brings the rope 1.2 in front of the customer and turned by 180, so that
        // they face each other, and leaves a coil at the customer's side.
        var rope = Chore("Daily_Rope", "What you came for",
            WorkInTurn("Corwen is by the fire, and wants a rope. The rest is for a Mister Orvin, at the bell. He has found his pen.",
                HandedTo(CorwensSeat), HandedTo(OrvinsPost)),
            Counts("Ropes"),
            Talk(
                Jory.Says("Forty coils of rope for a Mister Orvin. Would you sign here, please?"),
                Orvin.Says("With pleasure! O, R... there's more of it, I'm sure.", Happy),
                Ysolde.Says("He has signed. It says \"Onvir\". That doesn't count.", Happy)).To(new(orvin)));
        // Goes with the unless in TheyComeHome: for this quest Orvin is at the bell, and so he
        // must not be at the camp as well.
        Awaits(rope, orvin);

        // The end of the story is looked up by its name, so the text here must stay the same as
        // the one that quest is written with.
        TheyComeHome(Story["32_TakeTheRing"], frisel, vilemaw, wolves, potion, rope);
    }

    /// <summary>
    /// Five quests of one type stand in a row here, so the compiler will not notice if two are
    /// exchanged. The only sign would be somebody saying the wrong line.
    /// </summary>
    void TheyComeHome(Quest end, Quest frisel, Quest vilemaw, Quest wolves, Quest potion, Quest rope)
    {
        // Takes away the Corwen of the story, since another figure of him sits by the fire from
        // now on. It waits for the scene to be over, so he does not vanish in the middle of it.
        ForGood(end, AfterTheScene(Corwen.Vanishes()));
        // He is made sitting on this very spot, so without the stump he would sit on air.
        Always(Placing.Thing(SlopeThings.Stump, CorwensSeat, 0.9f));
        AtHome(Content.Corwen.Sitting(CorwensSeat.OnGround(), CorwensSeat.Yaw, "Corwen at home"),
        [
            (end, Corwen.Says("Quiet, isn't it? I don't trust it.", Worried)),
            (frisel, Corwen.Says("Asleep again? He'll snore. Then the snow comes off the roof.", Happy)),
            (vilemaw, Corwen.Says("Beaten? Then there'll be a cousin. There's always a cousin.", Worried)),
            (wolves, Corwen.Says("At my door? I said so. I said so!", VeryHappy)),
            (rope, Corwen.Says("Good rope. It'll hold until I need it.", Sad)),
        ]);
        // Away from the fire while the rope is his to sign for, because he then stands at the
        // bell.
        AtHome(Content.Orvin.AtHome(BaseCamp.Wizard),
        [
            (end, Orvin.Says("I, Orvin, guard this fire! Against... what does one guard a fire against?", Worried)),
            (frisel, Orvin.Says("Asleep! Just as I'd have done it. With more thunder, and less walking.", Happy)),
            (potion, Orvin.Says("You drank it? All of it? How many of me do you see?", Worried)),
            (rope, Orvin.Says("The rope has come! At last! Who ordered it?", VeryHappy)),
        ], unless: rope);
        // Ysolde gets lines but no new figure and no seat, unlike the two men.
        Answer(Ysolde,
        [
            (end, Ysolde.Says("Home before dark. That was the plan. Ask me again tomorrow.")),
            (frisel, Ysolde.Says("He sleeps. We have until tomorrow. Less, if you shout.")),
            (rope, Ysolde.Says("There is no Onvir. I've looked. You'll have to ask him again.", Happy)),
        ]);
    }

    /// <summary>A coil lies there afterwards.</summary>
    static Job HandedTo(Spot customer) => new(Crafts.Picks, customer)
    {
        From = customer.Moved(0, 1.2f, 180),
        Leaves = [new("Coil of rope", customer.Moved(0.7f, 0.3f).OnGround(0.04f), angles: new(0, customer.Yaw, 90), scale: new(1.7f)) { new ModelView(Tools.Rope) }],
    };
}
