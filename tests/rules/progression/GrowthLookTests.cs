using Engine;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Tests;

/// <summary>The screens of gear, artifacts and chests: empty, usual and full, on every monitor and with long texts.</summary>
public class GrowthLookTests
{
    static ArtifactsManager Artifacts => ArtifactsManager.Instance;
    static UIEquipmentPopup Inventory => WorldGame.Instance.EquipmentMenu;

    static PlayedGame Start(bool inWindow, string scene = "Prizes")
    {
        var game = PlayedGame.Start(scene, inWindow);
        game.Wait(1);
        return game;
    }

    static void Open(PlayedGame game)
    {
        game.Tap(WorldGame.Instance.HUD.EquipmentButton!.Owner);
        game.Wait(1);
    }

    static void Give(ArtifactTypes type, int pieces)
    {
        for (var i = 0; i < pieces; i++) Artifacts.CollectPiece(type);
    }

    [Theory, Played]
    public void Gear(bool inWindow)
    {
        using var game = Start(inWindow);
        Open(game);
        game.CheckLooks(Inventory.Owner, "gear-empty");
        game.Press(Keyboard.Back);
        game.Wait(0.5f);

        Artifacts.EnableArtifacts();
        (GameData.PlayerLevel, GameData.ArmorLevel, GameData.SwordLevel, GameData.ShieldLevel) = (5, 3, 8, 7);
        GameData.AddGold(GameplaysManager.Instance.CostOfStatUpgrade(3) + 5, false, false);
        game.Wait(0.2f);
        game.TakePicture("gear-badge");
        Open(game);
        game.CheckLooks(Inventory.Owner, "gear-usual");

        (GameData.PlayerLevel, GameData.ArmorLevel, GameData.SwordLevel, GameData.ShieldLevel) = (13, 17, 17, 16);
        GameData.AddGold(GameData.MAX_VAL, false, false);
        GameData.AddGems(GameData.MAX_VAL, false);
        Inventory.OnShow();
        game.Wait(0.6f);
        game.CheckLooks(Inventory.Owner, "gear-full");
    }

    [Theory, Played]
    public void Lists(bool inWindow)
    {
        using var game = Start(inWindow);
        Artifacts.EnableArtifacts();
        Open(game);
        game.Tap(Inventory.RunesTabButtonDisabled!);
        game.CheckLooks(Inventory.Owner, "artifacts-empty");

        Give(ArtifactTypes.AmuletOfWisdom, 3);
        Give(ArtifactTypes.AmuletOfLife, 12);
        game.Tap(Inventory.AmuletsTabButtonDisabled!);
        game.Wait(0.5f);
        game.CheckLooks(Inventory.Owner, "artifacts-usual");
        game.Tap(Inventory.MenuAmulets!.GetBelow<UIArtifactItem>()!.PlusButton!);
        game.Wait(0.5f);
        game.CheckLooks(Inventory.ArtifactUpgradeMenu!, "artifacts-offer");
        game.Press(Keyboard.Back);

        foreach (var category in Enum.GetValues<ArtifactCategories>())
        {
            var all = Artifacts.GetArtifactsByCategory(category);
            foreach (var artifact in all) Give(artifact.ArtifactType, artifact.ArtifactIndex % 2 == 0 ? 40 : 38);
            Inventory.ShowMenu(category);
            Inventory.ScrollToArtifactItem(all[^2]);
            game.Wait(1);
            game.CheckLooks(Inventory.Owner, $"artifacts-full-{category}");
        }
    }

    [Theory, Played]
    public void Notices(bool inWindow)
    {
        using var game = Start(inWindow);
        foreach (var (type, held, name) in ((ArtifactTypes, int, string)[])[(ArtifactTypes.EmblemOfTheWolf, 2, "piece"), (ArtifactTypes.RuneOfFire, 3, "whole")])
        {
            Give(type, held);
            WorldGame.Instance.GenericHUD.CollectedArtifact(type);
            game.Wait(0.7f);
            game.CheckLooks(UIArtifactCollectedMenu.Shown!.Owner, "found-" + name);
            game.Press(Keyboard.Enter);
        }

        UIArtifactItem.LastCodeArtifact = Artifacts.GetArtifact(ArtifactTypes.AmuletOfTheExplorer);
        UIManager.Instance.GoToPage("SecretCodesMenu");
        game.Wait(1.2f);
        for (var i = 0; i < 10; i++) game.Press(Keyboard.Zero + i);
        game.CheckLooks(UIManager.Instance.ActivePage!.Owner, "keypad");
        game.Press(Keyboard.Enter);
        game.Wait(0.5f);
        game.CheckLooks(game.Find("NoticePopup"), "keypad-wrong");
        game.Press(Keyboard.Enter);

        var news = UIRoot.Instance.OpenPopup("NewEquipmentPopup")!;
        game.Wait(1.5f);
        news.Child("AnimatedObj/Menu/Icons/summer_icon")!.SetActive(true);
        game.CheckLooks(news, "new-equipment");
    }

