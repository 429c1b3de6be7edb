namespace Tests;

/// <summary>A test that takes many seconds. It gets a process of its own, and an early start.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LongAttribute : Attribute;
