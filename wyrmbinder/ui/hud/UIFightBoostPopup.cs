/*
 * Runs the popup from its opening clip through purchases to the start of the fight. Which
 * blessings are owned is not stored here but read from the gameplay manager's flags, and both
 * price and currency follow from how many are set. A purchase therefore goes out as a message to
 * that manager, after which all rows are drawn anew. Continue plays the closing clip, and only
 * when it has ended is the manager told and the popup removed.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.UIFightBoostElement;

namespace Wyrmbinder;

/// <summary>
/// Offers blessings before a hard fight. The first one costs gold, the others gems. The fight begins once it is closed; it
/// must not pause the game, or it never closes.
/// </summary>
public sealed class UIFightBoostPopup : Component
{
    public enum BoostTypes { Sword, Shield, Armor }
    public enum CurrencyTypes { Gold, Gems }

    const string Opening = "QuestMenuOpen@", Closing = "QuestMenuClose@";

    /// <summary>
    /// Paired by position with the offered types; a row beyond their number is left untouched.
    /// </summary>
    public UIFightBoostElement[] boostsElements = [];
    public UITextField tfTitle = null!;
    public Sprite? gemsIco, goldIco;

    /// <summary>In the order of the rows.</summary>
    static readonly BoostTypes[] offered = [BoostTypes.Shield, BoostTypes.Armor, BoostTypes.Sword];

    SceneObject m_pMenu = null!;
    ClipPlayer m_pAnim = null!;

    /// <summary>What the next blessing is paid with.</summary>
    public static CurrencyTypes currentCurrency => offered.Any(IsActive) ? CurrencyTypes.Gems : CurrencyTypes.Gold;
    /// <summary>
    /// True from the press on continue until the popup is removed; meanwhile nothing can be bought
    /// and a second press does not close it again.
    /// </summary>
    public bool IsClosing { get; private set; }

    static GameplaysManager gameplayManager => GameplaysManager.Instance;
    static UIIngamePage? ingamePage => WorldGame.IfAny?.BattleHUD;

    protected override void WhenCreated()
    {
        m_pMenu = Owner.Need("AnimatedObj");
        m_pAnim = m_pMenu.Need<ClipPlayer>();
        // Keeps the menu out of sight until a clip changes its scale.
        m_pMenu.LocalScale = Vector3.Zero;
    }

    protected override void WhenEnabled()
    {
        ingamePage?.SetVisibilityForBoosters(false);
        tfTitle.text = LocalizationsManager.GetLocaleString("fight_boost_popup_title");
        UpdateBoosts();
        Open();
    }

    protected override void WhenDisabled() => ingamePage?.SetVisibilityForBoosters(true);

    void UpdateBoosts()
    {
        foreach (var (element, type) in boostsElements.Zip(offered))
        {
            element.Owner.SetActive(true);
            element.SetState(IsActive(type) ? BoostElementStates.Equipped : BoostElementStates.Buy);
            // With no blessing active, a player of level 7 pays "First_Blessing_Cost2" in gold;
            // with one active, the rows left cost "Second_Blessing_Cost" in gems.
            element.SetBoost(type, GetBoostCostByType(type));
            element.SetCurrency();
        }
    }

    static bool IsActive(BoostTypes type) => type switch
    {
        BoostTypes.Sword => gameplayManager.SwordBoosterActive,
        BoostTypes.Shield => gameplayManager.ShieldBoosterActive,
        _ => gameplayManager.ArmorBoosterActive,
    };

    /// <summary>All cost the same; what counts is how many the player has.</summary>
    public int GetBoostCostByType(BoostTypes type) => Setting.Whole(offered.Count(IsActive) switch
    {
        0 => $"First_Blessing_Cost{GameData.PlayerLevel switch { < 6 => 1, < 9 => 2, _ => 3 }}",
        1 => "Second_Blessing_Cost",
        _ => "Third_Blessing_Cost",
    });

    public void Signal_OnBuyBoostRelease(UIButton button)
    {
        // The pressed button identifies its row. An unknown button or a row already equipped ends
        // here.
        if (Array.Find(boostsElements, e => e.btBuy == button) is not { State: BoostElementStates.Buy } element || IsClosing) return;
        // Price and currency must be read before EquipBoost, as one more active blessing changes
        // both.
        var price = GetBoostCostByType(element.Type);
        if (currentCurrency == CurrencyTypes.Gems ? Store.TakesGems(price) : Store.TakesGold(price)) EquipBoost(element.Type);
        UpdateBoosts();
    }

    static void EquipBoost(BoostTypes type)
    {
        // The row turns to Equipped only if the manager has set its flag by the time UpdateBoosts
        // reads it.
        gameplayManager.Owner.Send(type switch
        {
            BoostTypes.Sword => Messages.OnActivateSwordBooster,
            BoostTypes.Shield => Messages.OnActivateShieldBooster,
            _ => Messages.OnActivateArmorBooster,
        }, required: true);
        GameAudioManager.Instance.PlaySound("Interface/boost_equip");
    }

    public void Signal_OnBtContinueRelease()
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        Close();
    }

    void Open()
    {
        IsClosing = false;
        m_pAnim.Replay(Opening);
    }

    void Close()
    {
        if (IsClosing) return;
        IsClosing = true;
        m_pAnim.Replay(Closing);
        // There, for this object may be covered and inactive by then.
        UIRoot.Instance.Start(CloseDelayed());
    }

    IEnumerator<Wait> CloseDelayed()
    {
        // Waits for the length of the closing clip, so that it is seen to its end.
        yield return Wait.Seconds(m_pAnim[Closing].Length);
        m_pMenu.LocalScale = Vector3.Zero;
        // Sent however many blessings were bought, even none.
        gameplayManager.Owner.Send(Messages.OnBoosterSkip, required: true);
        var pages = UIManager.Instance;
        // The popup is found by its object's name, so that must match the name on the stack.
        pages.RemovePopupFromStack(Owner.Name);
        if (pages.ActivePageName != "IngamePage") pages.GoToPage("IngamePage");
        IsClosing = false;
    }
}
