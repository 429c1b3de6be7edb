using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>Holds a fight that goes badly, and stands the hero a potion.</summary>
public sealed class UIPotionTutorial : Tutorial
{
    public UIHealthBar HealthBar = null!;

    internal override bool HasItsMoment => Mode == GameplayTypes.Fight;

    public void TutorialPotion(UIButton button)
    {
        Unfreeze();
        WorldGame.Instance.Start(Drink(WorldGame.Instance));
        Next();
    }

    protected override void Begin()
    {
        HealthBar.InitBar(WorldGame.Instance.PlayerChar, refIsPlayer: true);
        m_fTimeSpentIdle = 3;
        Say("tutorial_potion");
    }

    protected override void Watch() => HintAfter(5, Delta);

    static IEnumerator<Wait> Drink(WorldGame hub)
    {
        while (!hub.BattleHUD.IsShown()) yield return Wait.Frame;
        var potions = hub.BattleHUD.Owner.GetBelow<UIPotions>(inactiveToo: true).Needed();
        potions.FreePot = true;
        potions.DrinkPotion();
    }
}
