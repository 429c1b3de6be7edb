/*
 * Places a crow on the first seat of each pair and lets it fly once to the second when the player
 * comes near. Create makes the crows, EachFrame watches the distance, and Flutter moves the crow
 * over several frames, with its collider off until it lands.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>
/// The goblins' crows. Each has a second seat, and flutters over to it when somebody comes running. There he has it.
/// </summary>
sealed class Tellers(Vector3 second) : Component
{
    const float Notices = 5.4f, Flutters = 0.9f, Height = 2.2f;

    /// <summary>Seats that face each other across the scarecrow's field, as seen from the bridge.</summary>
    static readonly ((float Right, float Ahead) First, (float Right, float Ahead) Second)[] seats =
    [
        ((-22, 36), (-30, 33)), ((-26, 46), (-34, 50)), ((-38, 48), (-44, 42)), ((-44, 33), (-38, 27)), ((-31, 25), (-23, 27)), ((-18, 46), (-22, 54)),
        ((-36, 39), (-28, 41)), ((-14, 38), (-16, 30)),
    ];

    bool hasMoved;

    /// <summary>
    /// The query runs anew each time it is enumerated, and would create another flock.
    /// </summary>
    public static IEnumerable<SceneObject> Create() =>
        from seat in seats select Create(River.Bridge.Moved(seat.First.Right, seat.First.Ahead), River.Bridge.Moved(seat.Second.Right, seat.Second.Ahead));

    static SceneObject Create(Spot first, Spot second)
    {
        var crow = Birds.Crow(first.OnGround());
        crow.Add(new Tellers(second.OnGround()));
        return crow;
    }

    protected override void EachFrame()
    {
        if (hasMoved || WorldGame.IfAny?.PlayerTransform is not { } player || Vector3.Distance(Owner.Position, player.Position) > Notices) return;
        // Set before the flight starts and never cleared, so later frames can't start a second
        // one.
        hasMoved = true;
        Start(Flutter());
    }

    IEnumerator<Wait> Flutter()
    {
        var (from, body, nearness) = (Owner.Position, Owner.GetBelow<Animator>(inactiveToo: true), Get<SphereCollider>()!);
        nearness.Enabled = false;
        GameAudioManager.Instance?.PlaySound("World/crow_voice", 0.5f);
        body?.CrossFadeFor("flyStart", 0.1f);
        // Without the height difference the crow stays level while it turns.
        Owner.Rotation = Angles.Look((second - from) with { Y = 0 });
        for (var passed = 0f; passed < Flutters; passed += Time.Delta)
        {
            var share = passed / Flutters;
            // The arc adds nothing at either end and 4 * 2.2 * 0.25 = 2.2 halfway. As share stays
            // below 1, the exact seat is set after the loop.
            Owner.Position = Vector3.Lerp(from, second, share) + new Vector3(0, 4 * Height * share * (1 - share), 0);
            yield return Wait.Frame;
        }
        (Owner.Position, nearness.Enabled) = (second, true);
        body?.CrossFadeFor("stay", 0.15f);
    }
}
