using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What every duel with Skae has: fire that flies in three lanes, and the beats of the story that move her and Jory.</summary>
public static class ThrownFire
{
    /// <summary>Her claws hold him by the shoulders. On her back he sits upright while she lies on the air.</summary>
    static readonly Vector3 belowHer = new(0, -3, 0.12f), onHerBack = new(0, -0.1f, -0.12f), upright = new(-66, 0, 0);

    public static void Join(Battlefield field, BattleData battle)
    {
        var (bird, body) = (battle.mainBeastGO!, battle.mainBeastGO!.Child("body")!);
        battle.usePlayerProjectilesCollider = true;
        bird.Add(new SkaeFireballsManager
        {
            startTrCenter = From(0), startTrLeft = From(-Fireballs.Aside), startTrRight = From(Fireballs.Aside),
            fireball_target_center = To("fireball_target_center", 0),
            fireball_target_left = To("fireball_target_left", -Fireballs.Aside), fireball_target_right = To("fireball_target_right", Fireballs.Aside),
        });
        bird.Add(new Embers());
        var saddle = body.Place("chest", onHerBack);
        saddle.LocalAngles = upright;
        bird.Add(new SkaeSpecificEvents
        {
            skaeGrabAnchor = body.Place("hips", belowHer), skaeGrabAnchorTop = saddle,
            normalPieces = [WyrmRing.WornBy(body)], brokenPieces = [Bracelet.BrokenOn(body)],
            ysoldeFinalPos = field.Place(new("looksAfterHer", at: new(2, 0, 1.6f), yaw: -20)),
        });
        // To hear of a surrender, which gives the light back.
        battle.Owner.Parent!.Add(new SkaeSpecificEvents());

        SceneObject From(float right) => field.Place(new("fire", at: new(right, 2.5f, field.Apart + 0.4f)));
        SceneObject To(string name, float right) => field.Place(new(name, at: new(right, 1.15f, 0)));
    }
}
