using System.Numerics;

namespace Engine;

/// <summary>The scene being played: loading another one, and finding objects in it.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> known = [];
    static string? next;

    /// <summary>
    /// Raised when a scene has ended, before the next one is built. What was going on in it must not go on in that: classes that keep
    /// such state in static fields register here. State that only ends with the game belongs to <see cref="Game.Forgotten"/>.
    /// </summary>
    public static event Action? Ended;

    /// <summary>The objects without a parent, in scene order.</summary>
    internal static readonly List<SceneObject> Roots = [];

    public static string Current { get; private set; } = "";
    /// <summary>Another number after each change of the scene.</summary>
    internal static int Loads { get; private set; }
    public static bool IsLoading => next != null;
    public static IEnumerable<string> Names => known.Keys;

    /// <summary>Makes a scene known by its name. Its objects are built anew at each load.</summary>
    public static void Register(string name, Func<IEnumerable<SceneObject>> build) => known[name] = build;

    public static bool Exists(string name) => known.ContainsKey(name);

    /// <summary>Replaces the current scene at the end of this frame. Objects kept across scenes stay.</summary>
    public static void Load(string name)
    {
        if (ProblemOf(name) is { } problem) Log.Error(problem);
        else next = name;
    }

    /// <summary>Why a scene can't be loaded, or nothing.</summary>
    public static string? ProblemOf(string name) =>
        known.ContainsKey(name) ? null : $"There is no scene \"{name}\". Known scenes: {string.Join(", ", known.Keys)}.";

    /// <summary>Takes a loose object into the running scene. It has been created and enabled when this returns.</summary>
    public static SceneObject Add(SceneObject sceneObject)
    {
        if (sceneObject.IsLive) return sceneObject;
        Roots.Add(sceneObject);
        Life.Join(sceneObject);
        return sceneObject;
    }

    /// <summary>The first active object of that name, or of a path such as "Stage/Cutscenes" from the root.</summary>
    public static SceneObject? Find(string name)
    {
        var slash = name.IndexOf('/');
        if (slash < 0) return First(Roots, name, static (o, n) => o.Name == n);
        return First(Roots, name[..slash], static (o, n) => o.Name == n)?.Child(name[(slash + 1)..]) is { IsActive: true } found
            ? found : null;
    }

    /// <summary>The first object of that name. With <paramref name="inactiveToo"/> also one that is hidden.</summary>
    public static SceneObject? Find(string name, bool inactiveToo) => First(Roots, name, static (o, n) => o.Name == n, inactiveToo);

    public static SceneObject? FindTagged(string tag) => First(Roots, tag, static (o, t) => o.Tag == t);

    /// <summary>The first component of a type on an active object, even if it was not created yet.</summary>
    public static T? FindFirst<T>() where T : class
    {
        foreach (var root in Roots)
            if (root.GetBelow<T>() is { } found) return found;
        return null;
    }

    public static List<T> FindAll<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots) found.AddRange(root.GetAllBelow<T>(inactiveToo));
        return found;
    }

    static SceneObject? First(IReadOnlyList<SceneObject> among, string text, Func<SceneObject, string, bool> fits, bool inactiveToo = false)
    {
        for (var i = 0; i < among.Count; i++)
        {
            var candidate = among[i];
            if (!candidate.IsActiveSelf && !inactiveToo) continue;
            if (fits(candidate, text)) return candidate;
            if (First(candidate.Children, text, fits, inactiveToo) is { } below) return below;
        }
        return null;
    }

    /// <summary>Changes the scene if that was asked for: the old one ends, the new one is built whole, then comes to life.</summary>
    internal static void ChangeIfAsked()
    {
        if (next == null) return;
        End(keptToo: false);
        Ended?.Invoke();
        Life.ForgetEnded();
        Physics.ForgetAnswers();
        (Current, next, Loads) = (next, null, Loads + 1);
        var survivors = Frame.Everyone();
        IEnumerable<SceneObject> built;
        try { built = [.. known[Current]()]; }
        catch (Exception e)
        {
            Log.Error($"The scene \"{Current}\" could not be built: {e}");
            return;
        }
        var arrivals = built.Where(o => o.Parent == null).ToArray();
        Roots.AddRange(arrivals);
        foreach (var arrival in arrivals) Life.MarkLive(arrival);

        // Survivors hear of the new scene before its objects are created: these may already ask them for its texts.
        foreach (var component in survivors) Frame.Tell(component, static c => c.WhenSceneLoaded());
        Life.Refresh(arrivals);
        foreach (var component in Frame.Everyone().Except(survivors)) Frame.Tell(component, static c => c.WhenSceneLoaded());
    }

    static void End(bool keptToo)
    {
        // Whoever ends may leave something behind. That ends too, but who leaves something each time can't go on for ever.
        for (var round = 0; round < 10; round++)
            for (var i = Roots.Count - 1; i >= 0; i--)
                if (i < Roots.Count && (keptToo || !Roots[i].IsKept)) Life.DestroyNow(Roots[i]);
    }

    internal static void Reset()
    {
        End(keptToo: true);
        Ended?.Invoke();
        Roots.Clear();
        (Current, next) = ("", null);
    }
}
