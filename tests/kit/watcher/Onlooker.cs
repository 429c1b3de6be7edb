using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Looks at those who talk: whoever speaks is to be seen, and nobody stands in anything.</summary>
sealed class Onlooker
{
    const float Lowest = 0.27f, Farthest = 30, Earshot = 12, Skull = 0.17f, AtTheLens = 0.55f;

    readonly Scenery scenery = new();
    Person[] people = [];

    readonly record struct Person(Dialog.DialogPortraitTypes Who, SceneObject Body, Vector3 Face)
    {
        public static Person Of(Talker one) => new(one.Who, one.Owner, one.Get<Animator>()!.Bone("head").PointToWorld(new(0, 0.12f, 0)));
    }

    /// <param name="line">None in a scene in which nobody speaks.</param>
    /// <param name="showsSomethingElse">The scene has cut to what the words are about.</param>
    public IEnumerable<string> Faults(Dialog? line, bool showsSomethingElse)
    {
        if (Camera.Main is not { } camera) return [];
        scenery.ComeTo(camera.Owner.Position + camera.Owner.Forward * 4);
        // Who has faded away before the lens is in nobody's way.
        people = [.. Scenes.FindAll<Talker>().Where(static one => one.Get<ModelView>() is { Tint.A: > 0.3f }).Select(Person.Of)];
        var faults = people.SelectMany(one => FaultsOf(one, camera, isTalk: line != null));
        return line != null && FaultOfSpeaker(line, camera, showsSomethingElse) is { } fault ? faults.Append($"{fault}: \"{line.DialogText}\"") : faults;
    }

    IEnumerable<string> FaultsOf(Person one, Camera camera, bool isTalk)
    {
        if (camera.ToViewport(one.Face) is not { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 and < Earshot }) yield break;
        if (Vector3.Distance(one.Face, camera.Owner.Position) < AtTheLens) yield return $"{one.Who} is at the lens";
        if (isTalk && scenery.Around(Watcher.ChestOf(one.Body)) is { Owner.Name: var thing } && !Watcher.IsLeafy(thing)) yield return $"{one.Who} stands in {thing}";
    }

    string? FaultOfSpeaker(Dialog line, Camera camera, bool showsSomethingElse)
    {
        if (line is not { DialogType: Dialog.DialogTypes.CHARACTER, DialogPortraitType: var speaker } || line.Get<Stagehand>() is { IsOnlyHeard: true }) return null;
        // There may be two of him, and one is enough.
        var faces = people.Where(one => one.Who == speaker).Select(static one => one.Face).ToArray();
        if (showsSomethingElse && !Array.Exists(faces, face => camera.ToViewport(face) is { X: > -0.1f and < 1.1f, Y: > 0 and < 1.15f, Z: > 0 and < Earshot })) return null;
        if (faces.Length == 0) return $"{speaker} speaks and is not there";
        if (!Array.Exists(faces, face => camera.ToViewport(face) is { X: > 0.02f and < 0.98f, Y: > Lowest and < 0.99f, Z: > 0 and < Farthest })) return $"{speaker} speaks outside the picture";
        return Array.TrueForAll(faces, face => Hiding(face, camera) != null) ? $"{speaker} speaks behind {Hiding(faces[0], camera)}" : null;
    }

    /// <summary>Who or what stands before a face.</summary>
    string? Hiding(Vector3 face, Camera camera)
    {
        var eye = camera.Owner;
        foreach (var (who, _, head) in people)
            if (head != face && IsBetween(head, eye.Position, face)) return $"{who}";
        return scenery.First(eye.Position + eye.Forward * camera.Near, face) is var (thing, away) && away < Vector3.Distance(eye.Position, face) - 2 * Skull
            ? thing.Owner.Name : null;
    }

    static bool IsBetween(Vector3 head, Vector3 eye, Vector3 face)
    {
        var (way, length) = (Vector3.Normalize(face - eye), Vector3.Distance(face, eye));
        var along = Vector3.Dot(head - eye, way);
        return along > 0 && along < length - Skull && Vector3.Distance(eye + way * along, head) < Skull;
    }
}
