using System.Numerics;
using System.Reflection;
using Engine;

namespace Wyrmbinder;

/// <summary>Small tools for scene objects. What takes time goes on even if whoever began it is gone.</summary>
public static class GameUtils
{
    /// <summary>The child of that name, or the first one further down.</summary>
    public static SceneObject? FindChildRecursive(SceneObject node, string childName)
    {
        if (node.Child(childName) is { } child) return child;
        foreach (var below in node.Children)
            if (FindChildRecursive(below, childName) is { } found) return found;
        return null;
    }

    public static T? FindComponentInChildren<T>(SceneObject root) where T : class => root.GetBelow<T>(inactiveToo: true);

    /// <summary>Adds the component of the node and of everything below it: one for each object.</summary>
    public static void GetAllComponents<T>(SceneObject node, List<T> list) where T : class =>
        GetAllComponents(node, list, inactiveToo: true);

    /// <summary>The same for active objects only.</summary>
    public static void GetAllComponents2<T>(SceneObject node, List<T> list) where T : class =>
        GetAllComponents(node, list, inactiveToo: false);

    static void GetAllComponents<T>(SceneObject node, List<T> list, bool inactiveToo) where T : class
    {
        if ((inactiveToo || node.IsActive) && node.Get<T>() is { } own) list.Add(own);
        foreach (var child in node.Children) GetAllComponents(child, list, inactiveToo);
    }

    /// <summary>Puts a copy into the scene, for some seconds or for good.</summary>
    public static SceneObject Instantiate(SceneObject prefab, Vector3 position, Quaternion rotation, float lifetime)
    {
        var copy = prefab.Copy(position, rotation);
        if (lifetime > 0) copy.Destroy(after: lifetime);
        return copy;
    }

    /// <summary>Switches an object on or off after some seconds of game time.</summary>
    public static void SetActive(SceneObject sceneObject, bool value, float time) => Run(SetActiveLater(sceneObject, value, time));

    /// <summary>Switches an object off as soon as its clip is over.</summary>
    public static void DisableAfterAnim(SceneObject sceneObject)
    {
        if (sceneObject.GetBelow<ClipPlayer>(inactiveToo: true) is { } player && (player.Clip ?? player.Clips.FirstOrDefault()) is { } clip)
            SetActive(sceneObject, false, clip.Length);
        else Log.Warn($"DisableAfterAnim --> No animation found on {sceneObject.Name}");
    }

    /// <summary>
    /// Has the pictures of something heavy ready from the start, so that it comes without a jolt. To show it for a moment
    /// would not do: they are forgotten when nobody sees them, and others would believe that it is there.
    /// </summary>
    public static void Prewarm(SceneObject sceneObject)
    {
        foreach (var view in sceneObject.GetAllBelow<SpriteView>(inactiveToo: true)) view.Sprite?.Sheet.Stays = true;
        foreach (var panel in sceneObject.GetAllBelow<UINineSlice>(inactiveToo: true)) panel.sprite?.Sheet.Stays = true;
    }

    /// <summary>Makes an object active or not, as it was saved.</summary>
    public static void LoadPersistentStatus(SceneObject target)
    {
        if (IsPersistent(target) && bool.TryParse(DataManager.GetGenericData(target.Name + "active", target.IsActiveSelf), out var active))
            target.SetActive(active);
    }

    public static void SavePersistentStatus(SceneObject target)
    {
        if (IsPersistent(target)) DataManager.SetGenericData(target.Name + "active", target.IsActiveSelf);
    }

    /// <summary>Shuffles so that nothing stays in its place.</summary>
    public static void Shuffle<T>(T[] array)
    {
        for (var i = array.Length - 1; i > 0; i--)
        {
            var other = Chance.Range(0, i);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    public static void AddMultiple<T>(ICollection<T> list, params T[] items)
    {
        foreach (var item in items) list.Add(item);
    }

    public static void Print<T>(IEnumerable<T> items)
    {
        foreach (var item in items) Log.Info($"{item}");
    }

    /// <summary>Writes a record to the log, a line for each property.</summary>
    public static void PrintProperties<T>(T? record) where T : class
    {
        if (record == null) return;
        Log.Info("======================");
        foreach (var property in PropertiesOf(record)) Log.Info($"{property.Name} = {property.GetValue(record)}");
        Log.Info("======================");
    }

    public static void CopyFrom<T>(T to, T from) where T : class
    {
        foreach (var property in PropertiesOf(from))
        {
            if (!property.CanWrite) continue;
            var value = property.GetValue(from);
            property.SetValue(to, value);
            Log.Info($"CopyFrom --> {property.Name} = {value}");
        }
    }

    static PropertyInfo[] PropertiesOf(object record) => record.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public);

    /// <summary>"Persistent_Chest" is kept, "Chest_Persistent" is not.</summary>
    static bool IsPersistent(SceneObject target) => target.Name.Split('_')[0].Contains("Persistent");

    static void Run(IEnumerator<Wait> routine)
    {
        if (GameManager.IfAny is { } manager) manager.Start(routine);
        else Log.Error($"There is no {nameof(GameManager)} in the scene \"{Scenes.Current}\", so nothing that takes time can run.");
    }

    static IEnumerator<Wait> SetActiveLater(SceneObject sceneObject, bool value, float time)
    {
        yield return Wait.Seconds(time);
        sceneObject.SetActive(value);
    }
}
