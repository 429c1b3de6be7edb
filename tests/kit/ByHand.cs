using System.Globalization;
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>
/// The real game for a player who thinks long between two moves: time passes only while he does something. He writes commands,
/// and looks at the pictures that they leave.
/// </summary>
sealed class ByHand(PlayedGame game)
{
    const string Commands = "wait S; watch S; key K S; down K; up K; tap X Y; drag X Y X Y S; restart; until QUEST, next or free; picture; picture SHARE-OF-PIXELS; film S; scene NAME S";

    int pictures;
    float filmsEvery;
    double nextPicture;
    Eyes eyes = new();
    // A sign has come up that is on no picture yet.
    bool isAsked;

    /// <param name="from">
    /// Nothing, or: a quest to begin with ("end" for the days after the story, or one of their tasks), the gate where he stands, his level, that of his gear.
    /// The last of these may be left out.
    /// </param>
    public static void Play(string scene, string[] from)
    {
        using var game = from is [var quest, ..]
            ? new Bookmark(scene, quest == "end" ? null : quest, from.ElementAtOrDefault(1) ?? Bookmark.Camp, Level(2), Level(3), Gold: 900).Open(inWindow: true)
            : PlayedGame.Start(scene, inWindow: true);
        (game.HasLessons, game.FramesToAPicture) = (true, int.MaxValue);
        var hand = new ByHand(game);
        game.BetweenFrames = hand.BetweenFrames;
        while (Console.ReadLine() is { } line)
        {
            try
            {
                foreach (var command in line.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)) hand.Do(command.Split(' '));
            }
            catch (IndexOutOfRangeException) { Console.WriteLine(Commands); }
            catch (Exception e) when (e is ArgumentException or FormatException or Xunit.Sdk.XunitException) { Console.WriteLine(e.Message); }
            Console.WriteLine($"{game.Played:F2} s played");
        }

        int? Level(int place) => from.Length > place ? int.Parse(from[place]) : null;
    }

    // Places are those of the picture, in pixels from its top left corner.
    void Do(string[] words)
    {
        switch (words[0])
        {
            case "wait": game.Wait(Number(1)); break;
            case "watch": Watch(Number(1)); break;
            case "key": game.Hold(Key(), () => game.Wait(Number(2))); break;
            case "down": game.Host.Input.Key(Key()).Begin(); break;
            case "up": game.Host.Input.Key(Key()).End(); break;
            case "tap": game.Drag(Place(1), Place(1), isMouse: true); break;
            case "drag": game.Drag(Place(1), Place(3), Number(5), isMouse: true); break;
            case "restart": game.StartAgain(); break;
            // A practised player takes over until then.
            case "until": Until(words[1]); break;
            case "picture" when words.Length > 1: PictureOfAFewPixels(Number(1)); break;
            case "picture": Picture(Quality.Steps[^1]); break;
            case "film": Film(Number(1)); break;
            // One of the story's, whether or not its time has come.
            case "scene": Scene(words[1], Number(2)); break;
            default: throw new ArgumentException(Commands);
        }

        float Number(int word) => float.Parse(words[word], CultureInfo.InvariantCulture);
        Vector2 Place(int word) => new(Number(word), Screen.Height - Number(word + 1));
        Keyboard Key() => Enum.Parse<Keyboard>(words[1], ignoreCase: true);
    }

    /// <summary>Goes on until something asks him for an answer, or so many seconds. What it is, the picture shows.</summary>
    void Watch(float seconds)
    {
        for (var end = game.Played + seconds; game.Played < end && !isAsked && !Prompts.AreShown;) game.Frames(1);
        if (isAsked || Prompts.AreShown) Console.WriteLine("Something asks for an answer.");
        Picture(Quality.Steps[0]);
    }

    /// <param name="quest">A name, "next", or "free": until nothing else asks for him.</param>
    void Until(string quest)
    {
        // A lesson would wait for him.
        game.HasLessons = false;
        // He stays where the player is, or goes where the title leads.
        game.Until(static () => Scenes.Current != Content.Worlds.First);
        var traveller = new Traveller(game, Skill.Good) { World = Scenes.Current };
        traveller.PlayUntil(static () => Shown.IsFree);
        var now = Shown.Step?.Owner.Name;
        if (quest == "next") traveller.PlayUntil(() => Shown.IsFree && Shown.Step?.Owner.Name != now, quest);
        else if (quest != "free") traveller.PlayUpTo(quest);
        game.HasLessons = true;
    }

    /// <summary>The same for a scene, in which he reads quickly.</summary>
    void Scene(string name, float seconds)
    {
        Until("free");
        Film(seconds);
        CutscenesManager.Instance.PlayCutscene(name);
        for (var quiet = 0f; quiet < 1 && !Shown.HasPopup && Shown.Mode != GameplaysManager.GameplayTypes.Fight;)
        {
            game.Wait(Shown.IsTalking ? 2.2f : 0.25f);
            if (Shown.IsTalking) game.Press(Keyboard.Enter);
            quiet = Attention.IsOn(Wyrmbinder.Sight.Scene | Wyrmbinder.Sight.Talk) ? 0 : quiet + 0.25f;
        }
        Film(0);
    }

    /// <summary>A picture every so many seconds, whoever plays. None ends it.</summary>
    void Film(float seconds) => filmsEvery = seconds;

    void BetweenFrames()
    {
        eyes.Look();
        isAsked |= eyes.NewSigns.Count > 0;
        if (filmsEvery <= 0 || game.Played < nextPicture) return;
        nextPicture = game.Played + filmsEvery;
        Picture(Quality.Steps[0]);
    }

    /// <summary>As a machine with few cores shows it.</summary>
    void PictureOfAFewPixels(float share)
    {
        WorldBuffer.Share = share;
        Picture(Quality.Steps[0]);
        WorldBuffer.Share = 1;
    }

    // Who looks at movement needs many, and no fine shadows.
    void Picture(Quality quality)
    {
        Quality.Current = quality;
        // Shadows and the choice of what is left out settle over some frames.
        for (var frame = 0; frame < 3; frame++) Drawing.DrawFrame();
        game.TakePicture($"by-hand/{++pictures}");
        Console.WriteLine($"pictures/by-hand/{pictures}.png");
        (eyes, isAsked) = (new Eyes(), false);
        eyes.Look();
    }
}
