using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>How a world is laid out: what can be reached, and what is met on the way. It is tried without its story, with all ways open.</summary>
public abstract class LandTest(string world, Landscape landscape, Content.Way[] ways, Spot start)
{
    const float Step = 0.6f, Hips = 0.75f;

    protected Terrain Terrain => landscape.Terrain;
    protected static uint Solid => Layers.Mask(Layers.Default, Layers.Water, WorldCamera.GroundLayer);

    /// <summary>Where one fights, whether he wants to or not.</summary>
    protected abstract Clearing[] Fights { get; }
    /// <summary>Other places that the story needs.</summary>
    protected virtual Clearing[] Outlooks => [];
    /// <summary>Where he comes ashore, or is sent, in places to which no way leads.</summary>
    protected virtual Spot[] Landings => [];

    /// <summary>The world without its beasts.</summary>
    protected PlayedGame Begin()
    {
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start(world, inWindow: false, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        foreach (var gate in Scenes.FindAll<GatePassage>()) gate.Anim.SkipToEnd();
        game.Wait(0.5f);
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>()) spawner.Owner.SetActive(false);
        return game;
    }

    [Fact]
    public void NoRaySlipsBetweenTwoTilesOfTheGround()
    {
        var (land, ground) = (landscape.Ground, new Triangles(Models.Pieces(landscape.Ground)));
        for (var border = land.Tile - land.Size / 2; border < land.Size / 2; border += land.Tile)
            for (var along = -100f; along < 100; along += 0.37f)
                foreach (var from in (Vector3[])[new(along + land.Middle.X, 200, border + land.Middle.Y), new(border + land.Middle.X, 200, along + land.Middle.Y)])
                {
                    var length = 300f;
                    Assert.True(ground.Ray(from, -Vector3.UnitY, ref length, out _), $"{from}");
                }
    }

    [Fact]
    public void EveryWayCanBeRun()
    {
        using var game = Begin();
        var (hero, cam) = (game.Find("Player"), WorldGame.Instance.Cam);
        foreach (var way in ways)
        {
            hero.Position = way.Every(1).First().OnGround();
            game.Hold(Keyboard.W, () =>
            {
                foreach (var spot in way.Every(3))
                    game.Until(() =>
                    {
                        var place = new Vector2(hero.Position.X, hero.Position.Z);
                        cam.SetLook(Spot.Facing(place, spot.Point - place).Yaw, 0);
                        return Vector2.Distance(place, spot.Point) < 1.5f;
                    }, within: 2, $"He comes to {spot.Point}, and is at {hero.Position}.");
            });
        }
    }

    [Fact]
    public void FightsHaveLevelGroundAndNothingInTheWay()
    {
        using var game = Begin();
        Assert.All(Fights, static fight =>
        {
            var middle = fight.Middle.OnGround();
            for (var degrees = 0; degrees < 360; degrees += 3)
            {
                var edge = fight.Edge(degrees, 0);
                Assert.True(MathF.Abs(middle.Y - edge.OnGround().Y) < 0.05f, $"It is not level at {edge}.");
                Assert.False(Physics.IsBlocked(middle + Vector3.UnitY / 3, edge.OnGround(0.33f), Solid), $"Something stands before {edge}.");
            }
            foreach (var place in Teleporter.Instance.Owner.Children) Assert.True(fight.Away(place.Position.X, place.Position.Z) > 0, place.Name);
        });
    }

