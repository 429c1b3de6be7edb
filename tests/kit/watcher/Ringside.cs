using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Looks at a fight as the player has to: he wants to see himself and whatever winds up a blow, and nothing before them.</summary>
sealed class Ringside
{
    const float Edge = 0.01f;

    readonly Scenery scenery = new();

    static SceneObject Hero => Shown.Hero.Owner;

    /// <summary>What is wrong with the places where they stand, and with the picture of the hero.</summary>
    public IEnumerable<string> Faults()
    {
        if (Camera.Main is not { } camera) yield break;
        scenery.ComeTo(Hero.Position);
        if (Lost(Watcher.FaceOf(Hero), camera) is { } where && Lost(Watcher.ChestOf(Hero), camera) != null) yield return $"Jory fights {where}";
        foreach (var one in Beasts().Append(Hero))
            if (scenery.Around(Watcher.ChestOf(one)) is { Owner.Name: var thing } && !Watcher.IsLeafy(thing)) yield return $"{one.Name} fights in {thing}";
    }

    /// <summary>Whatever winds up a blow that can't be seen coming.</summary>
    public IEnumerable<string> UnseenBlows()
    {
        if (Camera.Main is not { } camera) yield break;
        foreach (var one in Beasts())
        {
            if (one.Get<Warnings>() is not { Lit: { } limb } warnings) continue;
            // The tip of a claw may leave the picture, but not the whole of it.
            if (Lost(limb.Position, camera) is { } where && Lost(limb.Parent!.Position, camera) != null) yield return $"{one.Name} winds up a blow {where}";
            if (warnings.Sign.IsShown && Legibility.Over(warnings.Sign.Place) is { } thing) yield return $"{one.Name} strikes, and the sign is under {thing}";
        }
    }

    static IEnumerable<SceneObject> Beasts() => GameplaysManager.IfAny?.CurrentBattleData is { } battle
        ? ((SceneObject?[])[battle.mainBeastGO, battle.minionLeft, battle.minionRight]).OfType<SceneObject>().Where(static one => one.IsAlive() && one.IsActive) : [];

    /// <summary>Why a point is not seen, if it is not.</summary>
    string? Lost(Vector3 point, Camera camera)
    {
        var eye = camera.Owner;
        if (camera.ToViewport(point) is not { X: > Edge and < 1 - Edge, Y: > Edge and < 1 - Edge, Z: > 0 }) return "outside the picture";
        // What a fighter carries belongs to him.
        return scenery.First(eye.Position + eye.Forward * camera.Near, point) is var (thing, _) && thing.Owner.GetAbove<Character>() == null ? $"behind {thing.Owner.Name}" : null;
    }
}
