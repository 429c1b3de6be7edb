using System.Reflection;
using Engine;

namespace Tests;

/// <summary>Half a scene is enough for most tests. What its components also need, and the test doesn't care for, is put there for them.</summary>
static class Extras
{
    public static object? For(FieldInfo field) => Make(field.FieldType, field.Name);

    static object? Make(Type type, string name)
    {
        if (type == typeof(SceneObject)) return new SceneObject(name);
        if (type == typeof(Material)) return new Material(name, Material.Plain.Finish);
        if (type == typeof(ObjectClip)) return new ObjectClip(name, 1);
        if (type == typeof(Light)) return Make(typeof(Lamp), name);
        return typeof(Component).IsAssignableFrom(type) ? Component(type, name) : null;
    }

    static Component Component(Type type, string name)
    {
        var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        _ = new SceneObject(name) { component };
        foreach (var field in Needs.Of(type))
            if (field.GetValue(component) == null) field.SetValue(component, For(field));
        return component;
    }
}
