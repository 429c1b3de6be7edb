/*
 * Gives world tests a small walkable scene and short ways to reach its main objects. The
 * constructor only registers builders in Things, and Walk then enters the world and enables hero
 * and camera. A derived test must therefore add its own things before it calls Walk, and read Hub,
 * Hero or Cam only afterwards.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A wide floor with the hero on it, the camera behind him, and whatever a test adds.</summary>
public abstract class WorldTest : SavedWorldTest
{
    protected static WorldGame Hub => WorldGame.Instance;
    protected static WorldPlayer Hero => Hub.Player;
    protected static WorldCamera Cam => Hub.Cam;
    protected static UIManager Pages => UIManager.Instance;

    protected WorldTest()
    {
        // The box is 2 high and centred at -1, so its top lies at height 0, where the hero stands.
        Things.Add(static () => new("Floor", tag: "Snow", layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(400, 2, 400), Centre = new(0, -1, 0) } });
        Things.Add(static () => new("Player", tag: "Player", layer: Layers.Player)
        {
            new Character { id = Character.ID.Jory }, new Mover(), new WorldPlayer(), new SceneObject("jory") { new Animator() },
        });
        Things.Add(static () => new("Main Camera", tag: "MainCamera") { new Camera(), new CameraManager(), new WorldCamera() });
        // Tests open and compare pages by these names, so they must match the strings passed to
        // GoToPage.
        Things.Add(static () => WorldInterface.Build(
            Page("WorldHUD", new UIWorldHUD()), Page("IngamePage", new UIIngamePage()), Page("StartPage", new UIStartPage()), Page("BowHUD", new UIBowHUD()),
            new SceneObject("PausePopup") { new UIPopup() }));
    }

    static SceneObject Page(string name, Component page) => new(name) { new UIPage(), page };

    /// <summary>Begins a world that the player walks through at once.</summary>
    protected void Walk(string world = "Frisel")
    {
        Enter(world);
        // One frame passes before the components are enabled by hand, and two more let them act on
        // it.
        Frames(1);
        (Cam.Enabled, Hero.Enabled) = (true, true);
        Frames(2);
    }

    /// <summary>Lets frames of a thirtieth pass.</summary>
    protected void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 30), 1 / 30.0);

    protected void Press(Vector3 point)
    {
        // Goes through the camera, so the point has to be in view. The frame between Begin and End
        // lets the press be seen before the release.
        var at = Camera.Main!.ToScreen(point);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Frames(1);
        Host.Input.Finger(0).End();
        Frames(1);
    }

    /// <summary>
    /// Notes the messages sent to its object in order, so a test can check both their number and
    /// their sequence.
    /// </summary>
    protected sealed class Ear : Component
    {
        public readonly List<string> Heard = [];
        void OnTap() => Heard.Add("tap");
        void Knock() => Heard.Add("knock");
        void Enter() => Heard.Add("enter");
        void Leave() => Heard.Add("leave");
    }
}
