using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>Between two rounds of a duel the music leads up to its own next round, and is there when the fight goes on.</summary>
public sealed class RisingMusic : Component
{
    /// <summary>From one round to the next.</summary>
    public required float Seconds;

    public static SceneObject Until(float seconds) => new("music") { new RisingMusic { Seconds = seconds } };

    public void OnRoundEnds()
    {
        var player = GameAudioManager.Instance;
        var music = player.GetLastMusic();
        if (player.GetSoundClip(music) is Tune { Rounds.Length: > 0 } tune) player.PlayMusic(music, 1, tune.NextRound(player.CurrentMusicOffset()) - Seconds);
    }
}
