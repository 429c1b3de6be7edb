/*
 * Writes the two quests at the skull: the guards at its mouth, and the duel with Reefgrin inside.
 * Finishing the first starts the pirate music; finishing the second stops it, shows Reefgrin's
 * boat and sets the return to the base camp. Each opponent is also shown as a mere body, from the
 * lever quest on, so that he can be seen before his fight.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.SkullCave;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Captain Reefgrin is at home, and has a boat.</summary>
public sealed class TheSkull(SeaProps props) : Chapter
{
    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        // Both quests call this one object, so it is put into the scene before either of them is
        // made.
        var music = new PiratesQuestMusic();
        Always(new SceneObject("PiratesQuestMusic") { music });

        var levers = Story["27_SolveTheSwordLevers"];
        var enter = Quest("28_EnterTheSkull", "Wipe your feet",
            Beat("A corsair and his friend guard the mouth. They're not to let a single person in. You are two.", CorsairDuels.SkullGuard.Once("skull guard", Forecourt, hard)),
            Reach("Go in between the teeth.", Mouth.Moved(0, 8), within: 5),
            Talk(
                Jory.Says("It smells of feet in here. And of old soup."),
                Ysolde.Says("Six lanterns, one chair, and no back door. Drink something first.", Worried)),
            Pay(gold: 400, experience: 200), ReadyForABoss,
            WhenDone(Call(music.PlayPiratesMusic)));
        // One has seen him from the levers.
        Always(AlreadyThere.Before(Guard(), since: levers, until: enter));

        // He comes in between the teeth to tell them, and is at his slip before they are.
        var tobric = Extra(Content.Tobric.Create(name: "Tobric in the skull"), Tobric.Idle);
        // Looked up through a delegate when he is needed, because there is no remnant to find
        // while Write runs.
        var captain = new Actor("The captain under his hat", static () => Remnant.Nearest(ReefgrinScenes.Pretender)) { Height = 1 };
        // The quest is stored in music.theQuest here and read back by the last statement, so keep
        // that order. TP_BaseCamp is set both after the talk and in WhenDone; change the two
        // together.
        music.theQuest = Quest("29_DefeatReefgrin", "The captain is in",
            Beat("Reefgrin has the only boat that can stand the whirl. He doesn't lend it.", Reefgrin.Duel.Once("reefgrin", Lair, nightmare)),
            Talk(
                Jory.Says("Is he asleep? Under the hat?").Of(captain),
                Ysolde.Says("He's pretending. So are we. Walk.", Happy),
                Tobric.Says("I've untied her! She'll be round at my slip before you are!", VeryHappy).With(tobric.Stands(Lair.Middle.Moved(0, 5, 180))))
                .Then(tobric.Vanishes(), Call(events.TeleportToBaseCampAfterView), ComeBackAt("TP_BaseCamp")),
            Pay(gold: 500, experience: 280, gems: 2), Earns(DefeatReefgrin_ID),
            WhileAtIt(Call(events.ForceGateToReefgrin)),
            WhenDone(Call(music.StopPiratesMusic), Show(props.ReefgrinsBoat), ComeBackAt("TP_BaseCamp")));
        // He is at home before they are.
        Always(AlreadyThere.Before(Reefgrin.Fighter.Body("Reefgrin, at home", Lair.Middle.OnGround(), Lair.Middle.Yaw + 180, begins: Reefgrin.Fighter.Manner.Rest),
            since: levers, until: music.theQuest));
    }

    /// <summary>
    /// Only a body, apart from the guards that SkullGuard brings, and turned by 180 from the yaw of
    /// the forecourt.
    /// </summary>
    static SceneObject Guard() => Corsair.Fighter.Body("Somebody before the skull", Forecourt.Middle.OnGround(), Forecourt.Middle.Yaw + 180, CorsairMoves.StandsGuard, CorsairMoves.StandsGuard);
}
