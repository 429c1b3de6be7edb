using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Somebody who speaks and acts in the story. His figure is looked for when he is needed, so he need not be built yet.</summary>
public sealed class Actor(string name, Func<SceneObject?> find)
{
    const float SecondsToBlend = 0.2f, SecondsToTurn = 0.35f;

    Routine? moving;
    /// <summary>Where he is still walking to.</summary>
    Vector3? goal;

    public Actor(SceneObject figure) : this(figure.Name, () => figure) { }

    public Dialog.DialogPortraitTypes Portrait { get; init; }
    /// <summary>The clips that he stands and moves with, unless a direction names others.</summary>
    public string Idle { get; init; } = "";
    public string Gait { get; init; } = "";
    /// <summary>How high his face is.</summary>
    public float Height { get; init; } = 1.55f;

    internal SceneObject? Figure => find().OrNone();
    internal Vector3 Face => (Figure?.Position ?? default) + Vector3.UnitY * Height;

    Animator? Body => Figure?.GetBelow<Animator>(inactiveToo: true);
    SceneObject? ShieldArm => Body?.Owner.Child("foreL");

    public Speech Says(string words, Dialog.DialogMoodTypes mood = default) => new(Portrait, words, mood);

    /// <summary>Nobody sees him say it: he is far away, or the picture belongs to something else.</summary>
    public Speech IsHeard(string words, Dialog.DialogMoodTypes mood = default) => Says(words, mood) with { IsOnlyHeard = true };

    /// <summary>He is there at once, also if he was hidden.</summary>
    public Direction Stands(Mark at) => Direct(Idle, figure =>
    {
        moving?.Stop();
        goal = null;
        figure.SetActive(true);
        // This also brings a body back to its object, which the companion's may have left.
        GameManager.IfAny?.playerGO.Get<CharacterScriptedMovement>()?.OnSetScriptedMovement(figure, new("Mark", at.At, at.Yaw));
    });

    /// <summary>He goes there over the ground, and turns as the mark does.</summary>
    public Direction Walks(Mark to, float seconds, string? clip = null) => Direct(clip ?? Gait, figure =>
    {
        Move(Walk(figure, to, seconds));
        goal = to.At;
    });

    /// <summary>He gets there in whatever he is doing, and without turning: thrown, or sliding.</summary>
    public Direction Slides(Mark to, float seconds) => Direct("", figure => Move(Slide(figure, to.At, seconds, static share => share * (2 - share))));

    /// <summary>He drops to what is below a place: the ground, or the bottom of the sea.</summary>
    public Direction Falls(Vector3 to, string clip = "") => Direct(clip, figure => Move(Fall(figure, to)));

    /// <summary>He gets there in a straight line, whatever is below him, and faster and faster: down a roof.</summary>
    public Direction Tumbles(Vector3 to, float seconds) => Direct("", figure => Move(Tumble(figure, to, seconds)));

    public Direction Faces(Actor other) => Direct("", figure => Look(figure, other.Face));
    public Direction Faces(Mark place) => Direct("", figure => Look(figure, place.At));
    public Direction Does(string clip) => Direct(clip, static _ => { });
    public Direction Rests() => Does(Idle);
    public Direction Vanishes() => Direct("", static figure => figure.SetActive(false));

    /// <summary>His shield is gone until he has let go of what he <see cref="Holds"/> next. It is for a cut, where nobody sees it go.</summary>
    public Direction FreesHisHand() => Direct("", _ => ShieldArm?.SetActive(false));

    /// <summary>He has it in his left hand until it is hidden.</summary>
    public Direction Holds(SceneObject thing) => Direct("", figure => Take(thing, figure, otherHand: null));

    /// <summary>The same with a bag, which hangs from his hand.</summary>
    public Direction Carries(SceneObject bag) => Direct("", figure => Take(bag, figure, otherHand: null, hangs: true));

    /// <summary>In the hand that he speaks with, as a sword lies there, until it is hidden.</summary>
    public Direction Wields(SceneObject thing) => Direct("", _ =>
    {
        Body!.Owner.Place("handR", new(-0.03f, -0.1f, 0.01f)).Add(thing);
        thing.SetActive(true);
    });

    /// <summary>The same in both hands, for what must not wake.</summary>
    public Direction Cradles(SceneObject thing) => Direct(Gestures.Cradle.Name, figure => Take(thing, figure, Palm("handR")));

