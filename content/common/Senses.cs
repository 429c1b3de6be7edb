using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What a scene is heard and seen with: its sounds, its effects, and the camera for the words of a fight.</summary>
public static class Senses
{
    /// <param name="sounds">Those that not every world has.</param>
    /// <param name="effects">Those that only this world has, if any.</param>
    /// <param name="dust">What flies up from its ground.</param>
    public static SceneObject[] With(List<SoundName> sounds, Component? effects, Colour dust)
    {
        var manager = new SceneObject("Effects manager") { WorldEffects.Create(dust) };
        if (effects != null) manager.Add(effects);
        return
        [
            new("Sounds") { new GameAudioManager { AUDIO_SOURCES = 32, GenericAudioClips = CommonSounds.All, SceneAudioClips = sounds } },
            manager,
            new("Fight text camera", at: new(0, 3.2f, -10))
            {
                new Camera { FlatHalfHeight = 3.2f, Layers = Layers.Mask(EffectsManager.TextLayer), Depth = 1, DrawsSky = false, Far = 1000 },
            },
        ];
    }
}
