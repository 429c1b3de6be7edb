using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What the fire world has beyond what all worlds have: Ysolde's bow with its arrows, and two pages.</summary>
public static class FireGear
{
    /// <param name="scene">A whole scene, as a <see cref="Stage"/> makes it of <see cref="FireSenses"/>.</param>
    /// <param name="bow">Names the quests between which she has none. Without it she carries it from the start.</param>
    public static IEnumerable<SceneObject> Into(IEnumerable<SceneObject> scene, YsoldesBowManager? bow = null)
    {
        SceneObject[] roots = [.. scene];
        var (archer, effects) = (The<Wyrmbinder.Ysolde>(), The<SkaeEffects>());
        Archer.Arm(archer, bow ?? new());
        The<WorldGame>().arrowsMask = Layers.Mask(Layers.Default, Layers.ArrowHit, WorldCamera.GroundLayer);

        foreach (var page in (SceneObject[])[BowPage.Create(out archer.BowCrosshair), PlatformsPage.Create()])
        {
            page.SetLayerBelow(Layers.Interface);
            The<UIRoot>().Owner.Add(page);
        }

        BowPage.LendKey(The<UIWorldHUD>());

        // The rules ask for these lines by name.
        The<DialogsManager>().Owner.Add([
            Line("ProtectiveBubbleDialog", "That bubble eats arrows. Let's not feed it."),
            Line("14b_ActivatedMecanismSuccess0", "Eighteen paces of bridge, and no railing. You first."),
        ]);

        return [.. roots, new("Fire gear") { new BowChallengesManager(), effects.SkaeFakeArrows, Crystals.Fragments() }];

        T The<T>() where T : Component => roots.Select(static root => root.GetBelow<T>(inactiveToo: true)).OfType<T>().First();
    }

    static SceneObject Line(string key, string words) => new(key)
    {
        new Dialog { DialogType = Dialog.DialogTypes.CHARACTER, DialogPortraitType = Dialog.DialogPortraitTypes.YSOLDE, DialogText = words },
    };
}
