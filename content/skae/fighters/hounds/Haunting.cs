/*
 * Prepares a battle for a beast that vanishes and bites from another side. Join puts two more
 * stands around the hero, hangs places for wisps over them and over the beast's own, and hands all
 * of it with the two blows to a SpecterLogic on the beast. The battle must have its main beast by
 * then, with a Character on it and an Animator below.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.HoundPoses;
using static Engine.Ease;
using static Wyrmbinder.GameplaysManager;

namespace Content.Skae;

/// <summary>Where the specter goes, and from where it comes back.</summary>
public static class Haunting
{
    /// <summary>From where it bites, seen from the hero. The camera stands on his right.</summary>
    const float Left = -80, Right = 20;

    /// <summary>It looks past the hero, to the side that it leaves him.</summary>
    public static readonly Blow FromTheLeft = new(Answer.EvadeRight)
    {
        With = [Limb.Head], Lands = 0.8f, Opening = 0.3f,
        WindUp = HoundBlows.Bite.WindUp.Mirrored,
        Strike =
        [
            // It has been gone, so all that warns of it is here.
            (0, Crouched(0.8f, -0.3f)), (0.25f, Crouched(1.1f, -0.25f), Out), (0.58f, Crouched(1.3f, -0.1f)), (0.78f, Leaping(0.85f, 0, 54), In),
            (0.86f, Leaping(0.98f, -0.04f, 0), In), (1.1f, Landed(0.75f)),
        ],
        Return = HoundBlows.Bite.Return,
    };

    /// <summary>
    /// Must stay below FromTheLeft: static fields are set in the order of the text, and above it
    /// this would find nothing to mirror.
    /// </summary>
    public static readonly Blow FromTheRight = FromTheLeft.Mirrored;

    public static void Join(Battlefield field, BattleData battle)
    {
        var (beast, chest) = (battle.mainBeastGO!, 0.8f * field.Fighter.Size);
        var fighter = beast.Get<Character>()!;
        fighter.rootTr = beast.GetBelow<Animator>(inactiveToo: true)!.Owner;
        var (left, right) = (Stand("spectralLeft", Left), Stand("spectralRight", Right));
        // Two objects, as each has its own parent: one stays over the beast's place, the other
        // belongs to the battle and is given three places to come back at.
        SceneObject gone = Wisps("vanishes"), comes = Wisps("reappears");
        Above(field.BeastPlace).Add(gone);
        battle.Owner.Add(comes);
        beast.Add(new SpecterLogic
        {
            gameplayType = GameplayTypes.Fight, spectralLeftAttack = FromTheLeft, spectralrightAttack = FromTheRight,
            spectralLeftTr = left, spectralCenterTr = field.BeastPlace, spectralRightTr = right,
            vanishFX = gone, reapperFX = comes,
            reappearFxLeftTr = Above(left), reapperFxRightTr = Above(right), reapperFxCenterTr = Above(field.BeastPlace),
            disappearFxLeftPos = Above(left, ahead: 1), disappearFxRightPos = Above(right, ahead: 1),
        });

        SceneObject Stand(string name, float degrees)
        {
            // At -80 degrees the stand is 0.17 of Apart ahead of the hero and 0.98 to his side.
            // Its yaw of 100 turns it round to face him.
            var way = Vector3.Transform(Vector3.UnitZ, Angles.Turn(degrees));
            return field.Place(new(name, at: way * field.Apart, yaw: degrees + 180));
        }

        SceneObject Above(SceneObject stand, float ahead = 0)
        {
            // Each call adds a place of its own. The stands look at the hero, so an ahead of 1
            // lies one metre nearer to him.
            var place = new SceneObject("wisps", at: new(0, chest, ahead));
            stand.Add(place);
            return place;
        }
    }

    static SceneObject Wisps(string name)
    {
        var wisps = Flame.Cold.Blaze(name, size: 2);
        // A blaze is a single burst, so it has to sleep until it is wanted, or it would be spent
        // as the battle is set up.
        wisps.SetActive(false);
        return wisps;
    }
}
