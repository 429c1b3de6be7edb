using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>What the story needs on the world page: the quest book below the map, and the companion's buttons below that.</summary>
public static class WorldPageQuests
{
    static readonly Vector3 book = new(-0.56f, -2.68f, 0), companion = new(-2.05f, 0.85f, 0);

    public static readonly Portrait Bow = new("bow-icon", static s =>
    {
        s.Strand("root", new(-0.62f, 0.58f, 0), new(0.75f, 0.75f, 0), new(0.58f, -0.62f, 0), 0.09f, 0.09f, 0xC88A48).Hard();
        s.Limb("root", new(-0.62f, 0.58f, 0), new(0.58f, -0.62f, 0), 0.035f, 0.035f, 0xF4E9CF).Hard();
        s.Limb("root", new(-0.45f, -0.45f, -0.1f), new(0.5f, 0.5f, -0.1f), 0.05f, 0.05f, 0xF4E9CF).Hard();
        s.Limb("root", new(0.5f, 0.5f, -0.1f), new(0.72f, 0.72f, -0.1f), 0.14f, 0.02f, 0xDDE6F0).Hard().Shining();
    })
    { IsFlat = true, Height = 2, Pixels = (192, 192), ShownAt = 64 };

    /// <param name="corner">The lower right one of the page.</param>
    public static void Add(UIWorldHUD hud, SceneObject corner)
    {
        AddBook(hud);
        hud.YsoldeIcon = Button("YsoldeIcon", companion, Bow, 1, nameof(hud.OnYsoldeIconClick)).WithKey(Controls.Bow);
        hud.YsoldeIconNotSwap = Button("YsoldeIconNotSwap", companion, Bow, 1, nameof(hud.OnBowIconClick)).WithKey(Controls.Bow);
        hud.YsoldeStuffWhenControlled = Button("JoryLittleIcon", companion with { X = -0.85f }, FightSigns.Jory, 0.8f, nameof(hud.OnJoryLittleIconClick))
            .WithKey(Controls.BackToHero);
        corner.Add([hud.YsoldeIcon, hud.YsoldeIconNotSwap, hud.YsoldeStuffWhenControlled]);

        SceneObject Button(string name, Vector3 at, SpriteName sign, float size, string handler) =>
            Skin.RoundButton(name, at, sign, size, button: Boxes.Calls(hud.Owner, handler)).Hidden();
    }

    // The open book lies beside the buttons, which make room while it is read.
    static void AddBook(UIWorldHUD hud)
    {
        hud.questButton = Boxes.Calls(hud.Owner, nameof(hud.OpenQuestMenu));
        hud.ClosedQuestBook = Skin.RoundButton("QuestButton", book, QuestPictures.Book, 0.84f, button: hud.questButton, sound: null)
            .WithKey(Controls.Quests).Named("quest_book");
        hud.OpenedQuestBook = new("OpenedQuestBook", book, active: false, scale: new(1.1f)) { new SpriteView(QuestPictures.OpenBook) };
        hud.FxBookClosed = new()
        {
            PlaysWhenEnabled = false, Burst = 14, Cone = 180, Speed = (0.8f, 1.8f), Drag = 2.5f, Life = (0.4f, 0.7f), Size = (0.12f, 0.26f),
            Speck = Speck.Star, Glow = 0.5f, Colour = Skin.Gold,
        };
        hud.ButtonsAnchor!.Add(hud.ClosedQuestBook);
        hud.ButtonsAnchor.Parent!.Add([hud.OpenedQuestBook, new("FxBookClosed", book with { Z = -0.1f }) { hud.FxBookClosed }]);
    }
}
