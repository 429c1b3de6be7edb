using System.Numerics;

namespace Engine;

/// <summary>
/// Moves a figure: the model on this object, or the first one below it. It plays named states, one at a time, and fades
/// between them.
/// <code>
/// new Animator
/// {
///     States =
///     {
///         ["Pla_idle"] = new(Human.Idle) { On = { ["Running"] = "Pla_run" } },
///         ["Pla_run"] = Human.Run,
///         ["Pla_wave"] = new(Human.Wave) { Then = "Pla_idle" },
///     },
/// }
/// </code>
/// The cues of the clips go to the nearest object, from this one upwards, that has a handler for them: a fighter hears
/// them although its body is a child.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    readonly AnimatorLayer main;
    readonly Dictionary<string, float> numbers = [];
    ModelView? view;
    ModelName? model;
    Skeleton? skeleton;
    bool[] isOverlaid = [];

    public Animator() => (main, Overlay) = (new(this), new(this));

    public AnimatorStates States { get; set; } = new();

    /// <summary>0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The bones, with all that hang on them, that the <see cref="Overlay"/> moves. None means all.</summary>
    public string[] OverlayBones { get; set; } = [];

    /// <summary>A second line of movements over the first: jaws that snap while the body swims.</summary>
    public AnimatorLayer Overlay { get; }

    /// <inheritdoc cref="AnimatorLayer.Current"/>
    public Playing Current => main.Current;
    /// <inheritdoc cref="AnimatorLayer.Next"/>
    public Playing Next => main.Next;
    public bool IsFading => main.IsFading;

    /// <inheritdoc cref="AnimatorLayer.Play(StateId, float?)"/>
    public void Play(StateId state, float? at = null) => main.Play(state, at);
    /// <inheritdoc cref="AnimatorLayer.CrossFade"/>
    public void CrossFade(StateId state, float part, float at = 0) => main.CrossFade(state, part, at);
    /// <inheritdoc cref="AnimatorLayer.CrossFadeFor"/>
    public void CrossFadeFor(StateId state, float seconds, float at = 0) => main.CrossFadeFor(state, seconds, at);

    public void Set(string name, float number) => numbers[name] = number;
    public void Set(string name, bool on) => numbers[name] = on ? 1 : 0;
    public float Number(string name) => numbers.GetValueOrDefault(name);
    public bool IsSet(string name) => Number(name) != 0;

    protected internal override void WhenEnabled()
    {
        if (main.Current.Id == 0 && States.First is { } first) main.Play(first, 0);
        Evaluate();
        Animation.Join(this);
    }

    protected internal override void WhenDisabled() => Animation.Leave(this);

    void IAnimated.Advance(float seconds)
    {
        seconds *= MathF.Max(Speed, 0);
        main.Advance(seconds);
        main.FollowOn();
        Overlay.Advance(seconds);
        Evaluate();
    }

    internal void Send(Cue cue)
    {
        for (var at = Owner; at != null; at = at.Parent)
        {
            if (!at.Hears(cue.Message)) continue;
            if (cue.Value == null) at.Send(cue.Message);
            else at.Send(cue.Message, cue.Value);
            return;
        }
    }

    /// <summary>Shows the pose of this moment without waiting for the frame's turn.</summary>
    public void Evaluate()
    {
        if (!FindSkeleton() || main.Evaluate(skeleton!) is not { } pose) return;
        var over = Overlay.Weight > 0 ? Overlay.Evaluate(skeleton!) : null;
        var (bones, turns, heads, matrices) = (skeleton!.Bones, skeleton.PosedTurns, skeleton.PosedHeads, view!.Pose!);
        for (var i = 0; i < bones.Length; i++)
        {
            var (parent, head) = (bones[i].Parent, bones[i].Head);
            var turn = pose.Turns[i];
            if (over != null && isOverlaid[i]) turn = Quaternion.Lerp(turn, over.Turns[i], Math.Min(1, Overlay.Weight));
            turns[i] = parent < 0 ? turn : turns[parent] * turn;
            heads[i] = parent < 0 ? head + (i == 0 ? pose.Shift : default)
                : heads[parent] + Vector3.Transform(head - bones[parent].Head, turns[parent]);
            matrices[i] = Matrix4x4.CreateFromQuaternion(turns[i]);
            matrices[i].Translation = heads[i] - Vector3.Transform(head, turns[i]);
        }
    }

    bool FindSkeleton()
    {
        if (!view.IsAlive()) view = Owner.GetBelow<ModelView>(inactiveToo: true);
        if (view == null) return false;
        if (view.Model == model && view.Pose != null) return skeleton != null;
        model = view.Model;
        return Use(model == null ? null : Models.Get(model)?.Skeleton);
    }

    internal bool Use(Skeleton? found)
    {
        skeleton = found;
        if (found == null) return false;
        view!.Pose = new Matrix4x4[found.Bones.Length];
        main.Use(found);
        Overlay.Use(found);
        isOverlaid = new bool[found.Bones.Length];
        for (var i = 0; i < isOverlaid.Length; i++)
            isOverlaid[i] = OverlayBones.Length == 0 || OverlayBones.Contains(found.Bones[i].Name)
                || (found.Bones[i].Parent >= 0 && isOverlaid[found.Bones[i].Parent]);
        return true;
    }
}
