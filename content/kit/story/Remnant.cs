using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// What a moment leaves in the world, whoever has brought it: it is there until the player has gone so far that he doesn't see it go.
/// <code>(0.7f, Remnant.Drops(sack, at: place))</code>
/// </summary>
public sealed class Remnant : Component
{
    const float OutOfSight = 75;

    /// <summary>It comes at that moment of a scene or a fight, to wherever the place is by then.</summary>
    public static CutsceneData Drops(SceneObject thing, SceneObject at)
    {
        thing.Add(new Remnant());
        thing.SetActive(false);
        var hand = new SceneObject($"Leaves {thing.Name}") { new Hand { Thing = thing } };
        at.Add(hand);
        return CutsceneScript.Tell(hand, nameof(Hand.OnDrop));
    }

    /// <summary>The nearest to the player of those with this name.</summary>
    public static SceneObject? Nearest(string name) => GameManager.IfAny?.playerGO is not { } hero ? null
        : Scenes.FindAll<Remnant>().Select(static one => one.Owner).Where(thing => thing.Name == name).MinBy(thing => Vector3.DistanceSquared(thing.Position, hero.Position));

    protected override void EachFrame()
    {
        if (WorldGame.IfAny?.PlayerTransform is { } player && Vector3.Distance(player.Position, Owner.Position) > OutOfSight) Owner.SetActive(false);
    }

    sealed class Hand : Component
    {
        public required SceneObject Thing;

        public void OnDrop()
        {
            // Not below the fight, which is cleared away when it is over.
            if (!Thing.IsLive) Scenes.Add(Thing);
            (Thing.Position, Thing.Rotation) = (Owner.Position, Owner.Rotation);
            Thing.SetActive(true);
        }

        /// <summary>Whoever lay there is up again.</summary>
        void OnRespawnBattle() => Thing.SetActive(false);
    }
}
