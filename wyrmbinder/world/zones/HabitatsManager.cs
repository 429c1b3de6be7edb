namespace Wyrmbinder;

/// <summary>Knows in which of its zones the player is.</summary>
public sealed class HabitatsManager : Manager<HabitatsManager>
{
    public static HabitatsManager? Instance => Get();

    public Habitat? CurrentHabitat { get; private set; }

    void OnSetCurrentHabitat(Habitat habitat)
    {
        if (habitat == CurrentHabitat) return;
        CurrentHabitat = habitat;
        if (GameAudioManager.Instance is not { } sounds) return;
        sounds.FadeInTime = habitat.fadeInMusicTime;
        sounds.PlayOpenWorldMusic();
    }
}
