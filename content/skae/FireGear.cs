using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What the fire world has beyond what all worlds have: Ysolde's bow with its arrows, and the lines that go with them.</summary>
static class FireGear
{
    /// <summary>What a scene in which she shoots is heard and seen with.</summary>
    public static IEnumerable<SceneObject> Senses()
    {
        SceneObject[] senses = [.. FireSenses.Create()];
        var effects = senses.Select(static sense => sense.GetBelow<SkaeEffects>(inactiveToo: true)).OfType<SkaeEffects>().First();
        return [.. senses, new("Fire gear") { new BowChallengesManager(), effects.SkaeFakeArrows, Crystals.Fragments() }];
    }

    /// <summary>The rules ask for these lines by name.</summary>
    public static SceneObject[] Lines() =>
    [
        Line("ProtectiveBubbleDialog", "That bubble eats arrows. Let's not feed it."),
        Line("14b_ActivatedMecanismSuccess0", "Eighteen paces of bridge, and no railing. You first."),
    ];

    static SceneObject Line(string key, string words) => new(key)
    {
        new Dialog { DialogType = Dialog.DialogTypes.CHARACTER, DialogPortraitType = Dialog.DialogPortraitTypes.YSOLDE, DialogText = words },
    };
}
