using System.Numerics;
using Engine;
using Wyrmbinder;
using Wyrmbinder.Publisher;

namespace Content;

/// <summary>The first thing on the screen: the game's name, and a line that grows while the world is made ready.</summary>
public static class Preloader
{
    /// <summary>A plain piece that grows from its left end.</summary>
    static readonly Sprite Bar = Sprite.White.Part("bar", new(0, 0, 1, 1), pivot: new(0, 0.5f));

    static readonly ObjectClip Progress = new("Progress", length: 1, Wrap.Hold)
    {
        ["Line"] = { Scale = { { 0, new Vector3(0, 0.05f, 1) }, { 1, new Vector3(4, 0.05f, 1), Ease.Linear } } },
    };

    public static IEnumerable<SceneObject> Build()
    {
        var loader = new ClipPlayer(Progress);
        return
        [
            new("DataLoader") { new WyrmbinderDataLoader() },
            new("Localizations") { new LocalizationsManager() },
            new("Sessions")
            {
                new DateTimeManager { requestURL = ServerSettings.TimeAddress == "" ? "" : ServerSettings.TimeAddress + "/v1/timestamp" },
                new SessionsManager(),
            },
            new("Boot")
            {
                new UIPreloader { loader = loader },
                new SceneObject("Indicator")
                {
                    loader,
                    new SceneObject("Line", at: new(-2, -0.9f, 0)) { new SpriteView(Bar) { Colour = 0xE3B75A } },
                    Name(),
                },
            },
            // Without a portal's page around the game it has nothing to do.
            new(nameof(PlovistaAPI)) { new PlovistaAPIManager() },
            Night(),
            new("Camera", at: new(0, 0, -5)) { new Camera { FlatHalfHeight = 3.2f } },
        ];
    }

    /// <summary>The name of the game in a glow, and a few stars.</summary>
    public static SceneObject Name() => new("Name", at: new(0, 1, 0))
    {
        Titles.Game(new(0, 0.1f, 0)),
        new SceneObject("Glow", at: new(0, -0.2f, 0.2f), scale: new(13, 6, 1)) { new SpriteView(Ornaments.Glow) { Colour = 0x2E4A94 } },
        new SceneObject("Stars", at: new(0, -1, 0.1f))
        {
            new Particles { Burst = 70, From = Source.Box(16, 6.4f, 0), Life = 600, Size = (0.04f, 0.16f), Speck = Speck.Star, Glow = 1, Colour = 0x9FB4E8 },
        },
    };

    /// <summary>The dark blue behind everything that is seen before and between the worlds.</summary>
    public static SceneObject Night() => new("Night") { new Air { SkyAbove = 0x121E44, SkyBelow = 0x121E44, Glow = 0x121E44 } };
}
