/*
 * Puts a playable scene together around a land that the caller has built. Around lists the groups
 * of objects, most of them made by the private methods below. The start and yaw of the constructor
 * place both the hero and the camera, and the companion is made from the hero. Story is shared
 * out: its prologue goes to the title page, its dialogs to the dialog box, its battles and other
 * objects into the scene. What a world has of its own comes in through the init properties, which
 * are fixed before Around is called.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>All that makes a land a game: the hero, the camera that follows him, the interface and the managers.</summary>
public sealed class Stage(Vector3 start, float yaw = 0)
{
    /// <summary>Without it there are no maps.</summary>
    public Chart? Map { get; init; }
    /// <summary>What is in the air around the camera.</summary>
    public Particles? Weather { get; init; }
    /// <summary>The world's sounds and effects.</summary>
    public required IEnumerable<SceneObject> Senses { get; init; }
    /// <summary>The screens that only this world has.</summary>
    public IEnumerable<SceneObject> Pages { get; init; } = [];
    /// <summary>Gives the hero what he has only here.</summary>
    public Action<SceneObject>? Outfit { get; init; }
    /// <summary>The same for his companion.</summary>
    public Action<SceneObject>? CompanionsOutfit { get; init; }

    /// <summary>What happens there.</summary>
    public Story Story { get; init; } = new();

    /// <summary>The whole scene.</summary>
    /// <param name="title">What the title stands over. Without it the game begins at once.</param>
    public IEnumerable<SceneObject> Around(IEnumerable<SceneObject> land, SceneObject? title = null, IEnumerable<SceneObject>? battles = null) =>
    [
        .. land,
        WorldInterface.Build(Screens(hasTitle: title != null)),
        title ?? new("No title"),
        .. Travellers(),
        Eye(),
        new("Battles") { new BattlesManager(), battles ?? [], Story.Battles },
        .. Story.Build(),
        .. Senses,
        .. Managers(),
        new("The way down") { new WayDown() },
    ];

    /// <summary>
    /// The page is made even for a world without a title; IsPassedOver then tells it so. Around
    /// derives the flag from whether it was given a title object.
    /// </summary>
    SceneObject Title(bool isThere)
    {
        var page = TitlePage.Create();
        (page.Get<UIStartPage>()!.PrologueCutscene, page.Get<UIStartPage>()!.IsPassedOver) = (Story.Prologue, !isThere);
        return page;
    }

    /// <summary>
    /// The world's own Pages come just ahead of the notice layer, which closes the list and holds
    /// the dialog box.
    /// </summary>
    SceneObject[] Screens(bool hasTitle) =>
    [
        Title(hasTitle),
        BattlePage.Create(),
        FightPopups.SaveMe(),
        FightPopups.FightBoost(),
        EquipmentPage.Create(),
        NewEquipmentPage.Create(),
        Keypad.Create(),
        ChestPages.Magic(),
        ChestPages.Ancient(),
        .. Menus.InWorld(Map),
        WorldMapPage.Create(),
        BuyWorldPage.Create(),
        BuyWorldPage.UpdateNotice(),
        StorePage.Create(),
        OptionsPage.Create(),
        CreditsPage.Create(),
        AchievementsPage.Create(),
        .. PraisePages.All(),
        QuestBook.Create(),
        .. ServicePages.All(),
        .. Pages,
        NoticeLayer.Create(DialogBox.Create(Story.Dialogs)),
    ];

    /// <summary>
    /// WithRules adds these three to the object that carries GameManager, after it and in this
    /// order.
    /// </summary>
    static SceneObject[] Managers() =>
    [
        Tutorials.Create(),
        .. WorldManagers.WithRules(
            new GameplaysManager(),
            new CutscenesManager(),
            new InterpolatedTimeEffects()),
    ];

    SceneObject[] Travellers()
    {
        // The hero has to come first, because the companion is made from him. His Outfit has
        // already run by then, so the companion is given the finished hero.
        var hero = Hero();
        var companion = Ysolde.Companion(hero);
        CompanionsOutfit?.Invoke(companion);
        return [hero, companion];
    }

    SceneObject Hero()
    {
        var hero = JoryFights.Create(start);
        hero.Rotation = Angles.Turn(yaw);
        // The centre is at half the height, 0.875 of 1.75, so the body stands with its lower end
        // at the object's origin.
        hero.Add(new Mover { Radius = 0.35f, Height = 1.75f, Centre = new(0, 0.875f, 0), StepHeight = 0.35f, Steepest = 50 });
        // The paths have to match the names in the figure that JoryFights makes. The exclamation
        // marks only quiet the compiler and check nothing when the game runs.
        hero.Add(new WorldPlayer
        {
            Sword = hero.Child("jory/handR/Sword")!,
            Shield = hero.Child("jory/foreL/Shield")!,
            Scabbard = hero.Child("jory/chest/Scabbard")!, BackStuff = hero.Child("jory/chest/Arms")!,
            projectilesCollider = hero.Get<PlayerFightLogic>()!.projectile_target_anchor!,
        });
        Outfit?.Invoke(hero);
        return hero;
    }

    SceneObject Eye()
    {
        // The offset is turned with the hero: at yaw 0 the camera starts 5.5 behind him and 1.6
        // above his origin, looking the way he looks.
        var eye = new SceneObject("Main Camera", start + Vector3.Transform(new(0, 1.6f, -5.5f), Angles.Turn(yaw)), yaw, tag: "MainCamera")
        {
            // Leaves out the layer of the fight texts, which has a camera of its own in
            // Senses.With; seen by both, the words would be drawn twice.
            new Camera { FieldOfView = 45, Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer) },
            new Listener(),
            new CameraManager(),
            new WorldCamera(),
            new FightCamera { gameplayType = GameplayTypes.Fight },
            new CutsceneCamera(),
        };
        // Added to the camera's own object, so the weather goes where the camera goes.
        if (Weather != null) eye.Add(Weather);
        return eye;
    }
}
