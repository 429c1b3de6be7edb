using Engine;

namespace Content;

/// <summary>Goes with a hand, but stays upright and looks where its holder does.</summary>
sealed class Held : Component
{
    public required SceneObject Hand, Holder;
    /// <summary>It is shown again once the hand is empty.</summary>
    public SceneObject? ShieldArm;

    protected override void WhenDisabled() => ShieldArm.OrNone()?.SetActive(true);

    protected override void EachFrameLast() => (Owner.Position, Owner.Rotation) = (Hand.Position, Holder.Rotation);
}
