namespace Engine;

/// <summary>Moves everything that is animated, once a frame after the frame steps and the routines.</summary>
static class Animation
{
    static readonly Turn players = new();
    static float seconds;

    public static void Advance(float seconds)
    {
        Animation.seconds = seconds;
        players.Run(static c => ((IAnimated)c).Advance(Animation.seconds));
    }

    public static void Join(Component player) => players.Add(player);
    public static void Leave(Component player) => players.Remove(player);
    public static void Reset() => players.Clear();
}

interface IAnimated
{
    void Advance(float seconds);
}
