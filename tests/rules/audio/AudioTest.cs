using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A small world with a sound player that knows a few plain sounds.</summary>
public abstract class AudioTest : SoundTest
{
    protected readonly GameAudioManager Player;
    protected readonly List<string> Warnings = [];

    /// <summary>Sounds of a second, and music of ten.</summary>
    protected static readonly SoundName Click = Make("click", Sine(480, 0.5f, 1)), Swish0 = Make("swish0", Sine(480, 0.5f, 1)), Wind = Make("ambient_wind", Sine(240, 0.5f, 1)),
        Walking = Make("walking", Sine(120, 0.5f, 10)), Fighting = Make("fighting", Sine(150, 0.5f, 10)), Resting = Make("resting", Sine(180, 0.5f, 10));

    protected AudioTest()
    {
        Log.Written += Note;
        Player = new() { AUDIO_SOURCES = 3, GenericAudioClips = [Click, Swish0, Wind], SceneAudioClips = [Walking, Fighting, Resting] };
        Scenes.Add(new SceneObject("Sounds") { Player });
    }

    protected override void End() => Log.Written -= Note;

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Warning) Warnings.Add(text);
    }

    /// <summary>The pool in its order; the last one plays the music.</summary>
    protected AudioSource[] Sources => [.. Player.Owner.Components.OfType<AudioSource>()];
    protected AudioSource Music => Sources[^1];

    protected string[] Playing => [.. Sources[..^1].Where(s => s.IsPlaying).Select(s => s.Clip!.Name)];
}
