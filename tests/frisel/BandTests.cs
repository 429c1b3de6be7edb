/*
 * Plays long fights in which the hero lets the chief's heavy blows throw him down, and fails if he
 * is hit again within three seconds of a fall. The test chooses the meeting, and HitsOnHisBack
 * fights it once for each seed and returns how long after a fall each such hit came. Build reads
 * the meeting field, so it has to be set before a fight begins.
 */
using Content;
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A chief and his band don't fall upon who lies on his back.</summary>
public class BandTests : ArenaTest
{
    const int Fights = 8;
    const float Lasts = 100, IsUpAgain = 3;

    Meeting meeting = null!;

    protected override IEnumerable<SceneObject> Build() => Arena.For(meeting);

    /// <summary>He strikes until a sign comes, and answers all but those of the chief's heavy blows.</summary>
    [Theory, Long, InlineData("Ulgrot", 0.2f), InlineData("Ulgrot", 0.35f), InlineData("DailyUlgrot", 0.2f), InlineData("DailyUlgrot", 0.35f)]
    public void WhoWasThrownDownIsUpBeforeTheDaggersLand(string name, float reaction)
    {
        meeting = SnowFighters.All.Single(meeting => meeting.Name == name);
        var again = Enumerable.Range(1, Fights).SelectMany(seed => HitsOnHisBack(seed, reaction)).ToArray();
        Assert.True(again.Length == 0, $"So many seconds after {name} had thrown him down he was hit again: {string.Join(" ", again)}");
    }

    List<float> HitsOnHisBack(int seed, float reaction)
    {
        BeginFight(seed);
        Battle.statusAbility = GameplaysManager.PlayerStatusChanges.normal;
        Beast.Owner.Send(Messages.OnResetStunEnergy, 10_000f);
        var (chief, again, falls) = (Beast.Owner.GetBelow<Warnings>()!.Sign, new List<float>(), new List<float>());
        var newcomer = new Newcomer(reaction, holds: false, strikes: 2.5f,
            overlooks: sign => sign == chief && Beast.CurrentAttackMove!.hitType == PlayerFightLogic.HitTypes.Heavy);
        for (var left = Lasts; left > 0; left -= FrameTime)
        {
            Frames(1, newcomer.Play);
            if (Hero.Hp < Hero.HpMax)
            {
                // A hit soon after a fall is never a new fall, even if it is heavy. After a fall
                // at 20 a hit at 21.5 is reported as 1.5, while a heavy one at 23.5 begins the
                // next count.
                if (falls is [.., var last] && TimeManager.time < last + IsUpAgain) again.Add(TimeManager.time - last);
                else if (Hero.IsHitHeavy) falls.Add(TimeManager.time);
            }
            // Filling his health in every frame makes any loss the work of this frame alone, and
            // keeps the fight going for its full time.
            Hero.SetHp(Hero.HpMax, Hero.HpMax);
            Hero.Owner.Send(Messages.OnResetShieldEnergy, 100);
            Beast.SetHp(Beast.HpMax, Beast.HpMax);
        }
        Fingers.LetGo();
        // Without a single fall an empty result would prove nothing.
        Assert.NotEmpty(falls);
        return again;
    }
}
