using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>The snow world, to walk through.</summary>
public static class FriselWorld
{
    public static IEnumerable<SceneObject> Build()
    {
        var managers = WorldManagers.WithRules(new GameplaysManager(), new CutscenesManager(), new InterpolatedTimeEffects(), new QuestManager());

        var hero = Hero();
        return
        [
            new("Air") { new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xC6CAE8, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC, FogStart = 22, FogEnd = 230 } },
            new("Sun", angles: new(24, 62, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
            new("Land", tag: "Snow", layer: WorldCamera.GroundLayer)
            {
                new ModelView(FriselValley.Ground) { SharedMaterial = ValleyFinishes.Ground }, new MeshCollider(FriselValley.Ground),
            },
            new("River", tag: "Rock", layer: WorldCamera.GroundLayer)
            {
                new ModelView(FriselValley.River) { SharedMaterial = ValleyFinishes.Ice }, new MeshCollider(FriselValley.River),
            },
            new("Base camp") { BaseCamp.Build() },
            new("Road") { ValleyPlaces.Build() },
            new("Woods") { Woods.Build() },
            .. ValleyZones.Build(),

            WorldInterface.Build(EnemyIcons.All, [TitlePage.Create(), BattlePage.Create(), FightPopups.SaveMe(), FightPopups.FightBoost(), .. Menus.InWorld(FriselMap.Chart)]),
            TitleScene.Create(),
            hero,
            Eye(),
            new("Battles") { new BattlesManager(), ValleyBeasts.Build() },
            .. SnowSenses.WithGoblins(),
            .. managers,
        ];
    }

    static SceneObject Hero()
    {
        var hero = JoryFights.Create(ValleyMap.Start.OnGround());
        hero.Add(new Mover { Radius = 0.35f, Height = 1.75f, Centre = new(0, 0.875f, 0), StepHeight = 0.35f, Steepest = 50 });
        hero.Add(new WorldPlayer
        {
            Sword = hero.Child("jory/handR/Sword"), Shield = hero.Child("jory/foreL/Shield"), projectilesCollider = hero.Get<PlayerFightLogic>()!.projectile_target_anchor,
        });
        return hero;
    }

    static SceneObject Eye() => new("Main Camera", at: ValleyMap.Start.Moved(0, -5.5f).OnGround(1.6f), tag: "MainCamera")
    {
        new Camera { FieldOfView = 45, Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer) },
        new Listener(),
        Weather.Snowfall(),
        new CameraManager(),
        new WorldCamera(),
        new FightCamera { gameplayType = GameplayTypes.Fight },
        new CutsceneCamera(),
    };
}
