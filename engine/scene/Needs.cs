using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// What a component can't do without: every public field and property that its scene sets, and whose type is not nullable.
/// A missing one is named as soon as the object comes into the game.
/// </summary>
static class Needs
{
    static readonly Dictionary<Type, FieldInfo[]> all = [];

    /// <summary>Makers have it checked; a player does not wait for it.</summary>
    public static bool AreChecked { get; set; } = Log.ShowsAll;

    /// <summary>Tests that need only half a scene put something into the empty places.</summary>
    public static Func<FieldInfo, object?>? StandIn { get; set; }

    public static void Check(Component component)
    {
        if (!AreChecked) return;
        foreach (var field in Of(component.GetType()))
        {
            if (field.GetValue(component) != null) continue;
            if (StandIn?.Invoke(field) is { } standIn) field.SetValue(component, standIn);
            else Log.Error($"{component}: {NameOf(field)} is missing.");
        }
    }

    public static FieldInfo[] Of(Type type)
    {
        if (all.TryGetValue(type, out var known)) return known;
        var context = new NullabilityInfoContext();
        return all[type] =
        [
            .. Copying.AuthoredFields(type)
                .Where(field => !field.FieldType.IsValueType && !IsFilledWhenRead(field) && context.Create(field).ReadState == NullabilityState.NotNull),
        ];
    }

    static bool IsFilledWhenRead(FieldInfo field) => NameOf(field) is var name && name != field.Name
        && !field.DeclaringType!.GetProperty(name)!.GetMethod!.IsDefined(typeof(CompilerGeneratedAttribute));

    // The field behind a property is called <Name>k__BackingField.
    static string NameOf(FieldInfo field) => field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
}
