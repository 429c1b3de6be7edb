/*
 * Lays out three quests around a trapper's hut and the scenes that play inside them. Write
 * declares the quests and calls the three scene methods, whose results become steps in the quests'
 * step lists. It also ties Corwen's place in the world, the rockfall and the roamers to the quests
 * they depend on. Positions are worked out from the hut, its roof and its dooryard, so actors,
 * cameras and props share the same few anchors.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Cries for help: Corwen is on his roof, and a runic wolf below it. He knows what is wrong with the winter.</summary>
public sealed class TheWood(SpecificEvents events, StoryProps props) : Chapter
{
    /// <summary>
    /// As a Mark the hut can be indexed with three numbers, sideways, up and forward, which is how
    /// the camera points below are given.
    /// </summary>
    static Mark Hut => OldWood.Hut;
    /// <summary>
    /// The stump, the sitting Corwen, the end of his fall and the story's cameras all use this
    /// spot. Moving it carries them along, but not the shots and the first tumble that are measured
    /// from the hut.
    /// </summary>
    static Spot Seat => OldWood.Hut.Moved(2.3f, 4.4f, -15);
    /// <summary>
    /// Both the goal of the first quest and the place where Jory and Ysolde stand in the scene that
    /// follows.
    /// </summary>
    static Spot Roadside => OldWood.Dooryard.Middle.Moved(-7, -15);

    protected override void Write()
    {
        Quest("06_FollowTheCriesForHelp", "A tree that shouts",
            Reach("Somebody is calling for help. Follow the road west, into the old wood.", Roadside, within: 8),
            OnTheRoof(),
            Pay(gold: 40, experience: 25));

        // The quest is kept in a variable because Corwen's two placements below hang on it.
        var wolf = Quest("07_SaveCorwen", "A man on a roof",
            Beat("Drive the runic wolf from the trapper's door.", RunicWolf.Duel.Roaming("dooryard", OldWood.Dooryard, medium)),
            HeComesDown(),
            Pay(gold: 90, experience: 45), Earns(SaveCorwen_ID),
            WhenDone(Call(events.SaveCorwen_GCA)));
        // Until and After take the same quest, so Corwen is handed from roof to stump when it
        // ends. Change one condition without the other and he could be in both places, or in
        // neither.
        Until(wolf, Content.Corwen.OnRoof(OldWood.Roof.OnGround(), OldWood.Roof.Yaw));
        After(wolf, Content.Corwen.Sitting(Seat.OnGround(), Seat.Yaw));
        // Not tied to a quest, so the stump is already there when he lands on it.
        Always(Placing.Thing(SlopeThings.Stump, Seat, 0.9f));

        var tale = Quest("08_HearCorwensStory", "What is wrong with the winter",
            Hear("Corwen has come down. Hear him out at his door.", Seat.Moved(0, 1.5f), WhatIsWrong()),
            Pay(gold: 50, experience: 30));
        // Both changes wait for the end of the tale: the rockfall goes and the roamers come to the
        // den.
        ForGood(tale, Hide(props.WoodcuttersRockfall));
        After(tale, Roamers.AtTheDen());
    }

    /// <summary>
    /// A Film without seconds sets the shot, and the one after it with seconds glides on from
    /// there. The second glide starts at 2 and takes 1.8, so the talk at 3.8 begins just as the
    /// camera comes to rest.
    /// </summary>
    Cutscene OnTheRoof() => Scene("06_Roof",
        (0, Jory.Stands(Roadside.Towards(OldWood.Hut))),
        (0, Ysolde.Stands(Roadside.Towards(OldWood.Hut).Moved(-1.4f, -0.3f))),
        // Over his shoulder, down to the wolf.
        (0, Film(from: Hut[1.4f, 7.3f, -1.2f], to: Hut[0.4f, 2.6f, 14])),
        (0, Film(from: Hut[0.9f, 6.85f, -0.6f], to: Hut[0.4f, 3.4f, 14], seconds: 2)),
        (0.4f, Sound(WolfCries.DeepGrowls[0].Name)),
        (2, Film(from: Hut[-1.8f, 4.7f, 7], to: Hut[0.2f, 5.4f, 2.2f])),
        (2, Film(from: Hut[-1.2f, 5.1f, 5.8f], to: Hut[0.2f, 5.4f, 2.2f], seconds: 1.8f)),
        (3.8f, Talk(
            Corwen.Says("Help! Or don't. I've only been up here since Tuesday.", Worried),
            Jory.Says("Why don't you go indoors?").With(CloseUp(Jory)),
            Corwen.Says("The door doesn't shut. I always said it would be the death of me.", Happy).With(CloseUp(Corwen, away: 3.2f)),
            Ysolde.Says("That one has marks on it. It will look left and bite right. Watch the paw.", Worried).With(
                Film(from: Hut[4, 1.4f, 22.5f], to: Hut[0, 0.4f, 15])))));

    /// <summary>Told to stay there, he does his best. The roof has had enough of him.</summary>
    Cutscene HeComesDown()
    {
        // Each moment builds on the one before: 1.9, 2.65 and 3.07. The tumbles last the
        // differences, 0.75 and 0.42, so the second starts where and when the first ends, and
        // changing one gap shifts all that follows.
        const float Slips = 1.9f, Falls = Slips + 0.75f, Lands = Falls + 0.42f;
        Mark seat = Seat;
        // Held in variables because the scene must tell these same two clouds to play, the snow at
        // Falls and the splash at Lands.
        var (snow, splash) = (SnowBurst.Cloud(), SnowBurst.Wave());
        (snow.LocalScale, splash.LocalScale) = (new(0.5f), new(0.4f));
        // This adds an object to the world while the scene is being built, so a second call of the
        // method would add a second one.
        Always(new SceneObject("Snow off the roof", seat.At, seat.Yaw) { snow, splash });
        return Scene("07_Down",
            // Where he was. The quest is done, so the world has him at his door already.
            (0, Corwen.Stands(OldWood.Roof)),
            (0, Corwen.Does("Corwen_Scared")),
            (0, Jory.Stands(OldWood.Hut.Moved(-1.4f, 10.4f).Towards(Seat))),
            (0, Ysolde.Stands(OldWood.Hut.Moved(0.2f, 10.8f).Towards(Seat))),
            (0, Film(from: Hut[-2.6f, 1.5f, 13.6f], to: Hut[0.6f, 3.7f, 2])),
            (0.8f, Talk(
                Corwen.Says("Is it gone? It'll be back. They always come back.", Worried).With(Film(from: Hut[-1.6f, 4.9f, 6.6f], to: Hut[0.2f, 5.3f, 2.2f])),
                Ysolde.Says("Stay there and tell us why. We'll come to your door.").With(CloseUp(Ysolde, side: -20)))),
            (0.9f, Film(from: Hut[5.4f, 1.7f, 12], to: Hut[1.2f, 3, 3])),
            (1.3f, Sound("rocks_small", 0.6f)),
            (Slips, Corwen.Tumbles(Hut[3.1f, 2.8f, 3.2f], seconds: Falls - Slips)),
            (Falls, Corwen.Tumbles(seat.At, seconds: Lands - Falls)),
            (Falls, Tell(snow, nameof(Particles.Play))),
            (Lands, Tell(splash, nameof(Particles.Play))),
            (Lands, Sound(BeastBlows.Landing.Name, 0.5f)),
            (Lands, Shake(CameraManager.ShakeTypes.MoreDown, 0.08f, seconds: 0.25f, fade: 0.2f)),
            // On his own stump, and as he always sits.
            (Lands + 0.05f, Corwen.Stands(seat)),
            (Lands + 0.05f, Corwen.Does("Corwen_Idle_Sit")),
            (Lands + 0.5f, Film(from: seat[1.9f, 1.3f, 4], to: seat[0, 0.8f, 0], seconds: 1.2f)),
            (Lands + 2.6f, End));
    }

    Cutscene WhatIsWrong()
    {
        Mark seat = Seat;
        // The talk starts at 1.4 while the opening glide runs on to 3. Corwen's line about the
        // bridge returns to the framing in which that glide ends.
        return Scene("08_Winter",
            (0, Jory.Stands(Seat.Around(10, 2.3f))),
            (0, Ysolde.Stands(Seat.Around(-40, 2.4f))),
            (0, Film(from: seat[5, 2.4f, 6.4f], to: seat[-0.8f, 0.8f, 0.8f])),
            (0, Film(from: seat[3.6f, 1.6f, 4.4f], to: seat[-0.3f, 0.5f, 1], seconds: 3)),
            (1.4f, Talk(
                Corwen.Says("Frisel hasn't slept since autumn. Neither have I. He paces.", Worried),
                Corwen.Says("Every step shakes the snow off the mountains. It began the day he found that ring.").With(
                    Film(from: seat[-0.5f, 1.2f, 1.9f], to: seat[0, 0.85f, 0])),
                Jory.Says("Has anybody tried warm milk?").With(CloseUp(Jory, side: -30, away: 1.9f)),
                Corwen.Says("My brother did. Nice funeral.", Sad).With(Film(from: seat[-0.4f, 1.1f, 1.7f], to: seat[0, 0.95f, 0])),
                Corwen.Says("Frisel lives over the river, and the bridge is out. The old watch kept planks, up by the bell.").With(
                    Film(from: seat[3.6f, 1.6f, 4.4f], to: seat[-0.3f, 0.5f, 1])),
                Ysolde.Says("West, behind the ravine. There's a dead tree on the edge that wants to be a bridge.").With(CloseUp(Ysolde, side: -20)))));
    }
}
