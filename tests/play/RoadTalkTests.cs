using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Talks that nobody has staged, where they come to pass.</summary>
public class RoadTalkTests
{
    static readonly Vector3 face = new(0, 1.5f, 0);

    static DialogsManager Talks => DialogsManager.Instance;
    static WorldGame Hub => WorldGame.Instance;

    public static TheoryData<string, string?, string, string, Spot?, bool> Cases => new()
    {
        { "Frisel", "15_ScareTheCrows", "TP_MaraudersBank", "14_DriveOffTheMarauders_1_After0", null, false },
        { "Kelmar", null, "TP_SkullCave", "29_DefeatReefgrin_1_After0", Content.Kelmar.SkullCave.Lair.Middle, false },
        { "Skae", "04_ViewFromTheRidge", "TP_BaseCamp", "03_BreakTheOldJars_1_After0", null, true },
        { "Skae", "06_FaceTheFlameBird", "TP_BaseCamp", "06_Nicely0", Content.Skae.Ridge.Duel.Middle.Moved(0, 14), false },
    };

    /// <summary>In a window it leaves a picture of each line in pictures/talks.</summary>
    [Theory, MemberData(nameof(Cases))]
    public void WhoeverSpeaksIsSeenAndHasNoSwordInHisHand(string world, string? quest, string gate, string first, Spot? at, bool withBow)
    {
        using var game = new Bookmark(world, quest, gate).Open(inWindow: PlayedAttribute.NoScreen == null);
        game.EnterTheWorld();
        game.Wait(2);
        if (at is { } spot) (Hub.Player.Owner.Position, Hub.YsoldeNPC!.Owner.Position) = (spot.OnGround(0.1f), spot.Moved(2, 0).OnGround(0.1f));
        if (withBow) Hub.OpenBowSession();
        game.Wait(1);
        if (!Talks.IsInDialog) Talks.ShowDialog(first, null);
        var unseen = new List<string>();
        for (var i = 0; Talks.LineOnScreen is { } line; i++)
        {
            game.Wait(1.2f);
            game.TakePicture($"talks/{first}-{i}");
            if (!IsSeen(line)) unseen.Add(line.DialogText);
            Assert.False(Hub.Player.Sword.IsActive);
            // Its key is drawn on the button, whatever else it does on the road.
            game.Press(Keyboard.Space);
            Assert.NotSame(line, Talks.LineOnScreen);
        }
        Assert.Empty(unseen);
        game.Wait(1);
        Assert.Equal(withBow, Wyrmbinder.Ysolde.BowEnabled);
        // The quest book may be quicker.
        game.Until(static () => Hub.Cam.InputEnabled || Hub.QuestMenu.IsShown(), within: 2);
    }

    /// <summary>His face is in the picture, above the box with his words, and nothing stands before it.</summary>
    static bool IsSeen(Dialog line) => Scenes.FindAll<Talker>().Exists(one =>
    {
        var (at, eye) = (one.Owner.Position + face, Camera.Main!);
        return one.Who == line.DialogPortraitType && eye.ToViewport(at) is { X: > 0.05f and < 0.95f, Y: > 0.3f and < 0.97f, Z: > 0.8f and < 12 }
            && !Physics.IsBlocked(eye.Owner.Position, at, Layers.Mask(WorldCamera.GroundLayer));
    });
}
