/*
 * Looks for private component methods whose name is mentioned nowhere. Known names come from the
 * fields of Messages, from a list of exceptions, and from the method bodies of the searched
 * assemblies, where NamesIn walks the IL and picks out called methods and string literals. What is
 * private, not static and still unknown is reported as forgotten.
 */
using System.Reflection;
using System.Reflection.Emit;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A handler is called by its name alone. If that is misspelt, it is a private method that nobody calls.</summary>
public class HandlerTests
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the signed value of the code, which is negative for codes of two bytes; NamesIn has
    /// to build its keys the same way.
    /// </summary>
    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields().Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    /// <summary>
    /// Names are compared without their type, so an entry here excuses a method of that name on any
    /// component.
    /// </summary>
    static readonly string[] calledElsewhere =
    [
        // By scenes, clips and lessons that nobody has written yet.
        "OnStartIntro", "PlayFXAtAnimTime", "WarnEvadeLeft", "WarnEvadeRight", "WarnEvadeCenter",
        // With a number at the end of their name.
        "Signal_OnSnowballButtonPressed0", "Signal_OnSnowballButtonPressed1", "Signal_OnSnowballButtonPressed2",
        // By the page around the game.
        "PAPI_InitLanguage", "PAPI_HighscoresClose",
    ];

    [Fact]
    public void NoneIsForgotten()
    {
        var types = Project.OfContent.Append(typeof(World).Assembly).SelectMany(static assembly => assembly.GetTypes()).ToArray();
        var known = typeof(Messages).GetFields().Select(static field => field.Name).Concat(calledElsewhere).ToHashSet();
        // Constructors are read too, because field initialisers run there and may mention a
        // handler.
        foreach (var type in types)
            foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))) known.UnionWith(NamesIn(method));

        var forgotten =
            from type in types
            where type.IsSubclassOf(typeof(Component))
            from method in type.GetMethods(All)
            where method is { IsPrivate: true, IsSpecialName: false, IsStatic: false } && !method.Name.Contains('<') && !method.Name.Contains('.')
            where !known.Contains(method.Name)
            select $"{type.Name}.{method.Name}";
        Assert.True(!forgotten.Any(), string.Join('\n', forgotten));
    }

    /// <summary>Of the methods that it calls or hands on, and the texts that may be names.</summary>
    static IEnumerable<string> NamesIn(MethodBase method)
    {
        // Abstract methods, for example, have no body and mention nothing.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } body) yield break;
        for (var at = 0; at < body.Length;)
        {
            // The byte FE announces a code of two bytes: FE 01 becomes the short FE01, which is
            // ceq. The index then stands on the second byte, and the step below leads to the
            // operand in both cases.
            var code = codes[body[at] == 0xFE ? unchecked((short)(0xFE00 | body[++at])) : body[at]];
            at++;
            if (code.OperandType == OperandType.InlineString) yield return method.Module.ResolveString(BitConverter.ToInt32(body, at));
            // Taking a method for a delegate has this kind of operand as well, so handlers that
            // are only handed on count as known.
            if (code.OperandType == OperandType.InlineMethod && Called(method, BitConverter.ToInt32(body, at)) is { } called) yield return called;
            // The operand must be skipped by its exact size, or its bytes would be read as codes.
            // A switch holds a count and that many targets of 4 bytes: with 3 targets it is 4 + 12
            // = 16.
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
                _ => 4,
            };
        }
    }

    /// <summary>
    /// Inside generic code a token may stand for a type parameter and resolves only with the
    /// arguments of its surroundings. Constructors have none of their own, so they pass null.
    /// </summary>
    static string? Called(MethodBase by, int token) => by.Module.ResolveMethod(token, by.DeclaringType!.GetGenericArguments(),
        by.IsGenericMethod ? by.GetGenericArguments() : null)?.Name;
}
