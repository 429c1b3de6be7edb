using Engine;

namespace Wyrmbinder;

/// <summary>Where the hero sleeps off his wounds, for a price that grows with him.</summary>
public sealed class RestTent : Component
{
    const int BadlyHurt = 14;

    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    /// <summary>Seconds in which night falls, and in which it ends.</summary>
    public float WaitTime = 1.8f;

    SceneObject m_pGraphic = null!;
    bool Sleeping, isPressed;
    FarTap farTap;

    internal static int Price =>
        Setting.Whole(GameData.PlayerLevel switch { < 3 => "Rest_Cost_Level1", < 7 => "Rest_Cost_Level3", _ => "Rest_Cost_Level7" });

    bool IsOpen =>
        !Sleeping && WorldGame.CanInteractWithChest && WorldGame.CanInteractWithWorld && !Bargain.IsOpen;

    protected override void WhenStarted() => m_pGraphic = Owner.GetBelow<BillboardObject>(inactiveToo: true).Needed().Owner;

    protected override void EachFrame()
    {
        m_pGraphic.SetActive(!WorldGame.IsCompanionPlayed);
        if (WorldGame.IsCompanionPlayed) return;

        // The finger that closes a question or turns the view may be lifted here too, and has not asked for a bed.
        if (Tap.Phase == TouchPhase.Began) isPressed = false;
        if (!IsOpen) return;
        farTap.Answer(Owner, Mask, reach: 2 * Tap.COLLECT_DISTANCE);
        if (Tap.IsOn(Owner, Mask)) isPressed = true;
        else if (isPressed && Tap.Under(TouchPhase.Ended, Mask) == Owner) Offer();
    }

    void Offer()
    {
        Lively.Poke(Owner);
        if (WorldGame.Instance.PlayerChar is var hero && hero.hp >= hero.hpMax) DialogsManager.Instance.ShowDialog("FullHealth", Owner);
        else Bargain.Ask(Owner, LocalizationsManager.GetLocaleString("popup_rest_tent"), Item.ItemID.Gold, Price,
            yes: nameof(Rest), no: nameof(OnClose));
    }

    void Rest(SceneObject popup)
    {
        var (hero, question) = (WorldGame.Instance.PlayerChar, popup.Need<UIConfirmPopup>());
        if (Sleeping || !Store.Pay(question.CostType, question.Cost)) return;

        // He is well as soon as he has paid, so that a game that ends in the night has not taken his gold for nothing.
        if (hero.hp <= BadlyHurt) AchievementsManager.Instance.AddStep("Rest", 1);
        hero.Owner.Send(Messages.OnRestoreHealth);
        DataManager.SavePlayerData();
        Bargain.Close();
        WorldGame.Instance.Start(Sleep());
    }

    void OnClose() => isPressed = false;

    IEnumerator<Wait> Sleep()
    {
        Sleeping = true;
        Cutaway.Begin();
        GameAudioManager.Instance.PlaySound("World/tent_sleep");
        UIRoot.Instance.FadeToBlack(WaitTime);
        yield return Cutaway.Hold(WaitTime * 1.5f);
        UIRoot.Instance.FadeToTransparent(WaitTime);
        yield return Cutaway.Hold(WaitTime);
        Cutaway.End();
        Sleeping = false;
    }
}
