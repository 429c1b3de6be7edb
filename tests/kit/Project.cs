using System.Reflection;
using System.Runtime.CompilerServices;
using Content;

namespace Tests;

/// <summary>The tree that the tests were built from.</summary>
public static class Project
{
    /// <summary>The game's content, by its projects. What else lies beside them may be left from a world that is gone.</summary>
    public static Assembly[] OfContent { get; } = [.. Worlds.Projects.Select(Assembly.Load)];

    public static string Folder(string name = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(Here())!, "../..", name));

    static string Here([CallerFilePath] string file = "") => file;
}
