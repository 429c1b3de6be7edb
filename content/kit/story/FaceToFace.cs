using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog.DialogPortraitTypes;

namespace Content;

/// <summary>
/// How a talk on the road is seen, which stages nothing itself: he and his companion turn to each other, and the camera looks at
/// whoever speaks, past the other's shoulder if there is room at their side. Who is all alone is seen from the front.
/// </summary>
public static class FaceToFace
{
    const float Closest = 1.1f, Farthest = 2.4f, Beside = 1.5f, Elbow = 0.45f, ArmsLength = 0.9f, Earshot = 25, GlideSpeed = 4.5f;
    /// <summary>How much higher than the other one of them may stand.</summary>
    const float Step = 0.35f;

    public static readonly Direction Begin = new(static () => Watch(whom: null));

    /// <summary>The first line is about somebody else, or is said to him: both look at him, and he is seen between them.</summary>
    /// <param name="throughout">So are the others.</param>
    public static Direction With(Actor whom, bool throughout = false) => new(() => Watch(whom.Figure == null ? null : whom, throughout));

    static void Watch(Actor? whom, bool throughout = false)
    {
        if (!IsOnTheRoad) return;
        if (WorldGame.IfWorld is { Player.Owner: { } friend, YsoldeNPC: { Owner: { IsActive: true } archer } companion, Cam: { } view }
            && (Wyrmbinder.Ysolde.BowEnabled || companion.IsControlledByPlayer()))
            GameManager.IfAny?.Start(WatchFromHer(friend, archer, view));
        else if (WorldGame.IfWorld is { Player.Owner: { IsActive: true } hero, YsoldeNPC.Owner: { IsActive: true } her, Cam: { } camera })
            GameManager.IfAny?.Start(Watch(hero, her, camera, whom, throughout));
        else if (WorldGame.IfWorld is { Player.Owner: { IsActive: true } loner, YsoldeNPC.Owner.IsActive: false, Cam: { } eye })
            GameManager.IfAny?.Start(WatchAlone(loner, eye));
    }

    static bool IsOnTheRoad => Attention.IsOn(Sight.Road) && !Attention.IsOn(Sight.Cutscene);

    static IEnumerator<Wait> Watch(SceneObject hero, SceneObject her, WorldCamera camera, Actor? whom, bool throughout)
    {
        var (follower, before) = (her.Get<Follower>(), her.Position);
        var both = StepUp(hero, her, camera.Owner.Position, whom);
        var isCut = her.Position != before;
        var (said, other, teller, seen) = (default(Dialog), default(SceneObject), default(Talker), default(TalkView?));
        follower?.StayStill = true;
        // The line that this comes with is only about to be shown.
        yield return Wait.Frame;
        while (Attention.IsOn(Sight.Talk) && IsOnTheRoad && DialogsManager.IfAny is { CurrentDialog: { } line })
        {
            if (line != said)
            {
                (said, other) = (line, Bystander(line, hero, Earshot));
                teller = other?.Get<Talker>();
                var (speaker, listener) = other != null ? (other, hero) : line.DialogPortraitType == YSOLDE ? (her, hero) : (hero, her);
                var of = whom ?? Spoken(line);
                // She may stand before his eyes, or before the player's.
                if (whom == null && of != null) both = StepUp(hero, her, camera.Owner.Position, of) ?? both;
                var view = (of == null ? null : TalkView.Between(hero.Position, her.Position, of.Face))
                    ?? (other == null && both is { } aside ? aside.PastTheShoulder(speaker.Position, listener.Position, line.Text.Length) : null)
                    ?? TalkView.InTheFace(speaker.Position, listener.Position - speaker.Position) ?? both;
                if (view != seen && view is { } free) Lead(camera, free, isCut || seen != null || other != null);
                seen = view ?? seen;
                if (of?.Figure is { } third) (other, whom) = (third, throughout ? whom : null);
            }
            Turn(hero, other ?? her);
            if (other != null) Turn(her, other);
            TurnBack(teller, hero);
            yield return Wait.Frame;
        }
        follower?.StayStill = false;
        camera.StopCamAnim();
    }

    /// <summary>
    /// The player is with her. She keeps her bow, and her aim, while the camera finds whoever speaks, also if he calls from far away.
    /// </summary>
    static IEnumerator<Wait> WatchFromHer(SceneObject hero, SceneObject her, WorldCamera camera)
    {
        var (place, turn, circled, turned) = (camera.Owner.Position, camera.Owner.Rotation, camera.GetCameraTarget(), !Wyrmbinder.Ysolde.DontRotate);
        var (said, teller) = (default(Dialog), default(Talker));
        yield return Wait.Frame;
        Wyrmbinder.Ysolde.DontRotate = true;
        while (Attention.IsOn(Sight.Talk) && IsOnTheRoad && DialogsManager.IfAny is { CurrentDialog: { } line })
        {
            if (line != said)
            {
                var speaker = (line.DialogPortraitType == JORY && hero.IsActive ? hero : Bystander(line, her, float.MaxValue)) ?? her;
                // If there is room before what she speaks of, that is seen, and she is heard.
                var view = (Spoken(line) is { Figure: { } thing } of ? TalkView.InTheFace(thing.Position, thing.Forward, of.Height) : null)
                    ?? (speaker != her ? TalkView.InTheFace(speaker.Position, her.Position - speaker.Position)
                        // In a picture of her alone, its edge might cut through him.
                        : hero.IsActive ? TalkView.FromTheSide(hero.Position, her.Position, her.Position + her.Forward) : null)
                    ?? TalkView.InTheFace(speaker.Position, speaker.Forward);
                // Whoever it circles is the one whom it never looks through.
                camera.SetCameraTarget(speaker);
                teller = speaker.Get<Talker>();
                if (view is { } free) Lead(camera, free, isCut: true);
                said = line;
            }
            Turn(hero, her);
            TurnBack(teller, her);
            yield return Wait.Frame;
        }
        if (turned) Wyrmbinder.Ysolde.DontRotate = false;
        camera.StopCamAnim();
        if (!IsOnTheRoad) yield break;
        camera.SetCameraTarget(circled);
        if (Wyrmbinder.Ysolde.BowEnabled) (camera.Owner.Position, camera.Owner.Rotation) = (place, turn);
        else camera.Restore(0, bInstantRestore: true);
    }

