using Workshop;
using static Content.Voice;

namespace Content.Frisel;

/// <summary>A black wolf is out of breath, and growls with what is left.</summary>
public static class WolfPants
{
    public static readonly SoundEffect[] All = [Pant(1, 64), Pant(2, 71), Pant(3, 58), Pant(4, 78)];

    static SoundEffect Pant(int number, float pitch)
    {
        var throat = new Voice(pitch, 0.85f, 0.75f);
        return new("wolf_growling_panting0" + number)
        {
            Volume = 0.36f,
            Layers = [.. throat.Shout(O, A, 0.55f, 1.2f, breath: 0.5f), .. throat.Shout(A, O, 0.28f, 1.1f, breath: 1, at: 0.62f, volume: 0.5f)],
        };
    }
}