    [Theory, Played]
    public void TheHero(bool inWindow)
    {
        using var game = Start(inWindow);
        ArtifactEffectTests.BeginFight(game, "Frisel");
        var (runes, emblems) = (Artifacts.GetArtifactsByCategory(ArtifactCategories.Rune), Artifacts.GetArtifactsByCategory(ArtifactCategories.Emblem));
        var seen = new HashSet<ModelName?>();
        foreach (var (i, emblem) in emblems.Index())
        {
            ArtifactEffectTests.Wear(emblem.ArtifactType);
            ArtifactEffectTests.Wear(runes[i % runes.Count].ArtifactType);
            if (i == runes.Count) foreach (var blessing in Blessings.All) GameplaysManager.Instance.Owner.Send(blessing);
            game.Wait(0.4f);
            game.TakePicture($"hero-{i}");
            var looks = WorldGame.Instance.Player.ArtifactsGfxManager!;
            seen.UnionWith([looks.Sword!.Model, looks.Shield!.Model]);
        }
        Assert.Equal(12, seen.Count);
    }

    [Theory, Played]
    public void RunesThatStrike(bool inWindow)
    {
        using var game = Start(inWindow, "Yard");
        ArtifactEffectTests.BeginFight(game, "Frisel");
        foreach (var (type, effect) in ((ArtifactTypes, string)[])[
            (ArtifactTypes.RuneOfFire, "FX_FireRune_Hit"), (ArtifactTypes.RuneOfIce, "FX_IceRune_Hit"), (ArtifactTypes.RuneOfLeech, "FXLeechRune_Hit")])
        {
            var rune = ArtifactEffectTests.Wear(type);
            rune.LevelValues = new() { [rune.ArtifactMaxLevel] = rune.Values! with { Value1 = 100 } };
            game.Frames(32, 1 / 15.0);
            game.Swipe(1, 0);
            game.Until(() => Scenes.Find(effect) != null, within: 1);
            Assert.True(Camera.Main!.ToViewport(game.Find(effect).Position) is { X: > 0.2f and < 0.8f, Y: > 0.2f and < 0.8f });
            game.Wait(0.1f);
            game.TakePicture($"{type}-strikes");
            game.Wait(0.2f);
            game.TakePicture($"{type}-strikes-later");
        }
    }

    [Theory, Played]
    public void Chests(bool inWindow)
    {
        using var game = Start(inWindow);
        Artifacts.EnableArtifacts();
        GameData.AddGold(500, false, false);
        game.TakePicture("chests");
        foreach (var name in (string[])["OrvinMagicChest", "ArtifactsChest"])
        {
            var at = Camera.Main!.ToScreen(game.Find(name).PointToWorld(new(0, 0.6f, 0)));
            game.Touch(new(at.X, at.Y));
            game.Wait(2.2f);
            game.CheckLooks(UIManager.Instance.ActivePage!.Owner, name);
            game.Press(Keyboard.Enter);
            game.Wait(0.9f);
            game.TakePicture(name + "-open");
            game.Wait(2);
            game.TakePicture(name + "-prize");
            UIArtifactCollectedMenu.Shown?.OnContinueClick();
            game.Wait(0.5f);
            // What lies on the reward page has to be taken.
            for (; UIManager.Instance.FrontPopup != null; game.Wait(2)) game.Press(Keyboard.Enter);
            game.Press(Keyboard.Back);
            game.Wait(2);
            game.TakePicture(name + "-left");
            Assert.Equal("WorldHUD", UIManager.Instance.ActivePageName);
            var hero = WorldGame.Instance.PlayerTransform;
            (hero.Position, hero.Rotation) = (default, System.Numerics.Quaternion.Identity);
            WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
            game.Wait(1);
        }
    }
}
