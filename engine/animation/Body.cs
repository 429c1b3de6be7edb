/*
 * Turns an animator's poses into the bone matrices that a ModelView draws, and moves the objects
 * that follow bones. Find picks the view and hands its model's skeleton to Use, which sizes the
 * per-bone and per-leg arrays; Show relies on them, so Find has to succeed first. Show lets Bend
 * and the footing alter the pose, then works out each bone's matrix and moves the followers last.
 */
using System.Numerics;

namespace Engine;

/// <summary>What an animator moves: the first model on its object or below it, and the objects that follow its bones.</summary>
sealed class Body(Animator animator)
{
    readonly List<OnBone> followers = [];
    ModelView? view;
    ModelName? model;
    bool[] isOverlaid = [];
    Tread[] feet = [];
    Footing? footing;

    public Skeleton? Skeleton { get; private set; }

    /// <summary>The object that the model is on.</summary>
    public SceneObject Place => view?.Owner ?? animator.Owner;

    /// <summary>Looks for the model if there is none yet or another one now. False if there is nothing to move.</summary>
    public bool Find()
    {
        if (!view.IsAlive()) view = animator.Owner.GetBelow<ModelView>(inactiveToo: true);
        if (view == null) return false;
        if (view.Model == model && view.Pose != null) return true;
        model = view.Model;
        // A model without a skeleton leaves Skeleton null, and Find then returns false.
        Use(model == null ? null : Models.Get(model)?.Skeleton);
        return Skeleton != null;
    }

    public void Use(Skeleton? skeleton)
    {
        Skeleton = skeleton;
        if (skeleton == null || view == null) return;
        var bones = skeleton.Bones;
        view.Pose = new Matrix4x4[bones.Length];
        isOverlaid = new bool[bones.Length];
        feet = new Tread[skeleton.Legs.Length];
        // Footing is built for one skeleton, so Show makes a new one when it is next needed.
        footing = null;
        // A bone takes its parent's flag, so parents must come before their children in Bones. An
        // empty OverlayBones overlays the whole figure.
        for (var i = 0; i < bones.Length; i++)
            isOverlaid[i] = animator.OverlayBones.Length == 0 || animator.OverlayBones.Contains(bones[i].Name)
                || (bones[i].Parent >= 0 && isOverlaid[bones[i].Parent]);
        foreach (var follower in followers) Find(follower);
    }

    /// <param name="seconds">Since he was shown before.</param>
    public void Show(Pose pose, Pose? over, float weight, Pose? breath, float seconds)
    {
        // A footing that is still busy goes on after KeepsFooting is switched off.
        var holds = (animator.KeepsFooting || footing?.IsBusy == true) && feet.Length > 0;
        if (holds || animator.Pushed != default || animator.LeansBack != 0)
        {
            pose = Bend(pose, over, weight);
            // Bend has mixed the overlay in already; a second mix at weight 0.5 would make it
            // 0.75.
            over = null;
        }
        if (holds) (footing ??= new(Skeleton!)).Hold(pose, Place, seconds, !animator.KeepsFooting || pose.IsFree);
        var (bones, turns, heads, matrices) = (Skeleton!.Bones, Skeleton.PosedTurns, Skeleton.PosedHeads, view!.Pose!);
        for (var i = 0; i < bones.Length; i++)
        {
            var turn = pose.Turns[i];
            if (over != null && isOverlaid[i]) turn = Quaternion.Lerp(turn, over.Turns[i], weight);
            if (breath != null) turn = breath.Turns[i] * turn;
            // Must come before the matrix, which reads this bone's posed turn and head.
            Skeleton.Turn(i, turn, pose.Shift);
            matrices[i] = Matrix4x4.CreateFromQuaternion(turns[i]);
            // Puts the bone's resting head exactly on its posed head, since the rotation alone
            // turns about the model's origin.
            matrices[i].Translation = heads[i] - Vector3.Transform(bones[i].Head, turns[i]);
        }
        foreach (var follower in followers) follower.Follow(Place, heads, turns);
    }

    /// <summary>All that others do to his pose. Whatever his trunk does, his feet stay where they are.</summary>
    Pose Bend(Pose pose, Pose? over, float weight)
    {
        var (bent, legs, spine, isPushed) = (Skeleton!.SpareNext, Skeleton.Legs, Skeleton.Spine, animator.Pushed != default);
        if (isPushed || animator.LeansBack != 0) Skeleton.Turn(pose.Turns, pose.Shift);
        // Taken from the pose before overlay, lean and push, so that Stay can bring the feet back
        // there.
        for (var i = 0; isPushed && i < legs.Length; i++) feet[i] = legs[i].Tread(Skeleton, 0);
        bent.CopyFrom(pose);
        for (var i = 0; over != null && i < isOverlaid.Length; i++)
            if (isOverlaid[i]) bent.Turns[i] = Quaternion.Lerp(bent.Turns[i], over.Turns[i], weight);
        if (animator.LeansBack != 0 && spine > 0)
        {
            // Wrapping the lean in the parent's turn and its inverse keeps it about the model's X
            // axis, however the hips are turned.
            var hips = Skeleton.PosedTurns[Skeleton.Bones[spine].Parent];
            bent.Turns[spine] = Quaternion.Inverse(hips) * Angles.About(Vector3.UnitX, -animator.LeansBack) * hips * bent.Turns[spine];
        }
        if (!isPushed) return bent;
        bent.Shift += animator.Pushed;
        // Overlay, lean and push have changed the pose, so it is worked out anew before the legs
        // are set.
        Skeleton.Turn(bent.Turns, bent.Shift);
        for (var i = 0; i < legs.Length; i++) legs[i].Stay(Skeleton, bent.Turns, feet[i]);
        return bent;
    }

    public void Join(OnBone follower)
    {
        followers.Add(follower);
        // Without a skeleton the bone is looked up later, by Use.
        if (Skeleton != null) Find(follower);
    }

    public void Leave(OnBone follower) => followers.Remove(follower);

    void Find(OnBone follower)
    {
        follower.Index = Skeleton!.IndexOf(follower.Bone);
        if (follower.Index < 0)
            Log.Warn($"{follower.Owner.Name} can't follow the bone \"{follower.Bone}\": {Place.Name} has none of that name.");
    }
}
