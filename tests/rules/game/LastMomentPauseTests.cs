using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A pause in the very frame in which a popup is due must not end up below it, where nobody can end it.</summary>
public class LastMomentPauseTests : ArenaTest
{
    sealed class Pauser : Component
    {
        public long InFrame;

        protected internal override void EachFrameEarly()
        {
            if (Frame.Number == InFrame) UIManager.Instance.PushPopup("PausePopup");
        }
    }

    bool hasBlessings;

    protected override IEnumerable<SceneObject> Build() => hasBlessings ? Arena.Around(static at => FriselDuels.Second.Once("frisel", at)) : Arena.Build();

    [Theory]
    [InlineData("FightBoostPopup")]
    [InlineData("RewardPage")]
    public void StaysInFront(string popup)
    {
        hasBlessings = popup == "FightBoostPopup";
        Begin(pauseInFrame: -1);
        Until(() => UIManager.Instance.IsPopupInStack(popup), within: 30, meanwhile: Win);
        var due = Frame.Number;

        Begin(pauseInFrame: due);
        Frames((int)due + 30, Win);
        Assert.Equal("PausePopup", UIManager.Instance.FrontPopup?.Owner.Name);
        UIManager.Instance.PopPopup();
        Until(() => UIManager.Instance.IsPopupInStack(popup), within: 1);

        void Win()
        {
            if (popup != "RewardPage") return;
            if (Rules.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight) return;
            Beast.SetHp(1, 1);
            Hero.Owner.Send(Messages.OnSwordRequest);
        }
    }

    void Begin(long pauseInFrame)
    {
        Game.End();
        Game.Begin(host, "Arena");
        Chance.Seed(1);
        Scenes.Add(new("Pauser") { new Pauser { InFrame = pauseInFrame } });
    }
}
