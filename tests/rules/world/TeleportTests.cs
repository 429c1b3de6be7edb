using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TeleportTests : WorldTest
{
    static readonly Vector3 lake = new(40, 0, 0);

    public TeleportTests() => Things.Add(static () => new("Teleporter") { new Teleporter(), new SceneObject("TP_Lake", lake, yaw: 90) });

    static float FromLake => Vector3.Distance(Hero.Owner.Position, lake);

    [Fact]
    public void ATeleportIsAtOnceOrBehindAVeil()
    {
        Walk();
        Teleporter.Instance.Teleport("TP_Nowhere", 0, 0, 0);
        Assert.Contains(Warnings, w => w.Contains("Destination not found"));
        Assert.Equal(40, FromLake, 0.1f);
        Teleporter.Instance.Teleport("TP_Lake", 0, 0, 0);
        Assert.Equal(0, FromLake, 0.01f);
        Assert.Equal(0, Vector3.Distance(Cam.Owner.Position, lake + new Vector3(-5.5f, 1.6f, 0)), 0.01f);

        Hero.Owner.Position = default;
        Teleporter.Instance.Teleport("TP_Lake", 0.5f, 0.5f, 0.5f);
        Seconds(0.4f);
        Assert.Equal(40, FromLake, 0.1f);
        Seconds(0.2f);
        Assert.Equal(0, FromLake, 0.1f);
        Assert.True(UIRoot.Instance.fader!.fadeGo!.IsActive);
        Seconds(1.2f);
        Assert.False(UIRoot.Instance.fader.fadeGo.IsActive);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATriggerSendsTheHeroAway(bool worksOnce)
    {
        Walk();
        Scenes.Add(new("Hole", at: new(0, 0, 10), layer: Layers.Volumes)
        {
            new TeleportTrigger { TP_Name = "TP_Lake", FadeInTime = 0, FadeOutTime = 0, StayBlackTime = 0, Deactivate = worksOnce, SaveTP = true }, new BoxCollider { Size = new(4), IsTrigger = true },
        });
        Frames(2);
        Hero.Owner.Position = new(0, 0, 10);
        Frames(4);
        Assert.Equal((0, "TP_Lake"), (MathF.Round(FromLake), GameData.LastGateName));
        Hero.Owner.Position = new(0, 0, 10);
        Frames(4);
        Assert.Equal(worksOnce, FromLake > 30);
    }

    [Theory]
    [InlineData("TP_Cave", "TP_Lake", 0)]
    [InlineData("TP_ForcedGateCave", "TP_Lake", 60)]
    [InlineData("TP_Cave", "", 60)]
    [InlineData("TP_Unknown", "", 20)]
    public void WhoIsBeatenWakesUpInASafePlace(string lastGate, string placeOfZone, float fromLake)
    {
        Walk();
        Teleporter.Instance.Owner.Add([new("TP_Cave", new(-20, 0, 0)), new("TP_ForcedGateCave", new(-20, 0, 0)), new("TP_BaseCamp", new(20, 0, 0))]);
        var zone = new Habitat { deathTeleportTP = Teleporter.Instance.Owner.Child(placeOfZone) };
        Scenes.Add(new("Habitats") { new HabitatsManager(), new SceneObject("Zone") { zone } }).Send(Messages.OnSetCurrentHabitat, zone);
        GameData.LastGateName = lastGate;
        Teleporter.Instance.TeleportToSafety();
        Assert.Equal(fromLake, FromLake, 0.1f);
    }

    [Theory]
    [InlineData(30, 0)]
    [InlineData(5, 40)]
    public void AJourneyCostsWhatTheQuestionSays(int gold, float away)
    {
        Walk();
        GameData.RemoveGold(GameData.MAX_VAL);
        GameData.AddGold(gold, false, false);
        var place = new Vector3(0, 1, 4);
        Scenes.Add(new("Ferry", place, layer: 20) { new BoxCollider(), new TravelSpot { TP_Destination = "TP_Lake", TravelSpotCost = 20, Mask = Layers.Mask(20) } });
        Frames(2);
        Press(place);
        Seconds(1);
        var question = Scenes.FindFirst<UIConfirmPopup>()!;
        Assert.Equal(20, question.Cost);
        question.OnConfirmClick();
        Seconds(2.5f);
        Assert.Equal((away, away == 0 ? gold - 20 : gold), (MathF.Round(FromLake), GameData.Gold));
    }

    [Fact]
    public void ADoubleClickOnYesIsOneJourney()
    {
        Walk();
        GameData.RemoveGold(GameData.MAX_VAL);
        GameData.AddGold(100, false, false);
        var place = new Vector3(0, 1, 4);
        Scenes.Add(new("Ferry", place, layer: 20) { new BoxCollider(), new TravelSpot { TP_Destination = "TP_Lake", TravelSpotCost = 20, Mask = Layers.Mask(20) } });
        Frames(2);
        Press(place);
        Seconds(1);
        var question = Scenes.FindFirst<UIConfirmPopup>()!;
        question.OnConfirmClick();
        Seconds(0.1f);
        question.OnConfirmClick();
        Assert.Equal(80, GameData.Gold);

        // The question has gone, and the veil is still so thin that the ferry is seen behind it.
        Seconds(0.2f);
        Press(place);
        Seconds(2.5f);
        Assert.False(UIRoot.Instance.IsAnyPopupOpen(), "The second click has asked again.");
        Assert.Equal((0, 80), (MathF.Round(FromLake), GameData.Gold));
    }

    /// <summary>Out of a pause he has gone to the map, and come back.</summary>
    [Fact]
    public void AQuestionThatWasLeftUnansweredIsAskedAgain()
    {
        Walk();
        var place = new Vector3(0, 1, 4);
        Scenes.Add(new("Ferry", place, layer: 20) { new BoxCollider(), new TravelSpot { TP_Destination = "TP_Lake", Mask = Layers.Mask(20) } });
        Frames(2);
        Press(place);
        Seconds(1);
        Assert.True(UIRoot.Instance.IsActive("ConfirmPopup"));
        Pages.PushPopup("PausePopup");
        UIRoot.Instance.CloseCoveredPopup();
        Pages.PopPopup();
        Seconds(1);
        Assert.False(UIRoot.Instance.IsActive("ConfirmPopup"));
        Press(place);
        Seconds(1);
        Assert.True(UIRoot.Instance.IsActive("ConfirmPopup"));
    }

    [Fact]
    public void NobodyRunsOnInTheDark()
    {
        Walk();
        Teleporter.Instance.Teleport("TP_Lake", 0.5f, 0.6f, 1);
        Host.Input.Key(Keyboard.W).Begin();
        Seconds(1.4f);
        Assert.Equal(0, FromLake, 0.1f);
        Seconds(1);
        Assert.NotEqual(0, FromLake, 0.1f);
    }
}
