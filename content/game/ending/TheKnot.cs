/*
 * Sets up the sleeping beast with its three rings and plays the scene in which the last knot is
 * tied. Stand gives the world its objects and switches off those that come later; Write makes the
 * hand-held props and hands the chapter one long cutscene, which ends by playing the letter scene.
 * The directions show, hide and move the very objects held in the fields here, so the TheKnot that
 * is the story must be the one whose Stand filled the scene, as WyrmsBed.Build sees to.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.WyrmsBed;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content;

/// <summary>The end of the whole tale. The third ring wants its knot, and Ysolde has one letter left.</summary>
public sealed partial class TheKnot : Chapter
{
    /// <summary>
    /// Places written as head[x, y, z] are counted from here, so the snores and the shots of the
    /// eye follow when Pillow moves.
    /// </summary>
    static readonly Mark head = new(Pillow, 205);

    /// <summary>
    /// A child of the head, so its place is in the head's own measure: just over the eyelid at x =
    /// -0.72, y = 1.2, z = 0.18. ShutTheEye flattens it.
    /// </summary>
    readonly SceneObject glance = new("Half an eye", new(-0.74f, 1.22f, 0.2f)) { new ModelView(Wyrm.Glance) };
    /// <summary>
    /// These belong to the third arch alone. The ring and the loose ends appear together; later the
    /// knot replaces the ends, at the same KnotsPlace, so the swap doesn't jump.
    /// </summary>
    readonly SceneObject ring = Worn(Wyrm.GreatRing), ends = Tied(Wyrm.LooseEnds), knot = Tied(Wyrm.NewKnot);
    /// <summary>
    /// A second staff, which lies on the floor. LayStaffDown shows it as the one in Orvin's hand
    /// goes.
    /// </summary>
    readonly SceneObject staff = new("Staff at rest", On(-1.6f, 2.6f, 0.04f), yaw: 60) { new ModelView(Content.Orvin.Staff) };
    readonly SceneObject calm = new("Calm", On(3, 7, 2)) { EffectKit.Motes(Glimmers.Gold, rate: 26, width: 12, speed: 0.5f, size: 0.2f) };
    readonly SceneObject snores = new("Snores", head[0.2f, 2.9f, 1.6f], scale: new(2.2f)) { new BillboardObject(), new ModelView(Tents.Snores) };

    /// <summary>
    /// The knot of the third arch in the world's measure, for the close shots: BareBack + (0, 1.27,
    /// -1.07). The 1.55 repeats Wyrm.High and must change with it. The sum holds because that arch
    /// has size 1 and isn't turned; on a smaller arch the offsets would shrink too.
    /// </summary>
    static Mark Knot => new(BareBack + new Vector3(0, 1.55f, 0) + Wyrm.KnotsPlace);

    /// <summary>Where his back comes out of the ground.</summary>
    static Vector3[] Backs => [BareBack, On(7.6f, 8.6f), On(13, 9.6f)];

    /// <summary>The Wyrm, with two of his rings.</summary>
    public IEnumerable<SceneObject> Stand()
    {
        // The cutscene expects to find these off, and its directions bring them out one after
        // another.
        foreach (var later in (SceneObject[])[ring, ends, knot, calm, snores, staff]) later.SetActive(false);
        // The breath starts at the head and reaches each arch 0.7 seconds after the one before:
        // 0.7, 1.4, 2.1. The arches stand in the order of Backs, which Glitter counts on. Only the
        // third takes the fields; the others get rings and old knots of their own.
        return
        [
            new("Wyrm", head.At, head.Yaw) { new ModelView(Wyrm.Head) { IsLookedAt = true, SharedMaterial = Wyrm.Hide }, new Wyrm.Breath(), glance },
            Wyrm.Back("Third arch", Backs[0], 1, 0.7f, ring, ends, knot),
            Wyrm.Back("Second arch", Backs[1], 0.9f, 1.4f, Worn(Wyrm.GreatRing), Tied(Wyrm.OldKnot)),
            Wyrm.Back("First arch", Backs[2], 0.76f, 2.1f, Worn(Wyrm.GreatRing), Tied(Wyrm.OldKnot)),
            calm, snores, staff, MusicOfTheCredits(),
        ];
    }

    protected override void Write()
    {
        // Made once and passed on, because the directions must act on the same objects that Always
        // is given.
        var (inHand, letter, opened) = (WyrmRing.InHand(), Paper(Letter), Paper(Opened));
        Always(inHand, letter, opened);
        Prologue(TheThirdRing(inHand, TheLastLetter(letter, opened)));
    }

    /// <summary>
    /// Props change at a single moment: the ring in Jory's hand goes as the one on the back
    /// appears, and the ends go as the knot appears. Where a shot drifts, a Film without seconds
    /// sets the camera and a second one with seconds moves it on, so keep such pairs in order. The
    /// snores are hidden when Jory asks his question and stay so until TheLastLetter shows them
    /// again.
    /// </summary>
    Cutscene TheThirdRing(SceneObject inHand, Cutscene letter)
    {
        // Each act is counted from the one before, so a longer act pushes all later ones back:
        // they begin at 6.5, 10.5, 11.9, 16.5 and 19.3. The eye starts to close at Holds + 1.2 =
        // 17.7 and takes 1.2 seconds, so it is shut by 18.9, before Sleeps.
        const float Looks = 6.5f, Puts = Looks + 4, Ties = Puts + 1.4f, Holds = Ties + 4.6f, Sleeps = Holds + 2.8f;
        // The face is 1.5 above the spot where Jory stands from Ties + 3 on. If he is moved there,
        // this must follow, or the last close shots miss him.
        Mark back = BareBack, face = new(On(1.9f, 4.4f, 1.5f), -118);
        // One shot for three moments: the first look at the eye, Ysolde's warning, and the look
        // back once the knot holds.
        var atHisEye = Film(from: head[-3.1f, 1.7f, 1.7f], to: head[-0.6f, 1, 0.4f]);
        return Scene("Ending_Knot",
            (0, Zoom(to: 45)),
            (0, Jory.Stands(On(1.2f, -3.4f))),
            (0, Ysolde.Stands(On(2.8f, -4))),
            (0, Jory.Walks(On(1.2f, 2.2f), seconds: 4, "Pla_walk")),
            (0, Ysolde.Walks(On(2.9f, 1.6f), seconds: 4.2f, "Ysolde_Walk")),
            (0, Film(from: On(-3, -12, 2.6f), to: On(1, 7, 2))),
            (0, Film(from: On(-1.5f, -7.5f, 2.9f), to: On(1.5f, 7, 1.6f), seconds: 6)),
            (1, Talk(Caption("Under the world, where every road has given up, somebody is only half asleep."))),
            (1.4f, Sound(StorySounds.TurnsOver.Name, 0.7f)),
            (1.4f, atHisEye),
            (1.6f, Shake(ShakeTypes.MoreDown, 0.09f, seconds: 1.6f, fade: 0.6f)),
            (4.2f, Orvin.Stands(new(On(-0.9f, 3), 200))),
            (4.2f, Film(from: On(0.6f, -2.4f, 1.9f), to: On(0, 5, 1.3f))),
            (Looks, Talk(
                Orvin.Says("Behold the Wyrm! He sleeps as long as his three rings are... has he gone out?"),
                Ysolde.Says("Behind you. Forty paces long, and one eye isn't quite shut.", Worried).With(atHisEye),
                Orvin.Says("Ah. The third ring, quickly! It wants its knot. I've tied that one for ninety years.", Worried)
                    .With(Orvin.Faces(back), Film(from: On(-2.4f, 0.2f, 1.8f), to: On(0.6f, 5.4f, 1.3f))))),

            // He puts it on by magic, which is the easy part.
            (Looks + 0.2f, Jory.Holds(inHand)),
            (Looks + 0.2f, Jory.Does(Gestures.HoldUp.Name)),
            (Looks + 0.2f, Film(from: On(0.2f, 4.8f, 1.5f), to: On(1.3f, 2.2f, 1.4f))),
            (Looks + 1.9f, Orvin.Stands(new(On(0.1f, 4.6f), 25))),
            (Looks + 1.9f, Film(from: On(4.6f, 2.6f, 2.1f), to: On(0.9f, 7, 1.5f))),
            (Looks + 2, Orvin.Does("Orvin_Cast")),
            (Looks + 2.9f, Hide(inHand)),
            (Looks + 2.9f, Show(ring)),
            (Looks + 2.9f, Show(ends)),
            (Looks + 2.9f, Sound(StorySounds.Orvin.Name)),
            (Looks + 2.9f, Glitter(0)),
            (Puts, Call(LayStaffDown)),
            (Puts, Jory.Rests()),
            (Puts, Orvin.Stands(On(0.9f, 5.2f))),
            (Puts, Orvin.Does("Talk_worried")),
            (Puts, Film(from: On(3.2f, 3.9f, 1.6f), to: On(0.9f, 5.8f, 1.35f))),
            (Puts + 0.8f, Talk(
                Orvin.Says("Over, under, through. Over, under... over.", Worried),
                Orvin.Says("My hands have always known it. I only had to watch.", Sad).With(Orvin.Stands(new(On(0.5f, 5), 170)), CloseUp(Orvin, side: -25)),
                Orvin.Says("They've forgotten, Jory.", Sad),
                Jory.Says("It's only a bowline that has lost its way. May I?").With(CloseUp(Jory, side: -35)))),

            // Nobody says anything while he does it.
            (Ties, Event(CutsceneFlowEventTypes.fadeOutMusic)),
            (Ties, Orvin.Stands(new(On(-1.3f, 4.2f), 50))),
            // He bends over it.
            (Ties, Jory.Stands(On(1.2f, 5.44f))),
            (Ties, Jory.Does("Talk_worried")),
            (Ties, Film(from: On(3.3f, 4.5f, 1.7f), to: On(1.15f, 6, 1.25f))),
            (Ties + 0.1f, Film(from: On(2.7f, 4.9f, 1.6f), to: On(1.2f, 6, 1.25f), seconds: 3)),
            (Ties + 1.9f, Jory.Does(Crafts.Ties.State)),
            (Ties + 3, Hide(ends)),
            (Ties + 3, Show(knot)),
            (Ties + 3, Sound(WyrmSounds.KnotHolds.Name)),
            (Ties + 3, Jory.Stands(new(On(1.9f, 4.4f), -8))),
            (Ties + 3, Film(from: Knot[-0.7f, 0.75f, -1.7f], to: Knot[0, -0.05f, 0])),
            (Ties + 3.1f, Film(from: Knot[-0.5f, 0.6f, -1.3f], to: Knot[0, -0.05f, 0], seconds: 2)),
            (Holds + 0.4f, atHisEye),
            (Holds + 1.2f, Call(() => GameManager.IfAny?.Start(ShutTheEye()))),
            (Sleeps, Call(Lull)),
            (Sleeps, Film(from: On(0.6f, -7.5f, 3), to: On(1.9f, 7, 1.6f))),
            (Sleeps + 0.1f, Film(from: On(0.3f, -9.5f, 3.6f), to: On(1.9f, 7, 1.8f), seconds: 5)),
            (Sleeps + 0.5f, Glitter(0)),
            (Sleeps + 0.9f, Glitter(1)),
            (Sleeps + 1.3f, Glitter(2)),
            (Sleeps + 1.6f, Show(calm)),
            (Sleeps + 2, Show(snores)),
            (Sleeps + 4, Jory.Faces(Orvin)),
            (Sleeps + 4, Orvin.Faces(Jory)),
            (Sleeps + 4.6f, Talk(
                Jory.Says("Did I do it properly?", Worried).With(Hide(snores), CloseUp(Jory, side: -25)),
                Orvin.Says("I've tied it for ninety years, and not once has he snored.").With(CloseUp(Orvin, side: 20)),
                Orvin.Says("Yes, Jory. You did it properly."))),
            (Sleeps + 4.6f, Film(from: face[0, 0, 2.3f], to: face[0, -0.1f, 0])),
            (Sleeps + 4.7f, Film(from: face[0, 0, 1.5f], to: face[0, -0.05f, 0], seconds: 3)),
            (Sleeps + 7.8f, Play(letter)));
    }

    /// <summary>
    /// The index is that of Backs, where 0 is the third arch and 2 the first. The lambda runs when
    /// the direction is played, not when the scene is written, and without an EffectsManager
    /// nothing flashes.
    /// </summary>
    static Direction Glitter(int back) => Call(() => EffectsManager.IfAny?.AddLightPofEffect(Backs[back] + new Vector3(0, 1.8f, -1.1f)));

    // It takes both hands, and nobody is to stumble over it.
    void LayStaffDown()
    {
        staff.SetActive(true);
        // Content.Orvin is the class; plain Orvin is the actor in the scene. With no staff in
        // hand, only the one on the floor changes.
        Content.Orvin.StaffInHand?.SetActive(false);
    }

    /// <summary>
    /// Runs beside the cutscene, one step a frame, so the directions go on meanwhile.
    /// </summary>
    IEnumerator<Wait> ShutTheEye()
    {
        // From 1 to 0 in 1.2 seconds whatever the frame rate: at 60 frames a second each step
        // takes off 1/72.
        for (var open = 1f; open > 0; open -= Time.Delta / 1.2f)
        {
            glance.LocalScale = new(1, open, 1);
            yield return Wait.Frame;
        }
        // The loop ends before a height of 0 is ever set, so the last thin sliver has to be
        // switched off.
        glance.SetActive(false);
    }

    static void Lull()
    {
        GameAudioManager.Instance.PlayMusic(WyrmSounds.Lullaby.Name, 0.6f);
        // The habitat was built with HalfAsleep as its music. Its name is replaced too, so that
        // the habitat doesn't hold on to the old tune. Without a current habitat this is skipped.
        if (HabitatsManager.IfAny?.CurrentHabitat?.Audio is { } sounds) sounds.Music = WyrmSounds.Lullaby.Name;
    }

    static SceneObject Worn(ModelName model) => new(model.Name) { new ModelView(model) { IsLookedAt = true } };
    /// <summary>
    /// Unlike a ring, which sits in the middle of its parent, this is shifted to the near side of
    /// the gold.
    /// </summary>
    static SceneObject Tied(ModelName model) => new(model.Name, at: Wyrm.KnotsPlace) { new ModelView(model) { IsLookedAt = true } };
}
