using Engine;

namespace Wyrmbinder;

/// <summary>Something a fighter can do. Fighters of a kind share it; its name tells it from others.</summary>
public abstract class MoveData(string name, MoveData.MoveTypes moveType)
{
    public enum MoveTypes { Attack, Block, Evade, Taunt, Other, SpecialOne, SpecialTwo, SpecialThree }

    public string name { get; } = name;
    public MoveTypes moveType { get; init; } = moveType;

    /// <summary>Up to two sounds that begin with the move, at once or some seconds later.</summary>
    public string customSoundName { get; init; } = "";
    public float customSoundVolume { get; init; } = 1;
    public float customSoundDelay { get; init; }
    public string customSoundNameTwo { get; init; } = "";
    public float customSoundVolumeTwo { get; init; } = 1;
    public float customSoundDelayTwo { get; init; }

    internal void PlaySounds()
    {
        Play(customSoundName, customSoundVolume, customSoundDelay);
        Play(customSoundNameTwo, customSoundVolumeTwo, customSoundDelayTwo);

        static void Play(string name, float volume, float delay)
        {
            if (name == "") return;
            if (delay > 0) GameAudioManager.Instance.PlaySoundDelayed(name, volume, delay);
            else GameAudioManager.Instance.PlaySound(name, volume);
        }
    }

    /// <summary>The number by which an animator knows a state, or 0 where no state is named.</summary>
    internal static int HashOf(string state) => state == "" ? 0 : new StateId(state).Number;

    public override string ToString() => name;
}
