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
        Line("ProtectiveBubbleDialog", "That bubble eats arrows. Let's not feed it.", FaceToFace.Begin),
        Line("14b_ActivatedMecanismSuccess0", "Eighteen paces of bridge, no railing, no arrows. Find me four of the stones that smoke, Jory."),
    ];

    static SceneObject Line(string key, string words, params Direction[] directions)
    {
        var line = new Talk([new Speech(Dialog.DialogPortraitTypes.YSOLDE, words).With(directions)]).First.Owner;
        line.Name = key;
        return line;
    }
}
