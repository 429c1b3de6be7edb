using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Something that objects are told. It has the name of the field that declares it, and so have the methods that answer it.
/// </summary>
public sealed class Message([CallerMemberName] string name = "")
{
    public string Name { get; } = name;
}

/// <summary>A message that brings a value.</summary>
public sealed class Message<T>([CallerMemberName] string name = "")
{
    public string Name { get; } = name;
}
