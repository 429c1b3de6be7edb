using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The root of the game's interface in a world, below the interface's manager. It opens the popups of the game by their names,
/// one at a time, fades the screen, and lets texts and buttons fly over it. Its object is never switched off.
/// </summary>
[Order(-90)]
public sealed partial class UIRoot : Manager<UIRoot>
{
    /// <summary>It says itself that it is here. A scene may be without one.</summary>
    public UIFader? fader { get; internal set; }

    /// <summary>The icons of the beasts, by the numbers of <see cref="GetEnemyIco"/>.</summary>
    public List<Sprite?> EnemySprites = [];

    protected override void WhenCreated()
    {
        base.WhenCreated();
        if (UIManager.IfAny is { } manager)
        {
            Owner.SetParent(manager.Owner);
            (Owner.LocalPosition, Owner.LocalRotation) = (Vector3.UnitZ * 3, Quaternion.Identity);
            foreach (var flyer in flyers) manager.RegisterFlyerPrefab(flyer, poolSize: 3);
        }
        RegisterPopups();
        if (Owner.GetBelow<UIIngamePage>(inactiveToo: true) is { } battlePage) GameUtils.Prewarm(battlePage.Owner);
    }

    protected override void WhenStarted() => Owner.GetBelow<UIAchievementsMenu>(inactiveToo: true)?.Initialize();
    protected override void WhenEnabled() => MakeFlyingButtons();
    protected override void WhenDisabled() => DestroyFlyingButtons();

    protected override void EachFrame()
    {
        UpdatePopups();
        NamePlace();
    }

    /// <summary>
    /// Goes to a page only if it takes it from under no popup. Whoever has to get there uses <see cref="UIManager.GoToPage(string)"/>.
    /// </summary>
    public void OpenPage(string name)
    {
        if (!IsAnyPopupOpen()) UIManager.Instance.GoToPage(name);
    }

    public void FadeToBlack(float duration) => fader.OrNone()?.StartFadeOut(duration, 0);
    public void FadeToTransparent(float duration) => fader.OrNone()?.StartFadeIn(duration, 1);

    /// <summary>Asks for a swipe, in a fight.</summary>
    public void ShowSwipeArrow(PlayerFightLogic.PlayerAttackTypes direction) => BattlePage?.ShowSwipeArrow(direction);
    public void HideSwipeArrow() => BattlePage?.HideSwipeArrow();

    static UIIngamePage? BattlePage =>
        UIManager.IfAny is { ActivePageName: "IngamePage" } manager ? manager.ActivePage!.Need<UIIngamePage>() : null;

    public Sprite? GetEnemyIco(Character.ID id) => EnemySprites.ElementAtOrDefault(PlaceOfIco(id));

    static int PlaceOfIco(Character.ID id) => id switch
    {
        Character.ID.Frisel or Character.ID.Skae => 0,
        Character.ID.IceMarauder or Character.ID.IceMarauderRanger or Character.ID.EternalKnight or Character.ID.DailyMarauderRanger => 2,
        Character.ID.GoblinChief or Character.ID.EternalKnightBoss => 3,
        Character.ID.Kelmar or Character.ID.HellHoundBoss or Character.ID.IceGolem or Character.ID.DailyIceGolem => 4,
        Character.ID.Crab or Character.ID.EternalHunter or Character.ID.DailyEternalHunter => 5,
        Character.ID.CrabBoss => 6,
        Character.ID.FishPirate or Character.ID.FishCorsair or Character.ID.DailyFishPirate or Character.ID.DailyCorsair => 7,
        Character.ID.FishPirateCaptain => 8,
        _ => 1,
    };
}
