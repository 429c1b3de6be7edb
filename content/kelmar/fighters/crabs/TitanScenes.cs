using Wyrmbinder;
using static Content.Kelmar.TitanMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Kelmar;

/// <summary>How a reef turns out to be somebody, and how it becomes a reef again.</summary>
static class TitanScenes
{
    public static Cutscene Wakes(Battlefield field)
    {
        const float Up = 1.9f, Comes = Up + 1.1f, There = Comes + 1.2f, End = There + 2.7f;
        var reef = field.Place(new("reef", at: new(0, 0, Battlefield.Reach), yaw: 180));
        return field.Intro(seconds: End,
            // A wreck on a rock. The rock looks at him.
            (0, BeastTo(reef)),
            (0, Beast(Peeps)),
            (0, field.Film(from: new(1.9f, 1.4f, -1.8f), to: new(0, 1, Battlefield.Reach), seconds: 0.8f)),
            (0.8f, field.Film(from: new(0.6f, 1.3f, Battlefield.Reach - 3.5f), to: new(-0.25f, 1.15f, Battlefield.Reach - 1.4f), seconds: 0, EasingTypes.None)),
            (Up, Beast(Rises)),
            (Up, Sound("rocks_big")),
            (Up, Effect(CutsceneEffectsType.groundHitBig, reef)),
            (Up, Shake(ShakeTypes.MoreUp, 0.14f, seconds: 0.5f, fade: 0.3f)),
            (Up, field.Film(from: new(2.6f, 0.8f, -2.4f), to: new(0, 2.1f, Battlefield.Reach - 1), seconds: 0.8f, EasingTypes.EaseOutCubic)),

            (Comes, Beast(field.Manner.Run)),
            (Comes, BeastTo(field.BeastPlace, seconds: There - Comes, EasingTypes.Lerp)),
            (There, Beast(field.Manner.Roar)),
            (There, field.Film(from: new(6.2f, 1.2f, -3.2f), to: new(0, 2.5f, 2.6f), seconds: 1)),
            (There + 0.7f, field.HisVoice),
            (There + 0.7f, Shake(ShakeTypes.Random, 0.08f, seconds: 0.9f, rise: 0.05f, fade: 0.3f)));
    }

    /// <summary>He has had enough of people, and of boats.</summary>
    public static Cutscene GoesUnder(Battlefield field)
    {
        const float Sits = 1.75f, Digs = 3.4f, Gone = Digs + 2.6f;
        field.BeastIsGoneAfter(Gone);
        return field.Victory(seconds: Gone + 1.6f,
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, field.FromTheSide(seconds: 1.8f, EasingTypes.EaseOutCubic)),
            (Sits, Shake(ShakeTypes.MoreDown, 0.16f, seconds: 0.3f, fade: 0.25f)),
            (Sits, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (Sits, Sound(BeastBlows.Landing.Name, 0.6f)),
            (Digs, Beast(Sinks)),
            (Digs, Sound(CrabSounds.Dig.Name)),
            (Digs, field.Film(from: new(3.4f, 1.7f, -1.6f), to: new(0, 0.9f, field.Apart), seconds: 1.6f)),
            (Digs + 0.2f, Effect(CutsceneEffectsType.groundHit, field.BeastPlace)),
            (Digs + 0.7f, Sound(CrabSounds.Dig.Name)),
            (Digs + 0.9f, Effect(CutsceneEffectsType.groundHit, field.BeastPlace)));
    }
}
