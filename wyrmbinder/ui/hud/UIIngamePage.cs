using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// The page of a fight. The fight tells it what to show, by messages; it tells the hero what the player presses, also by
/// messages. Neither knows the other.
/// </summary>
public sealed partial class UIIngamePage : Component, IPurseDisplay
{
    // What a scene does not name is looked for below the corners of the page.
    public SceneObject potions { get => field ??= Owner.Need("TopLeftAnchor/Potions"); set; }
    public SceneObject gems { get => field ??= Owner.Need("TopLeftAnchor/Gems"); set; }
    public SceneObject? gold { get => field ??= Owner.Child("TopLeftAnchor/Gold"); set; }
    public UIHealthBar playerHealthBar { get => field ??= Owner.Need<UIHealthBar>("TopLeftAnchor/PlayerHealthBar"); set; }
    public UIHealthBar enemyHealthBar { get => field ??= Owner.Need<UIHealthBar>("TopRightAnchor/EnemyHealthBar"); set; }
    public UISlicesBar slicesBar { get => field ??= Owner.Need<UISlicesBar>("TopCenterAnchor/SlicesElements"); set; }

    public UIBitmapTextField tfGems = null!, tfGold = null!;
    public UICombos combosUISystem = null!;
    /// <summary>Shows the way of the swipe that is asked for, with a <see cref="UISwipeArrow"/>.</summary>
    public SceneObject swipeArrow = null!;
    /// <summary>Lies over all buttons and takes the touches, while a lesson explains them.</summary>
    public SceneObject InputBlocker = null!;
    /// <summary>Flashes of the whole screen, for what the hero deals out and for what he takes. The effects play them.</summary>
    public SceneObject CriticalAnimation = null!, HitAnimation = null!;

    SceneObject playerLogics = null!;
    Character playerRef = null!;
    Character? enemyRef;

    protected override void WhenCreated() => alternateControls = Preferences.Get(LayoutKey, 0) > 0;

    protected override void WhenEnabled()
    {
        FreeBothHands();
        playerLogics = GameManager.Instance.playerGO.Needed();
        playerRef = playerLogics.Need<Character>();
        CriticalAnimation.SetActive(false);
        HitAnimation.SetActive(false);
        HideSwipeArrow();
        LetStorePause(true);
        UpdateGems();
        UpdateGold();
        if (FightLesson.IsDue) DisableInput();
        else EnableInput();
    }

    protected override void WhenDisabled() => LetStorePause(false);

    protected override void EachFrame()
    {
        slicesBar.UpdateCurrentDot();
        SwapLayout();
    }

    void OnShow() => Potions.ResetPotions();

    void OnInitBattle(BattleData battleData)
    {
        enemyRef = battleData.mainBeastGO.Needed().Need<Character>();
        InitHealthBars(playerRef);
        InitHealthBars(enemyRef);
        slicesBar.InitSlicesDots(battleData.slices.Length);
    }

    void InitHealthBars(Character? ch)
    {
        if (IsHero(ch)) playerHealthBar.InitBar(playerRef, refIsPlayer: true);
        else enemyHealthBar.InitBar(enemyRef, refIsPlayer: false);
    }

    void UpdateHealthBars(Character? ch)
    {
        if (ch == null) InitHealthBars(null);
        (IsHero(ch) ? playerHealthBar : enemyHealthBar).UpdateBar();
    }

    bool IsHero(Character? ch) => ch != null && ch == playerRef;

    void UpdateShieldUI()
    {
        shieldButton.Owner.Send(Messages.UpdateShieldUI);
        alt_shieldButton.Owner.Send(Messages.UpdateShieldUI);
    }

    public void UpdateGems() => tfGems.text = Numerals.Of(GameData.Gems);
    public void UpdateGold() => tfGold.text = Numerals.Of(GameData.Gold);

    void IPurseDisplay.ShowGold(int won) => UpdateGold();

    void IPurseDisplay.ShowGems(int won)
    {
        UpdateGems();
        Potions.UpdatePotions();
    }

    void IPurseDisplay.ShowPotions(int won) => Potions.UpdatePotions();
    void IPurseDisplay.ShowExp() { }

    public void ShowSwipeArrow(PlayerAttackTypes direction)
    {
        swipeArrow.SetActive(true);
        swipeArrow.Position = default;
        swipeArrow.Need<UISwipeArrow>().SetSwipeArrow(direction);
    }

    public void HideSwipeArrow() => swipeArrow.SetActive(false);

    /// <summary>The fight waits while the player buys something.</summary>
    static void LetStorePause(bool pauses) => UIManager.IfAny?.GetPopup("StorePopup")?.pausesGame = pauses;
}
