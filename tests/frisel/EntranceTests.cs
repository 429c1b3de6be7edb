/*
 * Plays one duel from the beast's sleep to the hero's surrender and checks heights against the
 * lair measured before the fight. A head lower than the lair's Y is buried, one more than 2 above
 * it stands. The hero has to fall before the popup can be released, and the open world must be
 * back before the last checks.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class EntranceTests : ArenaTest
{
    protected override IEnumerable<SceneObject> Build() => Arena.Around(static at => FriselDuels.Second.Once("frisel", at));

    [Fact]
    public void TheBeastComesOutOfTheSnowAndGoesBackThereWhenTheHeroGivesUp()
    {
        Game.Begin(host, "Arena");
        Frames(10);
        var beast = Scenes.Find("beast_Frisel")!;
        var (lair, head) = (beast.Position, beast.Child("body/head")!);
        Assert.True(head.Position.Y < lair.Y, "its head is under the snow");

        // Beast and head are taken anew from Beast.Owner once the fight has begun, so the later
        // checks follow the fighter.
        BeginFight();
        (beast, head) = (Beast.Owner, Beast.Owner.Child("body/head")!);
        Assert.True(head.Position.Y > lair.Y + 2, "it stands");
        var camera = Camera.Main!.Owner;
        Assert.True(camera.PointToLocal(beast.Position).Z > camera.PointToLocal(Hero.Owner.Position).Z, "the camera is behind the hero");

        Until(() => Fallen != null, within: 120);
        Fallen!.Signal_OnSkipSaveMePopupRelease();
        Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        Frames(60);
        Assert.Equal(0, Vector3.Distance(lair, beast.Position), 0.01f);
        Assert.True(head.Position.Y < lair.Y, "it sleeps again");
    }
}
