using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Something that happens at a moment of the story: in a scene, with a line, or when a quest is done. Every word of
/// <see cref="CutsceneScript"/> is one too.
/// </summary>
public sealed class Direction(Action run, Func<string?>? problem = null)
{
    /// <summary>It is one that the cut-scene player knows itself.</summary>
    internal CutsceneData? Entry { get; private init; }
    /// <summary>It is a talk, for which a scene's clock stops.</summary>
    internal Talk? Talk { get; private init; }

    public static implicit operator Direction(CutsceneData entry) => new(() => CutscenesManager.IfAny?.Do(entry), () => Deaf(entry)) { Entry = entry };
    public static implicit operator Direction(Talk talk) => new(() => DialogsManager.IfAny?.ShowDialog(talk.First, null)) { Talk = talk };

    internal Action Run => run;

    /// <summary>Why it would do nothing, once the scene stands.</summary>
    internal string? Problem() => problem?.Invoke();

    static string? Deaf(CutsceneData entry) => entry is { msgToObjectGO: { } hearer, msgToObjectFunction: var message } && !hearer.Hears(message)
        ? $"{hearer.Name} does not hear \"{message}\"" : null;
}
