/*
 * Writes a clip's values at one moment into an object and, by recursion, into its children, which
 * get the same time, length and looping. Indexing by a child's path builds this tree while a clip
 * is being written. Apply silently passes over children, colours and components that are missing;
 * ProblemsWith walks the same tree and puts those gaps into words.
 */
using System.Numerics;

namespace Engine;

/// <summary>What an <see cref="ObjectClip"/> does with one object. What has no values is left alone.</summary>
public class ObjectTracks
{
    readonly List<(string Path, ObjectTracks Tracks)> below = [];

    /// <summary>In the parent's space, as are the angles.</summary>
    public Track<Vector3> Position { get; } = new();
    public Track<Vector3> Angles { get; } = new();
    public ScaleTrack Scale { get; } = new();
    public Track<bool> Active { get; } = new();
    public Track<Colour> Colour { get; } = new();
    /// <summary>How much can be seen, whatever the colour.</summary>
    public Track<float> Alpha { get; } = new();
    public List<IFieldTrack> Fields { get; } = [];

    /// <summary>A child, by its name or by a path such as "Menu/Title".</summary>
    public ObjectTracks this[string child]
    {
        get
        {
            foreach (var (path, tracks) in below)
                if (path == child) return tracks;
            // Asking for an unknown path adds it, so that an initializer such as ["Lid"] = {
            // Angles = ... } has tracks to fill. The same path gives the same tracks again.
            below.Add((child, new()));
            return below[^1].Tracks;
        }
    }

    internal void Apply(SceneObject to, float time, float length, bool loops)
    {
        if (!Active.IsEmpty) to.SetActive(Active.Read(time, length, loops));
        if (!Position.IsEmpty) to.LocalPosition = Position.Read(time, length, loops);
        if (!Angles.IsEmpty) to.LocalAngles = Angles.Read(time, length, loops);
        if (!Scale.IsEmpty) to.LocalScale = Scale.Read(time, length, loops);
        if (!Colour.IsEmpty || !Alpha.IsEmpty)
            for (var i = 0; i < to.Components.Count; i++)
            {
                if (to.Components[i] is not IColoured coloured) continue;
                if (!Colour.IsEmpty) coloured.Colour = Colour.Read(time, length, loops);
                // This must follow the colour, to work on the one just set. Without a colour track
                // it works on the one the component already has.
                if (!Alpha.IsEmpty) coloured.Colour = coloured.Colour.WithAlpha(Alpha.Read(time, length, loops));
            }
        foreach (var field in Fields) field.Apply(to, time, length, loops);
        foreach (var (path, tracks) in below)
            if (to.Child(path) is { } child) tracks.Apply(child, time, length, loops);
    }

    internal IEnumerable<string> ProblemsWith(SceneObject target)
    {
        if ((!Colour.IsEmpty || !Alpha.IsEmpty) && target.Get<IColoured>() == null) yield return $"{target.Name} has nothing with a colour";
        foreach (var field in Fields)
            if (field.ProblemWith(target) is { } problem) yield return problem;
        foreach (var (path, tracks) in below)
        {
            // A missing child gives one problem, and nothing below it is checked.
            if (target.Child(path) is not { } child) yield return $"{target.Name} has no child \"{path}\"";
            else foreach (var problem in tracks.ProblemsWith(child)) yield return problem;
        }
    }
}
