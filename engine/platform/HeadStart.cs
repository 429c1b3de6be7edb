using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Has another core compile what the game is about to run, ahead of its need for it.</summary>
public static class HeadStart
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    static readonly HashSet<Type> taken = [];
    static readonly string list = Path.Combine(Folders.Data, "head-start"), seal = list + ".seal";

    /// <summary>
    /// The first thing to do: what the last game ran. Without a list from it, or with that of another build, it only makes one.
    /// </summary>
    public static void Take()
    {
        try
        {
            // The runtime believes every word of the list, and ends the process over a wrong one.
            if (File.Exists(list) && !IsSealed) File.Delete(list);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info($"The game starts without a head start ({e.Message}).");
            return;
        }
        ProfileOptimization.SetProfileRoot(Folders.Data);
        ProfileOptimization.StartProfile(Path.GetFileName(list));
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Keep();
    }

    static bool IsSealed => File.Exists(seal) && File.ReadAllText(seal) == SealOf(File.ReadAllBytes(list));

    static void Keep()
    {
        // Starting none ends the one that runs, and writes it.
        ProfileOptimization.StartProfile(null);
        try { File.WriteAllText(seal, SealOf(File.ReadAllBytes(list))); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    // Against damage, not against people. The library's own sums take longer to load than the list.
    static string SealOf(byte[] bytes)
    {
        var sum = 14695981039346656037UL;
        foreach (var one in bytes) sum = (sum ^ one) * 1099511628211UL;
        return $"{sum:x}";
    }

    /// <summary>All that the classes of a scene can do. A fight calls hundreds of methods for the first time in its first frame.</summary>
    internal static void TakeForScene()
    {
        var coming = new List<Type>();
        foreach (var component in Scenes.FindAll<Component>(inactiveToo: true))
            for (var type = component.GetType(); type != typeof(Component) && taken.Add(type); type = type.BaseType!) coming.Add(type);
        if (coming.Count > 0) new Thread(() => coming.ForEach(Compile)) { Name = "Head start", IsBackground = true }.Start();
    }

    static void Compile(Type type)
    {
        if (type.ContainsGenericParameters) return;
        foreach (var method in type.GetMethods(Own))
            if (!method.IsAbstract && !method.IsGenericMethod) RuntimeHelpers.PrepareMethod(method.MethodHandle);
        // Routines and the small functions within methods.
        foreach (var part in type.GetNestedTypes(BindingFlags.NonPublic))
            if (part.IsDefined(typeof(CompilerGeneratedAttribute))) Compile(part);
    }
}
