namespace Engine;

/// <summary>The component classes of an object in their order. Objects that are alike share one, and so its routes.</summary>
sealed class Archetype
{
    public static readonly Archetype Empty = new([]);

    public readonly record struct Stop(int Index, Handler Handler);

    readonly Type[] types;
    readonly Dictionary<Type, Archetype> longer = [];
    readonly Dictionary<string, Stop[]> routes = [];

    Archetype(Type[] types) => this.types = types;

    public Archetype With(Type type)
    {
        if (!longer.TryGetValue(type, out var next)) longer[type] = next = new([.. types, type]);
        return next;
    }

    public Stop[] Route(string message)
    {
        if (routes.TryGetValue(message, out var route)) return route;
        var stops = new List<Stop>();
        for (var i = 0; i < types.Length; i++)
            if (Handler.For(types[i], message) is { } handler) stops.Add(new(i, handler));
        return routes[message] = [.. stops];
    }
}
