using System.Reflection;
using Engine;
using Wyrmbinder;

namespace Tests;

public class MessagesTests
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What comes with each message, by the name that it is heard under. Two have the same name for the hero and for beasts.</summary>
    static readonly ILookup<string, Type> brings = typeof(Messages).GetFields()
        .ToLookup(static field => (string)field.FieldType.GetProperty("Name")!.GetValue(field.GetValue(null))!,
            static field => field.FieldType.GetGenericArguments() is [var value] ? value : typeof(void));

    static readonly MethodInfo[] handlers =
    [
        .. from assembly in Project.OfContent.Append(typeof(World).Assembly)
           from type in assembly.GetTypes()
           where type.IsSubclassOf(typeof(Component))
           from method in type.GetMethods(All)
           where method.GetParameters().Length <= 1 && brings.Contains(method.Name)
           select method,
    ];

    [Fact]
    public void WhoeverAnswersTakesWhatComesWithIt()
    {
        var misheard =
            from method in handlers
            // Other menus have a method of that name too, which only code calls.
            where method.Name != nameof(Messages.Setup)
            where method.ReturnType == typeof(void) || method.ReturnType == typeof(IEnumerator<Wait>)
            where method.GetParameters() is [var taken] && !brings[method.Name].Any(brought => taken.ParameterType.IsAssignableFrom(brought))
            select $"{method.DeclaringType!.Name}.{method.Name} takes a {method.GetParameters()[0].ParameterType.Name}, "
                + $"but gets {string.Join(" or ", brings[method.Name].Select(static value => value.Name))}.";
        Assert.Empty(misheard);
    }

    // Announcements for whoever may care.
    static readonly string[] meantToGoUnheard =
    [
        nameof(Messages.OnHasDoneStunDamage), nameof(Messages.OnPowerAttackChargeEntered), nameof(Messages.OnSpecialTwoFinished),
        nameof(Messages.OnTimerExpired),
    ];

    [Fact]
    public void EachIsAnsweredBySomebody() =>
        Assert.Empty(brings.Select(static message => message.Key).Except(handlers.Select(static method => method.Name)).Except(meantToGoUnheard));
}
