using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Lets the hero bob on the waves while a cut-scene shows him in the water.</summary>
public sealed class Adrift : Component
{
    const float Floats = 0.1f;

    public void OnAdrift()
    {
        if (GameManager.IfAny?.playerGO is { } hero) Start(Bob(hero));
    }

    static IEnumerator<Wait> Bob(SceneObject hero)
    {
        while (Attention.IsOn(Sight.Stage) && Ocean.Instance is { } sea)
        {
            hero.Position = hero.Position with { Y = Floats + sea.GetWaterHeightAtLocation(hero.Position.X, hero.Position.Z) };
            yield return Wait.Frame;
        }
    }
}
