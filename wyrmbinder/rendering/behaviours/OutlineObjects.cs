using Engine;

namespace Wyrmbinder;

/// <summary>Gives all models of an object another finish, so that it stands out.</summary>
public sealed class OutlineObjects : Component
{
    public Finish OutlineShader = Finishes.Outline;

    public static void SetOutline(SceneObject go, Finish shader)
    {
        foreach (var view in go.GetAllBelow<ModelView>()) view.Material.Finish = shader;
    }

    protected override void WhenStarted() => SetOutline(Owner, OutlineShader);
}
