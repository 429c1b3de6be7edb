using Engine;

namespace Workshop;

/// <summary>
/// The description of a sound. It is rendered only when the project is built; the running game knows it by its name.
/// </summary>
public abstract class SoundRecipe(string name) : SoundName(name)
{
    /// <summary>Changes whenever the sound does, so that only what changed is rendered again.</summary>
    public abstract string Description { get; }

    /// <summary>What the game plays. The same description always gives the same bytes.</summary>
    public abstract byte[] Render();
}
