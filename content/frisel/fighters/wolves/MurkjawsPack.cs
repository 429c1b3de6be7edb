/*
 * Brings two runic wolves into another wolf's battle as helpers. Join creates them inactive, along
 * with their places, and hands both to this component. When the gameplay turns to SpamBubbles they
 * gallop in and Snap lets them bite in turn; when it turns to anything else they run off and
 * BeGone hides them.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.HoundPoses;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>Two of a black wolf's pack. They come when he rears up for the last time, snap at the air beside him, and run when he falls.</summary>
public sealed class MurkjawsPack : Component
{
    const float Strides = 8, Metres = 7, SnapsEvery = 0.9f;

    /// <summary>
    /// Arriving starts 7 metres behind the place and ends on it. Leaving starts on it and goes 7
    /// metres ahead, which is away, because the wolf has been turned round first.
    /// </summary>
    static readonly Act comes = new(Gallop(-Metres, 0)) { IsAbrupt = true }, runs = new(Gallop(0, Metres)) { Stays = true, IsAbrupt = true };

    (SceneObject Wolf, SceneObject Place)[] wolves = [];

    public static void Join(Battlefield field, BattleData battle)
    {
        battle.Owner.Add(new MurkjawsPack { wolves = [Wolf("_left", new(-2.3f, 0, field.Apart + 2.2f)), Wolf("_right", new(3.7f, 0, field.Apart - 0.4f))] });

        (SceneObject, SceneObject) Wolf(string side, Vector3 at) =>
            (Create(battle, "minion" + side), field.Place(new("packPlace" + side, at, yaw: Angles.Of(Angles.Look(LastStand.HeroAt(field) - at)).Y)));
    }

    static SceneObject Create(BattleData battle, string name)
    {
        var wolf = new SceneObject(name, active: false)
        {
            new LogicsManager(),
            new Character { id = RunicWolf.Fighter.Id, idleData = RunicWolf.Fighter.Manner.Stance.AsStance },
            new CharacterAnimator(),
            new MinionBlackWolfQteLogic { gameplayType = GameplayTypes.SpamBubbles },
            RunicWolf.Fighter.Voice(),
            RunicWolf.Fighter.Body("body", moves: [comes, runs, HoundBlows.Bite]),
        };
        battle.Owner.Add(wolf);
        return wolf;
    }

    void OnGameplayChanged(GameplayTypes mode)
    {
        var (isTheirTime, wereThere) = (mode == GameplayTypes.SpamBubbles, wolves[0].Wolf.IsActive);
        // Other changes of gameplay pass by while the wolves are hidden; only their own time wakes
        // them.
        if (!isTheirTime && !wereThere) return;
        foreach (var (wolf, place) in wolves)
        {
            (wolf.Position, wolf.Rotation) = (place.Position, isTheirTime ? place.Rotation : Angles.Look(-place.Forward));
            wolf.SetActive(true);
            wolf.Send(Messages.OnGameplayChanged, mode);
            wolf.Need<Character>().Perform((isTheirTime ? comes : runs).Data);
        }
        // A BeGone still waiting would hide wolves that have just come back, and Snap has no end
        // of its own.
        StopRoutines();
        Start(isTheirTime ? Snap() : BeGone());
    }

    IEnumerator<Wait> Snap()
    {
        for (var snaps = 0; ; snaps++)
        {
            // The first wait of 1.8 seconds outlasts the gallop of 8 * 0.13 = 1.04. The first wolf
            // bites at 1.8, the second at 2.7, the first again at 3.6.
            yield return Wait.Seconds(snaps == 0 ? 2 * SnapsEvery : SnapsEvery);
            wolves[snaps % wolves.Length].Wolf.Need<Character>().Perform(HoundBlows.Bite.Data);
        }
    }

    IEnumerator<Wait> BeGone()
    {
        yield return Wait.Seconds(runs.Motion.Length);
        foreach (var (wolf, _) in wolves) wolf.SetActive(false);
    }

    /// <summary>
    /// Nine moments, in which the legs go round once in four strides, so twice in all. Strides is a
    /// float, which keeps the division whole: from -7 to 0, stride 2 stands at -5.25.
    /// </summary>
    static Motion Gallop(float begins, float ends) => [.. from stride in Enumerable.Range(0, (int)Strides + 1)
        let beat = MathF.Tau * (stride / 4f)
        select new Moment(0.13f * stride, Galloping(-MathF.Cos(beat), MathF.Sin(beat)).Moved(ahead: float.Lerp(begins, ends, stride / Strides)))];
}
