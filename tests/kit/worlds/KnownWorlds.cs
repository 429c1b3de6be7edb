using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Also who tests one rule in an empty scene has the game's worlds.</summary>
static class KnownWorlds
{
    [ModuleInitializer]
    internal static void Introduce() => Content.Worlds.Introduce();
}
