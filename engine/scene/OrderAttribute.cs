namespace Engine;

/// <summary>
/// When a component's turn comes among others, in creation and in every frame: lower numbers first, 0 for most.
/// Cameras go last, so that they see where everything went.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int number) : Attribute
{
    public int Number { get; } = number;
}
