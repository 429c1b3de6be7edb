/*
 * Adds the trial pages and a line of help to an ordinary yard, and opens screens by number keys.
 * Build hangs this component on the guide below the yard's UIRoot, and EachFrame then reads the
 * keys.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>A yard with the screens that the game never opens, on the number keys.</summary>
public sealed class TrialGallery : Component
{
    public static IEnumerable<SceneObject> Build()
    {
        // Kept as an array, so that the objects changed below are the ones returned.
        var scene = Yard.With([]).ToArray();
        // Single throws unless the yard has exactly one UIRoot.
        var root = scene.Select(static thing => thing.GetBelow<UIRoot>(inactiveToo: true)).OfType<UIRoot>().Single().Owner;
        var guide = Tile("Guide", Line("Keys", out var keys, 15)).Anchored(0, -1, margin: 0.05f).Having(new TrialGallery());
        keys.text = "1 road   2 fight   3 hint   4 quit   5 end (its button clears the saved game)";
        guide.LocalPosition = new(0, 0, 0.5f);
        root.Add([guide, .. TrialPages.All()]);
        // Comes after Add, so that the new pages get the layer too.
        root.SetLayerBelow(Layers.Interface);
        return scene;
    }

    protected override void EachFrame()
    {
        // While a popup is in front the keys do nothing, so popups can't pile up.
        if (UIRoot.IfAny is not { } root || UIManager.IfAny is not { FrontPopup: null } pages) return;
        if (Keyboard.One.WentDown) root.OpenPopup("Movement_TutorialWebPopup");
        if (Keyboard.Two.WentDown) pages.PushPopup("Combat_TutorialWebPopup");
        if (Keyboard.Three.WentDown) root.OpenPopup("Collect_TutorialWebPopup");
        if (Keyboard.Four.WentDown) pages.PushPopup("ConfirmQuitWebPopup");
        if (Keyboard.Five.WentDown) pages.GoToPage(pages.ActivePageName == "FinalRewardWeb" ? "WorldHUD" : "FinalRewardWeb");
    }
}