    [Fact]
    public void ItIsClosedAllAroundAndGatesCannotBeWalkedAround()
    {
        using var game = Begin();
        var gates = Scenes.FindAll<HabitatGateTrigger>().ConvertAll(static gate => gate.Get<BoxCollider>()!);
        var all = Reachable(crossing: (from, to) =>
        {
            if (Terrain.PlaceAt(from.X, from.Z) == Terrain.PlaceAt(to.X, to.Z)) return;
            Assert.True(gates.Exists(gate => IsNear(gate, to)), $"At {to} one comes from {Terrain.PlaceAt(from.X, from.Z)} into {Terrain.PlaceAt(to.X, to.Z)} without a gate. "
                + "There is one wherever a way crosses from one zone into the next: lead a way through here, or close it off.");
        });
        var ashore = Teleporter.Instance.Owner.Children.Select(static gate => gate.Position).Where(gate => Terrain.FromRim(gate.X, gate.Z) > 0);
        Assert.All([.. Fights.Concat(Outlooks).Select(static clearing => clearing.Middle.OnGround()), .. ashore], place =>
            Assert.True(all.Contains(Cell(place.X, place.Z)), $"Nobody gets to {place}. Something stands in the way."));

        static bool IsNear(BoxCollider gate, Vector3 place) =>
            Vector3.Abs(gate.Owner.PointToLocal(place) - gate.Centre) is var away && away.X < gate.Size.X / 2 && away.Z < 7;
    }

    [Fact]
    public void ThereAreAsManyChestsAsTheConfigurationSaysAndEachCanBeWalkedUpTo()
    {
        using var game = Begin();
        var (chests, all) = (Scenes.FindAll<TreasureChest>(inactiveToo: true).ConvertAll(static chest => chest.Owner), Reachable());
        Assert.True(chests.Count == WyrmbinderDataLoader.Instance.WorldsDataDictionary[$"world_{world.ToLowerInvariant()}"].treasuresCount,
            $"{world} has {chests.Count} chests now. Write that into config.xml.");
        Assert.Distinct(chests.Select(static chest => chest.Name));
        Assert.All(chests, chest =>
        {
            // Some are walled up or buried, and some come up where nobody can stand.
            var isOut = chest.GetAbove<ArrowSecret>() != null;
            var before = chest.Position + chest.Forward * (isOut ? 4.6f : chest.IsActive ? 1.5f : 3);
            Assert.True(all.Contains(Cell(before.X, before.Z)), $"Nobody gets to {chest.Name} at {chest.Position}.");
            Assert.True(isOut || !chest.IsActive || all.Contains(Cell(chest.Position.X, chest.Position.Z)), $"{chest.Name} at {chest.Position} is in something.");
        });
    }

    /// <summary>Nothing lies in a rock, and nothing behind what nobody gets past.</summary>
    [Fact]
    public void WhatAQuestAsksForIsSeenFromASpotBesideIt()
    {
        const float Arm = 2, Eyes = 1.5f;
        var asked = AskedFor();
        using var game = Begin();
        var all = Reachable();
        var lost = asked.Where(thing => !Around(thing.At).Any(cell => all.Contains(cell) && Sees(cell, thing))).ToArray();
        Assert.True(lost.Length == 0, string.Join("\n", lost));

        static IEnumerable<(int X, int Z)> Around(Vector3 at) =>
            from x in Enumerable.Range(-4, 9)
            from z in Enumerable.Range(-4, 9)
            where new Vector2(x, z).Length() * Step <= Arm
            let middle = Cell(at.X, at.Z)
            select (middle.X + x, middle.Z + z);

        bool Sees((int X, int Z) cell, (string Name, Vector3 At, float Size) thing)
        {
            var eye = new Vector3(cell.X * Step, thing.At.Y, cell.Z * Step);
            eye.Y = Terrain.Height(eye.X, eye.Z) + Eyes;
            return !Physics.IsBlocked(eye, thing.At + Vector3.Normalize(eye - thing.At) * thing.Size, Solid);
        }
    }

    (string Name, Vector3 At, float Size)[] AskedFor()
    {
        using var game = PlayedGame.Start(world, inWindow: false);
        return
        [
            .. from touched in Scenes.FindAll<SphereCollider>(inactiveToo: true)
               let thing = touched.Owner
               where thing.Layer == Layers.Tappable && thing.Parent?.Name.EndsWith("_Things", StringComparison.Ordinal) == true
               select ($"{thing.Parent!.Name}: {thing.Name}", thing.Position, thing.Get<Item>() != null ? 0.3f : touched.Radius),
        ];
    }

