using Engine;

namespace Wyrmbinder;

/// <summary>Gives the world the one model that shows a tap on all things with this object's <see cref="Item"/>.</summary>
public sealed class AnimatedMold : Component
{
    /// <summary>Its clip starts by itself.</summary>
    public SceneObject? Template;

    protected override void WhenStarted()
    {
        if (Template == null || Get<Item>() is not { } item || WorldGame.Instance.AnimatedMolds is not { } molds || molds.ContainsKey(item.ID)) return;
        var mold = molds[item.ID] = Template.Copy();
        mold.SetActive(false);
        Scenes.Add(mold);
    }
}
