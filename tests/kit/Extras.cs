using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Half a scene is enough for most tests. What its components also need, and the test doesn't care for, is put there for them.</summary>
static class Extras
{
    // A page and its parts may need each other.
    static readonly Dictionary<Type, Component> beingMade = [];

    /// <summary>It stands in no scene, so nobody meets it who asks whether there is one.</summary>
    public static object? For(Type type, string name)
    {
        if (type == typeof(SceneObject)) return new SceneObject(name);
        if (type == typeof(Material)) return new Material(name, Material.Plain.Finish);
        if (type == typeof(ObjectClip)) return new ObjectClip(name, 1);
        if (type == typeof(UIBitmapFont)) return new UIBitmapFont();
        if (type == typeof(MoveData) || type == typeof(SpecialMoveData)) return new SpecialMoveData(name);
        if (type == typeof(Light)) return For(typeof(Lamp), name);
        if (type == typeof(AttackMoveData)) return new AttackMoveData(name);
        if (type == typeof(HitData)) return new HitData(name);
        return typeof(Component).IsAssignableFrom(type) ? Component(type, name) : null;
    }

    static Component Component(Type type, string name)
    {
        if (beingMade.TryGetValue(type, out var known)) return known;
        var component = beingMade[type] = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        _ = new SceneObject(name) { component };
        Complete(component);
        beingMade.Remove(type);
        return component;
    }

    /// <summary>For a scene that is whole but for what a test puts into it.</summary>
    public static void Complete(Component component)
    {
        foreach (var field in Needs.Of(component.GetType()))
            if (field.GetValue(component) == null) field.SetValue(component, For(field.FieldType, field.Name));
    }
}
