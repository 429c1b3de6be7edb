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

    /// <param name="line">None in a scene in which nobody speaks.</param>
    /// <param name="showsSomethingElse">The scene has cut to what the words are about.</param>
    public IEnumerable<string> Faults(Dialog? line, bool showsSomethingElse)
    {
        if (Camera.Main is not { Owner: var eye } camera) yield break;
        scenery.ComeTo(eye.Position + eye.Forward * 4);
        // Who has faded away before the lens is in nobody's way.
        var people = Scenes.FindAll<Talker>().Where(static one => one.Get<ModelView>() is { Tint.A: > 0.3f }).Select(static one => (one.Who, one.Owner, Face: FaceOf(one))).ToArray();
        foreach (var (who, body, face) in people)
        {
            var at = camera.ToViewport(face);
            if (at is not { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 and < Earshot }) continue;
            if (Vector3.Distance(face, eye.Position) < AtTheLens) yield return $"{who} is at the lens";
            if (line != null && scenery.Around(Watcher.ChestOf(body)) is { Owner.Name: var thing } && !Watcher.IsLeafy(thing)) yield return $"{who} stands in {thing}";
        }
        if (line is not { DialogType: Dialog.DialogTypes.CHARACTER, DialogPortraitType: var speaker } || line.Get<Stagehand>() is { IsOnlyHeard: true }) yield break;
        var speakers = people.Where(one => one.Who == speaker).ToArray();
        if (showsSomethingElse && !Array.Exists(speakers, one => camera.ToViewport(one.Face) is { X: > -0.1f and < 1.1f, Y: > 0 and < 1.15f, Z: > 0 and < Earshot })) yield break;
        if (speakers.Length == 0) yield return $"{speaker} speaks and is not there: \"{line.DialogText}\"";
        else if (Array.TrueForAll(speakers, one => camera.ToViewport(one.Face) is not { X: > 0.02f and < 0.98f, Y: > Lowest and < 0.99f, Z: > 0 and < Farthest }))
            yield return $"{speaker} speaks outside the picture: \"{line.DialogText}\"";
        else if (Array.TrueForAll(speakers, one => Hiding(one.Face) != null))
            yield return $"{speaker} speaks behind {Hiding(speakers[0].Face)}: \"{line.DialogText}\"";

        string? Hiding(Vector3 face)
        {
            foreach (var (who, _, head) in people)
                if (head != face && IsBetween(head, eye.Position, face)) return $"{who}";
            return scenery.First(eye.Position + eye.Forward * camera.Near, face) is var (thing, away) && away < Vector3.Distance(eye.Position, face) - 2 * Skull
                ? thing.Owner.Name : null;
        }
    }

    static Vector3 FaceOf(Talker who) => who.Get<Animator>()!.Bone("head").PointToWorld(new(0, 0.12f, 0));

    static bool IsBetween(Vector3 head, Vector3 eye, Vector3 face)
    {
        var (way, length) = (Vector3.Normalize(face - eye), Vector3.Distance(face, eye));
        var along = Vector3.Dot(head - eye, way);
        return along > 0 && along < length - Skull && Vector3.Distance(eye + way * along, head) < Skull;
    }
}
