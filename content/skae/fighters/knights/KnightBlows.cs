/*
 * Describes each blow as three runs of timed postures, WindUp, Strike and Return, whose times
 * begin again at 0. The runs must meet: a WindUp ends in the posture that opens the Strike, and a
 * Strike in the one that opens the Return, or the body would jump between them. In each Strike the
 * second posture, at 0.13, draws a little further back before the blow comes through. Riposte
 * copies Bash and changes only its beginning, so its WindUp has to end where Bash's Strike starts,
 * at ShieldOut(1.04f). It must also stand below Bash, because static fields are filled in the
 * order they are written.
 */
using static Content.Skae.KnightPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>The drill of the knights: four blows, each as it was taught.</summary>
static class KnightBlows
{
    /// <summary>The sword far out on his right, and from there across everything.</summary>
    public static readonly Blow Cut = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Opening = 0.5f,
        WindUp = [(0, Standing()), (0.34f, Brandishing(0.25f, 0.9f), Out), (0.5f, Brandishing(0.2f)), (0.85f, Brandishing(0.22f, 1.04f))],
        Strike =
        [
            (0, Brandishing(0.22f, 1.04f)), (0.13f, Brandishing(0.2f, 1.2f)), (0.32f, Armed(0.2f, 0, 1.1f), In),
            (0.44f, Armed(-1.5f, -0.1f, 1.1f), Out), (0.65f, Armed(-1.4f, -0.1f, 1)),
        ],
        Return = [(0, Armed(-1.4f, -0.1f, 1)), (0.35f, Armed(-0.6f, -0.3f, 0.5f)), (0.85f, Standing())],
    };

    /// <summary>What is good to hide behind is also good to hit with.</summary>
    public static readonly Blow Bash = new(Answer.EvadeRight)
    {
        With = [ShieldArm], Opening = 0.55f, IsHeavy = true,
        WindUp = [(0, Standing()), (0.34f, ShieldOut(0.9f), Out), (0.5f, ShieldOut(0.96f)), (0.85f, ShieldOut(1.04f))],
        Strike =
        [
            (0, ShieldOut(1.04f)), (0.13f, ShieldOut(1.2f)), (0.32f, ShieldThrough(0.1f).Moved(ahead: 0.3f), In),
            (0.44f, ShieldThrough(-1).Moved(ahead: 0.3f), Out), (0.65f, ShieldThrough(-0.9f).Moved(ahead: 0.25f)),
        ],
        Return = [(0, ShieldThrough(-0.9f).Moved(ahead: 0.25f)), (0.4f, Armed(0.3f, -0.3f, 0.4f)), (0.85f, Standing())],
    };

    /// <summary>The same out of his cover.</summary>
    public static readonly Blow Riposte = Bash with
    {
        Name = nameof(Riposte), IsHeavy = false, WindUp = [(0, Covered(1)), (0.34f, ShieldOut(0.94f), Out), (0.6f, ShieldOut(1.04f))],
    };

    /// <summary>Upright beside his helmet, and straight down.</summary>
    public static readonly Blow Cleave = new(Answer.EvadeEither)
    {
        With = [Limb.RightArm], Lands = 0.3f, Opening = 0.6f, IsHeavy = true,
        WindUp = [(0, Standing()), (0.36f, Brandishing(0.85f, 0.95f), Out), (0.9f, Brandishing(1))],
        Strike =
        [
            (0, Brandishing(1)), (0.13f, Armed(0.3f, 1.2f, -0.2f)), (0.31f, Armed(0.05f, 0, 1.2f), In),
            (0.38f, Armed(-0.1f, -0.7f, 1.2f), Out), (0.65f, Armed(-0.1f, -0.65f, 1.1f)),
        ],
        Return = [(0, Armed(-0.1f, -0.65f, 1.1f)), (0.5f, Armed(0.1f, -0.4f, 0.6f)), (1, Standing())],
    };

    /// <summary>He covers himself, scrapes the ground once, and comes with all that he weighs.</summary>
    public static readonly Blow Ram = new(Answer.Shield)
    {
        With = [ShieldArm], Lands = 0.32f, Waits = 0.2f, Opening = 0.7f, IsHeavy = true, Dents = 4,
        WindUp =
        [
            (0, Standing()), (0.3f, Covered(1.1f), Out), (0.5f, Covered(0.8f).Moved(ahead: -0.15f)),
            (0.68f, Covered(1.25f).Moved(ahead: -0.3f), Out), (1.05f, Covered(1.3f).Moved(ahead: -0.4f)),
        ],
        Strike =
        [
            (0, Covered(1.3f).Moved(ahead: -0.4f)), (0.13f, Covered(1.4f).Moved(ahead: -0.5f)),
            (0.34f, ShieldThrough(0).Moved(ahead: 0.55f), In), (0.65f, ShieldThrough(-0.1f).Moved(ahead: 0.45f), Out),
        ],
        Return = [(0, ShieldThrough(-0.1f).Moved(ahead: 0.45f)), (0.5f, Covered(0.8f).Moved(ahead: 0.2f)), (1, Standing())],
    };

    /// <summary>
    /// Must stay a property, or move above the blows: they read it while the static fields are
    /// being filled, and a field down here would still be unset by then. It names foreL, where
    /// KnightArms.GiveShield hangs the shield, so the two have to change together. Bash and Ram
    /// strike with it, and Riposte takes it over from Bash.
    /// </summary>
    static Limb ShieldArm => new("foreL", "foreL") { Shape = (new(-0.08f, -0.1f, 0.1f), 0.5f) };
}