    [Fact]
    public void TheKeyTouchesWhateverAFingerDoes()
    {
        using var game = Begin();
        var all = Reachable();
        Wyrmbinder.Ysolde.BowDiscovered = true;
        // The ferry first: it waits where he was last.
        SceneObject[] things =
        [
            .. All<TravelSpot>(), .. All<OnTapEvent>(), .. All<OnTapSignal>(), .. All<Collectable>(), .. All<TreasureChest>(),
            .. All<PrizeChest>(), .. All<RestTent>(), .. All<FishingSpot>(), .. All<BowChallengeSpot>(), .. All<InteractiveObject>(),
        ];
        Assert.True(things.Length > 90, $"{things.Length} things");
        // Critters run away, some chests come up only for an arrow, and molds lie ready outside the world.
        var missed = things.Distinct().Where(static thing => thing.Get<Critter>() == null && thing.GetAbove<ArrowSecret>() == null)
            .Where(thing => Terrain.FromRim(thing.Position.X, thing.Position.Z) > -20)
            .Where(thing => !StandsWithin(thing, game, all))
            .Select(static thing => $"{thing.Name} at {thing.Position}").ToArray();
        Assert.True(missed.Length == 0, string.Join('\n', missed));
    }

    /// <summary>One of each kind, asked by the key that touches it, and then by whatever else a hasty hand may press.</summary>
    [Fact]
    public void NothingByTheRoadIsPaidBeforeItsQuestionIsRead()
    {
        using var game = Begin();
        var all = Reachable();
        var purse = (Gold: 5000, Gems: 90);
        Wyrmbinder.Ysolde.BowDiscovered = true;
        GameData.AddGold(purse.Gold - GameData.Gold, false, false);
        GameData.AddGems(purse.Gems - GameData.Gems, false);
        Shown.Hero.SetHp(20, Shown.Hero.HpMax);
        SceneObject[] things =
        [
            .. All<TravelSpot>().Take(1), .. All<RestTent>().Take(1), .. All<BowChallengeSpot>().Take(1),
            .. All<FishingSpot>().Where(static water => water.Get<FishingSpot>()!.FishingSpotCost > 0).Take(1),
        ];
        foreach (var thing in things)
            foreach (var key in (ReadOnlySpan<Keyboard>)[Controls.Touch, Keyboard.Enter, Keyboard.Space])
                foreach (var pause in (ReadOnlySpan<float>)[0.1f, 0.45f])
                {
                    Assert.True(StandsWithin(thing, game, all), $"Nobody gets to {thing.Name}.");
                    Tap(Controls.Touch);
                    for (var passed = pause; passed < 0.5f; passed += pause)
                    {
                        game.Wait(pause - 0.05f);
                        Tap(key);
                        Assert.True((GameData.Gold, GameData.Gems) == purse, $"{thing.Name}: {key} has paid, {pause} s apart.");
                    }
                    Assert.True(Bargain.IsOpen, $"{thing.Name}: {key} has answered after {pause} s.");
                    for (; !Shown.IsFree; game.Wait(0.5f)) game.Press(Keyboard.Back);
                }

        void Tap(Keyboard key) => game.Hold(key, static () => { });
    }

    static IEnumerable<SceneObject> All<T>() where T : Component => Scenes.FindAll<T>().Select(static one => one.Owner);

    /// <summary>Puts the hero where the key touches a thing: mostly two steps before it, and a ferry is called from the shore.</summary>
    bool StandsWithin(SceneObject thing, PlayedGame game, HashSet<(int X, int Z)> all)
    {
        var (hero, cam, key) = (game.Find("Player"), WorldGame.Instance.Cam, Scenes.FindFirst<TouchKey>()!);
        var places =
            from away in (float[])[1.8f, 3, 5, 8, 10]
            from degrees in (float[])[0, 90, 180, 270, 45, 135, 225, 315]
            let place = thing.Position + Content.PropKit.Around(degrees, away)
            where all.Contains(Cell(place.X, place.Z))
            let floor = Physics.Ray(place + 3 * Vector3.UnitY, -Vector3.UnitY, 6, Solid)
            select place with { Y = floor?.Point.Y ?? Terrain.Height(place.X, place.Z) };
        return places.Any(place =>
        {
            hero.Position = place;
            hero.Rotation = Angles.Look((thing.Position - place) with { Y = 0 });
            cam.Restore(0, bInstantRestore: true);
            game.Wait(0.3f);
            return key.Find()?.Thing == thing;
        });
    }

