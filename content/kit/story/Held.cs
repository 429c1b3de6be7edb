using Engine;

namespace Content;

/// <summary>Goes with a hand, but stays upright and looks where its holder does.</summary>
sealed class Held : Component
{
    public required SceneObject Hand, Holder;

    protected override void EachFrameLast() => (Owner.Position, Owner.Rotation) = (Hand.Position, Holder.Rotation);
}
