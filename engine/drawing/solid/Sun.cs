namespace Engine;

/// <summary>The one light that casts shadows. It shines along its object's forward axis; the one switched on last counts.</summary>
public sealed class Sun : Light
{
    static readonly List<Sun> all = [];

    internal static Sun? Current => all.Count > 0 ? all[^1] : null;

    public Sun() => (Colour, Strength) = (0xFFE8C8, 2.4f);

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
