using Engine;
using Wyrmbinder;

namespace Content;

// What a player learns on the way.
public abstract partial class Chapter
{
    /// <summary>Whoever has begun in this world is told here that things are picked, and with what. Something to pick has to lie within reach.</summary>
    protected static SceneObject TeachesToPick(Mark place, float within = Near) =>
        Volume("Lesson", place, within, new TutorialTrigger { TutorialToShow = "Collectables_Tutorial" });
}
