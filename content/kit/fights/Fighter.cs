using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>Who an enemy is: his looks, his voice and his manner. What he does to the hero is said by a <see cref="Duel"/>.</summary>
public sealed record Fighter(Character.ID Id) : IFigure
{
    /// <summary>Who he is to a daily task, if somebody else.</summary>
    public Character.ID? DailyId { get; init; }
    /// <summary>The key of his name, if he shares his id with another.</summary>
    public string Title { get; init; } = "";

    /// <summary>One of those that a world is remembered for.</summary>
    public bool IsGreat => new Character { id = Id }.isBoss;

    public required Sculpt Figure { get; init; }
    /// <summary>What his surface shows beyond its colours.</summary>
    public Material Skin { get; init; } = Material.Plain;
    public float Size { get; init; } = 1;
    public required Measures Measures { get; init; }
    public required Framing Framing { get; init; }
    public required Portrait Icon { get; init; }
    public required Func<BeastSounds> Voice { get; init; }
    /// <summary>What flies up where his heaviest blows land, if it is not the dust of his world.</summary>
    public SceneObject? Burst { get; init; }

    public required Manner Manner { get; init; }
    /// <summary>What only cut-scenes ask of him.</summary>
    public Act[] Acts { get; init; } = [];
    /// <summary>How he lies until somebody comes. Who doesn't, strolls about, at so many metres a second.</summary>
    public Act? Sleeps { get; init; }
    public float Strolls { get; init; } = 1.1f;
    public bool Breathes { get; init; } = true;
    /// <summary>The bones of his jaws, if he can open them whatever the rest of him does.</summary>
    public string[] Jaws { get; init; } = [];

    /// <summary>Puts on his body what is not sculpted with it: breath, embers.</summary>
    public Action<SceneObject>? Wears { get; init; }
    /// <summary>What makes him unlike others in a fight.</summary>
    public Func<Component[]> Traits { get; init; } = static () => [];

    /// <summary>Only to be looked at: for a title or a cut-scene. Its states are the names of his acts.</summary>
    public SceneObject Body(string name, Vector3 at = default, float yaw = 0, Act? begins = null, params IEnumerable<Move> moves)
    {
        var body = new SceneObject(name, at, yaw, scale: new(Size))
        {
            new ModelView(Figure) { SharedMaterial = Skin },
            new Animator
            {
                States = new AnimatorStates().With([.. Manner.Moves, .. Acts, .. moves, .. Sleeps is { } sleep ? [sleep] : (Move[])[]]),
                Begins = begins?.Name, Breathing = Breathes ? 1 : 0, OverlayBones = Jaws.Length > 0 ? Jaws : ["spine", "neck", "head"],
            },
        };
        Wears?.Invoke(body);
        return body;
    }

    /// <summary>With all that makes him fight.</summary>
    public SceneObject Create(string name, params Move[] moves)
    {
        var body = Body("body", begins: Sleeps ?? Manner.Rest, moves: moves);
        body.Add(new Footwork());
        var beast = new SceneObject(name)
        {
            new LogicsManager(),
            new Character { id = Id, nameKey = Title, Icon = Icon, idleData = Manner.Stance.AsStance, stunAnimData = new("stun") { animName = Manner.Stun.Name } },
            new CharacterAnimator(),
            new BeastFightLogic
            {
                gameplayType = GameplayTypes.Fight, blockMoveData = Manner.Guard with { Counter = null },
                hitGoToLeftData = Manner.HitLeft, hitGoToRightData = Manner.HitRight,
            },
            new CharacterScriptedMovement(),
            Waiting(),
            Voice(),
            Hurts.On(body, Measures, Burst),
            new TurnAndJolt { Body = body, Manner = Manner, IsLimp = Jaws.Length == 0 },
            Warnings.On(body, Measures, [Manner.Guard, .. moves]),
            new TooEarlyHint(),
            DizzyStars.Over(body, Measures),
            Silhouette.Of(body, Measures.Ends),
            body,
        };
        foreach (var trait in Traits()) beast.Add(trait);
        return beast;
    }

    SceneObject IFigure.ToLookAt() => Body("Figure");

    Component Waiting() => Sleeps != null ? new Sleeper { Sleep = Sleeps.AsStance } : new BeastWanderingLogic
    {
        gameplayType = GameplayTypes.OpenWorld, wanderMoveSpeed = Strolls, stopDuration = 2,
        idleMove = Manner.Rest.AsStance, wanderMove = Manner.Walk, stopMove = Manner.Roar,
    };
}
