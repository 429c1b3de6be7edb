using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What is played with by the sea, also in the makers' yard: a hero who can fish, and what is heard and seen there.</summary>
public static class SeaStage
{
    public static Stage At(Vector3 start, float yaw = 0, Story? story = null)
    {
        story ??= new();
        story.Dialogs.Owner.Add(FishingSpots.Expired());
        return new(start, yaw) { Story = story, Outfit = Angler.Equip, Pages = [FishingPage.Create(), FishingPrompt.Create()], Senses = Senses() };
    }

    static SceneObject[] Senses() =>
    [
        new("Sounds")
        {
            new GameAudioManager
            {
                AUDIO_SOURCES = 32,
                GenericAudioClips = CommonSounds.All,
                SceneAudioClips = CommonSounds.Of(typeof(WaterSounds), typeof(FishingSounds), typeof(FishingMusic)),
            },
        },
        new("Effects manager") { WorldEffects.Create(), new KelmarEffects() },
        new("Fight text camera", at: new(0, 3.2f, -10))
        {
            new Camera { FlatHalfHeight = 3.2f, Layers = Layers.Mask(EffectsManager.TextLayer), Depth = 1, DrawsSky = false, Far = 1000 },
        },
        new("Currents") { SeaWaters.Currents() },
    ];
}
