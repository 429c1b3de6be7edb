using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Where the game opens: its title over a corner of the snow world.</summary>
public static class TitleWorld
{
    public static IEnumerable<SceneObject> Build()
    {
        var managers = WorldManagers.WithRules(new GameplaysManager(), new CutscenesManager());

        var corner = FriselCorner.Build().Where(static o => o.Name != "Sounds").ToArray();
        var eye = corner.First(static o => o.Name == "Camera");
        eye.Get<Camera>()!.Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer);
        // Lower in the picture, the two have room below the name.
        var way = eye.Get<CirclingCamera>()!;
        (way.Middle, way.Distance) = (way.Middle + new Vector3(0, 1.3f, 0), 11);
        return [WorldInterface.Build([TitlePage.Create(), new("WorldMapPage") { new LeadsOn(), new UIPage() }, .. Menus.InWorld()]), .. corner, .. SnowSenses.Create(), .. managers];
    }

    /// <summary>As long as there is no map, there is one way only.</summary>
    sealed class LeadsOn : Component
    {
        protected override void WhenEnabled()
        {
            GameManager.LoadWorld(Scenes.Exists("FriselWorld") ? "FriselWorld" : "Arena");
            UIStartPage.ChangedScene = true;
        }
    }
}
