/*
 * Tests what blocks, carries or stops the hero: levers and a gate, a trunk, rocks, a false wall, a
 * viewpoint and the stone hand. Whether a way is open is mostly measured by letting him run with
 * RunAhead and reading how far he came. Restarts in the middle and at the end show which changes
 * are saved, and IsFree tells when a scene has given control back.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ObstacleTests : ThingsTest
{
    /// <summary>
    /// Sets him down, holds the forward key for the given time and returns the z he reached. An
    /// obstacle shows as a smaller number than an open way would give.
    /// </summary>
    float RunAhead(float x, float z, float seconds)
    {
        StandAt(x, z);
        Play.Hold(Keyboard.W, () => Play.Wait(seconds));
        return Hero.Owner.Position.Z;
    }

    [Fact]
    public void LeversInTheirOrderOpenTheGateForGoodAndAWrongOneUndoesAll()
    {
        Begin();
        // From z 9 he stays below 12 at the closed gate, and gets beyond 14 in the same time once
        // it is open.
        Assert.True(RunAhead(-15, 9, 1.5f) < 12);
        Pull(1, 2);
        Assert.Equal([true, true, false], Levers());
        Play.Find("Puzzle").Get<SwitchGroup>()!.ResetGroup();
        // Lever 3 after lever 1 is out of order, so lever 1 has to come up again too.
        Pull(1, 3);
        Assert.Equal([false, false, false], Levers());

        // Touching lever 1 twice is no mistake: the second touch is ignored and the order 1, 2, 3
        // still counts.
        Pull(1, 1, 2, 3);
        Play.Until(static () => !IsFree, within: 1);
        PauseAndGoOn();
        // Going on after a pause must not hand back the camera while the gate scene is still
        // running.
        Assert.False(Hub.Cam.InputEnabled);
        Play.Until(static () => IsFree, within: 7);
        Assert.True(RunAhead(-15, 9, 1.5f) > 14);

        KillAndStartAgain();
        // Once solved, the levers are gone after a restart and the gate stays open.
        Assert.Null(Scenes.Find("Lever1"));
        Assert.True(RunAhead(-15, 9, 1.5f) > 14);

        void Pull(params int[] levers)
        {
            foreach (var number in levers) Tap(GoTo($"Lever{number}"));
            Play.Wait(0.7f);
        }

        // Counted, and seen to be down.
        IEnumerable<bool> Levers() => Enumerable.Range(1, 3).Select(number => Play.Find($"Lever{number}")).Select(static lever =>
        {
            // Compares the flag with the angle of the model, so a lever that counts but looks
            // untouched fails.
            Assert.Equal(lever.Get<Switch>()!.Triggered, lever.Child("anim")!.LocalAngles.X < 180);
            return lever.Get<Switch>()!.Triggered;
        });
    }

    [Fact]
    public void ALeverThatIsForcedBeforeItLivesStaysDownAndDeaf()
    {
        Begin();
        var lever = Levers.Lever("Late", new(0, 0, -3), 0);
        var group = Scenes.Add(new("Group", active: false) { new SwitchGroup { Combination = [lever.Get<Switch>()!] }, lever });
        // Forced while its group is inactive, so the lever has to remember it until it wakes. Its
        // collider is then off and takes no more taps.
        lever.Get<Switch>()!.ForceDownSafe();
        Play.Wait(1);
        group.SetActive(true);
        Play.Wait(1);
        Assert.True(lever.Get<Switch>()!.Triggered);
        Assert.False(lever.Get<Collider>()!.Enabled);
    }

    [Fact]
    public void TheTrunkFallsAtTheThirdSlowTapAndIsABridgeThatTheQuestHearsOfOnce()
    {
        Begin();
        var trunk = GoTo("Yard_Trunk");
        // Four quick taps count as one. With pauses of 0.4 seconds the next tap is the second and
        // leaves it standing, and the one after is the third and fells it.
        for (var i = 0; i < 4; i++) Tap(trunk);
        Play.Wait(0.4f);
        Tap(trunk);
        Assert.False(trunk.Get<CrumbleObject>()!.Fallen);
        Play.Wait(0.4f);
        Tap(trunk);
        Assert.True(trunk.Get<CrumbleObject>()!.Fallen);

        // Killed between its landing and the word to the quest, it has to stand again.
        Play.Wait(2.3f);
        Assert.Empty(Told);
        KillAndStartAgain();
        Tap(GoTo("Yard_Trunk"), times: 3);
        // The word to the quest comes between 2.3 and 2.6 seconds after the fall. Killed before
        // it, the trunk stands again and can still tell; killed after it, the fall is saved.
        Play.Wait(2.6f);
        KillAndStartAgain();
        Assert.Equal(["Yard_Trunk"], Told);
        Assert.InRange(RunAhead(-15, 20, 1.2f), 25, 31);
        // He stands above the floor at height 0, so it is the trunk that carries him.
        Assert.InRange(Hero.Owner.Position.Y, 0.2f, 0.35f);
    }

    [Fact]
    public void OnlyAnExplosiveArrowClearsTheRocks()
    {
        Begin("FireThings");
        var rocks = GoTo("Yard_Rocks", away: 6);
        Shoot(rocks);
        // After an ordinary arrow the rocks still hold him before z 30.
        Assert.True(RunAhead(0, 26, 1.5f) < 30);

        GoTo("Yard_Rocks", away: 9);
        var bow = new Bowman(Play);
        bow.Raise();
        // Changes to the other arrows while the bow is up, before the shot that counts.
        Play.Press(Controls.SwapArrows);
        bow.ShootAt(rocks);
        Assert.False(Hub.Cam.InputEnabled);
        Play.Until(() => Told.Contains("YardRocksFell"), within: 7);
        bow.PutAway();
        Assert.True(IsFree);
        // The run past z 32 comes after a restart, so it also shows that the cleared way was
        // saved.
        KillAndStartAgain();
        Assert.True(RunAhead(0, 26, 1.5f) > 32);
    }

    [Fact]
    public void AFalseWallFadesAroundTheHeroAndLetsHimThrough()
    {
        Begin();
        var wall = Play.Find("Passage").Get<ModelView>()!;
        StandAt(22, 26);
        // Seen from outside, the wall is fully opaque and looks like any other.
        Assert.Equal(1, wall.Tint.A);
        Play.Hold(Keyboard.W, () => Play.Until(static () => Hero.Owner.Position.Z > 30, within: 3));
        Assert.InRange(wall.Tint.A, 0, 0.45f);
        // Behind it he is seen, too.
        Play.Hold(Keyboard.W, () => Play.Until(static () => Hero.Owner.Position.Z > 34, within: 3));
        Assert.InRange(wall.Tint.A, 0, 0.45f);
    }

    [Fact]
    public void AViewpointFliesOnceAndOnlyAFlightToItsEndCounts()
    {
        Begin();
        StandAt(0, -16);
        Assert.True(Panorama.IsInPanorama);
        // Leaves during the flight, which must clear the flag and must not use up the viewpoint.
        ComeBack();
        Assert.False(Panorama.IsInPanorama);

        var discovered = Count("DiscoverFrostwindRiver");
        StandAt(0.5f, -16);
        Play.Wait(3);
        PauseAndGoOn();
        Play.Hold(Keyboard.W, () => Play.Wait(1));
        // The forward key is held for a second during the flight, yet he must not move from z -16.
        Assert.Equal(-16, Hero.Owner.Position.Z, tolerance: 0.05f);
        Assert.Equal(Play.Find("Companion").Position.X, Hub.YsoldeNPC!.Owner.Position.X, tolerance: 0.05f);
        Assert.True(Camera.Main!.Owner.Position.Y > 8);
        Play.Until(static () => IsFree, within: 6);
        Assert.Equal(1, discovered.CurrentStep);
        Assert.False(Hub.YsoldeNPC.Get<Follower>()!.StayStill);

        KillAndStartAgain();
        // After a flight to its end and a restart, standing at the same place starts nothing.
        StandAt(0, -16);
        Assert.False(Panorama.IsInPanorama);
    }

    [Fact]
    public void AnInteractiveObjectCountsSoManyTouchesAndVanishes()
    {
        Begin(static () => [Interactives.Thing("Bell", new(0, 0, 5), 0, Jars.Model, taps: 2)]);
        var bell = GoTo("Bell");
        Tap(bell, times: 3);
        // With taps set to 2, the third tap is not told.
        Assert.Equal(["Bell", "Bell"], Told);
        Play.Until(() => !bell.IsActive, within: 0.3f);
    }

    [Fact]
    public void TheStoneHandAsksForItsCodeUntilItIsEmpty()
    {
        Begin();
        var emblem = ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.EmblemOfTheCastle)!;
        var hand = GoTo("StoneHand");
        // The key stays down throughout, to show that opening the menu stops a running hero. Half
        // a second lets him come to rest before his place is compared.
        Play.Hold(Keyboard.W, () =>
        {
            Tap(hand);
            Play.Wait(0.5f);
            var place = Hero.Owner.Position;
            Play.Wait(1);
            Assert.True(UISecretCodesMenu.FromStoneHand);
            Assert.Equal(0, Vector3.Distance(place, Hero.Owner.Position), 0.05f);
        });
        Assert.Same(emblem, UIArtifactItem.LastCodeArtifact);

        // The code is worked out from the artifact's type, so the test needs no fixed digits. Each
        // digit is tapped on its own key.
        foreach (var digit in UISecretCodesMenu.CodeOf($"{emblem.ArtifactType}")) Play.Tap(Play.Find($"{digit}_key"));
        Play.Press(Keyboard.Enter);
        Play.Wait(4);
        Expect.All((1, null, true), (emblem.ArtifactLevel, hand.Child("Orb"), Hub.EquipmentMenu.MenuEmblems!.IsActive));
        Play.Press(Keyboard.Back);
        Play.Until(static () => IsFree);

        ComeBack();
        // Coming back builds the hand anew, so the missing orb shows that the emptied hand is
        // remembered. Tapping it then opens no menu.
        Assert.Null(Play.Find("StoneHand").Child("Orb"));
        Tap(GoTo("StoneHand"));
        Assert.True(IsFree);
    }
}
