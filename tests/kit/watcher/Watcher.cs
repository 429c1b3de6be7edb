using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Looks at the picture now and then, and knows only what is on it.</summary>
sealed class Watcher
{
    public enum Fault { HeroIsOutOfThePicture, HeroIsHidden, HeroIsAtTheLens, SomebodyIsAtTheLens, AThingFillsThePicture, BodyIsInAThing }

    public readonly record struct Sight(Fault Fault, string Place, double Moment, string What, Pose Pose)
    {
        public override string ToString() => $"{Place} after {Moment:F1} s, at {Pose.Hero.At:F1}: {Fault} {What}";
    }

    /// <summary>Who stood where, and what the eye saw it from: enough to take the picture again.</summary>
    public readonly record struct Pose((Vector3 At, Quaternion Turn) Hero, (Vector3 At, Quaternion Turn) Friend, (Vector3 At, Quaternion Turn) Eye, float Near);

    const float TooNear = 0.8f, TooNearForAFriend = 1.3f;

    // How the names of plants begin under whose branches one walks: they fade instead.
    static readonly string[] leafy = ["fir-", "larch", "reeds", "palm-", "giant-flower", "ember-"];

    readonly Scenery scenery = new();

    public List<Sight> Seen { get; } = [];
    /// <summary>How many at each place.</summary>
    public Dictionary<string, int> Glances { get; } = [];

    public static Vector3 ChestOf(SceneObject who) => who.Position + new Vector3(0, 0.95f, 0);
    public static Vector3 FaceOf(SceneObject who) => who.Position + new Vector3(0, 1.5f, 0);

    public static bool IsLeafy(string thing) => Array.Exists(leafy, plant => thing.StartsWith(plant, StringComparison.Ordinal));

    public void Glance(string place, double moment)
    {
        if (WorldGame.IfAny is not { PlayerTransform: { } hero } hub || Camera.Main is not { Owner: var eye } camera) return;
        Glances[place] = Glances.GetValueOrDefault(place) + 1;
        foreach (var (fault, what) in Faults())
            Seen.Add(new(fault, place, moment, what, new(PoseOf(hero), PoseOf(hub.YsoldeNPC.OrNone()?.Owner ?? hero), PoseOf(eye), camera.Near)));
    }

    /// <summary>What is wrong with the picture of somebody who goes his own way, or aims.</summary>
    public IEnumerable<(Fault Fault, string What)> Faults()
    {
        if (WorldGame.IfAny is not { PlayerTransform: { } hero } hub || Camera.Main is not { Owner: var eye } camera) yield break;
        var friend = hub.YsoldeNPC.OrNone()?.Owner;
        if (Ysolde.BowEnabled && friend != null) (hero, friend) = (friend, hero);
        scenery.ComeTo(hero.Position);
        var face = FaceOf(hero);

        if (camera.ToViewport(face) is not { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 }) yield return (Fault.HeroIsOutOfThePicture, "");
        else if (Vector3.Distance(face, eye.Position) < TooNear) yield return (Fault.HeroIsAtTheLens, "");
        else if (Before(face) is { } hiding && Before(ChestOf(hero)) != null) yield return (Fault.HeroIsHidden, hiding);
        if (friend != null && friend != hero && IsSeenAtTheLens(friend, camera)) yield return (Fault.SomebodyIsAtTheLens, friend.Name);
        if (WhatFills(camera) is { } thing) yield return (Fault.AThingFillsThePicture, thing);
        if (scenery.Around(ChestOf(hero)) is { Owner.Name: var around } && !IsLeafy(around)) yield return (Fault.BodyIsInAThing, around);

        // What he carries on his back belongs to him.
        string? Before(Vector3 point) =>
            scenery.First(eye.Position + eye.Forward * camera.Near, point) is var (thing, _) && !Carries(hero, thing.Owner) ? thing.Owner.Name : null;
    }

    static bool Carries(SceneObject who, SceneObject thing) => thing == who || (thing.Parent is { } above && Carries(who, above));

    static (Vector3, Quaternion) PoseOf(SceneObject who) => (who.Position, who.Rotation);

    // With the face just outside the picture, a shoulder is in it.
    static bool IsSeenAtTheLens(SceneObject friend, Camera camera) =>
        Vector3.Distance(FaceOf(friend), camera.Owner.Position) < TooNearForAFriend && camera.ToViewport(FaceOf(friend)) is { X: > -0.1f and < 1.1f, Z: > 0 }
        && friend.GetAllBelow<ModelView>().Exists(static view => view is { IsOn: true, Tint.A: > 0.3f });

    /// <summary>Something right before the lens, all over the picture.</summary>
    string? WhatFills(Camera camera)
    {
        const int Rows = 5;
        const float Reach = 1.1f;
        var (count, last) = (0, "");
        if (camera.Near >= Reach) return null;
        for (var i = 0; i < Rows * Rows; i++)
        {
            var place = new Vector2(i % Rows + 0.5f, i / Rows + 0.5f) / Rows;
            if (scenery.First(camera.FromViewport(new(place, camera.Near)), camera.FromViewport(new(place, Reach))) is not { } found) continue;
            (count, last) = (count + 1, found.Thing.Owner.Name);
        }
        return count > Rows * Rows * 0.6f ? last : null;
    }
}
