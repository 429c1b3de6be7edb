namespace Wyrmbinder;

/// <summary>What may have the player's eyes, or is about to. Several may at once.</summary>
[Flags]
public enum Sight : long
{
    None = 0,
    /// <summary>It is on, or about to begin.</summary>
    Fight = 1,
    /// <summary>A cut-scene plays.</summary>
    Cutscene = 1L << 1,
    /// <summary>From the first picture of a cut-scene until he may act again, which may be after the last one.</summary>
    Stage = 1L << 2,
    /// <summary>The view flies over the land, from an outlook.</summary>
    LookRound = 1L << 3,
    /// <summary>A gate opens, or rocks fall.</summary>
    Cutaway = 1L << 4,
    /// <summary>The flight behind the title.</summary>
    TitleRide = 1L << 5,
    Talk = 1L << 6,
    /// <summary>A scene in which nobody speaks just now.</summary>
    SilentScene = 1L << 7,
    /// <summary>A lesson says what to do.</summary>
    Lesson = 1L << 8,
    /// <summary>A lesson that leaves him the world, for he has to walk to what it is about.</summary>
    Exercise = 1L << 9,
    /// <summary>A piece that was found, with its button at the bottom.</summary>
    Find = 1L << 10,
    /// <summary>A reward or a new level: its title is where the banner belongs, and it leaves room below.</summary>
    Praise = 1L << 11,
    /// <summary>Any other popup over a game that goes on.</summary>
    Popup = 1L << 12,
    /// <summary>A popup that has stopped the game.</summary>
    Menu = 1L << 13,
    /// <summary>A popup or a find that is there, or comes as soon as it may.</summary>
    Coming = 1L << 14,
    /// <summary>The same of a reward.</summary>
    Reward = 1L << 15,
    /// <summary>He may tell his friends of a success.</summary>
    Offer = 1L << 16,
    /// <summary>The banner that says how far a quest is, or that waits to.</summary>
    Banner = 1L << 17,
    /// <summary>An achievement or a deed is named.</summary>
    Honour = 1L << 18,
    /// <summary>He has just done what a quest asked for, and is let see what comes of it.</summary>
    Outcome = 1L << 19,
    /// <summary>The talk or the scene that follows it has yet to begin.</summary>
    Sequel = 1L << 20,
    /// <summary>A chest, the water or a puzzle has the page.</summary>
    Work = 1L << 21,
    Fishing = 1L << 22,
    /// <summary>Ysolde has her bow raised.</summary>
    Aim = 1L << 23,
    /// <summary>An archers' challenge, until he is back in the world.</summary>
    Challenge = 1L << 24,
    /// <summary>He is praised for the end of a world, or is about to be.</summary>
    Finale = 1L << 25,
    /// <summary>The game's clock stands still, or the world's map is open.</summary>
    Pause = 1L << 26,
    /// <summary>The map on which he chooses a world.</summary>
    Atlas = 1L << 27,
    /// <summary>The picture is black, or about to be.</summary>
    Dark = 1L << 28,
    /// <summary>The same, and also while it comes back.</summary>
    Fade = 1L << 29,
    /// <summary>Nothing in particular: he goes about in the world.</summary>
    Road = 1L << 30,
    /// <summary>He has left it for a chest that costs something, or for the keypad, and comes back to it.</summary>
    Aside = 1L << 31,

    /// <summary>The camera tells something, and he only watches.</summary>
    Scene = Cutscene | Stage | LookRound | Cutaway,
    /// <summary>Somebody tells him what to do.</summary>
    Teaching = Lesson | Exercise,
    /// <summary>He reads words at the bottom.</summary>
    Words = Talk | Lesson | Find,
    /// <summary>He reads anything there.</summary>
    Reading = Words | Popup | Menu,
    Watching = Fight | Scene,
    /// <summary>There is a title at the top.</summary>
    Titles = Find | Praise | Popup | Menu,
    /// <summary>The clock stands still, or he is out of the world.</summary>
    Standstill = Pause | Atlas,
}
