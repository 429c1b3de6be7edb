using Engine;

namespace Wyrmbinder;

/// <summary>Chance among the variants of a sound: any but the one that was heard last, if there is another.</summary>
struct Draw()
{
    int count, latest, last = -1;

    /// <param name="play">The number of the play in which the next variant was heard last; 0 if it never was.</param>
    public void Add(int play)
    {
        if (play > latest) (last, latest) = (count, play);
        count++;
    }

    public readonly int Pick()
    {
        if (last < 0 || count == 1) return Chance.Range(0, count);
        var other = Chance.Range(0, count - 1);
        return other < last ? other : other + 1;
    }
}
