/*
 * Adds the last part of the fight, played as SpamBubbles. Join puts down the places and the camera
 * view, hangs a SkaeQteLogic on the beast and gives it one cutscene for success and one for
 * failure. FlaresUp leads from the last slice into it. The cutscenes steer that logic by sending
 * method names to the beast, so it has to sit there.
 */
using Engine;
using Wyrmbinder;
using static Content.Skae.SkaeFalls;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content.Skae;

/// <summary>No sword puts out such a fire. Jory shows where it is weakest, and Ysolde has three arrows left.</summary>
public static class LastArrows
{
    public static void Join(Battlefield field, BattleData battle)
    {
        // The fight with thrown fire is laid down first; what follows builds on its battle and its
        // last slice.
        ThrownFire.Join(field, battle);
        SceneObject his = field.Place(new("jory", at: new(-1.7f, 0, 0.1f), yaw: 18)), her = field.Place(new("ysolde", at: new(1.35f, 0, 0.1f), yaw: -16));
        var view = field.Place(View("lastArrows", from: new(0, 1.3f, -4.3f), to: new(0, 2.45f, field.Apart)));
        var bow = field.Place(new("bow", at: new(1.2f, 1.3f, 0.8f)));
        var logic = new SkaeQteLogic { gameplayType = GameplayTypes.SpamBubbles, killCamTr = view, ysoldeTr = her, arrowStartTr = bow };
        battle.mainBeastGO!.Add(logic);
        logic.finalCutsceneSuccess = TheLastOneHits(field, battle);
        logic.finalCutsceneFailed = TooLate(field);
        // Takes the last slice, so the battle needs at least one by now.
        battle.slices[^1].TurnsBy(FlaresUp(field, view, his), Encounters.AtLast);
        battle.Owner.Add(new PlayerSkaeQteLogic { gameplayType = GameplayTypes.SpamBubbles, hitData = Finishing.Bowled.Data });
        battle.Owner.Add(new SpamBubblesCamera());
    }

    /// <summary>
    /// Ysolde is placed before her bow is shown, and the bow is shown before it idles. Glide and
    /// zoom run together from 0.4 to 1.6, inside the 2.2 of the whole.
    /// </summary>
    static Cutscene FlaresUp(Battlefield field, SceneObject view, SceneObject his) => field.TurnInto(GameplayTypes.SpamBubbles, seconds: 2.2f,
        (0.05f, Beast(Flares.Then(Blazes))),
        (0.1f, HeroTo(his, seconds: 0.5f)),
        (0.1f, Tell(field.Beast, nameof(SkaeQteLogic.PlaceYsolde))),
        (0.2f, Tell(field.Beast, nameof(SkaeQteLogic.EnableBowGfx))),
        (0.3f, Tell(field.Beast, nameof(SkaeQteLogic.BowIdle))),
        (0.4f, Glide(view, seconds: 1.2f)),
        (0.4f, Zoom(to: 52, seconds: 1.2f, EasingTypes.EaseInOutQuad)),
        (0.8f, Sound(SkaeCries.LongScream.Name)),
        (0.9f, Shake(ShakeTypes.Random, 0.07f, seconds: 1, rise: 0.1f, fade: 0.3f)));

    // It hands over to the end of the slice before it is over itself.
    static Cutscene TheLastOneHits(Battlefield field, BattleData battle)
    {
        // All but the first cue are counted from these two, so moving Hits moves the rest along.
        // Lies is 1.55: OnSliceEnd goes out at 2.05, and the scene ends at 2.95.
        const float Hits = 0.35f, Lies = Hits + 1.2f;
        var breast = field.Place(new("breast", at: new(0, 2.3f, field.Apart - 0.6f)));
        // Time is slowed until the arrow hits, and must be set back to 1 there. The cues aren't
        // listed strictly by time: the hero's walk back, at 1.15, starts before she lands.
        return field.TurnInto(GameplayTypes.Fight, seconds: Lies + 1.4f,
            (0.01f, Speed(0.4f)),
            (Hits, Speed(1)),
            (Hits, Beast(Topples)),
            (Hits, Effect(CutsceneEffectsType.enemyHit, breast)),
            (Hits, Sound(PowerSounds.HardStrike.Name)),
            (Hits, Shake(ShakeTypes.Random, 0.16f, seconds: 0.25f)),
            (Hits + 0.15f, field.FromTheSide(seconds: 1, EasingTypes.EaseOutCubic)),
            (Hits + 0.2f, Tell(field.Beast, nameof(SkaeQteLogic.BowShootQteFinish))),
            (Lies, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (Lies, Sound(BeastBlows.Landing.Name, 0.7f)),
            (Lies, Shake(ShakeTypes.MoreDown, 0.14f, seconds: 0.3f, fade: 0.2f)),
            (Lies - 0.4f, HeroTo(field.Place(new("back")), seconds: 0.5f)),
            (Lies + 0.2f, Tell(field.Beast, nameof(SkaeQteLogic.BowToIdle))),
            (Lies + 0.3f, Tell(field.Beast, nameof(SkaeQteLogic.DisableBowGfx))),
            (Lies + 0.5f, Tell(battle.Owner, nameof(Messages.OnSliceEnd))));
    }

    /// <summary>
    /// Takes back what FlaresUp set up: the bow finishes, idles and is put away by 0.4, and Ysolde
    /// is hidden at 0.9, well before the fight goes on at 1.7.
    /// </summary>
    static Cutscene TooLate(Battlefield field) => field.TurnBack(seconds: 1.7f,
        (0.05f, Beast(field.Manner.Roar with { Pace = 1.5f })),
        (0.2f, HeroTo(field.Place(new("back")), seconds: 0.5f)),
        (0.3f, Tell(field.Beast, nameof(SkaeQteLogic.BowShootQteFinish))),
        (0.35f, Tell(field.Beast, nameof(SkaeQteLogic.BowToIdle))),
        (0.4f, Tell(field.Beast, nameof(SkaeQteLogic.DisableBowGfx))),
        (0.9f, Tell(field.Beast, nameof(SkaeQteLogic.HideYsolde))));
}
