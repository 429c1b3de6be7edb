using System.Numerics;
using Engine;

namespace Wyrmbinder;

// A few buttons that appear over things in the world, to be tapped quickly.
public sealed partial class UIRoot
{
    const int FlyingButtons = 6;
    /// <summary>How far to the sides they may go, as a share of the screen.</summary>
    const float Edge = 0.85f;

    public SceneObject FlyingButtonPrefab = null!;

    readonly List<SceneObject> flyingButtons = [];

    /// <summary>
    /// Shows a button over a place of the world for some seconds. Whoever asks hears of the tap. When all are in use, none is shown.
    /// </summary>
    public void SpawnFlyingButton(Vector3 worldPosition, SceneObject callbackGO, string callback, float lifeTime)
    {
        if (GetFreeFlyingObject(flyingButtons) is not { } free || UIManager.Instance.UICamera is not { } camera) return;
        free.SetActive(true);
        free.Need<UIFlyingButton>().SetLifeTime(lifeTime);
        if (Camera.Main is { } eye)
        {
            var place = camera.FromViewport(eye.ToViewport(worldPosition) with { Z = 0 });
            var side = Edge * camera.Aspect * camera.FlatHalfHeight;
            free.Position = place with { X = Math.Clamp(place.X, -side, side) };
        }
        free.Need<UIButton>().onReleaseEvent.AddTarget(callbackGO, callback);
    }

    /// <summary>All that still ask for a tap: one that has had it is leaving already.</summary>
    public void HideAllFlyingButtons()
    {
        while (WaitingButton is { } button) button.SetActive(false);
    }

    /// <summary>One that asks for a tap, if any does.</summary>
    public SceneObject? WaitingButton => flyingButtons.Find(static button => button.IsActive && button.Need<UIFlyingButton>().IsWaiting);

    public static SceneObject? GetFreeFlyingObject(List<SceneObject> among)
    {
        foreach (var one in among)
            if (!one.IsActive) return one;
        return null;
    }

    void MakeFlyingButtons()
    {
        for (var i = 0; i < FlyingButtons; i++)
        {
            var button = FlyingButtonPrefab.Copy(Owner.Position, Owner.Rotation, under: Owner);
            button.Name = $"FlyingObject{i}";
            button.SetActive(false);
            flyingButtons.Add(button);
        }
    }

    void DestroyFlyingButtons()
    {
        foreach (var button in flyingButtons) button.Destroy();
        flyingButtons.Clear();
    }
}
