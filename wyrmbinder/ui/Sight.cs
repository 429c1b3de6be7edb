namespace Wyrmbinder;

/// <summary>What may have the player's eyes. Several may at once.</summary>
[Flags]
enum Sight
{
    None = 0,
    /// <summary>It is on, or about to begin.</summary>
    Fight = 1,
    /// <summary>The camera tells something, and he only watches.</summary>
    Scene = 1 << 1,
    Talk = 1 << 2,
    /// <summary>A lesson says what to do.</summary>
    Lesson = 1 << 3,
    /// <summary>A lesson that leaves him the world, for he has to walk to what it is about.</summary>
    Exercise = 1 << 4,
    /// <summary>A piece that was found, with its button at the bottom.</summary>
    Find = 1 << 5,
    /// <summary>A reward or a new level: its title is where the banner belongs, and it leaves room below.</summary>
    Praise = 1 << 6,
    /// <summary>Any other popup over a game that goes on.</summary>
    Popup = 1 << 7,
    /// <summary>A popup that has stopped the game.</summary>
    Menu = 1 << 8,
    /// <summary>A popup or a find that is there, or comes as soon as it may.</summary>
    Coming = 1 << 9,
    /// <summary>He may tell his friends of a success.</summary>
    Offer = 1 << 10,
    /// <summary>A chest, the water or a puzzle has the page.</summary>
    Work = 1 << 11,
    /// <summary>He is praised for the end of a world.</summary>
    Finale = 1 << 12,
    /// <summary>The game's clock stands still, or the world's map is open.</summary>
    Pause = 1 << 13,
    /// <summary>The map on which he chooses a world.</summary>
    Atlas = 1 << 14,
    /// <summary>The picture goes dark, or comes back.</summary>
    Dark = 1 << 15,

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
