using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Half a scene is enough for most tests. What its components also need, and the test doesn't care for, is put there for them.</summary>
static class Extras
{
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
        var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        _ = new SceneObject(name) { component };
        foreach (var field in Needs.Of(type))
            if (field.GetValue(component) == null) field.SetValue(component, For(field.FieldType, field.Name));
        return component;
    }
}
