/*
 * Adds a last scene to a battle, in which the wolf rears up and the play changes from fighting to
 * bubbles. Join must run once the battle has its slices and its main beast. It hangs RearsUp on
 * the last slice, and that cutscene switches to SpamBubbles, the type under which the wolf's and
 * the hero's logic are both registered. The wolf's logic holds the final cutscene, which switches
 * back to Fight and reports the end of the slice.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Frisel.LastStandMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>A black wolf does not just fall. He rears over the hero, who has to be quicker than he comes down.</summary>
public static class LastStand
{
    public static void Join(Battlefield field, BattleData battle)
    {
        var below = field.Place(new("below", at: HeroAt(field)));
        // From low on the left his head is among the bubbles.
        var view = field.Place(View("lastStand", from: new(-3.1f, 0.7f, field.Apart - 5), to: new(0.5f, 2.55f, field.Apart)));
        // Takes the last slice, so a battle without slices fails here.
        battle.slices[^1].TurnsBy(RearsUp(field, below, view), Encounters.AtLast);
        battle.mainBeastGO!.Add(new BlackWolfQteLogic
        {
            gameplayType = GameplayTypes.SpamBubbles, killCamTr = view, patience = 0.4f,
            hitMove = Winces.Then(Towers), attackMove = ComesDown.Then(Towers), finalCutscene = IsStruckDown(field, battle),
        });
        // Has to carry the same gameplay type as the wolf's logic above and the one RearsUp turns
        // into.
        battle.Owner.Add(new PlayerBlackWolfQteLogic { gameplayType = GameplayTypes.SpamBubbles, playerWeakAttack = Finishing.Jab.Data, hitData = Finishing.Bowled.Data });
        battle.Owner.Add(new SpamBubblesCamera());
        MurkjawsPack.Join(field, battle);
    }

    /// <summary>Below the wolf.</summary>
    internal static Vector3 HeroAt(Battlefield field) => new(0, 0, field.Apart - 2.1f);

    /// <summary>
    /// The camera moves from 0.5 to 1.8 s and the hero runs from 1.1 to 1.7, so both have arrived
    /// before the bubbles begin at 2.3.
    /// </summary>
    static Cutscene RearsUp(Battlefield field, SceneObject below, SceneObject view) => field.TurnInto(GameplayTypes.SpamBubbles, seconds: 2.3f,
        (0.05f, Beast(Rears.Then(Towers))),
        (0.5f, Glide(view, seconds: 1.3f)),
        (0.5f, Zoom(to: 56, seconds: 1.3f, EasingTypes.EaseInOutQuad)),
        (0.9f, Sound(EncounterSounds.Snarl.Name)),
        (1.1f, Hero(Finishing.Dash)),
        (1.1f, HeroTo(below, seconds: 0.6f)));

    // It hands over to the end of the slice before it is over itself.
    static Cutscene IsStruckDown(Battlefield field, BattleData battle)
    {
        // All later beats are counted from the moment the leap lands, so they follow if the leap
        // is retimed. Time slows to 0.3 before the blow and is set back to 1 just after it. The
        // end of the slice is told at Falls, one second before the cutscene itself runs out.
        const float Struck = Finishing.LeapLands, Falls = Struck + 0.65f;
        var chest = field.Place(new("chest", at: new(0, 2.3f, field.Apart - 0.7f)));
        var clear = field.Place(new("clear"));
        return field.TurnInto(GameplayTypes.Fight, seconds: Falls + 1,
            (0.01f, Hero(Finishing.Leap)),
            (0.01f, field.Film(from: new(4.6f, 1, field.Apart - 3), to: new(0, 2, field.Apart - 1), seconds: 0, EasingTypes.None)),
            (0.4f, Speed(0.3f)),
            (0.4f, Sound(PowerSounds.Rallenty.Name)),
            (Struck, Beast(Topples)),
            (Struck, Effect(CutsceneEffectsType.enemyHit, chest)),
            (Struck, Sound(PowerSounds.HardStrike.Name)),
            (Struck, Sound(WolfCries.DeepYelps[0].Name)),
            (Struck, Shake(ShakeTypes.Random, 0.2f, seconds: 0.25f)),
            (Struck + 0.1f, Speed(1)),
            (Struck + 0.3f, HeroBack(clear)),
            (Falls, Tell(battle.Owner, nameof(Messages.OnSliceEnd))));
    }

    /// <summary>
    /// The way back takes 0.45 s from 0.3 after the blow, so the hero is still moving for 0.1 s
    /// when the slice ends.
    /// </summary>
    static CutsceneData HeroBack(SceneObject mark)
    {
        var step = HeroTo(mark, seconds: 0.45f);
        // Set on the finished step, so that he turns as he sets off.
        step.playerRotateAtBeginning = true;
        return step;
    }
}
