using System.Numerics;
using Wyrmbinder;

namespace Content;

/// <summary>Somebody before the hero who wants to fight, or has fought just now.</summary>
public static class Foe
{
    const float Near = 12;

    // Some fights begin and end with words.
    public static bool IsFaced => Attention.IsOn(Sight.Fight)
        || (Attention.IsOn(Sight.Stage) && GameplaysManager.Instance.CurrentBattleData?.mainBeastGO is { IsActive: true } foe
            && Vector3.Distance(foe.Position, GameManager.Instance.playerGO.Position) < Near);
}
