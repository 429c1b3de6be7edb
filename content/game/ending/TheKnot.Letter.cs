/*
 * Plays the second half of the ending: a letter changes hands and is read, then come the closing
 * popup, the credits and the load of another world. TheThirdRing plays TheLastLetter as its last
 * direction. That cutscene starts Curtain shortly before its own end, so Curtain first waits,
 * frame by frame, until the cutscene has let go. The credits music works only because Stand has
 * already put MusicOfTheCredits, with the same reprise, into the scene.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.WyrmsBed;
using static Wyrmbinder.CutsceneScript;

namespace Content;

// What is left to say once he sleeps.
public sealed partial class TheKnot
{
    /// <summary>
    /// In seconds. It is both the fade of the old music and the wait after it, so change them
    /// together.
    /// </summary>
    const float Hush = 1.5f;

    /// <summary>
    /// A field, because two methods need the same object: MusicOfTheCredits lays the steps beside
    /// it, and Curtain starts it.
    /// </summary>
    readonly AudioSequence reprise = new() { Loop = true };

    /// <summary>
    /// WyrmsBed.Build adds these to the sounds of its world, since the credits ask for each tune by
    /// name.
    /// </summary>
    public static IEnumerable<SoundName> ThreeTitles => [SnowMusic.Title, Kelmar.SeaMusic.Title, FireMusic.Title];

    public static readonly Sculpt Letter = new("last-letter", cell: 0.008f, triangles: 90, static s =>
    {
        s.Box("root", default, new(0.16f, 0.105f, 0.008f), 0.004f, 0xF6EDD8).Hard();
        s.Ball("root", new(0, 0, 0.01f), 0.032f, 0xB8342C).Squashed(1, 1, 0.4f).Hard().Shining(0.4f);
    });

    /// <summary>Unfolded, with what is left of its seal. The words are on his side.</summary>
    public static readonly Sculpt Opened = new("last-letter-opened", cell: 0.008f, triangles: 160, static s =>
    {
        // Half the height of one panel. The three lie 2 * Half = 0.18 apart and each reaches 0.094
        // from its middle, so they overlap at the folds and leave no gap.
        const float Half = 0.09f;
        for (var fold = -1; fold <= 1; fold++)
            s.Box("root", new(0, fold * 2 * Half, 0), new(0.16f, Half + 0.004f, 0.006f), 0.003f, fold == 0 ? 0xF6EDD8u : 0xE8DCC0u).Turned(fold * 12, 0, 0).Hard();
        // Odd lines are shorter by 0.012 and shifted by as much, so all five begin at x = -0.12
        // while the other ends alternate between 0.12 and 0.096.
        for (var line = 0; line < 5; line++)
            s.Box("root", new(line % 2 * -0.012f, 0.06f - 0.03f * line, -0.006f), new(0.12f - line % 2 * 0.012f, 0.005f, 0.004f), 0, 0x4A4258).Painting().Hard();
        s.Ball("root", new(0, -2.9f * Half, 0.016f), 0.03f, 0xB8342C).Squashed(1, 0.6f, 0.4f).Hard().Shining(0.4f);
    });

    /// <summary>
    /// Hidden until a direction brings it out. The offset is on the inner object, so the outer one
    /// can be placed in a hand without losing it.
    /// </summary>
    static SceneObject Paper(ModelName model) => new(model.Name, active: false) { new SceneObject("Paper", at: new(0, 0.1f, 0.02f)) { new ModelView(model) } };

    /// <summary>
    /// The one letter passes from Ysolde to Orvin, so it is hidden and her arm rests at 2.6 before
    /// he holds it at 2.7. At 3.9 the opened sheet takes its place. Snores are shown again because
    /// TheThirdRing hid them for its close-ups.
    /// </summary>
    Cutscene TheLastLetter(SceneObject letter, SceneObject opened) => Scene("Ending_Letter",
        (0, Orvin.Stands(new(On(-1.2f, 4.3f), 100))),
        (0, Jory.Stands(new(On(1.9f, 4.4f), -95))),
        (0, Ysolde.Stands(new(On(3.3f, 2.2f), -55))),
        (0, Film(from: On(-0.4f, -0.8f, 1.8f), to: On(0.9f, 5, 1.2f))),
        (0.8f, Talk(
            Orvin.Says("Whoever ties that knot is the Wyrmbinder. It was never the hat."),
            Jory.Says("Yes! ... Who?", VeryHappy).With(CloseUp(Jory, side: 25)))),
        (1, Ysolde.Holds(letter)),
        (1, Ysolde.Does(Gestures.HoldUp.Name)),
        (1, CloseUp(Ysolde, side: -15)),
        (2.4f, Talk(Ysolde.Says("You. But this one is for the old one. It's the last letter in my bag."))),
        (2.6f, Hide(letter)),
        (2.6f, Ysolde.Rests()),
        (2.7f, Orvin.Holds(letter)),
        (2.7f, Orvin.Does(Gestures.HoldUp.Name)),
        (2.7f, CloseUp(Orvin, side: 20)),
        (3.9f, Hide(letter)),
        (3.9f, Orvin.Holds(opened)),
        (3.9f, Sound(ThingSounds.Pluck.Name)),
        (4.6f, Talk(
            Orvin.Says("\"Dear guest, you have left three gold rings at our inn. Three large animals are asking.\""),
            Ysolde.Says("Posted last autumn. I may have been a little late.", Sad).With(CloseUp(Ysolde, side: 15)),
            Orvin.Says("Then let nobody ask whose fault it was. Ever.", Happy).With(CloseUp(Orvin, side: -15)),
            Jory.Says("Mister Orvin? Could you sign for the rope now?", Happy).With(CloseUp(Jory, side: -25)),
            Orvin.Says("Sign for it yourself, Wyrmbinder. It's your rope.", VeryHappy).With(TwoShot(Orvin, Jory)))),

        // One more look, from where the stairs are.
        (4.8f, Hide(opened)),
        (4.8f, Show(snores)),
        (4.8f, Jory.Stands(On(1, -2))),
        (4.8f, Ysolde.Stands(On(2.5f, -2.2f))),
        (4.8f, Orvin.Stands(On(-0.6f, -1.8f))),
        (4.8f, Film(from: On(1.6f, -8.6f, 3), to: On(1.4f, 7, 1.6f))),
        (6.2f, Talk(Ysolde.Says("Home, then. Nine thousand steps, all up. We'll be there before dark.", Happy))),
        (6.4f, Call(() => GameManager.IfAny?.Start(Curtain()))),
        (6.5f, End));

    /// <summary>The last word, the makers' names, and back to the title.</summary>
    IEnumerator<Wait> Curtain()
    {
        while (Attention.IsOn(Sight.Cutscene)) yield return Wait.Frame;
        WorldGame.Instance.HUD.Owner.SetActive(false);
        UIRoot.Instance.OpenPopup("GameCompletedPopup");
        while (UIRoot.Instance.IsOpen("GameCompletedPopup")) yield return Wait.Frame;
        WayDown.IsOver = true;
        UIManager.Instance.PushPopup("CreditsPopup");
        GameAudioManager.Instance.FadeOutMusic(Hush);
        yield return Wait.Seconds(Hush);
        // Step 0 is the first of ThreeTitles, and the lullaby comes last.
        reprise.GotoAndPlay(0);
        while (UIManager.Instance.IsPopupInStack("CreditsPopup")) yield return Wait.Frame;
        UIRoot.Instance.FadeToBlack(1);
        // A little longer than the fade, so the load begins behind a black screen.
        yield return Wait.Seconds(1.2f);
        GameManager.LoadWorld(WayDown.CameFrom);
    }

    /// <summary>The titles of the three worlds once more, and then the tune that they have become.</summary>
    SceneObject MusicOfTheCredits() => new("Music of the credits", active: false)
    {
        reprise,
        ThreeTitles.Append(WyrmSounds.Lullaby).Select(static tune => new SceneObject(tune.Name)
        {
            new AudioSequenceStep { Music = tune.Name, MusicVolume = 0.6f, SilenceTime = 0.5f, Duration = 45, FadeOutDuration = 3 },
        }),
    };
}
