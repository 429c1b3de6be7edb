using Engine;

namespace Workshop;

/// <summary>
/// The description of a sound. It is rendered only when the project is built; the running game knows it by its name.
/// </summary>
public abstract class SoundRecipe(string name) : SoundName(name)
{
    /// <summary>How high its loudest moment is, up to 1.</summary>
    public float Volume { get; init; } = 0.7f;

    /// <summary>Its end leads into its start without a seam.</summary>
    public bool Loops { get; init; }

    /// <summary>Changes whenever the sound does, so that only what changed is rendered again.</summary>
    public string Description => Recipe.Of(this);

    /// <summary>What the game plays. The same description always gives the same bytes.</summary>
    public byte[] Render()
    {
        var wave = Finish();
        return Sound.Write(wave.Interleaved(), wave.Channels.Length, Loops);
    }

    internal Wave Finish()
    {
        var wave = MakeWave();
        wave.Centre(Loops);
        if (!Loops) wave.SoftenEdges();
        Scale(wave);
        return wave;
    }

    internal abstract Wave MakeWave();

    private protected virtual void Scale(Wave wave) => wave.ScaleTo(Volume);

    /// <summary>Chance that is the same in every build, but another one for each name and each use.</summary>
    private protected Random Chance(int use)
    {
        var seed = 17;
        foreach (var letter in Name) seed = seed * 31 + letter;
        return new(seed * 31 + use);
    }
}
