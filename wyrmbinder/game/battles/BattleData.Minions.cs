/*
 * Gives a battle up to two helpers, one on each side of the beast. The slots minionLeft and
 * minionRight belong to the battle and carry the Character, while the visible body comes from the
 * MinionPool and is hung below the slot. The spawner first says what is possible, then sets
 * MinionsCount; OnInitBattle fetches the bodies, and OnMinionCall decides who comes. From then on
 * KeepMinionsInPlace runs in each frame, holds them during the fight and ends an escape, until
 * SendMinionsAway clears them for a rematch.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The helpers at the beast's sides. Their places are fixed, their bodies are borrowed for the battle.
public sealed partial class BattleData
{
    public MinionPool.MinionType minionType;
    public SceneObject? minionLeft, minionRight;
    public SceneObject? minionLeftPos, minionRightPos;

    bool forceLeftMinion, forceRightMinion;
    /// <summary>
    /// Set by OnMinionEscape and used up by KeepMinionsInPlace through IsDue, which sets it back to
    /// -1.
    /// </summary>
    float deactivateMinionsTime = -1;

    /// <summary>
    /// The number drawn for this battle. It does not sink when a minion dies; HasMinionsOut and
    /// MoveDelayCoeff look at the slots for that.
    /// </summary>
    public int MinionsCount { get; private set; }

    /// <summary>The swipe that would finish a minion now.</summary>
    public PlayerFightLogic.PlayerAttackTypes CurrentQteRequest { get; set; }

    public bool IsMinionFight() => HasMinionSpot || minionType != MinionPool.MinionType.None;
    public bool IsMinionFightWithNoMinions() => IsMinionFight() && MinionsCount == 0;

    public bool HasMinionsOut => IsOut(minionLeft) || IsOut(minionRight);

    /// <summary>A beast whose helpers are gone makes up for them.</summary>
    public float MoveDelayCoeff =>
        MinionsCount > 0 && HasMinionSpot && !IsFighting(minionLeft) && !IsFighting(minionRight) ? Chance.Range(0.5f, 0.7f) : 1;

    bool HasMinionSpot => minionLeftPos != null || minionRightPos != null;

    static bool IsOut(SceneObject? minion) => minion is { IsActive: true };
    /// <summary>
    /// A dead minion can still be out, but no longer fights.
    /// </summary>
    static bool IsFighting(SceneObject? minion) => IsOut(minion) && !minion!.Need<Character>().IsDead;

    /// <summary>The spawner knows how many there can be. What this battle will never need goes.</summary>
    public void InitBasedOnMonsterSpawner(int maxMinions, bool forceLeft, bool forceRight, bool relativize, bool destroyStuff)
    {
        (forceLeftMinion, forceRightMinion) = (forceLeft, forceRight);
        relativizePositions = relativize;
        // A shared battle keeps everything, because the next spawner that borrows it may need what
        // this one does not.
        if (!destroyStuff) return;

        if (optimizeCutscenes && IsMinionFight())
        {
            // With maxMinions 2 and relativize true only firstCutscene is kept. If the draw then
            // gives 0 minions, Beginning finds noMinionsCutscene gone and falls back to
            // firstCutscene.
            var kept = Beginning(isAlone: maxMinions <= 0, relativize);
            foreach (var beginning in new[] { firstCutscene, noMinionsCutscene, instantFirstCutscene, instantNoMinionsCutscene })
                if (beginning != kept) beginning.OrNone()?.Owner.Destroy();
        }
        if (maxMinions != 0) return;
        minionLeft.OrNone()?.DestroyNow();
        minionRight.OrNone()?.DestroyNow();
    }

    /// <summary>The side from which a single minion comes.</summary>
    public void ForceLeftMinion() => forceLeftMinion = true;
    public void ForceRightMinion() => forceRightMinion = true;

    void SetMinionsCount(int count) => MinionsCount = count;

    void BringMinionBodies()
    {
        // An escape still pending from an earlier fight would otherwise switch off the new
        // minions.
        deactivateMinionsTime = -1;
        // Both slots must be there, or neither gets a body.
        if (!minionLeft.IsAlive() || !minionRight.IsAlive() || MinionPool.IfAny is not { } pool) return;
        var (left, right) = pool.Pair(minionType);
        Dress(minionLeft, left);
        Dress(minionRight, right);
    }

    static void Dress(SceneObject slot, SceneObject? body)
    {
        if (!body.IsAlive()) return;
        body.SetActive(true);
        body.SetParent(slot, keepWorldPlace: false);
        (body.LocalPosition, body.LocalRotation) = (default, Quaternion.Identity);
        // The slot's Character has to work on the body it wears now, which may differ from the one
        // before.
        slot.Need<Character>().rootTr = body;
    }

    void OnMinionCall()
    {
        // A forced left wins over a forced right, and without either a draw decides. With a count
        // of 1 and only forceRightMinion this is false, so the right one comes alone.
        var comesLeft = MinionsCount switch
        {
            0 => false,
            1 => forceLeftMinion || (!forceRightMinion && Chance.Range(0, 2) == 0),
            _ => true,
        };
        Call(minionLeft, minionLeftPos, Need<MinionFightDirector>().minionLeftEntrance, comesLeft);
        Call(minionRight, minionRightPos, Need<MinionFightDirector>().minionRightEntrance,
            MinionsCount > 1 || (MinionsCount == 1 && !comesLeft));
    }

    static void Call(SceneObject? minion, SceneObject? place, SpecialMoveData? entrance, bool comes)
    {
        if (!minion.IsAlive()) return;
        minion.SetActive(comes);
        // Whoever does not come is switched off by now and needs neither place nor entrance.
        if (!minion.IsActive) return;
        var character = minion.Need<Character>();
        if (place != null) (minion.Position, minion.Rotation) = (place.Position, place.Rotation);
        // A slot serves again after its minion has died. Left dead, it would not count as
        // fighting, and Flee would pass it by.
        character.IsDead = false;
        character.Perform(entrance);
    }

    void OnMinionEscape()
    {
        // The offset runs along the place's own Right. With Right along x and Forward along z, the
        // left one ends 7 to that side and 1.5 behind its place, the right one at -7.
        Flee(minionLeft, minionLeftPos, 7);
        Flee(minionRight, minionRightPos, -7);
        deactivateMinionsTime = TimeManager.time + 1.5f;
    }

    void Flee(SceneObject? minion, SceneObject? place, float aside)
    {
        if (!minion.IsAlive() || !IsFighting(minion) || place == null) return;
        minion.Need<Character>().Perform(Need<MinionFightDirector>().escapeMove);
        minion.Need<CharacterScriptedMovement>()
            .OnSetScriptedMovement(place.Position + place.Right * aside - place.Forward * 1.5f, place.Rotation,
            CameraManager.EasingTypes.EaseInQuad, 1, rotateAtBeginning: false, rotateAtTime: 0.7f, idleAtFinish: true, idleAtTime: 0.88f);
    }

    void KeepMinionsInPlace()
    {
        // Held only during the fight itself, since this would pull a fleeing minion back to its
        // place in each frame.
        if (GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight)
        {
            Hold(minionLeft, minionLeftPos);
            Hold(minionRight, minionRightPos);
        }
        if (!deactivateMinionsTime.IsDue()) return;
        // Only the living are switched off here; the dead stay until SendMinionsAway.
        foreach (var minion in new[] { minionRight, minionLeft })
            if (IsFighting(minion)) minion!.SetActive(false);
    }

    static void Hold(SceneObject? minion, SceneObject? place)
    {
        if (IsOut(minion) && place != null) (minion!.Position, minion.Rotation) = (place.Position, place.Rotation);
    }

    void SendMinionsAway()
    {
        foreach (var minion in new[] { minionLeft, minionRight })
        {
            if (minion.OrNone() is not { IsActive: true } fighter) continue;
            fighter.Send(Messages.OnRevive, true, required: true);
            fighter.SetActive(false);
        }
    }
}
