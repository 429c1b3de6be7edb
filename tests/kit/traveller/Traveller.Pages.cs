using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.Shown;

namespace Tests;

// Whatever lies over the world. Each of these tells whether there was something to do.
sealed partial class Traveller
{
    const float LettersASecond = 18;

    /// <summary>The door of the map that he takes, and pays for if it is locked.</summary>
    public string World { get; set; } = "Frisel";

    bool Learn()
    {
        // These two are learnt by going on with what he does anyway.
        if (Lesson is null or UICollectablesTutorial or UISwipeTutorial) return false;
        game.Wait(1);
        if (Lesson != null) new Pupil(game).Learn();
        return true;
    }

    bool Answer()
    {
        var (screens, hub) = (UIRoot.IfAny?.Owner, WorldGame.IfAny);
        if (screens == null || WorldGame.IsFading) return false;
        if (hub?.RewardPopup is { Owner.IsActive: true } rewards && Press(rewards.Owner, "CollectButton")) return true;
        if (UIManager.IfAny?.FrontPopup?.Get<UISaveMePopup>() is { } fallen)
        {
            game.Wait(1);
            if (Press(fallen.Owner, "RetreatButton")) Diary.Lost();
            return true;
        }
        if (Page == "WorldMapPage" && !HasPopup) return ChooseWorld();
        if (Page == "MagicChestHUD" && !HasPopup && UIArtifactCollectedMenu.Shown == null) return Gamble();
        if (Buttons(screens).FirstOrDefault(IsAnswer) is ({ }, _) main)
        {
            game.Wait(IsTalking ? 1 + (DialogsManager.Instance.CurrentDialog?.DialogText.Length ?? 0) / LettersASecond : 0.8f);
            Album?.LookAtTheScene();
            if (game.HasNoPointer) game.Press(Keyboard.Enter);
            else if (main.Button.IsOn) game.Touch(main.At);
            return true;
        }
        if (UIManager.IfAny?.FrontPopup == null) return false;
        CloseUnlessItAsks(screens);
        return true;
    }

    static bool IsAnswer((UIButton Button, Vector2 At) one) => one.Button.Get<UIMainButton>() is { IsWayOut: false };

    /// <summary>It may do so a little later, or go by itself.</summary>
    void CloseUnlessItAsks(SceneObject screens)
    {
        for (var end = game.Host.Now + 4; game.Host.Now < end; game.Wait(0.25f))
            if (UIManager.IfAny?.FrontPopup == null || Buttons(screens).Any(static one => IsAnswer(one) || one.Button.Owner.Name == "CollectButton")) return;
        game.Press(Keyboard.Back);
    }

    // Only as long as the book asks for it.
    bool Gamble()
    {
        if (!Asks(QuestStep.GenericTaskTypes.OrvinChest) || !Press(UIManager.Instance.ActivePage?.Owner, "btOpen")) game.Press(Keyboard.Back);
        game.Wait(2);
        return true;
    }

    bool LeaveForAnotherWorld()
    {
        if (Wyrmbinder.World.Of(Scenes.Current) is not { Scene: var here } || here == World) return false;
        game.Press(Keyboard.Back);
        game.Wait(0.7f);
        var map = Buttons(UIManager.Instance.FrontPopup?.Get<UIPausePopup>()?.worldMapButton?.Owner).FirstOrDefault();
        if (map.Button != null) Choose(map.Button, map.At);
        game.Wait(0.7f);
        return true;
    }

    bool ChooseWorld()
    {
        game.Wait(1);
        var door = Buttons(UIManager.Instance.ActivePage?.Owner).FirstOrDefault(one => IsPartOf(one.Button.Owner, World));
        if (door.Button != null) Choose(door.Button, door.At);
        Press(UIManager.Instance.ActivePage?.Owner, "btPlay");
        return true;

        static bool IsPartOf(SceneObject? part, string world) => part != null && (part.Name.Contains(world) || IsPartOf(part.Parent, world));
    }

    bool Press(SceneObject? screen, string button)
    {
        var all = Buttons(screen).Where(one => one.Button.Owner.Name == button).ToArray();
        foreach (var (one, at) in all)
        {
            // What is to be collected is what Enter presses.
            if (game.HasNoPointer && button == "CollectButton") game.Press(Keyboard.Enter);
            else Choose(one, at);
            game.Wait(0.4f);
        }
        return all.Length > 0;
    }

    /// <summary>Presses a button: without a pointer he goes there with the arrows, by where he sees it.</summary>
    void Choose(UIButton button, Vector2 at)
    {
        if (!game.HasNoPointer)
        {
            game.Touch(at);
            return;
        }
        for (var presses = 0; button.IsOn && !button.IsUnderMouse; presses++)
        {
            if (presses > 20) GiveUp($"no arrow leads to {button.Owner.Parent?.Name}/{button.Owner.Name}");
            var chosen = Buttons(UIRoot.Instance.Owner).FirstOrDefault(static one => one.Button.IsUnderMouse);
            var way = at - chosen.At;
            // Where one way is barred he tries the other.
            var isAcross = MathF.Abs(way.X) > MathF.Abs(way.Y) != presses % 3 > 1;
            game.Press(isAcross ? way.X > 0 ? Keyboard.Right : Keyboard.Left : way.Y > 0 ? Keyboard.Up : Keyboard.Down);
        }
        game.Press(Keyboard.Enter);
    }
}
