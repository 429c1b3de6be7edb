/*
 * Plays worlds without a window and checks what the main camera's lens runs into. One test starts
 * the fight of each monster spawner from four sides and watches the ground in the frames between;
 * the other follows the flights from the viewpoints and looks for scenery close before the eye.
 * Enter comes first, as it starts the game and waits for an enabled player. Offenders are gathered
 * in a set and reported at the end, so that one run names them all.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Whoever looks through the lens never sees the ground from below, nor a tree from within.</summary>
public class LensTests
{
    static readonly Vector2[] corners = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)];

    static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;

    /// <summary>The lens cuts the ground open in a corner of the picture.</summary>
    static bool IsInTheGround => Array.Exists(corners, static corner =>
    {
        // Takes the corner on the near plane. If ground blocks the way down to it from one unit
        // above, the surface lies over the corner.
        var seen = Camera.Main!.FromViewport(new(corner, Camera.Main.Near));
        return Physics.IsBlocked(seen + Vector3.UnitY, seen, Layers.Mask(WorldCamera.GroundLayer));
    });

    /// <summary>From the meeting until the hero lies there, from whichever side he came.</summary>
    [Theory, Long, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void NoFightIsFilmedFromWithinTheGround(string world)
    {
        using var game = Enter(world);
        var (hero, fight, sunk) = (WorldGame.Instance.PlayerChar, "", new HashSet<string>());
        game.BetweenFrames = () =>
        {
            // Reads fight at the time of the frame, so the name has to be set before the hero is
            // moved for the next side.
            if (Mode != GameplayTypes.OpenWorld && IsInTheGround) sunk.Add(fight);
        };
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>(inactiveToo: true))
        {
            spawner.Owner.SetActive(true);
            // The hero is about to be put beside the spawner; with the trigger off, the message
            // below begins the battle and not his arrival.
            spawner.battleTrigger.SetActive(false);
            for (var side = 0; side < 360; side += 90)
            {
                fight = $"{spawner.Owner.Name} from {side}°";
                hero.Owner.Rotation = Angles.Turn(spawner.Owner.Angle.Y + side);
                // He already faces in the turned direction, so four steps back along it leave him
                // looking at the spawner.
                hero.Owner.Position = spawner.Owner.Position - 4 * hero.Owner.Forward + Vector3.UnitY;
                WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
                game.Wait(0.5f);
                spawner.Owner.Send(Messages.OnBattleTriggered);
                // A boost popup may stand between the meeting and the fight, so its continue
                // button is released whenever it is in front.
                for (; Mode != GameplayTypes.Fight; game.Frames(1))
                    UIManager.Instance.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
                game.Wait(1);
                hero.Owner.Send(Messages.OnHealthDamage, 2 * hero.HpMax);
                hero.Owner.Send(Messages.OnStatusKillPlayer);
                game.Wait(2.5f);
                // The next side needs a living hero in the open world, so the popups, his death
                // and the mode are undone in turn.
                UIManager.Instance.ClearPopups();
                GameplaysManager.Instance.Owner.Send(Messages.OnRevivePlayer);
                GameplaysManager.Instance.OnChangeGameplay(GameplayTypes.OpenWorld);
            }
            spawner.Owner.SetActive(false);
        }
        Assert.Empty(sunk);
    }

    [Theory, Long, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void NothingIsInTheWayOfAFlightFromAViewpoint(string world)
    {
        const int Columns = 7, Rows = 4;
        const float FreeAir = 3;
        using var game = Enter(world);
        var (scenery, met) = (new Scenery(), new HashSet<string>());
        foreach (var view in Scenes.FindAll<Panorama>())
        {
            WorldGame.Instance.PlayerTransform.Position = view.Owner.Position;
            game.Until(static () => Panorama.IsInPanorama);
            // Looks at every third frame of the flight.
            for (game.Frames(1); Panorama.IsInPanorama; game.Frames(3))
            {
                var eye = Camera.Main!;
                scenery.ComeTo(eye.Owner.Position);
                for (var i = 0; i < Columns * Rows; i++)
                {
                    // Spreads the lines over a grid that includes the picture's edges. For i = 10
                    // the column is 3 and the row 1, which gives (3 / 6, 1 / 3) = (0.5, 0.33).
                    var ahead = eye.FromViewport(new(i % Columns / (Columns - 1f), i / Columns / (Rows - 1f), FreeAir));
                    if (scenery.First(eye.Owner.Position, ahead) is not { Thing.Owner: var thing }) continue;
                    // It begins and ends behind the hero in his ring of stones.
                    if (thing != view.Owner.Parent && thing.GetAbove<Character>() == null)
                        met.Add($"{view.Owner.Name}: {thing.Name} before {eye.Owner.Position:F0}");
                }
            }
            game.Wait(1);
        }
        Assert.Empty(met);
    }

    static PlayedGame Enter(string world)
    {
        // Has to be set before the game starts, or the title would come first.
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start(world, inWindow: false, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        return game;
    }
}
