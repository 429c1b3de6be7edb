namespace Engine;

/// <summary>The player's ears: on the camera, as a rule. Sources with a place of their own are heard from here.</summary>
public sealed class Listener : Component
{
    static readonly List<Listener> all = [];

    /// <summary>The one that was enabled last.</summary>
    internal static Listener? Current => all.Count > 0 ? all[^1] : null;

    /// <summary>Of everything that is heard, from 0 to 1.</summary>
    public static float Volume
    {
        get => Speaker.Mixer.Volume;
        set => Speaker.Mixer.Volume = AudioSource.Within(value, 0, 1);
    }

    protected internal override void WhenEnabled() => all.Add(this);

    protected internal override void WhenDisabled() => all.Remove(this);
}
