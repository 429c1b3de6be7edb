/*
 * Builds the places where the bow is used: a spot for shooting at leisure, and timed challenges
 * against jars, bats and barrels. Each challenge method lays out its targets and a rule, and
 * passes both to Challenge, which marks and hides the targets and joins them with sign, exit and
 * reward view below one object. Spot and Challenge share Sign, where CallsArchers keeps the glow
 * on only while Ysolde has her bow. Points are relative to the place, and she shoots along its +z.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Places that ask for the bow. Ysolde stands at the place and shoots along its yaw; a challenge needs 25 m of level ground.</summary>
public static class BowPlaces
{
    static readonly Colour wood = 0x6A4428, straw = 0xE8CC84;
    /// <summary>
    /// To the left of where she stands, while Exit lies to the right and behind, so neither is in
    /// the line of fire.
    /// </summary>
    static readonly Vector3 beside = new(-1.9f, 0, 0.4f);

    /// <summary>It looks along -z.</summary>
    public static readonly Sculpt Butt = new("archery-butt", cell: 0.02f, triangles: 900, s =>
    {
        s.BothSides((_, x) => s.Limb("root", new(x * 0.5f, 0, 0), new(x * 0.15f, 1.5f, 0.16f), 0.05f, 0.04f, wood).Hard());
        s.Limb("root", new(0, 0, 0.8f), new(0, 1.4f, 0.18f), 0.05f, 0.04f, wood).Hard();
        s.Ball("root", Up(1.1f), 0.56f, straw).Squashed(1, 1, 0.2f).Hard();
        s.Ring("root", Up(1.1f), 0.55f, 0.07f, 0xB8924A).Turned(90, 0, 0).Hard();
        s.Ring("root", new(0, 1.1f, -0.06f), 0.33f, 0.06f, Arrows.Feather).Turned(90, 0, 0).Hard();
        s.Ball("root", new(0, 1.1f, -0.08f), 0.14f, Arrows.Feather).Squashed(1, 1, 0.5f).Hard();
    });

    /// <summary>A metre high, and stretched to what is needed.</summary>
    public static readonly Sculpt Post = new("jar-post", cell: 0.025f, triangles: 110, s =>
    {
        s.Limb("root", default, Up(0.85f), 0.16f, 0.12f, wood).Hard();
        // The plank ends at 0.965 + 0.035 = 1, exactly a metre up. So a post stretched by a jar's
        // height ends at that height.
        s.Box("root", Up(0.965f), new(0.34f, 0.035f, 0.34f), 0.02f, 0x946238).Hard();
    });

    /// <summary>A tap on the stone with the bow has her shoot from there, at leisure.</summary>
    public static SceneObject Spot(string name, Vector3 at, float yaw)
    {
        var spot = new BowSpot { YsoldePos = new("Stand"), ExitPos = Exit() };
        var place = new SceneObject(name, at, yaw) { spot, spot.YsoldePos, spot.ExitPos };
        place.Add(spot.BowIcon = Sign(
            new SceneObject("Stone", Up(0.2f), scale: new(0.7f)) { new ModelView(Stones.Boulder) },
            new SceneObject("Bow", Up(1.35f), angles: new(0, 90, 0), scale: new(1.3f))
            {
                new SceneObject("Upright", angles: Upwards) { Body(Weapons.Bow, new() { Sway = 6 }) },
            }));
        // The event sits on the sign, where CallsArchers looks for it at each check and switches
        // it on or off. It calls StartBowSession by name on the place, so the BowSpot must be a
        // component of that object and not of the sign.
        spot.BowIcon.Add(new OnTapEvent
        {
            PlayerDistance = Tap.COLLECT_DISTANCE, Mask = Tap.Felt, Caller = place, Function = nameof(spot.StartBowSession), AnswersFromAfar = true,
        });
        return place;
    }

    public static SceneObject JarChallenge(Vector3 at, float yaw)
    {
        // Used twice, for the jars and for the posts below them, so a jar that is moved here takes
        // its post along.
        Vector3[] onPosts =
        [
            Around(-26, 11, 0.8f), Around(-19, 15, 1.8f), Around(-12, 10, 0.6f), Around(-6, 19, 1.2f), Around(0, 12, 1), Around(6, 16, 2.2f),
            Around(12, 10, 0.7f), Around(18, 20, 1.5f), Around(26, 13, 1.2f),
        ];
        var targets = new SceneObject("Targets")
        {
            onPosts.Select(Jar),
            Marks.Drifting(Jar(new(-7, 3.6f, 16)), to: new(-1, 4.2f, 16)),
            Marks.Drifting(Jar(new(7, 4.4f, 18)), to: new(1, 3.8f, 18)),
            Marks.Drifting(Jar(new(-3, 6, 21)), to: new(4, 6.4f, 21)),
        };
        // Nine jars on posts and three drifting ones make twelve, so two may be missed.
        var place = Challenge("BowChallengeJars", at, yaw, targets,
            new() { ObjectToDestroy = "Jar", DestroyCount = 10, AvailableTime = 50, counterIcoId = 1 });
        // The height of the point becomes the stretch: a jar at 1.8 gets a post on the ground, 1.8
        // times as high. The collider is a metre high too and stretches with it. A height of 0
        // would flatten both.
        place.Add(onPosts.Select(static top => new SceneObject("Post", top with { Y = 0 }, tag: "Wood", scale: new(1, top.Y, 1))
        {
            new ModelView(Post) { SeenWithin = 70 }, new BoxCollider { Size = new(0.3f, 1, 0.3f), Centre = Up(0.5f) },
        }));
        return place;

        static SceneObject Jar(Vector3 at)
        {
            var jar = Jars.Target("Jar", at);
            (jar.Get<Jar>()!.respawnable, jar.Get<Jar>()!.coinsPrize) = (false, 0);
            return jar;
        }
    }

    public static SceneObject BatChallenge(Vector3 at, float yaw)
    {
        // The bats are only a prefab in the spawner and not objects below "Targets", so the search
        // in Challenge doesn't find them. That is why the spawner itself is marked here.
        var spawner = Bats.Spawner(4, Character.ID.VampireBat);
        (spawner.UsedInBowChallenge, spawner.SpawnDelayMin, spawner.SpawnDelayMax) = (true, 0.5f, 1.5f);
        var targets = new SceneObject("Targets")
        {
            spawner,
            ((float[])[-22, 8, -8, 22, 0]).Select(static (degrees, i) => new SceneObject("Point", Around(degrees, 12 + i, 3.4f + i % 2))),
        };
        // Ten have to fall but only four fly at a time, so the count depends on the short delays
        // set above.
        return Challenge("BowChallengeBats", at, yaw, targets,
            new() { ObjectToDestroy = "Bat", DestroyCount = 10, AvailableTime = 45, counterIcoId = 2 });
    }

    /// <summary>It lends her explosive arrows. Two pairs stand so close that one arrow is enough for each.</summary>
    public static SceneObject BarrelChallenge(Vector3 at, float yaw)
    {
        // The pairs are the third with the fourth, about 1.7 m apart, and the last two, about 1.8
        // m apart.
        Vector3[] places =
            [Around(-32, 13), Around(-24, 22), Around(-10, 15), Around(-5, 16), Around(3, 24), Around(15, 12), Around(22, 21), Around(26, 22)];
        var targets = new SceneObject("Targets") { places.Select(Barrels.Target) };
        foreach (var barrel in targets.GetAllBelow<BarrelTarget>()) barrel.coinsPrize = 0;
        // Eight barrels and a count of eight: none may be left standing. A place added or removed
        // above needs the same change here.
        return Challenge("BowChallengeBarrels", at, yaw, targets,
            new() { ObjectToDestroy = "Barrel", DestroyCount = 8, AvailableTime = 30, counterIcoId = 3 });
    }

    static SceneObject Challenge(string name, Vector3 at, float yaw, SceneObject targets, BC_DestroyObjects rule)
    {
        // Reaches only what is below the targets by now, so they must be complete when they are
        // passed in. It runs before they are hidden, as the search isn't told to include inactive
        // objects.
        foreach (var target in targets.GetAllBelow<ArrowTarget>()) target.UsedInBowChallenge = true;
        // Who sees straw and has a bow shoots at it.
        var straw = new SceneObject("Straw", Up(1), tag: "Grass") { new BoxCollider { Size = new(1.1f, 1.4f, 0.3f) } };
        var (sign, exit) = (Sign(Body(Butt, Heavy()), straw), Exit());
        sign.Add(new BowChallengeOffer());
        // Offer is called by name on the sign, which therefore needs the BowChallengeOffer added
        // just before. The name given here is also the rule's ChallengeId, and the two have to
        // stay equal.
        sign.Add(new BowChallengeSpot { Mask = Tap.Felt, ChallengeName = name, OnChallenge = { { sign, nameof(BowChallengeOffer.Offer) } } });

        (rule.ChallengeId, rule.ChallengeObjects, rule.ChallengeIcon) = (name, targets.Hidden(), sign);
        (rule.YsoldePos, rule.playerRewardTransform) = (new("Stand"), new("Turned round", yaw: 150));
        (rule.joryExitTransform, rule.ysoldeExitTransform) = (exit, exit);
        // She is seen beside what the page has to say.
        rule.RewardCam = Lookout(from: new(1, 1.2f, -3.4f), to: new(1.5f, 1.1f, 0)).Having(new HoldsTheView()).Hidden();
        // The rule only refers to these objects. Added here as children, they also stand in the
        // world and turn with the place.
        return new(name, at, yaw) { rule, targets, sign, exit, rule.YsoldePos, rule.playerRewardTransform, rule.RewardCam };
    }

    static SceneObject Exit() => new("Exit", at: new(1.5f, 0.05f, -1.5f));

    static SceneObject Sign(params SceneObject[] looks)
    {
        var glow = new SceneObject("Glow") { Glimmers.Halo("Halo", radius: 0.9f), EffectKit.Motes(Glimmers.Gold, 6, 1, 1.8f, 0.3f) };
        return new("Sign", beside, layer: Layers.Tappable) { Touchable(1, above: 1), looks, glow, new CallsArchers(glow) };
    }
}
