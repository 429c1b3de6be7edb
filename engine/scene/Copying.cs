/*
 * Doubles a scene object and all below it in two passes. CopyTree first builds the new objects and
 * components and notes each original with its twin in one map; CopyFields then carries the
 * authored fields over, while CopyValue looks references up in that map. The order matters: a
 * field may point at a part of the tree that is built later, so the twins must all exist before
 * the first field is copied.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Copies objects: what a scene sets is taken over, references inside the tree point into the copy.</summary>
static class Copying
{
    static readonly Dictionary<Type, FieldInfo[]> authored = [];

    public static SceneObject Copy(SceneObject original)
    {
        var made = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(original, made);
        // Copying fields adds arrays, lists and data to the map while this loop runs, so it walks
        // a snapshot.
        foreach (var (from, to) in made.ToArray())
            if (from is Component) CopyFields(from, to, made);
        return copy;
    }

    static SceneObject CopyTree(SceneObject original, Dictionary<object, object> made)
    {
        var copy = new SceneObject(original.Name, original.LocalPosition, active: original.IsActiveSelf,
            tag: original.Tag, layer: original.Layer)
        {
            LocalRotation = original.LocalRotation,
            LocalScale = original.LocalScale,
        };
        made[original] = copy;
        foreach (var component in original.Components)
        {
            var twin = (Component)Make(component.GetType());
            // The twin has no owner yet, so the setter only stores the value and does not call
            // Life.
            twin.Enabled = component.Enabled;
            made[component] = twin;
            copy.Add(twin);
        }
        foreach (var child in original.Children) copy.Add(CopyTree(child, made));
        return copy;
    }

    static object Make(Type type) =>
        type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is { } plain
            ? plain.Invoke(null)
            : throw new InvalidOperationException($"{type.Name} needs a constructor without parameters to be copied.");

    static void CopyFields(object from, object to, Dictionary<object, object> made)
    {
        foreach (var field in AuthoredFields(from.GetType())) field.SetValue(to, CopyValue(field.GetValue(from), made));
    }

    static object? CopyValue(object? value, Dictionary<object, object> made)
    {
        if (value == null || value is string || value.GetType().IsPrimitive) return value;
        // Two fields that share one list share one twin too. An object outside the tree is not in
        // the map, so the copy refers to the same one.
        if (made.TryGetValue(value, out var known)) return known;
        switch (value)
        {
            case Array array:
                var items = (Array)array.Clone();
                made[value] = items;
                // Clone has already taken over plain elements; others are replaced one by one by
                // their copies.
                if (!IsPlain(array.GetType().GetElementType()!) && array.Rank == 1)
                    for (var i = 0; i < items.Length; i++) items.SetValue(CopyValue(items.GetValue(i), made), i);
                return items;
            case IList list when value.GetType().IsGenericType && value.GetType().GetGenericTypeDefinition() == typeof(List<>):
                var twin = (IList)Activator.CreateInstance(value.GetType())!;
                made[value] = twin;
                foreach (var item in list) twin.Add(CopyValue(item, made));
                return twin;
            case IOwnedData:
                // A struct arrives in a box of its own, which is filled in place and needs no
                // entry in the map. A class instance is entered before its fields are copied, so
                // that a cycle back to it ends.
                var data = value.GetType().IsValueType ? value : Make(value.GetType());
                if (!value.GetType().IsValueType) made[value] = data;
                CopyFields(value, data, made);
                return data;
            default:
                return value;
        }
    }

    static bool IsPlain(Type type) => type.IsPrimitive || type == typeof(string)
        || (type.IsValueType && !typeof(IOwnedData).IsAssignableFrom(type));

    /// <summary>Public fields, and the fields behind public auto-properties.</summary>
    internal static FieldInfo[] AuthoredFields(Type type)
    {
        if (authored.TryGetValue(type, out var known)) return known;
        var found = new List<FieldInfo>();
        // Reflection does not list a base class's private fields for a derived class, so each
        // level is asked for its own. Stopping at Component keeps the owner and the engine's
        // bookkeeping out of the copy.
        for (var at = type; at != null && at != typeof(Component) && at != typeof(object); at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly))
                if (field.IsPublic || IsBehindPublicProperty(field, at)) found.Add(field);
        return authored[type] = [.. found];
    }

    static bool IsBehindPublicProperty(FieldInfo field, Type type)
    {
        // A backing field has its property's name between angle brackets: for Health, the slice
        // after the first bracket gives Health.
        if (!field.IsDefined(typeof(CompilerGeneratedAttribute)) || !field.Name.StartsWith('<')) return false;
        var property = type.GetProperty(field.Name[1..field.Name.IndexOf('>')],
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly);
        // A property that only its class can set is state, unless it holds data that the scene fills in place.
        return property?.GetMethod is { IsPublic: true } &&
            (property.SetMethod is { IsPublic: true }
                || (property.SetMethod == null && typeof(IOwnedData).IsAssignableFrom(property.PropertyType)));
    }
}
