using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>The tree that the tests were built from.</summary>
public static class Project
{
    public static string Folder(string name = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(Here())!, "../..", name));

    static string Here([CallerFilePath] string file = "") => file;
}
