using System.Reflection;

namespace Tests;

/// <summary>Tests that share a process: those of a folder, a class of those that play a world, or one that is <see cref="LongAttribute"/>.</summary>
sealed record Batch(string Name, string[] Filters, TimeSpan Patience)
{
    static readonly string[] worlds = ["frisel", "kelmar", "skae", "play"];

    /// <summary>The tests of some folders, classes or methods, or all. The long ones come first, so that nobody ends alone.</summary>
    public static IEnumerable<Batch> For(string[] wanted) =>
        from type in typeof(Batch).Assembly.GetTypes()
        where !type.IsAbstract
        from method in type.GetMethods()
        let fact = method.GetCustomAttribute<FactAttribute>()
        where fact != null
        let folder = FolderOf(type)
        let name = $"{type.Name}.{method.Name}"
        where wanted.Length == 0 || wanted.Any(one => IsIn(folder, one.TrimEnd('/')) || one == type.Name || IsCalled(name, one))
        let minutes = method.GetCustomAttribute<LongAttribute>()?.Minutes ?? 0
        let isLong = minutes > 0
        let playsAWorld = worlds.Any(one => IsIn(folder, one))
        orderby minutes descending, playsAWorld descending
        group $"{type.FullName}.{method.Name}" by (Name: isLong ? name : playsAWorld ? type.Name : folder, Minutes: isLong ? 20 : 10) into tests
        select new Batch(tests.Key.Name, [.. tests.SelectMany(static test => (string[])["-method", test])], TimeSpan.FromMinutes(tests.Key.Minutes));

    /// <summary>That of its own tests. One that only has those of its base is found by its name.</summary>
    static string FolderOf(Type type)
    {
        var own = type.GetMethods().Where(method => method.DeclaringType == type).Select(static method => method.GetCustomAttribute<FactAttribute>()?.SourceFilePath)
            .FirstOrDefault(static file => file != null);
        var file = own ?? Directory.EnumerateFiles(Project.Folder("tests"), type.Name + ".cs", SearchOption.AllDirectories).First();
        return Path.GetRelativePath(Project.Folder("tests"), Path.GetDirectoryName(file)!).Replace('\\', '/');
    }

    static bool IsIn(string folder, string other) => folder == other || folder.StartsWith(other + "/", StringComparison.Ordinal);

    static bool IsCalled(string name, string pattern) => System.IO.Enumeration.FileSystemName.MatchesSimpleExpression(pattern, name);
}
