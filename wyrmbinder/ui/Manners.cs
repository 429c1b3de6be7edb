using static Wyrmbinder.Sight;

namespace Wyrmbinder;

/// <summary>
/// Why doesn't it come? Each kind of popup, notice and lesson has a row here: what has to leave the player's eyes before it comes, and what
/// it goes for when that comes up. Whether it belongs where he is, on the world's page or in a fight, it knows itself.
/// </summary>
static class Manners
{
    /// <summary>
    /// A popup first hears these out, one after another and each once: a fight that begins later doesn't hold it back. Then its row counts.
    /// </summary>
    public static readonly Sight[] PopupHearsOut = [Fight, Talk, Scene, Offer, Lesson];

    public static readonly Row
        // He was free to walk meanwhile, and may have walked into something: a talk that leads into a fight, or a pause, over which its
        // clips would stand still for ever.
        AnyPopup = new(Scene | Talk | Find | Standstill | Dark, goesFor: Talk),
        // Some popups wait for more: what is won is told when the scene has ended, and not in the middle of the next fight.
        RewardPage = new(Watching | Fade),
        // Nobody is told to do what he has just done. The prize of a challenge would wait behind the book, and the book for its end.
        QuestBook = new(Watching | Words | Fade | Outcome | Challenge),
        LevelUp = new(Reward | Find | Fishing | Aim),
        // With the tap that found it a task may end, about which somebody has something to say.
        FoundPiece = new(Watching | Talk | Praise | Reward),
        CloudChoice = new(Fight | Stage | Pause),

        QuestBanner = new(Watching),
        Achievement = new(Watching | Reading | Banner | Honour, goesFor: Reading),
        Deed = new(Watching | Reading | Praise | Honour | Coming | Offer | Fade, goesFor: Reading),
        ShareOffer = new(Watching | Talk | Coming | Offer | Fade),
        // It is about the shot just now, and can't wait.
        ArrowVerdict = new(None, goesFor: Words | Praise),
        PlaceName = new(Titles, goesFor: Titles),
        // A pause would hold them before what he reads for ever. They are only out of sight, and come back.
        AllNotices = new(None, goesFor: Pause | Popup),

        // Other lessons come at once, or not at all.
        PatientLesson = new(Teaching | Coming | Menu),
        // These two ask all the time, and so also go for what they wait for.
        WalkingLesson = new(Scene | Talk | Praise | Popup),
        // Nobody is hurt during a lesson, so it must not be taken along into a fight.
        PickingLesson = new(Fight),

        // The talk or the scene after a quest's step, which comes straight after another talk, also in the middle of a scene.
        WhatFollowsAStep = new(Fight | SilentScene | Find | Coming);

    public readonly struct Row(Sight waitsFor, Sight goesFor = None)
    {
        public bool MustWait => Attention.IsOn(waitsFor);
        public bool MustGo => Attention.IsOn(goesFor);
    }
}
