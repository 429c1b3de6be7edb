/*
 * Boils values down to one hash, which changes when something they hold does. Write goes through a
 * value depth first, by reflection where it has no shorter way, and Of hashes the bytes. The two
 * caches are concurrent because Products works out recipes on several threads.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Workshop;

/// <summary>Writes down all that an object holds, so that a field that is added later can't be forgotten.</summary>
static class Recipe
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];
    static readonly ConcurrentDictionary<Type, int> plainSizes = [];

    public static string Of(params object?[] parts)
    {
        using var bytes = new MemoryStream();
        Write(parts, new(bytes));
        return Convert.ToHexString(SHA256.HashData(bytes.GetBuffer().AsSpan(0, (int)bytes.Length)));
    }

    static void Write(object? value, BinaryWriter to)
    {
        switch (value)
        {
            // A delegate looks just like null, so what its code does has to reach the recipe
            // another way.
            case null or Delegate: to.Write('-'); break;
            case float number: to.Write(number); break;
            case int number: to.Write(number); break;
            case Array { Rank: 1 } array when PlainSize(array.GetType().GetElementType()!) is > 0 and var size:
                to.Write(MemoryMarshal.CreateReadOnlySpan(ref MemoryMarshal.GetArrayDataReference(array), array.Length * size));
                break;
            case string or bool or char or Enum or IConvertible: to.Write(value.ToString()!); break;
            case IEnumerable several: foreach (var one in several) Write(one, to); break;
            default:
                to.Write(value.GetType().Name);
                foreach (var field in FieldsOf(value.GetType())) Write(field.GetValue(value), to);
                break;
        }
        // The end mark keeps nesting apart: the lists [a], [b] give a;;b;; but [a, b] gives a;b;;.
        to.Write(';');
    }

    // The size of a type that is nothing but numbers with no gaps between them, or 0. A land has a million of those.
    static int PlainSize(Type type) => plainSizes.GetOrAdd(type, static type =>
    {
        if (!type.IsValueType) return 0;
        var size = RuntimeHelpers.SizeOf(type.TypeHandle);
        // Primitives must stop here: the field inside an int is an int again, and the search would
        // never end.
        var parts = type.IsPrimitive ? [size] : Array.ConvertAll(FieldsOf(type), field => PlainSize(field.FieldType));
        // A byte before an int has parts of 1 + 4 = 5 but a size of 8. The gap may hold anything,
        // so such a type gives 0 and is written field by field.
        return !parts.Contains(0) && parts.Sum() == size ? size : 0;
    });

    /// <summary>
    /// GetFields leaves out private fields of base classes, so each class lists its own and asks
    /// its parent for the rest.
    /// </summary>
    static FieldInfo[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    [
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly),
        .. type.BaseType is { } parent ? FieldsOf(parent) : [],
    ]);
}
