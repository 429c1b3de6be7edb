using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content.Kelmar;

/// <summary>At the end of a jetty a button offers what a tap on the spot does, so that keys can begin to fish as well.</summary>
public sealed class FishingPrompt : Component
{
    const float Near = 3;
    /// <summary>Whoever is further below the planks swims.</summary>
    const float Below = 0.4f;

    List<FishingSpot> spots = [];
    SceneObject button = null!;
    FishingSpot? offered;

    public static SceneObject Create()
    {
        var prompt = new FishingPrompt();
        var owner = new SceneObject("FishingPrompt") { prompt };
        var key = new SceneObject("Space") { FightButtons.KeyCap(Keyboard.Space, radius: 0.02f) }.Sized(0.66f, 0.26f);
        owner.Add(prompt.button = MainButton("Fish", Calls(owner, nameof(OnClick)), Label("Text", "popup_fishing_spot", 26), key)
            .OnLayer(0).Anchored(0, -1, margin: 0.4f).Hidden());
        return owner;
    }

    protected override void WhenStarted()
    {
        spots = Scenes.FindAll<FishingSpot>();
        // What comes up there can be pressed at once.
        Owner.SetParent(WorldGame.Instance.HUD.Owner);
    }

    protected override void EachFrame()
    {
        offered = null;
        if (WorldGame.IfWorld is { Player.Owner.Position: var hero } && !Attention.IsOn(Sight.Coming))
            foreach (var spot in spots)
                if (Vector3.Distance(hero, spot.Owner.Position) < Near && hero.Y > spot.Owner.Position.Y - Below && spot.IsInviting) offered = spot;
        button.SetActive(offered != null);
    }

    void OnClick(UIButton _) => offered?.Offer();
}
