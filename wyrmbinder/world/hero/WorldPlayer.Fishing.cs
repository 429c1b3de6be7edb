/*
 * Adds the six fishing poses to the hero's state machine and prepares the rod and line that they
 * show. Entering a pose swaps his arms for the rod and fades both animators; each frame then
 * updates the line and, once the fade has had its time, holds the pose; leaving hides the rod.
 * Where a template is missing the rod fields stay null, and the poses run without them.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// How he holds the rod. The fishing game leads him from pose to pose.
public sealed partial class WorldPlayer
{
    const float SecondsToSettle = 1.5f, SecondsToReward = 2;

    // Where there is no fish, he has no rod.
    SceneObject? m_pFishingRod;
    Animator? m_pFishingRodAnimator;
    FishRope? m_pFishingRope;

    /// <summary>The template of the rod, the hand that holds it, and how it lies in the hand.</summary>
    public SceneObject? FishingRod, FishingRodParent, FishingRodPos;

    /// <summary>
    /// Rests on the order of States: a state added after FISHING_IDLE counts as fishing, and Stop
    /// then leaves it alone.
    /// </summary>
    bool IsFishing => State >= States.FISHING_IDLE;

    void AddFishingStates()
    {
        Add(States.FISHING_IDLE, "idle", 0.2f);
        Add(States.FISHING_HURRY, "hurry", 0.2f);
        Add(States.FISHING_RIGHT, "right", 0.1f);
        Add(States.FISHING_LEFT, "left", 0.1f);
        Add(States.FISHING_RETRIEVE, "retrieve", 0.1f);
        Add(States.FISHING_REWARD, "reward", 0.1f);

        void Add(States state, string pose, float fade)
        {
            // Hero and rod move in step by name: "idle" gives "Pla_fishing_idle" and
            // "Rod_fishing_idle".
            StateId heroAnim = "Pla_fishing_" + pose, rodAnim = "Rod_fishing_" + pose;
            fsm.AddState(state, (_, time) =>
            {
                ShowArms(false);
                m_pFishingRod?.SetActive(true);
                m_pAnimator.Speed = 1;
                m_pAnimator.CrossFadeFor(heroAnim, fade);
                m_pFishingRodAnimator?.CrossFadeFor(rodAnim, fade);
                // The sword cheer uses this field too. Each state that reads it sets it on entry,
                // so it holds the start of the current one.
                startRaise = time;
            }, (_, time) =>
            {
                UpdateRope();
                if (state == States.FISHING_REWARD && time - startRaise >= SecondsToReward)
                    WorldGame.Instance.CurrentFishingSpot?.SetRewardCam();
                if (time - startRaise < SecondsToSettle) return;
                m_pAnimator.Play(heroAnim);
                // Leaving only hides the rod. Sword and shield come back through TakeArms, when
                // standing, running or cheering begins.
                m_pFishingRodAnimator?.Play(rodAnim);
            }, (_, _) => m_pFishingRod?.SetActive(false));
        }
    }

    void SetUpFishingRod()
    {
        if (FishingRod == null || FishingRodParent == null || FishingRodPos == null) return;
        m_pFishingRod = FishingRod.Copy(default, Quaternion.Identity, under: FishingRodParent);
        m_pFishingRod.Name = "fish_rod";
        m_pFishingRod.SetLayerBelow(Owner.Layer);
        // With the first two children at zero, the place copied from FishingRodPos alone decides
        // how the rod lies in the hand.
        foreach (var part in m_pFishingRod.Children.Take(2)) (part.LocalPosition, part.LocalRotation) = (default, Quaternion.Identity);
        (m_pFishingRod.LocalPosition, m_pFishingRod.LocalRotation) = (FishingRodPos.LocalPosition, FishingRodPos.LocalRotation);
        (m_pFishingRodAnimator, m_pFishingRope) = (m_pFishingRod.GetBelow<Animator>(), m_pFishingRod.GetBelow<FishRope>());
        // Hidden only after the lookups above, which do not ask for inactive objects.
        m_pFishingRod.SetActive(false);
    }

    // The hub knows his hand only when all have come into the world.
    void HoldWhatHeCatches()
    {
        var fish = GameUtils.FindChildRecursive(Owner, "FishPosHolder").Needed();
        // Kept across the change of parent, so the holder has the same offset from the hand as it
        // had from its old parent.
        var (position, rotation) = (fish.LocalPosition, fish.LocalRotation);
        fish.SetParent(WorldGame.Instance.JoryRightHand.Needed());
        (fish.LocalPosition, fish.LocalRotation) = (position, rotation);
    }

    void UpdateRope()
    {
        if (m_pFishingRope == null) return;
        // Asked anew each frame, as the spot may change; without a spot the line has no end.
        m_pFishingRope.End = WorldGame.Instance.CurrentFishingSpot?.GetFishingBobber().Owner.Child("BobberTip");
        m_pFishingRope.Line.Enabled = State != States.FISHING_REWARD;
        m_pFishingRope.IsSlack = State == States.FISHING_IDLE;
    }
}