    [Fact]
    public void NoWayIsRunForTenSecondsWithoutSomethingToTap()
    {
        using var game = Begin();
        var things = Scenes.FindAll<Collider>(inactiveToo: true).Where(static c => c.Owner.Layer is Layers.Tappable or Layers.ArrowHit)
            .Select(static c => new Vector2(c.Owner.Position.X, c.Owner.Position.Z)).ToList();
        Assert.All(ways, way =>
        {
            var seconds = 0;
            foreach (var spot in way.Every(6))
            {
                seconds = things.Exists(thing => Vector2.Distance(thing, spot.Point) < 9) ? 0 : seconds + 1;
                Assert.True(seconds < 10, $"There is nothing before {spot.Point}.");
            }
        });
    }

    /// <summary>From a good part of each place's ways its landmarks are seen over the land.</summary>
    protected void SeesLandmarks(params (Place From, Vector3 Landmark)[] views)
    {
        Spot[] steps = [.. ways.SelectMany(static way => way.Every(4))];
        Assert.All(views, view =>
        {
            var eyes = steps.Where(step => Terrain.PlaceAt(step.X, step.Z) == view.From).Select(static step => step.OnGround(1.7f)).ToList();
            Assert.InRange(eyes.Count(eye => Sees(eye, view.Landmark)), Math.Max(1, eyes.Count / 4), eyes.Count);
        });

        bool Sees(Vector3 eye, Vector3 thing) =>
            Enumerable.Range(1, 199).Select(i => Vector3.Lerp(eye, thing, i / 200f)).All(at => Terrain.Ground(at.X, at.Z) + 0.5f < at.Y);
    }

    /// <summary>What bars a way opens its own places and no others, act after act.</summary>
    protected void OpensInTurn(PlayedGame game, params (Action Opening, Clearing[] Opened)[] story)
    {
        foreach (var (act, (opening, _)) in story.Index())
        {
            opening();
            game.Wait(0.1f);
            var all = Reachable();
            Assert.Equal(
                story[..(act + 1)].SelectMany(step => step.Opened).Select(Name),
                story.SelectMany(step => step.Opened).Where(place => all.Contains(Cell(place.Middle.X, place.Middle.Z))).Select(Name));
        }

        string Name(Clearing clearing) => Terrain.PlaceAt(clearing.Middle.X, clearing.Middle.Z).Name;
    }

    protected static (int X, int Z) Cell(float x, float z) => ((int)MathF.Round(x / Step), (int)MathF.Round(z / Step));

    /// <summary>Where somebody comes from the start who is thinner than the hero and climbs every slope.</summary>
    protected HashSet<(int X, int Z)> Reachable(Action<Vector3, Vector3>? crossing = null)
    {
        Spot[] begins = [start, .. Landings];
        var reached = begins.Select(static spot => Cell(spot.X, spot.Z)).ToHashSet();
        var next = new Queue<Vector3>(begins.Select(static spot => spot.OnGround(Hips)));
        while (next.TryDequeue(out var from))
        {
            var at = Cell(from.X, from.Z);
            foreach (var near in ((int X, int Z)[])[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
            {
                if (reached.Contains(near)) continue;
                var to = new Vector3(near.X * Step, from.Y, near.Z * Step);
                var fromRim = Terrain.FromRim(to.X, to.Z);
                // On a bridge he keeps his height.
                if (fromRim > 0) to.Y = Terrain.Height(to.X, to.Z) + Hips;
                // A little farther, or a step that ends right in a wall would get through it.
                var past = Vector3.Lerp(from, to, 1.05f);
                if (Physics.IsBlocked(from, past, Solid) || Physics.IsBlocked(past, from, Solid)) continue;
                if (fromRim < -0.5f && Terrain.FromWays(to.X, to.Z) > 0.3f) Assert.Fail($"There is a way out at {to}.");
                crossing?.Invoke(from, to);
                reached.Add(near);
                next.Enqueue(to);
            }
        }
        return reached;
    }
}
