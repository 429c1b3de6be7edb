/*
 * Builds small animals as scene objects, each from a figure, a set of Critter values and a place
 * on the ground. The public methods hold what sets one animal apart from another and leave the
 * assembly to Make, which adds the touch area and sends taps to Critter.OnTap. The two hole
 * templates are built once through Pickups, and the animals that use them share them.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>
/// Small animals that run from the player and leave coins behind. Quests count them by the word that their names begin with.
/// </summary>
public static class Critters
{
    static readonly SceneObject rabbitHole = Pickups.RabbitHole(), sandHole = Pickups.SandHole();

    public static SceneObject Rabbit(Vector3 at) => Make("Rabbit", at, RabbitFigure.Create(), new()
    {
        SPEED = 4.5f, EscapeDelay = 0.8f, AddPuff = true, CustomMold = rabbitHole, escapeSound = CreatureSounds.Rabbit.Name,
        moldSound = ThingSounds.Impacts[0].Name,
    });

    public static SceneObject Crab(Vector3 at) => Make("Crab", at, CrabFigure.Create(), new()
    {
        SPEED = 2.6f, EscapeDelay = 0.8f, AddPuff = true, CustomMold = sandHole, escapeSound = CreatureSounds.Crab.Name,
        moldSound = ThingSounds.Impacts[1].Name,
    });

    /// <summary>It is too slow to run, and digs itself in.</summary>
    public static SceneObject HermitCrab(Vector3 at) => Make("Paguro", at, CrabFigure.InShell(), new()
    {
        SPEED = 0.8f, EscapeDelay = 0.7f, StayOnEscape = true, AddPuff = true, CustomMold = sandHole, escapeSound = CreatureSounds.Crab.Name,
    });

    public static SceneObject FireToad(Vector3 at)
    {
        // The toad's figure has a run clip that does not loop, unlike the rabbit's hop, so
        // runNoLoop has to go with it.
        var toad = Make("FireToad", at, ToadFigure.Create(), new()
        {
            SPEED = 3, EscapeDelay = 0.55f, runNoLoop = true, escapeJustOnIdle = true, nextPosDistMin = 4, nextPosDistMax = 5,
            runSound = CreatureSounds.Toad.Name, isRunSound3D = true, escapeSound = CreatureSounds.Toad.Name, moldSound = CreatureSounds.Wham.Name, moldSoundVolume = 0.5f,
        });
        toad.Add(new AudioSource { MinDistance = 3, MaxDistance = 20 });
        toad.Add(new FireToadSound { runAudioClip = CreatureSounds.Toad });
        return toad;
    }

    static SceneObject Make(string name, Vector3 at, SceneObject figure, Critter critter)
    {
        // The root stands Critter.Height above the ground and the model hangs the same height
        // below it, so the feet are at the given place.
        critter.gfxMdl = new("model", Up(-Critter.Height)) { figure };
        return new SceneObject(name, at + Up(Critter.Height), AnyYaw(at), layer: Layers.Tappable)
        {
            critter, Touchable(0.75f, above: 0.1f), critter.gfxMdl,
        }.Tapped(nameof(Critter.OnTap));
    }
}
