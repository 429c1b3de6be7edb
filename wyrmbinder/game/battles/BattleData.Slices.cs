/*
 * Leads a battle through its slices. OnChangeSlice opens the next one and gives the beast its
 * health and stun energy, OnCheckHealthChange may turn it into its second gameplay after a blow,
 * and OnSliceEnd closes it with a cut-scene or, after the last, with the victory. Two counters
 * carry the state: currentSliceIdx counts the slices begun, and changeCondIdx the changes within
 * the current one. Both are set to 0 by OnInitBattle and OnRestart.
 */
using Engine;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// A battle's way from one part to the next.
public sealed partial class BattleData
{
    int currentSliceIdx, changeCondIdx;

    /// <summary>How many slices have begun.</summary>
    public int CurrentSliceIdx => currentSliceIdx;
    /// <summary>
    /// The counter is one ahead of the array: after the first OnChangeSlice it is 1 and this is
    /// slices[0]. Before that there is no current slice.
    /// </summary>
    public SliceData? CurrentSliceData => currentSliceIdx > 0 && currentSliceIdx <= slices.Length ? slices[currentSliceIdx - 1] : null;
    SliceData Slice => CurrentSliceData.Needed();
    /// <summary>How often the current slice has turned into its second gameplay.</summary>
    public int ChangeCondIdx => changeCondIdx;

    // A beast that always fights alone is as strong as its slice says.
    float HealthFactor => MinionsCount == 0 && (minionLeftPos == null || minionRightPos == null) ? 1 : Difficulty switch
    {
        SpawnDifficulty.easy => 0.75f,
        SpawnDifficulty.hard => 1.56f,
        SpawnDifficulty.nightmare => 2.6f,
        SpawnDifficulty.hell => 2.8f,
        _ => 1,
    } * MinionsCount switch { 0 => 0.7f, 1 => 0.85f, _ => 1 };

    void OnChangeSlice()
    {
        if (currentSliceIdx >= slices.Length) return;
        var slice = slices[currentSliceIdx++];
        // The thresholds belong to the slice, so a new one starts at its first pair.
        changeCondIdx = 0;
        if (slice.shuffleMoveSequences) GameUtils.Shuffle(slice.MoveSequences);
        Beast.Send(Messages.OnSliceChanged, required: true);
        Hero.Send(Messages.OnSliceChanged, required: true);

        // The cast below cuts off the fraction: 1000 on easy with one minion is 1000 * 0.75 * 0.85
        // = 637.5, and the beast gets 637.
        var health = slice.beastMaxHealth * HealthFactor;
        Log.Info($"BEAST HEALTH {health}");
        Beast.Send(Messages.OnResetHealth, (int)health, required: true);
        Beast.Send(Messages.OnResetStunEnergy, slice.beastMaxStun, required: true);
    }

    void OnShuffleMoveSequence() => GameUtils.Shuffle(Slice.MoveSequences);

    void OnForceSliceMoveSequence(MoveSequence[] sequences)
    {
        Slice.MoveSequences = sequences;
        Beast.Send(Messages.TutorialForcedSequence, required: true);
    }

    /// <summary>Looks after each blow whether the fight turns into something else. True if it does.</summary>
    public bool OnCheckHealthChange(float newHealth, float maxHealth)
    {
        Get<MinionFightDirector>()?.OnCheckHealthChange(newHealth, maxHealth);
        if (CurrentSliceData is not { secondGameplay: not GameplayTypes.None } slice || changeCondIdx >= slice.changeConditionMin.Length)
            return false;
        // A percentage of maxHealth, drawn anew after each blow. A draw of 50 with maxHealth 800
        // turns the fight at 400 or less; on a stunned beast it becomes 37, hence 296. Below 0
        // nothing changes.
        var threshold = slice.changeCondition switch
        {
            GameplayChangeConditions.BeastHealthUnderPercAndAttack => 25,
            GameplayChangeConditions.BeastHealthUnderPerc =>
                Chance.Range(slice.changeConditionMin[changeCondIdx], slice.changeConditionMax[changeCondIdx])
                    - (Beast.Need<Character>().IsStunned ? 13 : 0),
            _ => -1,
        };
        if (threshold < 0 || newHealth > threshold * maxHealth * 0.01f) return false;
        OnForceChangeGameplay();
        return true;
    }

    void OnForceChangeGameplay()
    {
        if (changeCondIdx >= Slice.changeConditionMin.Length) return;
        // Counted before the cut-scene plays, so that the next check uses the next pair. Two pairs
        // allow two changes.
        changeCondIdx++;
        Play(Slice.changeCutscene);
    }

    void OnSliceEnd()
    {
        if (CurrentSliceData is not { endSliceCutscene: { } end }) return;
        Play(end);
        // Earlier slices end here, and the next begins only with OnChangeSlice. After the last the
        // beast is marked dead before the success is announced.
        if (currentSliceIdx < slices.Length) return;
        Beast.Need<Character>().IsDead = true;
        SetProjectilesCollider(false);
        foreach (var thing in reactivateAtEnd) thing.SetActive(true);
        Rules.Send(Messages.OnBattleSuccess, required: true);
    }
}
