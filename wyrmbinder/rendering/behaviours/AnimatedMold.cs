using Engine;

namespace Wyrmbinder;

/// <summary>Gives the world the one model that shows a tap on all things with this object's <see cref="Item"/>.</summary>
public sealed class AnimatedMold : Component
{
    /// <summary>Its clip starts by itself.</summary>
    public SceneObject Template = null!;

    protected override void WhenStarted()
    {
        var (id, molds) = (Need<Item>().ID, WorldGame.Instance.AnimatedMolds);
        if (molds.ContainsKey(id)) return;
        var mold = molds[id] = Template.Copy();
        mold.SetActive(false);
        Scenes.Add(mold);
    }
}
