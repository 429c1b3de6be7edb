using static Wyrmbinder.Sight;

namespace Wyrmbinder;

/// <summary>
/// Why doesn't it come? Each kind of popup, notice and lesson has a row here: what has to leave the player's eyes before it comes, and what
/// it goes for when that comes up. Whether it belongs where he is, on the world's page or in a fight, it knows itself.
/// </summary>
static class Manners
{
    /// <summary>Over a pause, the clips of a popup would stand still for ever.</summary>
    const Sight Engaged = Watching | Words | Offer | Standstill | Dark;

    public static readonly Row
        AnyPopup = new(Engaged, goesFor: Talk),
        RewardPage = new(Engaged | Fade),
        // Chests and the water pay on the spot, the road when he is back on it, and an errand not before its end is told.
        RoadsPay = new(Aside),
        ErrandsPay = new(Aside | Sequel),
        // Nobody is told to do what he has just done, or what comes next before he has had what that brought him.
        // The prize of a challenge would wait behind the book, and the book for its end.
        QuestBook = new(Engaged | Fade | Outcome | Sequel | Reward | Aim | Challenge | Aside),
        LevelUp = new(Reward | Find | Fishing | Aim),
        // With the tap that found it a task may end, about which somebody has something to say.
        FoundPiece = new(Watching | Talk | Praise | Reward),
        CloudChoice = new(Fight | Stage | Pause),

        // What lies over the world leaves the player neither the buttons of its page nor his hold on the view.
        WorldButtons = new(None, goesFor: Praise | Popup | Menu | Offer),
        FreeHand = new(None, goesFor: Talk | Titles | Sight.Cutaway | Standstill | Dark),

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
        WhatFollowsAStep = new(Fight | SilentScene | Find | Coming | Aside | Standstill);

    public readonly struct Row(Sight waitsFor, Sight goesFor = None)
    {
        public bool MustWait => Attention.IsOn(waitsFor);
        public bool MustGo => Attention.IsOn(goesFor);
    }
}
