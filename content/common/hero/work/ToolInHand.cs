/*
 * Shows in the right hand the tool of the craft whose state the Animator above is in, comparing
 * state numbers each frame and touching the model only when the number changes.
 */
using Engine;

namespace Content;

/// <summary>On a right hand: it holds what the craft needs that its figure is at.</summary>
sealed class ToolInHand : Component
{
    static readonly Dictionary<int, Craft> crafts = Crafts.All.ToDictionary(static craft => new StateId(craft.State).Number);

    Animator? figure;
    ModelView? tool;
    int shown;

    public static SceneObject Create() => new("toolR") { new OnBone("handR"), new ToolInHand(), new SceneObject("Tool", at: new(-0.03f, -0.1f, 0.01f), active: false) { new ModelView() } };

    /// <summary>
    /// The Tool object is created inactive, so the search must include inactive ones.
    /// </summary>
    protected override void WhenCreated() => (figure, tool) = (Owner.GetAbove<Animator>(), Owner.GetBelow<ModelView>(inactiveToo: true));

    protected override void EachFrame()
    {
        if (figure == null || tool == null) return;
        var state = figure.Latest.Id;
        if (state == shown) return;
        shown = state;
        // A state that is no craft, and a craft without a Tool, both give null here, which hides
        // the object.
        tool.Model = crafts.GetValueOrDefault(state)?.Tool;
        tool.Owner.SetActive(tool.Model != null);
    }
}
