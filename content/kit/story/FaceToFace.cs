using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog.DialogPortraitTypes;

namespace Content;

/// <summary>
/// How a talk on the road is seen, which stages nothing itself: he and his companion turn to each other, and the camera comes to
/// their side. When somebody else speaks who is there, it looks at him. Who is all alone is seen from the front.
/// </summary>
static class FaceToFace
{
    const float Closest = 1.1f, Farthest = 2.4f, TooFar = 3.5f, Beside = 1.5f, FaceHeight = 1.5f, EarshotSquared = 15 * 15, GlideSpeed = 4.5f;

    static readonly float[] turns = [0, 22, -22, 44, -44];

    public static readonly Direction Begin = new(static () =>
    {
        if (!IsOnTheRoad) return;
        if (WorldGame.Instance is { Player.Owner: { IsActive: true } hero, YsoldeNPC: { Owner: { IsActive: true } her } companion, Cam: { } camera }
            && !companion.IsControlledByPlayer() && !Wyrmbinder.Ysolde.BowEnabled)
            GameManager.Instance?.Start(Watch(hero, her, camera));
        else if (WorldGame.Instance is { Player.Owner: { IsActive: true } loner, YsoldeNPC.Owner.IsActive: false, Cam: { } eye })
            GameManager.Instance?.Start(WatchAlone(loner, eye));
    });

    static bool IsOnTheRoad => GameplaysManager.Instance?.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld
        && CutscenesManager.Instance?.InCutscene() != true;

    static uint Opaque => Layers.Mask(WorldCamera.GroundLayer, Layers.Default);

    static IEnumerator<Wait> Watch(SceneObject hero, SceneObject her, WorldCamera camera)
    {
        var (follower, isCut) = (her.Get<Follower>(), StepUp(hero, her));
        var (said, other, partner) = (default(Dialog), default(SceneObject), default(SceneObject));
        follower?.StayStill = true;
        // The line that this comes with is only about to be shown.
        yield return Wait.Frame;
        while (DialogsManager.Instance is { IsInDialog: true, CurrentDialog: var line } && IsOnTheRoad)
        {
            if (line != said)
            {
                (said, other) = (line, Bystander(line, hero));
                if (partner != (other ?? her))
                {
                    partner = other ?? her;
                    var view = other == null ? FromTheSide(hero, her, camera.Owner.Position) : InTheFace(other, hero);
                    if (view is { } free) Lead(camera, free, isCut || other != null);
                }
            }
            Turn(hero, partner!);
            yield return Wait.Frame;
        }
        follower?.StayStill = false;
        camera.StopCamAnim();
    }

    static IEnumerator<Wait> WatchAlone(SceneObject hero, WorldCamera camera)
    {
        yield return Wait.Frame;
        if (DialogsManager.Instance is not { CurrentDialog.DialogPortraitType: JORY }) yield break;
        var face = hero.Position + Vector3.UnitY * FaceHeight;
        if (Free(face, Vector3.Transform(hero.Forward, Angles.Turn(25)), 2.6f, face) is not { } view) yield break;
        Lead(camera, view, isCut: true);
        while (DialogsManager.Instance is { IsInDialog: true } && IsOnTheRoad) yield return Wait.Frame;
        camera.StopCamAnim();
        if (IsOnTheRoad) camera.Restore(0, bInstantRestore: true);
    }

    /// <summary>After a fight she may be anywhere. True if she had to be put somewhere else.</summary>
    static bool StepUp(SceneObject hero, SceneObject her)
    {
        var apart = her.Position - hero.Position;
        if (apart.Length() is > Closest and < Farthest && MathF.Abs(apart.Y) < 0.5f) return false;
        foreach (var (right, ahead) in ((float, float)[])[(Beside, -0.4f), (-Beside, -0.4f), (0, Beside), (0, -Beside)])
        {
            var place = hero.Position + hero.Right * right + hero.Forward * ahead;
            if (Physics.IsBlocked(hero.Position + Vector3.UnitY, place + Vector3.UnitY, Opaque)
                || Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 1.5f, Layers.Mask(WorldCamera.GroundLayer)) is not { } ground) continue;
            GameManager.Instance?.playerGO?.Get<CharacterScriptedMovement>()?.OnSetScriptedMovement(her, new("Mark", ground.Point, hero.Angle.Y));
            break;
        }
        return true;
    }

    /// <summary>Who says it, if he is neither of the two and stands near them.</summary>
    static SceneObject? Bystander(Dialog? line, SceneObject hero) => line?.DialogPortraitType is JORY or YSOLDE ? null
        : Scenes.FindAll<Talker>().Find(one => one.Who == line?.DialogPortraitType && Vector3.DistanceSquared(one.Owner.Position, hero.Position) < EarshotSquared)?.Owner;

    /// <summary>Both in profile, from the side where the camera is already if there is room.</summary>
    static Mark? FromTheSide(SceneObject hero, SceneObject her, Vector3 eye)
    {
        var (his, hers) = (hero.Position + Vector3.UnitY * FaceHeight, her.Position + Vector3.UnitY * FaceHeight);
        var (middle, across) = ((his + hers) / 2, hers - his);
        // Nobody has found room beside him, and so he is seen as he is on the road.
        if (across.Length() > TooFar) return null;
        var aside = Vector3.Cross(Vector3.UnitY, across);
        if (Vector3.Dot(aside, eye - middle) < 0) aside = -aside;
        var away = 2.4f + 0.5f * across.Length();
        return Free(middle, aside, away, his, hers) ?? Free(middle, -aside, away, his, hers);
    }

    static Mark? InTheFace(SceneObject speaker, SceneObject hero)
    {
        var face = speaker.Position + Vector3.UnitY * FaceHeight;
        return Free(face, Vector3.Transform(hero.Position - speaker.Position, Angles.Turn(20)), 2.8f, face);
    }

    /// <summary>A place for the camera in about that direction from what it looks at, from where all faces can be seen.</summary>
    static Mark? Free(Vector3 middle, Vector3 direction, float away, params ReadOnlySpan<Vector3> faces)
    {
        foreach (var turn in turns)
        {
            var yaw = MathF.Atan2(direction.X, direction.Z) * 180 / MathF.PI + turn;
            var eye = new Mark(middle, yaw)[0, 0.1f, away];
            var isFree = true;
            foreach (var face in faces) isFree &= Physics.Sphere(face, 0.2f, eye - face, Vector3.Distance(face, eye), Opaque) == null;
            if (isFree) return new(eye, yaw + 180);
        }
        return null;
    }

    static void Lead(WorldCamera camera, Mark view, bool isCut)
    {
        // Their words are below their faces.
        var place = new SceneObject("View", view.At, angles: new(8, view.Yaw, 0));
        if (isCut || Physics.IsBlocked(camera.Owner.Position, view.At, Opaque))
            (camera.Owner.Position, camera.Owner.Rotation) = (place.Position, place.Rotation);
        camera.StartCamAnim(place, fDuration: 0, GlideSpeed, bPersist: true);
    }

    static void Turn(SceneObject who, SceneObject towards)
    {
        var way = (towards.Position - who.Position) with { Y = 0 };
        if (way.LengthSquared() > 0.01f) who.Rotation = Quaternion.Slerp(who.Rotation, Angles.Look(way), Math.Min(1, 7 * Time.Delta));
    }
}
