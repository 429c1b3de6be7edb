using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>A cut-scene offers blessings, and the fight waits for the player's choice.</summary>
public class BlessingsBeforeAFightTests : ArenaTest
{
    const float Offered = 0.5f;

    protected override IEnumerable<SceneObject> Build()
    {
        var scene = base.Build().ToList();
        var intro = scene.SelectMany(static o => o.GetAllBelow<Cutscene>(inactiveToo: true)).First(static c => c.nextGameplay == GameplayTypes.Fight);
        intro.hasBoosters = true;
        intro.Owner.Add(Offered, CutsceneScript.Event(CutscenesManager.CutsceneFlowEventTypes.boosterActivation));
        return scene;
    }

    [Fact]
    public void OneThatCanNotBePaidLooksSo()
    {
        Game.Begin(host, "Arena");
        GameData.AddGold(5000, false, false);
        GameData.RemoveGems(GameData.Gems, false);
        Until(() => UIManager.IfAny?.FrontPopup?.Owner.Name == "FightBoostPopup", within: 20);
        var popup = UIManager.Instance.FrontPopup!.Get<UIFightBoostPopup>()!;
        var second = popup.boostsElements[1];
        Assert.Equal(Store.PriceColour(canPay: true), second.tfCost!.color);
        popup.Signal_OnBuyBoostRelease(popup.boostsElements[0].btBuy!);
        Assert.Equal((Store.PriceColour(canPay: false), Store.ButtonState(canPay: false)), (second.tfCost.color, second.btBuy!.State));
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(4)]
    public void TheFightBeginsOnceTheyAreChosenAndTheCutsceneIsOver(float thinks)
    {
        Game.End();
        Game.Begin(host, "Arena");
        Until(() => UIManager.IfAny?.FrontPopup?.Owner.Name == "FightBoostPopup", within: 20);
        Frames((int)(thinks / FrameTime));
        Assert.Equal(GameplayTypes.Cutscene, Rules.CurrentGameplayType);
        UIManager.Instance.FrontPopup!.Get<UIFightBoostPopup>()!.Signal_OnBtContinueRelease();
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 4);
        Frames(2);
        Assert.Null(UIManager.Instance.FrontPopup);
        Assert.True(WorldGame.Instance.BattleHUD.swordButton!.Owner.IsActive);
    }
}
