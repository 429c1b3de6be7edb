using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class PausedFightTests : ArenaTest
{
    [Fact]
    public void StandsStillUntilItGoesOn()
    {
        BeginFight();
        Until(() => Beast.IsAttackingCharge);
        Press(Keyboard.Back);
        Until(() => UIManager.Instance.IsPopupInStack("PausePopup"));
        Frames(60);
        var (health, beast, now) = (Hero.Hp, Beast.Hp, TimeManager.time);
        Frames(1200, () => Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Right));
        Expect.All((health, beast, now, GameplayTypes.Fight), (Hero.Hp, Beast.Hp, TimeManager.time, Rules.CurrentGameplayType));

        Press(Keyboard.Back);
        Until(() => !UIManager.Instance.IsPopupInStack("PausePopup"));
        Until(() => Hero.Hp < health);
        Until(() => Beast.Hp < beast, meanwhile: () => Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Right));
    }

    void Press(Keyboard key)
    {
        host.Input.Key(key).Begin();
        Frames(1);
        host.Input.Key(key).End();
        Frames(1);
    }
}
