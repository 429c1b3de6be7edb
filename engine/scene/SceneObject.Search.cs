namespace Engine;

// Finding components and children. Below an object the order is depth first, children in their order.
public sealed partial class SceneObject
{
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    /// <summary>The same for one without which this object is nothing.</summary>
    public T Need<T>() where T : class => Get<T>() ?? default(T).Needed($"The {typeof(T).Name} of {Name}");

    public Component? Get(Type type)
    {
        foreach (var component in components)
            if (type.IsInstanceOfType(component) && !component.IsDestroyed) return component;
        return null;
    }

    public void GetAll<T>(List<T> into) where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) into.Add(found);
    }

    /// <summary>The first one on this object or below it.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !IsSwitchedOn) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if ((inactiveToo || child.active) && child.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    public List<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        if (inactiveToo || IsSwitchedOn) GetAllBelow(found, inactiveToo);
        return found;
    }

    void GetAllBelow<T>(List<T> into, bool inactiveToo) where T : class
    {
        GetAll(into);
        foreach (var child in children)
            if (inactiveToo || child.active) child.GetAllBelow(into, inactiveToo);
    }

    /// <summary>The nearest one on this object or its parents.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? parent?.GetAbove<T>();

    /// <summary>A child by name, or by a path such as "Menu/Corner/Close". Inactive children count.</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            SceneObject? next = null;
            foreach (var child in at.children)
                if (name.SequenceEqual(child.Name)) { next = child; break; }
            if (next == null) return null;
            at = next;
        }
        return at;
    }

    /// <inheritdoc cref="Need{T}()"/>
    public SceneObject Need(string path) => Child(path) ?? default(SceneObject).Needed($"\"{path}\" below {Name}");

    /// <inheritdoc cref="Need{T}()"/>
    public T Need<T>(string path) where T : class => Need(path).Need<T>();

    /// <summary>Sets the layer of this object and everything below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayerBelow(layer);
    }
}
