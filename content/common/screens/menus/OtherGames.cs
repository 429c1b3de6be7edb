using Engine;
using KVTR;
using KVTR.Geo;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The title's button for the publisher's other games. It shows where he advertises them, and once there is an advert.</summary>
static class OtherGames
{
    public static SceneObject Create()
    {
        var (promotion, corner) = (new CrossPromotionManager { placementTagForInterstitial = "other_games" }, Column("OtherGames"));
        var button = Button("PromotionButton", Calls(corner, nameof(promotion.OnPressed)),
            Picture("Sign", Icons.Sword, 0.36f), Label("Text", "more_games", 20)).Centred().Silent();
        promotion.showInterstitialButton = button.Hidden();
        return corner.Holding(button).Having(new GeoRequester()).Having(new CountryChecker()).Having(new TapdaqManager()).Having(promotion)
            .Anchored(-1, -0.6f).OnLayer(1);
    }
}
