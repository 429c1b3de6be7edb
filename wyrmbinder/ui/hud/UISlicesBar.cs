using Engine;

namespace Wyrmbinder;

/// <summary>
/// A red dot for each part of the battle that is still to be won, the current one included. A battle of one part shows none.
/// </summary>
public sealed class UISlicesBar : Component
{
    const int MostDots = 3;

    /// <summary>What lies behind two and three dots, if anything does.</summary>
    public SceneObject? bg2Dots, bg3Dots;
    public SceneObject[] dotsBlack = new SceneObject[MostDots];

    BattleData? currentBattleData;
    int currentDot;

    SceneObject[] Dots => field ??= [.. Enumerable.Range(1, MostDots).Select(number => Owner.Need($"Dot{number}/Red"))];

    protected override void WhenEnabled()
    {
        if (GameplaysManager.Instance.CurrentBattleData is not { } battle) return;
        InitSlicesDots(battle.slices.Length);
        SetSlicesDots();
    }

    public void InitSlicesDots(int slices)
    {
        // Another battle may be at the same part as the last one.
        (currentBattleData, currentDot) = (GameplaysManager.Instance.CurrentBattleData, -1);
        bg2Dots?.SetActive(slices == 2);
        bg3Dots?.SetActive(slices == 3);
        for (var i = 0; i < MostDots; i++) dotsBlack[i].SetActive(i < MostDots - 1 ? slices is 2 or 3 : slices == 3);
    }

    public void SetSlicesDots()
    {
        if (currentBattleData.OrNone() is not { } battle) return;
        currentDot = battle.CurrentSliceIdx;
        // Before the first part begins, all are still to come.
        var left = battle.slices.Length - Math.Max(currentDot, 1) + 1;
        for (var i = 0; i < MostDots; i++) Dots[i].SetActive(battle.slices.Length > 1 && i < left);
    }

    public void UpdateCurrentDot()
    {
        if (currentBattleData.OrNone() is { } battle && currentDot != battle.CurrentSliceIdx) SetSlicesDots();
    }
}
