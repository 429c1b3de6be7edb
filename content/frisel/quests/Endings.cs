using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;

namespace Content.Frisel;

/// <summary>Ends of duels of which somebody speaks afterwards, so that it has to be seen.</summary>
static class Endings
{
    /// <summary>The last blow sends him into a snowdrift.</summary>
    public static Cutscene HeadFirst(Battlefield field)
    {
        const float Lands = 0.75f;
        var (away, splash) = (field.Place(new("drift", at: new(0.5f, 0, field.Apart + 1.7f), yaw: 180)), SnowBurst.Wave());
        splash.LocalScale = new(0.45f);
        away.Add(splash);
        field.BeastIsGoneAfter(Lands + 0.05f);
        return field.Victory(seconds: 3.5f,
        [
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, BeastTo(away, seconds: Lands - 0.1f, CameraManager.EasingTypes.EaseOutQuad)),
            (0.1f, field.FromTheSide(seconds: 1.8f, CameraManager.EasingTypes.EaseOutCubic)),
            (Lands, Tell(splash, nameof(Particles.Play))),
            (Lands, Sound(BeastBlows.Landing.Name, 0.4f)),
            (Lands, Remnant.Drops(GoblinInADrift.Create(), at: away)),
            .. Scripts.WithBand(field, 0.6f, CutscenesManager.CutsceneFlowEventTypes.minionEscape),
        ]);
    }

    /// <summary>He had stars to sell. Some lie there, and the rest is still rolling.</summary>
    public static Cutscene SackBursts(Battlefield field)
    {
        var beside = field.Place(new("sack", at: new(-1.3f, 0, field.Apart - 0.3f), yaw: 200));
        return field.Victory(seconds: 3.5f,
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, field.FromTheSide(seconds: 1.8f, CameraManager.EasingTypes.EaseOutCubic)),
            (0.7f, Remnant.Drops(BurstSack.Create(), at: beside)),
            (0.7f, Sound("rocks_small", 0.5f)));
    }

    /// <summary>He lies where he fell, until the story has more to say about him.</summary>
    public static Cutscene StaysDown(Battlefield field)
    {
        var fallen = 0.1f + field.Manner.Dies.Length;
        field.BeastIsGoneAfter(fallen + 0.05f);
        return field.Victory(seconds: 3.5f,
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, field.FromTheSide(seconds: 1.8f, CameraManager.EasingTypes.EaseOutCubic)),
            (fallen, Remnant.Drops(MurkjawFreed.StillBound(), at: field.Beast)));
    }
}
