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
        for (var i = 0; i < bones.Length; i++)
            isOverlaid[i] = animator.OverlayBones.Length == 0 || animator.OverlayBones.Contains(bones[i].Name)
                || (bones[i].Parent >= 0 && isOverlaid[bones[i].Parent]);
        foreach (var follower in followers) Find(follower);
    }

    /// <param name="pushed">How far somebody pushes him off his feet.</param>
    public void Show(Pose pose, Pose? over, float weight, Pose? breath, Vector3 pushed)
    {
        if (pushed != default)
        {
            pose = Push(pose, over, weight, pushed);
            over = null;
        }
        var (bones, turns, heads, matrices) = (Skeleton!.Bones, Skeleton.PosedTurns, Skeleton.PosedHeads, view!.Pose!);
        for (var i = 0; i < bones.Length; i++)
        {
            var turn = pose.Turns[i];
            if (over != null && isOverlaid[i]) turn = Quaternion.Lerp(turn, over.Turns[i], weight);
            if (breath != null) turn = breath.Turns[i] * turn;
            Skeleton.Turn(i, turn, pose.Shift);
            matrices[i] = Matrix4x4.CreateFromQuaternion(turns[i]);
            matrices[i].Translation = heads[i] - Vector3.Transform(bones[i].Head, turns[i]);
        }
        foreach (var follower in followers) follower.Follow(Place, heads, turns);
    }

    /// <summary>Whatever his trunk does, his feet stay where they are.</summary>
    Pose Push(Pose pose, Pose? over, float weight, Vector3 by)
    {
        var (pushed, legs) = (Skeleton!.SpareNext, Skeleton.Legs);
        Skeleton.Turn(pose.Turns, pose.Shift);
        for (var i = 0; i < legs.Length; i++) feet[i] = legs[i].Tread(Skeleton, 0);
        pushed.CopyFrom(pose);
        pushed.Shift += by;
        for (var i = 0; over != null && i < isOverlaid.Length; i++)
            if (isOverlaid[i]) pushed.Turns[i] = Quaternion.Lerp(pushed.Turns[i], over.Turns[i], weight);
        Skeleton.Turn(pushed.Turns, pushed.Shift);
        for (var i = 0; i < legs.Length; i++) legs[i].Stay(Skeleton, pushed.Turns, feet[i]);
        return pushed;
    }

    public void Join(OnBone follower)
    {
        followers.Add(follower);
        if (Skeleton != null) Find(follower);
    }

    public void Leave(OnBone follower) => followers.Remove(follower);

    void Find(OnBone follower)
    {
        follower.Index = Skeleton!.IndexOf(follower.Bone);
        if (follower.Index < 0) Log.Warn($"{follower.Owner.Name} can't follow the bone \"{follower.Bone}\": {Place.Name} has none of that name.");
    }
}
