using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Shows what happens in a world.</summary>
public sealed class EffectsManager : Manager<EffectsManager>
{
    public static EffectsManager? Instance => Get();

    /// <summary>A text that hangs above a place for a moment.</summary>
    public void AddExperienceText(Vector3 position, string text)
    {
        var label = new SceneObject("ExperienceText", at: position + new Vector3(0, 0.5f, 0))
        {
            new TextView(text) { Size = 0.3f, Anchor = TextAnchor.MiddleCentre, Edge = 0.1f },
            new Billboard(),
        };
        Scenes.Add(label).Destroy(after: 2);
    }
}