    static IEnumerator<Wait> WatchAlone(SceneObject hero, WorldCamera camera)
    {
        yield return Wait.Frame;
        if (DialogsManager.IfAny is not { CurrentDialog.DialogPortraitType: JORY }) yield break;
        if (TalkView.InTheFace(hero.Position, hero.Forward) is not { } view) yield break;
        Lead(camera, view, isCut: true);
        while (Attention.IsOn(Sight.Talk) && IsOnTheRoad) yield return Wait.Frame;
        camera.StopCamAnim();
        if (IsOnTheRoad) camera.Restore(0, bInstantRestore: true);
    }

    /// <summary>After a fight or on a slope she may be anywhere. She goes where both can be seen from the side, if there is such a place.</summary>
    static TalkView? StepUp(SceneObject hero, SceneObject her, Vector3 eye, Actor? whom)
    {
        var places = PlacesBeside(hero, her).ToArray();
        // Neither stands before the other's eyes.
        if (whom != null) places = [.. places.OrderBy(place => MathF.Abs(Vector3.Dot(Vector3.Normalize(place - hero.Position), Vector3.Normalize(whom.Face - hero.Position))) > 0.4f)];
        foreach (var place in places)
        {
            if (TalkView.FromTheSide(hero.Position, place, eye) is not { } view) continue;
            Put(her, place, hero);
            return view;
        }
        if (places is [var best, ..]) Put(her, best, hero);
        return null;
    }

    /// <summary>Where the ground is about as high as under his feet, away from rocks, and as near to her as can be: best where she is.</summary>
    static IEnumerable<Vector3> PlacesBeside(SceneObject hero, SceneObject her)
    {
        var around =
            from turn in Enumerable.Range(0, 16)
            let above = hero.Position + Vector3.Transform(new(0, 1, Beside), Angles.Turn(turn * 22.5f))
            let ground = Physics.Ray(above, -Vector3.UnitY, 2, Layers.Mask(WorldCamera.GroundLayer))?.Point
            where ground != null
            select ground.Value;
        return
            from place in Vector3.Distance(her.Position, hero.Position) is > Closest and < Farthest ? around.Prepend(her.Position) : around
            where IsFree(hero, place)
            orderby MathF.Floor(MathF.Abs(place.Y - hero.Position.Y) / Step), !TalkView.IsRoom(place + Vector3.UnitY, ArmsLength),
                Vector3.DistanceSquared(place, her.Position)
            select place;
    }

    static bool IsFree(SceneObject hero, Vector3 place) =>
        !Physics.IsBlocked(hero.Position + Vector3.UnitY, place + Vector3.UnitY, TalkView.Opaque | Layers.Mask(Layers.Water))
        && TalkView.IsRoom(place + Vector3.UnitY, Elbow);

    static void Put(SceneObject her, Vector3 place, SceneObject hero)
    {
        if (place != her.Position) GameManager.IfAny?.playerGO.Get<CharacterScriptedMovement>()?.OnSetScriptedMovement(her, new("Mark", place, hero.Angle.Y + 180));
    }

    /// <summary>Of whom, if he is there to be seen.</summary>
    static Actor? Spoken(Dialog line) => line.Owner.Get<Stagehand>()?.Of is { Figure.IsActive: true } one ? one : null;

    /// <summary>Who says it, if he is neither of the two and not too far from them.</summary>
    static SceneObject? Bystander(Dialog line, SceneObject hero, float earshot) => line.DialogPortraitType is JORY or YSOLDE ? null
        : Scenes.FindAll<Talker>().Find(one => one.Who == line.DialogPortraitType && Vector3.Distance(one.Owner.Position, hero.Position) < earshot)?.Owner;

    /// <summary>He turns to them as well, unless he is up a pole, or busy.</summary>
    static void TurnBack(Talker? bystander, SceneObject listener)
    {
        if (bystander is { IsAtEase: true, Owner.Parent: { } whole }) Turn(whole, listener);
    }

    static void Lead(WorldCamera camera, TalkView view, bool isCut)
    {
        // Their words are below their faces.
        var place = new SceneObject("View", view.Eye, angles: new(8, view.Yaw, 0));
        if (isCut || Physics.IsBlocked(camera.Owner.Position, view.Eye, TalkView.Opaque))
            (camera.Owner.Position, camera.Owner.Rotation) = (place.Position, place.Rotation);
        camera.Watch(view.Middle, place, GlideSpeed);
    }

    static void Turn(SceneObject who, SceneObject towards)
    {
        var way = (towards.Position - who.Position) with { Y = 0 };
        if (way.LengthSquared() > 0.01f) who.Rotation = Quaternion.Slerp(who.Rotation, Angles.Look(way), Math.Min(1, 7 * Time.Delta));
    }
}
