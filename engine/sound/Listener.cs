namespace Engine;

/// <summary>The player's ears: on the camera, as a rule. Sources with a place of their own are heard from here.</summary>
public sealed class Listener : Component
{
    /// <summary>The one that was enabled last.</summary>
    internal static Listener? Current { get; private set; }

    /// <summary>Of everything that is heard, from 0 to 1.</summary>
    public static float Volume
    {
        get => Speaker.Mixer.Volume;
        set => Speaker.Mixer.Volume = AudioSource.Within(value, 0, 1);
    }

    protected internal override void WhenEnabled() => Current = this;

    protected internal override void WhenDisabled()
    {
        if (Current == this) Current = null;
    }
}
