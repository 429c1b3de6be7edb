using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The zones and gates of the real snow world.</summary>
public class ValleyZoneTests : SnowWorldTest
{
    static Habitat? Zone => HabitatsManager.Instance.CurrentHabitat;

    [Fact]
    public void TheRoadLeadsThroughOneAfterTheOtherAndTheLastGateIsKept()
    {
        var places = Road.Select(static point => Rimewold.Terrain.PlaceAt(point.X, point.Y)).Distinct();
        var (zones, names, air) = (places.Select(static place => Scenes.Find(place.Name)!.Get<Habitat>()!).ToList(), new List<string>(), Scenes.FindFirst<Air>()!);
        var (fogs, music, wasFlying) = (new Dictionary<Habitat, Colour>(), new Dictionary<Habitat, string?>(), false);
        RunAlong(Road, () =>
        {
            (fogs[Zone!], music[Zone!]) = (air.SkyBelow, GameAudioManager.Instance!.GetLastMusic());
            if (UIGenericHUD.FlyerActive && !wasFlying) names.Add(Title);
            wasFlying = UIGenericHUD.FlyerActive;
        });
        Assert.Equal(zones.Select(static zone => zone.fogColor), fogs.Values);
        Assert.Equal(zones.Select(static zone => zone.Audio!.Music), music.Values);
        Assert.Equal(zones.Skip(1).Select(static zone => zone.habitatName), names);

        Game.End();
        Begin();
        Assert.Equal(0, Vector3.Distance(Place, Scenes.Find(GameData.LastGateName)!.Position), 0.3f);
        Assert.Equal(zones.Last().Owner.Name, Zone!.Owner.Name);
    }

    [Fact]
    public void WhoWalksAlongABorderIsToldOnceWhereHeIs()
    {
        var gate = Scenes.FindFirst<HabitatEntrance>()!.Owner;
        var (zone, names) = (gate.Parent!.Get<Habitat>()!, new List<string>());
        for (var i = 0; i < 3; i++) Cross();
        Assert.Equal([zone.habitatName], names);
        GoTo("Outside");
        Seconds(31);
        Cross();
        Assert.Equal([zone.habitatName, zone.habitatName], names);

        void Cross()
        {
            GoTo("Outside");
            GoTo("Inside");
        }

        void GoTo(string side)
        {
            Hero.Owner.Position = gate.Child(side)!.Position;
            Seconds(0.2f);
            if (UIGenericHUD.FlyerActive) names.Add(Title);
            Seconds(3);
        }
    }

    static string Title => Scenes.FindFirst<UIFlyer>()!.Owner.Child("AnimatedObj/TfFlyerLabel")!.Get<UITextField>()!.text;

    [Fact]
    public void WhoSurrendersIsCarriedHomeWhereHeDrinksAndRunsOn()
    {
        var (rules, trigger) = (GameplaysManager.Instance, Scenes.Find("MonsterSpawner(golem)")!.Get<MonsterSpawner>()!.battleTrigger!);
        Hero.Owner.Position = trigger.Position;
        Seconds(1);
        var home = Zone!.deathTeleportTP!;
        Hero.Character!.SetHp(1, Hero.Character.HpMax);
        trigger.SetActive(true);
        for (var i = 0; i < 120 && UIManager.Instance.FrontPopup?.Owner.Name != "SaveMePopup"; i++) Seconds(0.5f);
        Assert.True(Hero.Character.IsDead);

        UIManager.Instance.PopPopup();
        rules.Owner.Send(Messages.OnSurrenderPlayerButton, required: true);
        Seconds(5);
        Expect.All((GameplayTypes.OpenWorld, "WorldHUD", false), (rules.CurrentGameplayType, UIManager.Instance.ActivePageName, Hero.Character.IsDead));
        Assert.Equal(0, Vector3.Distance(Place, home.Position), 0.3f);
        Assert.True(Hero.Owner.GetBelow<Animator>()!.Current.Is("Pla_idle_simple"));

        var (weak, potions) = (Hero.Character.Hp, GameData.Potions);
        Host.Input.Key(Keyboard.E).Begin();
        Host.Input.Key(Keyboard.E).End();
        Seconds(0.2f);
        Assert.True(Hero.Character.Hp > weak);
        Assert.Equal($"{potions - 1}", Hub.HUD.TopStatusBar!.Potions!.tfPotionsNum!.text);

        Host.Input.Key(Keyboard.W).Begin();
        Seconds(1);
        Assert.InRange(Vector3.Distance(Place, home.Position), 5, 6.5f);
    }
}
