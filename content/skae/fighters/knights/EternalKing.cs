/*
 * Puts the King together from KingFigure, KingMoves and KnightArms, and stages his waking and his
 * end. Fighter goes into Duel, and Duel into Again and into the copy that InTheMausoleum spawns
 * for the story. Both openings share the steps of Rises; the story's one also tells
 * SkaeSpecificEvents when to change the music and when the waking starts and ends. Cutscenes are
 * lists of steps, each with its second from the start. When he loses, LiesDownAgain turns the
 * battle back into the open world and leaves him behind in Sleep.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Skae.KingMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.MonsterSpawner;

namespace Content.Skae;

/// <summary>He was asleep, and would like to be again. Somebody has let the light in.</summary>
public static class EternalKing
{
    public static readonly Sculpt Figure = new("eternal-king", cell: 0.014f, triangles: 6000, KingFigure.Describe);
    public static readonly Portrait Icon = new("eternal-king-icon", Figure) { Middle = new(0, 1.78f, 0), Height = 1.05f, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// Must stand above Fighter, which reads it while the static fields are set from top to bottom.
    /// His everyday manner comes from KingMoves; only the answers out of the guard are chosen here.
    /// </summary>
    static readonly Guard guard = KingMoves.Manner.Guard with { Counter = Riposte, OtherCounter = OtherRiposte };

    /// <summary>
    /// Acts has to list Wakes, since Rises plays it, and Sleeps is the same act in which
    /// LiesDownAgain leaves him.
    /// </summary>
    public static readonly Fighter Fighter = new(Character.ID.EternalKnightBoss)
    {
        Figure = Figure, Icon = Icon, Size = 2,
        Measures = new()
        {
            Target = ("hips", new(0, -0.08f, 0.24f)),
            Fist = KnightArms.GreatSwordsPoint, LeftFist = new(0, -0.18f, 0.04f), Snout = new(0, 0.1f, 0.2f), Crown = new(0, 0.55f, 0), Thickness = 0.15f,
        },
        Framing = Framing.Towering with { Apart = 3.9f, From = new(3.7f, 1.8f, -3.9f), To = new(0, 1.9f, 2) },
        Manner = KingMoves.Manner with { Guard = guard }, Acts = [Wakes], Sleeps = Sleep,
        Voice = KnightCries.KingsVoice, Breathes = false,
        Burst = new("KingBurst") { EffectKit.Puff(Stones.Dust, 1.8f, 18, 7, 0.9f), EffectKit.Splinters(0xB8E8FF, 40, 8, 0.14f, 1.1f) },
        Wears = static body => KnightArms.Give(body, KnightArms.GreatSword),
    };

    /// <summary>
    /// Begins takes the IsWoken that needs only the battlefield. The other one needs the story as
    /// well, so InTheMausoleum wraps it in a lambda.
    /// </summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (16.4f, 26.5f), Pays = (90, 90, 1), Music = FireMusic.GreatBattle, Begins = IsWoken,
        Rounds =
        [
            new()
            {
                // The order within a sequence matters: AndBack winds up from Sweeping(-1.15),
                // where the strike of Reap ends, and AndAgain from Sweeping(1.15), where that of
                // AndBack ends. LiesDownAgain is timed to his dying: begun at 0.1, it brings him
                // to his knees 1.8 seconds in, and the thud comes at 1.9.
                Health = 980, Poise = 90, Pause = (0.8f, 1), GuardsFor = (1.8f, 2), Breath = (0.2f, 0.4f), Ends = LiesDownAgain,
                Sequences = [[Mow], [Snuff], [Reap.AndAtOnce, AndBack], [Fell]],
                WhenHard = [[Reap.AndAtOnce, AndBack.AndAtOnce, AndAgain]],
            },
        ],
    };

    /// <summary>For a daily task: he hits harder, and has had enough sooner.</summary>
    public static readonly Duel Again = Duel.AtHisOwnPace() with { Damage = (17.2f, 27.3f), Rounds = [Duel.Rounds[0] with { Health = 860 }] };

    /// <summary>The one of the mausoleum.</summary>
    /// <param name="story">Has the world's <see cref="SkaeSpecificEvents"/>, which wake him and see to his music, and its <see cref="SkaeThings"/>.</param>
    public static SceneObject InTheMausoleum(Clearing where, SceneObject story) => InTheMausoleum(where.Middle.OnGround(), where.Middle.Yaw, story);

    /// <summary>
    /// Each call makes its own copy of Duel, tied to the story it is given, so the shared Duel
    /// keeps its opening and its pay. The overload above only turns a clearing into a place and a
    /// direction.
    /// </summary>
    public static SceneObject InTheMausoleum(Vector3 at, float yaw, SceneObject story)
    {
        // What he pays is told with the quest, when he has lain down.
        var duel = Duel with { Begins = field => IsWoken(field, story), Pays = default };
        var spawner = duel.Once("knight_BOSS", at, yaw, SpawnDifficulty.nightmare);
        // Looks among inactive objects too, so that he is found even before he is switched on. The
        // next step needs him to have a parent, for it is the parent that gets the saved name.
        var king = spawner.GetBelow<BattleData>(inactiveToo: true)!.mainBeastGO!;
        // Saved games have his defeat under this name.
        king.Parent!.Name = "eternal_battle_BOSS";
        // The story has to carry SkaeThings, since the next step writes into it. That is how the
        // rest of the story gets hold of the spawner and of the Animator on his body.
        var things = story.Get<SkaeThings>()!;
        (things.KingsSpawner, things.King) = (spawner, king.Need<Animator>("body"));
        return spawner;
    }

    /// <summary>
    /// The groan at 3.8 falls together with the shake at the end of Rises.
    /// </summary>
    static Cutscene IsWoken(Battlefield field) => field.Intro(seconds: 5.8f,
    [
        .. Rises(field),
        (1.1f, field.HisVoice),
        (3.8f, Sound(KnightCries.Groans[1].Name)),
    ]);

    // He must have come to his place before they remember it.
    static Cutscene IsWoken(Battlefield field, SceneObject story) => field.Intro(seconds: 5.8f,
    [
        .. Rises(field),
        (0, Tell(story, nameof(SkaeSpecificEvents.StartTemporaryKingMusic))),
        (0.4f, Tell(story, nameof(SkaeSpecificEvents.MausoleumBossAnimStart))),
        (5.6f, Tell(story, nameof(SkaeSpecificEvents.MausoleumBossAnimEnd))),
    ]);

    /// <summary>
    /// He is at his place after 0.3 seconds, just before Wakes starts at 0.35. That act lasts 4.9
    /// seconds and so ends at 5.25, within the 5.8 of both openings. Who makes it longer must
    /// lengthen those as well.
    /// </summary>
    static (float, CutsceneData)[] Rises(Battlefield field) =>
    [
        (0, field.Film(from: new(3.1f, 1.1f, -1.4f), to: new(0, 1.7f, field.Apart), seconds: 1.1f)),
        (0, BeastTo(field.BeastPlace, seconds: 0.3f, EasingTypes.EaseOutQuad)),
        (0.35f, Beast(Wakes)),
        (1.8f, field.Film(from: new(2.4f, 0.7f, -2.7f), to: new(0, 2.8f, field.Apart), seconds: 1)),
        (3.8f, Shake(ShakeTypes.Random, 0.08f, seconds: 0.8f, rise: 0.1f, fade: 0.3f)),
    ];

    // He bows to whoever has put the light out, and nobody cheers.
    static Cutscene LiesDownAgain(Battlefield field) => field.TurnInto(GameplaysManager.GameplayTypes.OpenWorld, seconds: 6.4f,
        (4, KnightManner.StaysBehind(field, after: 4, Sleep)),
        (0.1f, Beast(KingMoves.Manner.Death with { Shows = (KnightManner.LightGoesOut, 3.3f, new(0, 2, 0.5f)) })),
        (0.1f, field.FromTheSide(seconds: 1.6f, EasingTypes.EaseOutCubic)),
        (1.9f, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.25f)),
        (1.9f, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
        (1.9f, Sound("rocks_small")),
        (2.2f, field.Film(from: new(2.6f, 1.2f, -0.6f), to: new(0, 1.3f, field.Apart), seconds: 1.6f)),
        (3.3f, Sound(KnightCries.Groans[2].Name, 0.7f)),
        (5, field.Film(from: new(0, 1.6f, -5.2f), to: new(0, 1.6f, 0), seconds: 1.4f)),
        (5, Zoom(to: 45, seconds: 1.4f, EasingTypes.EaseInOutQuad)));
}
