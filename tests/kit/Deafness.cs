using System.Reflection;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Finds messages that are sent and that no class could hear, wherever it stood: a misspelt name, or a handler that was never written.</summary>
sealed class Deafness
{
    static readonly string[] meantToGoUnheard =
    [
        // Announcements for whoever may care.
        "OnHasDoneStunDamage", "OnPowerAttackChargeEntered",
        // Tests send these to see that nothing happens.
        "OnNothing", "",
    ];

    static readonly Lazy<HashSet<string>> handlers = new(static () =>
    [
        .. from assembly in (Assembly[])[.. Project.OfContent, typeof(Component).Assembly, typeof(World).Assembly, typeof(Deafness).Assembly]
           from type in assembly.GetTypes()
           where type.IsSubclassOf(typeof(Component))
           from method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           select method.Name,
    ]);

    readonly HashSet<string> unheard = [];

    public Deafness() => Delivery.Unheard += Note;

    /// <summary>Stops listening, and complains.</summary>
    public IEnumerable<string> End()
    {
        Delivery.Unheard -= Note;
        return unheard.Except(meantToGoUnheard).Where(static message => !handlers.Value.Contains(message))
            .Select(static message => $"No class can hear the message \"{message}\" (see tests/kit/Deafness.cs).");
    }

    void Note(string message) => unheard.Add(message);
}