    Direction Direct(string clip, Action<SceneObject> act) => new(
        run: () =>
        {
            if (Figure is not { } figure) return;
            act(figure);
            Play(clip);
        },
        problem: () => Figure == null ? $"{name} is not in this world"
            : clip != "" && Body?.States.Has(clip) != true ? $"{name} has no clip \"{clip}\"" : null);

    void Take(SceneObject thing, SceneObject holder, SceneObject? otherHand, bool hangs = false)
    {
        thing.Add(new Held { Hand = Palm("handL"), OtherHand = otherHand, Holder = holder, Hangs = hangs, ShieldArm = ShieldArm });
        thing.SetActive(true);
    }

    SceneObject Palm(string hand) => Body!.Owner.Place(hand, new(hand == "handL" ? 0.02f : -0.02f, -0.1f, 0.01f));

    void Play(string clip)
    {
        if (clip == "" || Body is not { } body) return;
        // The hero and his companion leave their run by themselves unless this is set.
        body.Set("Running", clip == Gait);
        body.Set("CanStop", false);
        body.Speed = 1;
        body.CrossFadeFor(clip, SecondsToBlend);
    }

    void Look(SceneObject figure, Vector3 at)
    {
        // A player who skips what is said comes to the next line before he has got there.
        if (goal is { } place)
        {
            figure.Position = OnGround(place);
            Play(Idle);
        }
        Move(Turn(figure, Towards(figure, at)));
    }

    void Move(IEnumerator<Wait> way)
    {
        moving?.Stop();
        goal = null;
        moving = GameManager.IfAny?.Start(way);
    }

    IEnumerator<Wait> Walk(SceneObject figure, Mark to, float seconds)
    {
        var (ahead, sliding) = (Towards(figure, to.At), Slide(figure, to.At, seconds, static share => share));
        while (sliding.MoveNext())
        {
            figure.Rotation = Quaternion.Slerp(figure.Rotation, ahead, MathF.Min(1, 10 * Time.Delta));
            yield return Wait.Frame;
        }
        goal = null;
        Play(Idle);
        for (var turning = Turn(figure, Angles.Turn(to.Yaw)); turning.MoveNext();) yield return Wait.Frame;
    }

    static IEnumerator<Wait> Slide(SceneObject figure, Vector3 to, float seconds, Func<float, float> ease)
    {
        var from = figure.Position;
        foreach (var share in Shares(seconds))
        {
            figure.Position = OnGround(Vector3.Lerp(from, to, ease(share)));
            yield return Wait.Frame;
        }
    }

    static IEnumerator<Wait> Tumble(SceneObject figure, Vector3 to, float seconds)
    {
        var from = figure.Position;
        foreach (var share in Shares(seconds))
        {
            figure.Position = Vector3.Lerp(from, to, share * (0.4f + 0.6f * share));
            yield return Wait.Frame;
        }
    }

    static Vector3 OnGround(Vector3 place) =>
        Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 3, Layers.Mask(WorldCamera.GroundLayer))?.Point ?? place;

    static IEnumerator<Wait> Fall(SceneObject figure, Vector3 to)
    {
        var (from, fallen, speed) = (figure.Position, 0f, 1f);
        var ground = Physics.Ray(to, -Vector3.UnitY, 5, Layers.Mask(WorldCamera.GroundLayer))?.Point.Y ?? from.Y;
        while (figure.Position.Y > ground)
        {
            fallen += (speed += 10 * Time.Delta) * Time.Delta;
            figure.Position = Vector3.Lerp(from, to, MathF.Min(1, 2 * fallen)) with { Y = MathF.Max(ground, from.Y - fallen) };
            yield return Wait.Frame;
        }
    }

    static IEnumerator<Wait> Turn(SceneObject figure, Quaternion to)
    {
        var from = figure.Rotation;
        foreach (var share in Shares(SecondsToTurn))
        {
            figure.Rotation = Quaternion.Slerp(from, to, share * share * (3 - 2 * share));
            yield return Wait.Frame;
        }
    }

    /// <summary>How much of some seconds has passed, frame by frame. It ends early when the player has his say again.</summary>
    static IEnumerable<float> Shares(float seconds)
    {
        var mode = GameplaysManager.IfAny?.CurrentGameplayType;
        for (var passed = 0f; passed < seconds && GameplaysManager.IfAny?.CurrentGameplayType == mode;)
            yield return MathF.Min(1, (passed += Time.Delta) / seconds);
    }

    static Quaternion Towards(SceneObject figure, Vector3 place) =>
        (place - figure.Position) with { Y = 0 } is var way && way.LengthSquared() > 0.001f ? Angles.Look(way) : figure.Rotation;
}
