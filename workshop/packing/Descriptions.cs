using System.Reflection;
using System.Runtime.Loader;

namespace Workshop;

/// <summary>Finds what an assembly describes: all that its public static fields hold.</summary>
static class Descriptions
{
    public static Assembly Load(string path)
    {
        var resolver = new AssemblyDependencyResolver(path);
        AssemblyLoadContext.Default.Resolving += (context, name) =>
            resolver.ResolveAssemblyToPath(name) is { } found ? context.LoadFromAssemblyPath(found) : null;
        return AssemblyLoadContext.Default.LoadFromAssemblyPath(path);
    }

    public static IEnumerable<T> Find<T>(Assembly assembly) where T : class =>
        from type in assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        from found in field.FieldType.IsAssignableTo(typeof(T)) ? [(T)field.GetValue(null)!]
            : field.FieldType.IsAssignableTo(typeof(IEnumerable<T>)) ? (IEnumerable<T>)field.GetValue(null)! : []
        select found;
}
