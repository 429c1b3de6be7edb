/*
 * Plays the last blow of a fight with a fence behind the hero, waits for the cutscene to begin and
 * end, and checks how far behind him the camera was at last.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class VictoryViewTests : ArenaTest
{
    /// <summary>Fights take place wherever a beast strolls: before a fence, or with a rock at the hero's back.</summary>
    [Theory, InlineData(3f), InlineData(20f)]
    public void TheCameraComesBackToTheHeroAndNotIntoWhatStandsBehindHim(float wall)
    {
        BeginFight();
        var (hero, back) = (Hero.Owner, -Hero.Owner.Forward);
        Scenes.Add(new("Fence", hero.Position + back * wall, yaw: Angles.Heading(back)) { new BoxCollider { Size = new(12, 5, 0.2f) } });
        // With one point left, the swipe below is enough to end the fight.
        Beast.SetHp(1, Beast.HpMax);
        Battle.CurrentSliceData!.randomBlocks = -1;
        Battle.Owner.Send(Messages.OnStopBeastAttacking);
        hero.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Cutscene);
        var eye = Vector3.Zero;
        Until(static () => Rules.CurrentGameplayType != GameplaysManager.GameplayTypes.Cutscene, meanwhile: () => eye = Camera.Main!.Owner.Position);
        // Measures along the hero's back: 1.5 to 3 with the near fence, 1.5 to 6 with the far one.
        Assert.InRange(Vector3.Dot(eye - hero.Position, back), 1.5f, MathF.Min(wall, 6));
    }
}
