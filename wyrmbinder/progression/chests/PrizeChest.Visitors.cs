using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Nobody stands between the chest and its view.
public abstract partial class PrizeChest
{
    /// <summary>Farther away than this, nobody can hide it.</summary>
    const float InTheWay = 7;

    readonly List<ModelView> hidden = [];

    static SceneObject? Companion =>
        Hub.YsoldeNPC?.Owner is { IsActive: true } companion && companion != Hub.PlayerTransform ? companion : null;

    void PlaceVisitors()
    {
        if (Hub.PlayerTransform is not { } player) return;
        (player.Position, player.Rotation) = (PlayerExitPos.Position, PlayerExitPos.Rotation);
        Hub.Cam.Restore(0, bInstantRestore: true);
        if (Companion is not { } companion) return;
        var his = Owner.PointToLocal(player.Position);
        companion.Position = Owner.PointToWorld(his with { X = -his.X });
        companion.LookAt(Owner.Position with { Y = companion.Position.Y });
        // Her usual place at his side is right before the chest.
        companion.Need<Follower>().StayStill = true;
    }

    /// <summary>Who opens it out of the pause stays where he is, and that may be anywhere.</summary>
    void HideBystanders()
    {
        Companion?.Need<Follower>().StayStill = true;
        foreach (var who in (ReadOnlySpan<SceneObject?>)[Hub.PlayerTransform, Companion])
            if (who != null && Vector3.Distance(who.Position, Owner.Position) < InTheWay)
                hidden.AddRange(who.GetAllBelow<ModelView>().Where(static part => part.Enabled));
        foreach (var part in hidden) part.Enabled = false;
    }

    void DismissVisitors()
    {
        Companion?.Need<Follower>().StayStill = false;
        foreach (var part in hidden) part.Enabled = true;
        hidden.Clear();
    }
}
