using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// What a component can't do without: every public field and property that its scene sets, and whose type is not nullable.
/// A missing one is named as soon as the object comes into the game. What a component looks for itself it asks for as <c>Needed</c>.
/// </summary>
public static class Needs
{
    static readonly Dictionary<Type, FieldInfo[]> all = [];

    /// <summary>Makers have it checked; a player does not wait for it.</summary>
    public static bool AreChecked { get; set; } = Log.ShowsAll;

    /// <summary>Tests that need only half a scene put something into the empty places.</summary>
    internal static Func<Type, string, object?>? StandIn { get; set; }

    /// <summary>The thing itself, which has to be there. If it isn't, that is said.</summary>
    public static T Needed<T>(this T? thing, [CallerArgumentExpression(nameof(thing))] string name = "") where T : class =>
        thing ?? (T?)StandIn?.Invoke(typeof(T), name) ?? throw new InvalidOperationException($"{name} is missing.");

    internal static void Check(Component component)
    {
        if (!AreChecked) return;
        foreach (var field in Of(component.GetType()))
        {
            if (field.GetValue(component) != null) continue;
            if (StandIn?.Invoke(field.FieldType, field.Name) is { } standIn) field.SetValue(component, standIn);
            else Log.Error($"{component}: {NameOf(field)} is missing.");
        }
    }

    internal static FieldInfo[] Of(Type type)
    {
        if (all.TryGetValue(type, out var known)) return known;
        var context = new NullabilityInfoContext();
        return all[type] =
        [
            .. Copying.AuthoredFields(type)
                .Where(field => !field.FieldType.IsValueType && !IsFilledWhenRead(field)
                    && context.Create(field).ReadState == NullabilityState.NotNull),
        ];
    }

    static bool IsFilledWhenRead(FieldInfo field) => NameOf(field) is var name && name != field.Name
        && !field.DeclaringType!.GetProperty(name)!.GetMethod!.IsDefined(typeof(CompilerGeneratedAttribute));

    // The field behind a property is called <Name>k__BackingField.
    static string NameOf(FieldInfo field) => field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
}
