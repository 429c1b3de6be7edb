using Engine;

namespace Wyrmbinder;

/// <summary>What a zone sounds like: its music, a loop of its air, and now and then a single sound.</summary>
public sealed class HabitatAudio : Component
{
    float timer, nextTime;

    public string Music { get; set; } = "";
    /// <summary>Up to 1.</summary>
    public float MusicVolume { get; set; } = 0.5f;
    public string Ambient { get; set; } = "";
    public float AmbientVolume { get; set; } = 0.4f;

    /// <summary>One of these is heard every <see cref="Delay"/> seconds and up to <see cref="RandomAdd"/> more.</summary>
    public List<string> AmbientSounds { get; set; } = [];
    public float Delay { get; set; } = 8;
    public float RandomAdd { get; set; } = 12;

    /// <summary>With any entry, the music goes on after a battle where it was.</summary>
    public List<float> StartOffsets { get; set; } = [];

    protected override void WhenStarted() => timer = TimeManager.time;

    protected override void EachFrame()
    {
        if (AmbientSounds.Count == 0 || HabitatsManager.IfAny?.CurrentHabitat?.Audio != this) return;
        if (WorldGame.Instance.CurrentMagicChest is { MagicChestEnabled: true }) return;
        var now = TimeManager.time;
        if (now - timer <= nextTime) return;
        (timer, nextTime) = (now, Delay + Chance.Range(0, RandomAdd));
        GameAudioManager.Instance.PlaySound(AmbientSounds[Chance.Range(0, AmbientSounds.Count)], Chance.Range(0.5f, 1));
    }
}
