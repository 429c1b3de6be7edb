/*
 * Checks what is seen while Ysolde aims: Jory's models, the nocked arrow, the hint after a miss
 * and the arrows in her quiver. The tests register an archery yard under the name "Try" before
 * Begin loads it, then raise the bow through Bowman or set the state on Ysolde directly. Views are
 * read from the scene after some frames, since looks follow the state only as the game runs.
 */
using System.Numerics;
using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;
using Ysolde = Wyrmbinder.Ysolde;

namespace Tests;

public class AimingLooksTests : ThingsTest
{
    /// <summary>
    /// Disabled views are left out, so an empty result means that nothing of him is drawn, even
    /// though his objects are still there.
    /// </summary>
    static IEnumerable<string> SeenOfJory => Hero.Owner.GetAllBelow<ModelView>().Where(static view => view.Enabled).Select(static view => view.Owner.Name);
    static SceneObject Her => Hub.YsoldeNPC!.Owner;

    [Fact]
    public void JoryIsThereWholeOrNotAtAllAndNoArrowFloatsInATalk()
    {
        Scenes.Register("Try", static () => ArcheryYard.With([]));
        Begin("Try");
        var bow = new Bowman(Play);
        bow.Raise();
        Assert.Empty(SeenOfJory);
        Assert.True(Her.Child("ysolde/arrow/Nocked")!.IsActive);

        // He puts his arms on his back to talk, and takes them up again afterwards.
        Hub.BowHUD!.Owner.SetActive(false);
        DialogsManager.Instance.ShowDialog("ProtectiveBubbleDialog", null);
        Play.Wait(1);
        Assert.Contains("Shield", SeenOfJory);
        Assert.False(Her.Child("ysolde/arrow/Nocked")!.IsActive);
        // Space ends the dialogue; aiming must then resume by itself, without the bow being raised
        // again.
        Play.Press(Keyboard.Space);
        Play.Wait(1.5f);
        Assert.True(Ysolde.BowEnabled);
        Assert.Empty(SeenOfJory);

        bow.PutAway();
        Play.Wait(0.5f);
        Assert.Contains("Sword", SeenOfJory);
    }

    [Theory]
    [InlineData(16, false)]
    [InlineData(50, true)]
    public void WhoMissesBatsFromAfarIsToldWhy(float away, bool isTold)
    {
        // Only the distance differs between the cases: at 16 a miss is the player's own, at 50 it
        // must be explained.
        Scenes.Register("Try", () => ArcheryYard.With([Bats.Swarm("Bats", new(0, 5, away), count: 1)]));
        Begin("Try");
        var bow = new Bowman(Play);
        bow.Raise();
        var bat = Play.Find("Bats").Get<EnemySpawner>()!.Enemies[0];
        // The aim is a function, so it follows the bat as it flies, and the 1.7 added in height
        // makes the arrow miss.
        bow.ShootAt(() => bat.Position + new Vector3(0, 1.7f, 0));
        Play.Wait(0.3f);
        Assert.Equal(isTold, Scenes.FindAll<TextView>().Exists(static text => text.Text == "Too far away"));
    }

    [Fact]
    public void HerQuiverIsEmptyWhenSheHasNothingToShoot()
    {
        Scenes.Register("Try", static () => ArcheryYard.With([]));
        Begin("Try");
        // Single fails unless exactly one such model exists, and inactive ones are searched
        // because the arrows may be hidden already.
        var arrows = Her.GetAllBelow<ModelView>(inactiveToo: true).Single(static view => view.Model == Archer.InTheQuiver).Owner;
        foreach (var isEmpty in (bool[])[true, false])
        {
            Ysolde.CannotShoot = isEmpty;
            Play.Frames(2);
            Assert.Equal(!isEmpty, arrows.IsActiveSelf);
        }

        // New ones are still to be tied while they talk about it.
        (Ysolde.CannotShoot, DialogsManager.Instance.IsInDialog) = (true, false);
        // These frames outside a dialogue empty the quiver first, so that there is something to
        // hold back next.
        Play.Frames(2);
        (Ysolde.CannotShoot, DialogsManager.Instance.IsInDialog) = (false, true);
        Play.Frames(2);
        // She can shoot again, which refilled the quiver in the loop above, but during a dialogue
        // the arrows must stay hidden.
        Assert.False(arrows.IsActiveSelf);
    }
}
