using System.IO.Enumeration;
using System.Reflection;

namespace Tests;

/// <summary>Tests that share a process: those of a folder, a class of those that play a world, or one that is <see cref="LongAttribute"/>.</summary>
sealed record Batch(string Name, string[] Filters, TimeSpan Patience)
{
    static readonly string[] worlds = ["frisel", "kelmar", "skae", "play"];

    static readonly Test[] all =
    [
        .. from type in typeof(Batch).Assembly.GetTypes()
           where !type.IsAbstract && type.GetMethods().Any(IsTest)
           let folder = FolderOf(type)
           from method in type.GetMethods()
           where IsTest(method)
           select new Test(folder, type, method.Name, method.GetCustomAttribute<LongAttribute>()?.Minutes ?? 0),
    ];

    /// <summary>The tests of some folders, classes or methods, or all. The long ones come first, so that nobody ends alone.</summary>
    public static IEnumerable<Batch> For(string[] wanted) =>
        from test in all
        where wanted.Length == 0 || wanted.Any(test.IsMeantBy)
        orderby test.Minutes descending, test.PlaysAWorld descending
        group test by test.Home into tests
        select new Batch(tests.Key.Name, [.. tests.SelectMany(static test => (string[])["-method", $"{test.Class.FullName}.{test.Method}"])], tests.Key.Patience);

    /// <summary>What nothing is called that somebody asks for.</summary>
    public static string[] Unknown(string[] wanted) => Array.FindAll(wanted, static one => !Array.Exists(all, test => test.IsMeantBy(one)));

    /// <param name="Minutes">None, if it isn't long.</param>
    sealed record Test(string Folder, Type Class, string Method, int Minutes)
    {
        string Name => $"{Class.Name}.{Method}";
        public bool PlaysAWorld => Array.Exists(worlds, world => IsIn(Folder, world));

        /// <summary>The batch that it belongs to.</summary>
        public (string Name, TimeSpan Patience) Home =>
            Minutes > 0 ? (Name, TimeSpan.FromMinutes(20)) : (PlaysAWorld ? Class.Name : Folder, TimeSpan.FromMinutes(10));

        public bool IsMeantBy(string wanted) =>
            IsIn(Folder, wanted.TrimEnd('/')) || wanted == Class.Name || FileSystemName.MatchesSimpleExpression(wanted, Name);
    }

    static bool IsTest(MethodInfo method) => method.IsDefined(typeof(FactAttribute));

    /// <summary>That of its own tests. One that only has those of its base is found by its name.</summary>
    static string FolderOf(Type type)
    {
        var own = type.GetMethods().Where(method => method.DeclaringType == type).Select(static method => method.GetCustomAttribute<FactAttribute>()?.SourceFilePath)
            .FirstOrDefault(static file => file != null);
        var file = own ?? Directory.EnumerateFiles(Project.Folder("tests"), type.Name + ".cs", SearchOption.AllDirectories).First();
        return Path.GetRelativePath(Project.Folder("tests"), Path.GetDirectoryName(file)!).Replace('\\', '/');
    }

    static bool IsIn(string folder, string other) => folder == other || folder.StartsWith(other + "/", StringComparison.Ordinal);
}
