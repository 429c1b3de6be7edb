/*
 * Searches the component types beside FightMessages for handlers whose one parameter cannot take
 * what FightMessages.Arguments says the message brings.
 */
using System.Reflection;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FightMessagesTests
{
    [Fact]
    public void WhoeverAnswersAFightMessageTakesWhatItBrings()
    {
        // A handler without parameters is free to ignore what is brought, so only those with
        // exactly one are compared. DeclaredOnly lists an inherited handler once, at the type that
        // declares it.
        var misheard =
            from type in typeof(FightMessages).Assembly.GetTypes()
            where type.IsSubclassOf(typeof(Component))
            from method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where method.GetParameters().Length == 1 && FightMessages.Arguments.ContainsKey(method.Name)
            let taken = method.GetParameters()[0].ParameterType
            let brought = FightMessages.Arguments[method.Name]
            where !taken.IsAssignableFrom(brought) && !(IsNumber(taken) && IsNumber(brought))
            select $"{type.Name}.{method.Name} takes a {taken.Name} but gets {brought.Name}";

        Assert.Empty(misheard);
    }

    // Numbers fit each other: half a health point is none.
    static bool IsNumber(Type type) => type == typeof(int) || type == typeof(float);
}
