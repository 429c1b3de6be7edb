using System.Reflection;
using System.Runtime.Loader;

namespace Workshop;

/// <summary>Finds what an assembly describes: all that its public static fields hold.</summary>
static class Descriptions
{
    /// <summary>Loads an assembly that may use any of some others.</summary>
    public static Assembly Load(string path, IEnumerable<string> others)
    {
        var paths = others.ToLookup(o => Path.GetFileNameWithoutExtension(o));
        AssemblyLoadContext.Default.Resolving += (context, name) =>
            paths[name.Name!].FirstOrDefault() is { } found ? context.LoadFromAssemblyPath(Path.GetFullPath(found)) : null;
        return AssemblyLoadContext.Default.LoadFromAssemblyPath(Path.GetFullPath(path));
    }

    public static IEnumerable<T> Find<T>(Assembly assembly) where T : class =>
        from type in assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        from found in field.FieldType.IsAssignableTo(typeof(T)) ? [(T)field.GetValue(null)!]
            : field.FieldType.IsAssignableTo(typeof(IEnumerable<T>)) ? (IEnumerable<T>)field.GetValue(null)! : []
        select found;
}
