using System.Collections;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>Writes down all that an object holds, so that a field that is added later can't be forgotten.</summary>
static class Recipe
{
    static readonly Dictionary<Type, FieldInfo[]> fields = [];

    public static string Of(params object?[] parts)
    {
        var text = new StringBuilder();
        lock (fields) Write(parts, text);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }

    static void Write(object? value, StringBuilder to)
    {
        switch (value)
        {
            case null or Delegate: to.Append('-'); break;
            case string or IFormattable or bool: to.Append(value); break;
            case IEnumerable several: foreach (var one in several) Write(one, to); break;
            default:
                to.Append(value.GetType().Name);
                foreach (var field in FieldsOf(value.GetType())) Write(field.GetValue(value), to);
                break;
        }
        to.Append(';');
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fields.TryGetValue(type, out var known)) return known;
        var all = new List<FieldInfo>();
        for (var at = type; at != null; at = at.BaseType)
            all.AddRange(at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return fields[type] = [.. all];
    }
}
