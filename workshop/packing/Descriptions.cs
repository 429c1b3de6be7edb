using System.Reflection;
using System.Runtime.Loader;

namespace Workshop;

/// <summary>Finds what an assembly describes: all that its public static fields hold, and the parts of that.</summary>
static class Descriptions
{
    /// <summary>Loads assemblies that may use any of some others.</summary>
    public static Assembly[] Load(IEnumerable<string> wanted, IEnumerable<string> others)
    {
        var paths = others.ToLookup(o => Path.GetFileNameWithoutExtension(o));
        AssemblyLoadContext.Default.Resolving += (context, name) =>
            paths[name.Name!].FirstOrDefault() is { } found ? context.LoadFromAssemblyPath(Path.GetFullPath(found)) : null;
        return [.. wanted.Select(path => AssemblyLoadContext.Default.LoadFromAssemblyPath(Path.GetFullPath(path)))];
    }

    /// <summary>What the pack of an assembly is called: "frisel" for Content.Frisel.</summary>
    public static string PackOf(Assembly assembly) => assembly.GetName().Name!.Split('.')[^1].ToLowerInvariant();

    public static IEnumerable<T> Find<T>(Assembly assembly) where T : class => assembly.GetTypes().SelectMany(In<T>);

    public static IEnumerable<T> In<T>(Type type) where T : class =>
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        from found in field.FieldType.IsAssignableTo(typeof(T)) ? [(T)field.GetValue(null)!]
            : field.FieldType.IsAssignableTo(typeof(IEnumerable<T>)) ? (IEnumerable<T>)field.GetValue(null)!
            : field.FieldType.IsAssignableTo(typeof(IHasParts)) ? ((IHasParts)field.GetValue(null)!).Parts.OfType<T>()
            : []
        select found;
}
