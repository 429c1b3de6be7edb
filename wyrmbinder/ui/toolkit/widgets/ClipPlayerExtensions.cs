using Engine;

namespace Wyrmbinder;

static class ClipPlayerExtensions
{
    /// <summary>Plays a clip from its start, and shows that at once.</summary>
    public static void Replay(this ClipPlayer player, string clip)
    {
        player.Stop();
        player.Play(clip);
        player.Sample();
    }
}
