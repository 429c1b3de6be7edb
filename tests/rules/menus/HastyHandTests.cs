using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.MenuVisit;

namespace Tests;

/// <summary>
/// Presses at one place, or of one key, that follow each other within half a second are one run. It pays only what had its price on the
/// screen when it began. Anything else takes part in it as soon as it has been seen for half a second. But the next line of a talk has only
/// to outlast a double click.
/// </summary>
public class HastyHandTests
{
    static (int, int) Purse => (GameData.Gold, GameData.Gems);

    [Theory]
    [InlineData("StorePopup, Tab2", "SectionButton3/btBuy", 1000)]
    [InlineData("StorePopup, Tab3", "SectionButton1/btBuy", 1000)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Button", 1000)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Ghost", 0)]
    [InlineData("EquipmentPopup", "Repair/Buy/Button", 1000)]
    [InlineData("EquipmentPopup", "Repair/Buy/Ghost", 0)]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/HiddenStuff/RevealButton", 1000)]
    [InlineData("EquipmentPopup, amulets/Other", "UIArtifactItem_0/HiddenStuff/RevealButton", 20)]
    [InlineData("EquipmentPopup, amulets/Other", "Plus", 1000)]
    [InlineData("EquipmentPopup, amulets/Other, Plus", "btCancel", 1000)]
    [InlineData("EquipmentPopup, amulets/Other, Plus", "btBuy", 1000)]
    [InlineData("WorldMapPage", "Kelmar/UnlockButton", 1000)]
    [InlineData("WorldMapPage", "Kelmar/DoorButton", 1000)]
    [InlineData("MagicChestHUD", "btOpen", 1000)]
    [InlineData("MagicChestHUD", "btOpen", 20)]
    [InlineData("ArtifactChestHUD", "btOpen", 1000)]
    [InlineData("FightBoostPopup", "BuyButton", 1000)]
    [InlineData("PausePopup", "MapButton/Button", 1000)]
    public void OnlyTheFirstPressPays(string menu, string first, int gold)
    {
        foreach (var isKey in (ReadOnlySpan<bool>)[false, true])
        {
            using var visit = Rich(gold);
            visit.Open(menu);
            var button = Button(first);
            if (!isKey || button.normal != null) Hammer(visit, GoTo(button, visit, isKey));
        }
    }

    /// <summary>What is bought may be gone by then, and what takes its place isn't meant either.</summary>
    [Theory]
    [InlineData("StorePopup, Tab2", "SectionButton1/btBuy", 0.45f)]
    [InlineData("EquipmentPopup", "gear_armor/Offer/Buy/Button", 0.45f)]
    [InlineData("FightBoostPopup", "BuyButton", 0.45f)]
    [InlineData("WorldMapPage, Kelmar/UnlockButton", "BuyWorldPopup/btClose", 0.4f)]
    [InlineData("WorldMapPage", "WorldMapPage/btClose", 0.4f)]
    public void ASecondPressNeitherPaysAgainNorLeadsOn(string menu, string name, float pause)
    {
        foreach (var isKey in (ReadOnlySpan<bool>)[false, true])
        {
            using var visit = Rich(gold: 1000);
            visit.Open(menu);
            var place = GoTo(Button(name), visit, isKey);
            Press(visit, place);
            var purse = Purse;
            visit.Game.Wait(pause);
            var page = (Front, Pages.ActivePageName);
            Press(visit, place);
            visit.Game.Wait(1);
            Assert.Equal((purse, page), (Purse, (Front, Pages.ActivePageName)));
        }
    }

    /// <summary>Its question has the button that pays just where the ferry lies.</summary>
    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 20)]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    public void AFerryIsNotPaidBeforeItsQuestionIsRead(bool isKey, int presses)
    {
        using var visit = Rich(gold: 1000);
        var at = Pages.UICamera!.ToScreen(Screen("ConfirmPopup").Child("AnimatedObj/ConfirmButton")!.Position).AsVector2();
        var ferry = new TravelSpot { TP_Destination = "TP_Lake", TravelSpotCost = 20, Mask = Layers.Mask(20) };
        Scenes.Add(new("Ferry", Camera.Main!.FromScreen(new(at, 5)), layer: 20) { new BoxCollider(), ferry });
        visit.Game.Frames(2);
        Hammer(visit, isKey ? null : at, isKey ? ferry.Ask : null, presses);
        Assert.Equal("ConfirmPopup", Front);
        visit.Game.Wait(0.8f);
        visit.Game.Press(Keyboard.Enter);
        Assert.Equal(980, GameData.Gold);
    }

    /// <summary>He has gone there with the mouse, or keys would press it anyway.</summary>
    [Theory]
    [InlineData("ConfirmPopup", "ConfirmPopup/AnimatedObj/ConfirmButton")]
    [InlineData("EquipmentPopup", "EquipmentPopup/AnimatedObj/btClose")]
    [InlineData("AchievementsMenu", "AchievementsMenu/AnimatedObj/btClose")]
    public void WhoPressesOnIsAnsweredWithinASecondInAnyRhythm(string menu, string name)
    {
        foreach (var isKey in (ReadOnlySpan<bool>)[false, true])
            foreach (var pause in (ReadOnlySpan<float>)[0.1f, 0.35f, 0.5f])
            {
                using var visit = Rich(gold: 1000);
                var ferry = new TravelSpot { TP_Destination = "TP_BaseCamp", TravelSpotCost = 20 };
                Scenes.Add(new("Ferry") { ferry });
                if (menu == "ConfirmPopup") ferry.Ask();
                else UIRoot.Instance.OpenPopup(menu);
                visit.Game.Until(() => Front == menu);
                visit.Game.Wait(0.4f);
                Vector2? place = isKey ? null : Pages.UICamera!.ToScreen(Shown(name).Position).AsVector2();
                var popup = Screen(menu).Get<UIAnimatedPopup>()!;
                for (var end = visit.Game.Played + 1; Front == menu && !popup.IsClosing; visit.Game.Wait(pause))
                {
                    Assert.True(visit.Game.Played < end, $"{menu} is still there, with {(isKey ? "Enter" : "a click")} every {pause} s.");
                    Press(visit, place);
                }
            }
    }

    /// <summary>Also when the two halves of a double click lie apart.</summary>
    [Theory]
    [InlineData("Enter")]
    [InlineData("clicks")]
    [InlineData("clicks everywhere")]
    public void EachClickTurnsALineOfATalkAndSoDoesADoubleClick(string hand)
    {
        using var visit = new MenuVisit();
        var (lines, chance) = (Speak(count: 9), new Random(7));
        for (var next = 1; next < lines.Length; next++)
        {
            visit.Game.Wait(0.27f);
            Click();
            if (next % 2 == 0)
            {
                visit.Game.Wait(0.1f);
                Click();
            }
            Assert.Equal(lines[next], DialogsManager.Instance.LineOnScreen);
        }

        void Click()
        {
            var place = new Vector2(0.5f) + (hand == "clicks everywhere" ? new(0.3f * chance.NextSingle(), 0.3f * chance.NextSingle()) : default);
            Press(visit, hand == "Enter" ? null : place * new Vector2(Engine.Screen.Width, Engine.Screen.Height), seconds: 0.1f);
        }
    }

    /// <summary>The potion comes up where the talk had its arrow.</summary>
    [Theory]
    [InlineData(0, 0.15f), InlineData(2, 0.15f), InlineData(0, 0.45f), InlineData(2, 0.45f)]
    public void WhoClicksOnAfterTheLastLineDrinksNothing(int potions, float pause)
    {
        using var visit = Rich(gold: 0);
        GameData.Potions = potions;
        WorldGame.Instance.PlayerChar.SetHp(1, 1000);
        var place = Pages.UICamera!.ToScreen(Shown("WorldHUD/PotionsButton").Position).AsVector2();
        Speak(count: 2);
        for (var end = visit.Game.Played + 3; visit.Game.Played < end; visit.Game.Wait(pause - 0.05f)) Press(visit, place);
        Expect.All((true, potions, 60), (IsFree, GameData.Potions, GameData.Gems));
        visit.Game.Wait(0.5f);
        Press(visit, place);
        Assert.Equal(potions + 60 - 1, GameData.Potions + GameData.Gems);
    }

    static Dialog[] Speak(int count)
    {
        Dialog[] lines = [.. Enumerable.Range(0, count).Select(static _ => new Dialog { DialogType = Dialog.DialogTypes.CHARACTER })];
        for (var i = 1; i < lines.Length; i++) lines[i - 1].NextDialog = lines[i];
        DialogsManager.Instance.Owner.Add(lines.Select(static (line, i) => new SceneObject($"Line {i}") { line }));
        DialogsManager.Instance.ShowDialog(lines[0], null);
        return lines;
    }

    /// <summary>Also by who still fights.</summary>
    [Fact]
    public void TheCardOfALessonIsSeenForHalfASecond()
    {
        using var visit = new MenuVisit();
        Press(visit, place: null);
        TutorialsManager.Instance.ShowTutorial(TutorialsManager.Instance.Template("TutorialComplete")!);
        var came = visit.Game.Played;
        for (; Pages.ActivePageName == "TutorialComplete" && visit.Game.Played < came + 1; visit.Game.Wait(0.12f)) Press(visit, place: null);
        Assert.InRange(visit.Game.Played - came, 0.5, 0.9);
    }

    static MenuVisit Rich(int gold)
    {
        var visit = new MenuVisit();
        GameData.UnlockedStageFrisel = true;
        GameData.PlayerLevel = 5;
        GameData.AddGold(gold - GameData.Gold, false, false);
        Own(60);
        WorldGame.Instance.PlayerChar.OnSetShieldEnergy(20, 50);
        ArtifactsManager.Instance.EnableArtifacts();
        ArtifactsManager.Instance.CollectPiece(Artifact.ArtifactTypes.AmuletOfLife);
        return visit;
    }

    /// <summary>Presses a place of the screen, or Enter, each time before half a second has passed.</summary>
    static void Hammer(MenuVisit visit, Vector2? place, Action? first = null, int presses = 20)
    {
        var chance = new Random(7);
        Press(visit, place);
        first?.Invoke();
        var purse = Purse;
        for (var i = 0; i < presses; i++)
        {
            visit.Game.Wait(presses == 1 ? 0.45f : 0.05f + 0.35f * chance.NextSingle());
            Press(visit, place);
            var now = Purse;
            Assert.True(now.Item1 >= purse.Item1 && now.Item2 >= purse.Item2, $"Press {i + 2} has paid on {Front ?? Pages.ActivePageName}: {purse} to {now}.");
            purse = now;
        }
    }

    static UIButton Button(string name) =>
        UIRoot.Instance.Owner.GetAllBelow<UIButton>().First(one => one.IsReady() && IsAt(one.Owner, name));

    /// <summary>Where on the screen to press it: nowhere, with keys.</summary>
    static Vector2? GoTo(UIButton button, MenuVisit visit, bool isKey)
    {
        if (isKey) new ArrowMap(visit).GoTo(button);
        visit.Game.Wait(1);
        return isKey ? null : Pages.UICamera!.ToScreen(button.Owner.Position).AsVector2();
    }

    static void Press(MenuVisit visit, Vector2? place, float seconds = 0.03f)
    {
        if (place is { } at) visit.Game.Drag(at, at, seconds);
        else visit.Game.Hold(Keyboard.Enter, () => visit.Game.Wait(seconds - 0.03f));
    }
}
