using Wyrmbinder;
using static Content.Kelmar.CorsairMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Kelmar;

/// <summary>The corsairs of the story. All fence with their nose, but each has his own school.</summary>
public static class CorsairDuels
{
    /// <summary>He takes toll, with a bomb in one hand.</summary>
    public static readonly Duel Toll = Corsair.Duel.Comes(ShowsWhereItEnds, DrawsALine).Does([Lob, Thrust], [Rake], [Lob, Rake.Mirrored], [Thrust.Mirrored]);

    /// <summary>A duellist who has had nobody to fence with. He throws nothing: that would be over too soon.</summary>
    public static readonly Duel Islander = Corsair.Duel.Hurts(12.3f, 18.2f).FoundAt(PirateEntrances.LiesInTheSun).Comes(PirateEntrances.FlipsToHisFeet, PirateEntrances.GetsUp)
        .Does([Thrust, Thrust.Mirrored], [Rake.AndAtOnce, RakeBack], [Rake.Mirrored], [Rake, Thrust]);

    /// <summary>He was told to let nobody in.</summary>
    public static readonly Duel SkullGuard = Corsair.WithAFriend.Hurts(21.8f, 32.5f).FoundAt(StandsGuard)
        .Does([Thrust, Lob], [Lob, Rake.Mirrored], [Rake, Thrust.Mirrored]);

    /// <summary>He stirs. That is all he has ever learnt.</summary>
    public static readonly Duel Cook = Corsair.WithAFriend.Hurts(11.8f, 17.7f).FoundAt(Stirs)
        .Does([Rake.AndAtOnce, RakeBack], [Rake.Mirrored], [Lob, Thrust], [Rake]);

    static Cutscene ShowsWhereItEnds(Battlefield field) => field.Intro(seconds: 4.2f,
        (0, field.FromTheSide(seconds: 1.1f)),
        (0, BeastTo(field.BeastPlace, seconds: 0.9f, EasingTypes.EaseOutQuad)),
        (0, Beast(field.Manner.Run)),
        (0.9f, Beast(DrawsALine)),
        (1.2f, Sound(ThingSounds.Metal.Name, 0.4f)),
        (1.95f, field.HisVoice));
}
