namespace Engine;

/// <summary>
/// A number that is drawn anew each time, between two: written as <c>(1, 2)</c>, or as one number that is always the same.
/// </summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float always) => new(always, always);
    public static implicit operator Between((float Least, float Most) range) => new(range.Least, range.Most);
}
