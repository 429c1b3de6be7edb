using System.Numerics;
using Engine;

namespace Content;

/// <summary>Goes with a hand, but stays upright and looks where its holder does.</summary>
sealed class Held : Component
{
    /// <summary>How far the fist closes around its edge.</summary>
    const float Grip = 0.03f;

    List<ModelView>? views;

    public required SceneObject Hand, Holder;
    /// <summary>It lies on both.</summary>
    public SceneObject? OtherHand;
    /// <summary>By its strap, whichever way the hand points.</summary>
    public bool Hangs;
    /// <summary>It is shown again once the hand is empty.</summary>
    public SceneObject? ShieldArm;

    protected override void WhenDisabled() => ShieldArm.OrNone()?.SetActive(true);

    protected override void EachFrameLast()
    {
        Owner.Rotation = Holder.Rotation;
        if (OtherHand != null)
        {
            Owner.Position = (Hand.Position + OtherHand.Position) / 2;
            return;
        }
        // Whatever its size, it begins in the fist and reaches on from there.
        var (outwards, (middle, half)) = (Hangs ? -Vector3.UnitY : -Hand.Up, Shape());
        Owner.Position = Hand.Position + outwards * ((outwards * half).Length() - Grip) - middle;
    }

    /// <summary>The middle of what is seen of it, from its own place, and half its size.</summary>
    (Vector3 Middle, Vector3 Half) Shape()
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var view in views ??= Owner.GetAllBelow<ModelView>()) (min, max) = (Vector3.Min(min, view.Bounds.Min), Vector3.Max(max, view.Bounds.Max));
        return views.Count == 0 ? default : ((min + max) / 2 - Owner.Position, (max - min) / 2);
    }
}
