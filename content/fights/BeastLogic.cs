using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MoveData;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>How every beast takes a blow or wards it off. Their animations have the same names, each with its owner's before it.</summary>
static class BeastLogic
{
    /// <param name="guardMin">How many seconds it keeps its guard up at least, and <paramref name="guardMax"/> at most.</param>
    public static BeastFightLogic Create(string who, float guardMin = 0.6f, float guardMax = 0.9f) => new()
    {
        gameplayType = GameplayTypes.Fight,
        hitGoToLeftData = Hit($"{who}_hit_left", HitDirections.CenterLeft),
        hitGoToRightData = Hit($"{who}_hit_right", HitDirections.CenterRight),
        blockMoveData = new DefenseMoveData($"{who}_block", MoveTypes.Block)
        {
            startAnimName = $"{who}_block_start", loopAnimName = $"{who}_block_loop", endAnimName = $"{who}_block_end", minLoopDuration = guardMin, maxLoopDuration = guardMax,
        },
    };

    static HitData Hit(string name, HitDirections side) => new(name) { startAnimName = name, returnAnimName = name + "_return", hitDirection = side };
}
