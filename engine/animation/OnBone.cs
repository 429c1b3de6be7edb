using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps its object on a bone of the animated figure above it, so that what a hand holds can be written below it:
/// <code>new SceneObject("handR") { new OnBone("handR"), new SceneObject("Sword") { new ModelView(Things.Sword) } }</code>
/// </summary>
public sealed class OnBone : Component
{
    Animator? animator;

    public OnBone() { }
    public OnBone(string bone) => Bone = bone;

    public string Bone { get; set; } = "";

    internal int Index = -1;

    protected internal override void WhenEnabled()
    {
        animator = Owner.GetAbove<Animator>();
        if (animator == null) Log.Warn($"{Owner.Name} can't follow the bone \"{Bone}\": there is no animator above it.");
        else animator.Join(this);
    }

    protected internal override void WhenDisabled() => animator?.Leave(this);

    internal void Follow(SceneObject figure, Vector3[] heads, Quaternion[] turns)
    {
        if (Index < 0) return;
        if (Owner.Parent == figure) (Owner.LocalPosition, Owner.LocalRotation) = (heads[Index], turns[Index]);
        else (Owner.Position, Owner.Rotation) = (figure.PointToWorld(heads[Index]), figure.Rotation * turns[Index]);
    }
}
