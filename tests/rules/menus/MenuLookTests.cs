/*
 * Puts the title page, the HUD, the pause and the reward page on screens of several shapes and
 * measures what is drawn there. The constructor enters a world that holds them, and Show brings up
 * the one to be tested. Frames then run until layout and animation have settled, and only after
 * that are edges, garbage, sculpted letters or text sizes checked.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The menus on all screens and in all languages.</summary>
public class MenuLookTests : MenuTest
{
    /// <summary>
    /// The title page must be in Pages before Enter, because Build reads that list when the world
    /// is made.
    /// </summary>
    public MenuLookTests()
    {
        Pages.Add(TitlePage.Create);
        Enter("Frisel");
        Seconds(3.5f);
    }

    /// <summary>
    /// The reward page is not opened by name: it comes up over the HUD once it is given rewards.
    /// The large amounts and the long name make its texts wide, which is the hard case for the
    /// edges.
    /// </summary>
    static void Show(string name)
    {
        if (name == "RewardPage")
        {
            Manager.GoToPage("WorldHUD");
            WorldGame.Instance.RewardPopup.PushRewardDatas(new()
            {
                rewardType = RewardTypes.Quest, eArtifactWon = Artifact.ArtifactTypes.RuneOfFire, dGoldWon = 99_999,
                dGemsWon = 99, dPotionsWon = 99, dXpWon = 9999, subTitleText = "A quest with quite a long name",
            });
        }
        else if (name == "PausePopup") Manager.PushPopup(name);
        else Manager.GoToPage(name);
    }

    [Theory]
    [InlineData("StartPage")]
    [InlineData("WorldHUD")]
    [InlineData("PausePopup")]
    [InlineData("RewardPage")]
    public void NothingIsOffTheScreen(string name)
    {
        Show(name);
        foreach (var size in ((int, int)[])[(1024, 768), (1280, 720), (2520, 1080)])
        {
            // The screen changes under a page that is already open, so the page has to rearrange
            // itself. The shapes go from 4:3 to 21:9.
            Host.Size = size;
            Seconds(2.5f);
            // Veils, bands and light have no edge of their own.
            ScreenEdges.EncloseAll(Root.Owner.Child(name)!.GetAllBelow<Flat>().Where(static f => f is not Particles && f.Owner.Name is not ("BlockButton" or "Stripe" or "Rays" or "Glow")));
        }
    }

    [Theory]
    [InlineData("PausePopup", "BlockButton")]
    [InlineData("RewardPage", "Stripe")]
    public void WhatLiesAcrossTheScreenReachesTheSidesOfTheWidest(string name, string sheet)
    {
        Show(name);
        Host.Size = (5120, 1440);
        Seconds(1);
        var (camera, (min, max)) = (UIManager.Instance.UICamera!, Root.Owner.Child(name)!.GetAllBelow<SpriteView>(inactiveToo: true).First(flat => flat.Owner.Name == sheet).Bounds);
        // Half the width of the view is half its height times the aspect, here 5120 / 1440 or
        // about 3.56. The sheet must reach at least that far to both sides of the middle.
        var side = camera.FlatHalfHeight * camera.Aspect;
        Assert.True(min.X <= -side && max.X >= side, $"{sheet} reaches from {min.X} to {max.X}, the screen to {side}.");
    }

    [Theory]
    [InlineData("StartPage")]
    [InlineData("WorldHUD")]
    [InlineData("PausePopup")]
    [InlineData("RewardPage")]
    public void AFrameLeavesNoGarbage(string name)
    {
        Show(name);
        // Until everything that moves by chance has moved once.
        Seconds(60);
        Assert.Equal(0, GameTest.Garbage(() => Frames(1)));
    }

    /// <summary>
    /// The second text is what the sculpted letters spell: capitals without spaces. An empty one
    /// means that the heading can't be sculpted, for its script or its length, and must appear as
    /// plain text.
    /// </summary>
    [Theory]
    [InlineData("Well aimed!", "WELLAIMED!")]
    [InlineData("Sieg über alle", "SIEGÜBERALLE")]
    [InlineData("¿Qué? L’œuf!", "¿QUÉ?L’ŒUF!")]
    [InlineData("Victoire\u202F!", "VICTOIRE!")]
    [InlineData("任务完成！", "任务完成！")]
    [InlineData("Привет", "")]
    [InlineData("A heading that goes on and on and on", "")]
    public void AHeadingIsSculptedOrElseWritten(string heading, string letters)
    {
        Show("RewardPage");
        Seconds(1);
        var field = WorldGame.Instance.RewardPopup.tfTitle!;
        field.Show(heading);
        Frames(2);
        // Each letter is a child of "Word" named after itself, so the joined names give the
        // heading back. Without a "Word" the result is empty.
        Assert.Equal(letters, string.Concat(field.Owner.Child("Word")?.Children.Select(static letter => letter.Name) ?? []));
        Assert.Equal(letters == "", field.Owner.GetBelow<TextView>()!.IsOn);
    }

    [Theory]
    [InlineData("StartPage", "PlayButton/tfPlay", "play")]
    [InlineData("StartPage", "Corner/ClearButton/tfClear", "clear_data")]
    [InlineData("PausePopup", "animation/Title/Words", "game_paused")]
    [InlineData("PausePopup", "animation/Stuff/QuitButton/Quit", "quit_game")]
    [InlineData("PausePopup", "animation/Stuff/btClose/Continue", "continue")]
    [InlineData("RewardPage", "AnimatedObj/Title", "quest_completed")]
    [InlineData("RewardPage", "AnimatedObj/Title", "fishing_junk_excl")]
    public void EveryLanguageCanBeRead(string page, string place, string key)
    {
        // Else there would be nothing to delete.
        GameData.FriselStarted = true;
        Show(page);
        Seconds(0.5f);
        var field = Root.Owner.Child(page)!.Child(place)!.Get<UITextField>()!;
        foreach (var locale in (string[])["en", "es", "it", "fr", "de", "zh_Hans", "zh_Hant"])
        {
            field.Show(LocalizationsManager.GetLocaleStringWithLocale(locale, key));
            Frames(1);
            // A text may shrink to fit its field, but must stay above 65 % of its intended size.
            // With a size of 40 and a scaling of 50 that is 20, so anything up to 13 fails.
            Assert.True(field.Owner.GetBelow<TextView>()!.Size > 0.65f * field.size * field.scaling / 100, $"\"{field.text}\" is too small to read.");
        }
    }
}
