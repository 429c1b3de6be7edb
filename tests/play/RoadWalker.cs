using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>A player on the road through the valley. He runs with the key, steers by dragging the view, and taps what he is shown.</summary>
sealed class RoadWalker(PlayedGame game)
{
    const float Near = 3.5f, PixelsToADegree = 1;

    public static string? Page => UIManager.Get()?.ActivePageName;
    public static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;
    public static Character Hero => WorldGame.Instance.PlayerChar;
    public static Vector2 Place => new(Hero.Owner.Position.X, Hero.Owner.Position.Z);

    public void Tap(string button) => game.Tap(UIRoot.Instance.Owner.Child(button)!);

    public void PressPlay()
    {
        game.PlayFromTitle();
        game.Until(static () => Page == "WorldHUD" && !UIStartPage.IsFading);
        Assert.InRange(Vector3.Distance(Camera.Main!.Owner.Position, Hero.Owner.Position), 4, 7);
    }

    /// <summary>Follows the road from where he is until he is near a place of it, or a beast stops him.</summary>
    public void RunTo(Spot goal) => game.Hold(Keyboard.W, () =>
    {
        var road = Roads.Main.Line.ToList();
        var (from, to) = (Nearest(Place), Nearest(goal.Point));
        foreach (var point in road[from..(to + 1)])
            game.Until(() => Mode != GameplayTypes.OpenWorld || HasReached(point), what: $"he comes from {Place} to {point}");

        int Nearest(Vector2 place) => road.IndexOf(road.MinBy(point => Vector2.Distance(point, place)));
    });

    /// <summary>Runs at a beast and watches it come, without buying any blessing.</summary>
    public Duelist Meet(Clearing lair, string? picture = null)
    {
        RunTo(lair.Middle);
        Assert.Equal(GameplayTypes.Cutscene, Mode);
        game.Wait(1.6f);
        if (picture != null) game.TakePicture(picture);
        game.Until(static () => Mode == GameplayTypes.Fight || UIManager.Instance.IsPopupInStack("FightBoostPopup"));
        if (Mode != GameplayTypes.Fight) Answer("FightBoostPopup", "ContinueButton", "road-12-then-blessings");
        game.Until(static () => Mode == GameplayTypes.Fight);
        return new(Hero, GameplaysManager.Instance.CurrentBattleData!.mainBeastGO!.Get<Character>()!, Skill.Good with { Answers = 1 });
    }

    public void Beat(Duelist fighter, string picture)
    {
        var photographed = TimeManager.time + 6;
        Fight(() => TimeManager.time > photographed);
        game.TakePicture(picture);
        Fight(static () => UIRoot.Instance.IsActive("RewardPage"));
        game.Wait(1.5f);

        void Fight(Func<bool> until) => game.Until(() => { fighter.Play(); return until(); }, within: 180, what: "he wins");
    }

    /// <summary>Takes all that the reward page shows, sits out the feast of a new level, and closes what follows it.</summary>
    public void TakeReward()
    {
        var page = WorldGame.Instance.RewardPopup;
        var gold = GameData.Gold + page.currentRD!.dGoldWon;
        foreach (var circle in page.Owner.GetAllBelow<UIRewardElement>()) game.Tap(circle.Owner.Child("CollectButton")!);
        Assert.Equal(gold, GameData.Gold);
        game.Until(() => !page.Owner.IsActive);
        game.Wait(0.5f);
        game.Until(() =>
        {
            if (UIRoot.Instance.IsActive("EquipmentPopup")) game.Press(Keyboard.Back);
            UIArtifactCollectedMenu.Shown?.OnContinueClick();
            return !UIRoot.Instance.IsAnyPopupOpen() && WorldGame.Instance.Player.State == WorldPlayer.States.IDLE;
        });
    }

    /// <summary>Stands there with his sword lowered until he is asked whether he goes on.</summary>
    public void Fall() => game.Until(static () => UIManager.Instance.IsPopupInStack("SaveMePopup"), within: 120);

    public void Answer(string popup, string button, string? picture = null)
    {
        game.Wait(1.2f);
        if (picture != null) game.TakePicture(picture);
        game.Tap(game.Find(popup).GetAllBelow<UIButton>().Single(one => one.Owner.Name == button).Owner);
    }

    // If not yet, he turns a little towards it.
    bool HasReached(Vector2 point)
    {
        var way = point - Place;
        if (way.Length() < Near) return true;
        var off = float.Ieee754Remainder(float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)) - Camera.Main!.Owner.Angle.Y, 360);
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        if (MathF.Abs(off) > 3) game.Drag(middle, middle + new Vector2(off * PixelsToADegree, 0));
        return false;
    }
}
