using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Somebody strolls around each gate of a world, and a watcher looks whether the picture loses him.</summary>
public abstract class StrollTest(string world, Landscape landscape)
{
    const float Seconds = 30;
    /// <summary>Shares of the glances: of all, and of those at one gate.</summary>
    const double Seldom = 0.003, SeldomAtAGate = 0.01;
    const int Pictures = 12;

    /// <summary>Gates that nobody walks around, as they are at sea.</summary>
    protected virtual string[] Elsewhere => [];

    /// <summary>Where it does, it leaves pictures of that in pictures/strolls.</summary>
    [Fact, Long(minutes: 2)]
    public void ThePictureNeverLosesThePlayer()
    {
        var watcher = new Watcher();
        using (var game = Begin(inWindow: false))
        {
            var stroller = new Stroller(game, watcher);
            foreach (var gate in Teleporter.Instance.Owner.Children.Select(static gate => gate.Name).Except(Elsewhere).ToArray())
            {
                Teleporter.Instance.Teleport(gate, 0, 0, 0);
                game.Wait(1);
                stroller.Stroll(gate, Seconds);
            }
        }

        var share = (double)watcher.Seen.Count / watcher.Glances.Values.Sum();
        Terminal.Say($"{world}: {share:P2} of all glances miss him. {string.Join(", ", watcher.Seen.CountBy(static one => one.Fault))}");
        var places = watcher.Seen.GroupBy(static one => one.Place).OrderByDescending(static one => one.Count()).ToArray();
        var never = watcher.Seen.Where(static one => one.Fault == Watcher.Fault.SomebodyIsAtTheLens).ToArray();
        if (share <= Seldom && never.Length == 0 && places.All(place => place.Count() <= SeldomAtAGate * watcher.Glances[place.Key])) return;
        Watcher.Sight[] worst = [.. never.Concat(places.Select(static place => place.ElementAt(place.Count() / 2))).Take(Pictures)];
        TakePictures(worst);
        Assert.Fail($"{share:P2} of all glances\n{string.Join('\n', worst)}");
    }

    [Fact, Long]
    public void NobodyRunsIntoWhatIsDrawn()
    {
        using var game = Begin(inWindow: false);
        Assert.Empty(new Bumps(WorldGame.Instance.PlayerTransform, at => landscape.Terrain.FromRim(at.X, at.Z) > 0.4f).Find());
    }

    [Fact, Long]
    public void WhatStopsHimIsSeen()
    {
        using var game = Begin(inWindow: false);
        var unseen = new Stops(game, at => landscape.Terrain.FromRim(at.X, at.Z) > 0.4f).Find();
        Assert.True(unseen.Count == 0, string.Join('\n', unseen));
    }

    void TakePictures(Watcher.Sight[] sights)
    {
        if (PlayedAttribute.NoScreen != null) return;
        using var game = Begin(inWindow: true);
        var hub = WorldGame.Instance;
        foreach (var (i, sight) in sights.Index())
        {
            Teleporter.Instance.Teleport(sight.Place, 0, 0, 0);
            game.Wait(0.3f);
            var (hero, friend, eye) = (hub.PlayerTransform, hub.YsoldeNPC.OrNone()?.Owner, hub.Cam.Owner);
            (hero.Position, hero.Rotation) = sight.Pose.Hero;
            if (friend != null) (friend.Position, friend.Rotation) = sight.Pose.Friend;
            (eye.Position, eye.Rotation) = sight.Pose.Eye;
            Camera.Main!.Near = sight.Pose.Near;
            Drawing.DrawFrame();
            game.TakePicture($"strolls/{world.ToLowerInvariant()}-{i:00}-{sight.Place}-{sight.Fault}");
        }
    }

    PlayedGame Begin(bool inWindow)
    {
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start(world, inWindow, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        // Nobody is to fight him, fly off with the view or carry him away.
        foreach (var volume in Scenes.FindAll<Collider>(inactiveToo: true).Where(static collider => collider.IsTrigger)) volume.Enabled = false;
        return game;
    }
}
