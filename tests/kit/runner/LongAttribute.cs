namespace Tests;

/// <summary>A test that takes many seconds. It gets a process of its own, and an early start, the longest first of all.</summary>
/// <param name="minutes">About how many.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LongAttribute(int minutes = 1) : Attribute
{
    public int Minutes => minutes;
}
