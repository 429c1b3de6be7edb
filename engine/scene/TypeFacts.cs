/*
 * Reflects on a component class the first time Of is asked for it, and answers later calls from a
 * dictionary keyed by the exact type.
 */
using System.Reflection;

namespace Engine;

/// <summary>What the engine has to know of a component class, found out once.</summary>
sealed class TypeFacts
{
    static readonly Dictionary<Type, TypeFacts> all = [];

    public readonly Type Type;
    public readonly int Order;
    public readonly bool HasStep, HasEarly, HasFrame, HasLate, HasLast;
    public readonly bool HearsContacts;

    TypeFacts(Type type)
    {
        Type = type;
        // Without the attribute the number is 0; Turn.ByOrder sorts upwards, so -1 runs before
        // such classes and 1 after them.
        Order = type.GetCustomAttribute<OrderAttribute>()?.Number ?? 0;
        HasStep = Overrides(nameof(Component.EachStep));
        HasEarly = Overrides(nameof(Component.EachFrameEarly));
        HasFrame = Overrides(nameof(Component.EachFrame));
        HasLate = Overrides(nameof(Component.EachFrameLate));
        HasLast = Overrides(nameof(Component.EachFrameLast));
        HearsContacts = Overrides(nameof(Component.WhenEntered)) || Overrides(nameof(Component.WhenLeft))
            || Overrides(nameof(Component.WhenTouched));
    }

    public static TypeFacts Of(Type type) => all.TryGetValue(type, out var facts) ? facts : all[type] = new(type);

    /// <summary>
    /// Finds the most derived version, so an override inherited from a class in between counts too.
    /// A second overload of a moment would make GetMethod throw.
    /// </summary>
    bool Overrides(string moment) =>
        Type.GetMethod(moment, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
