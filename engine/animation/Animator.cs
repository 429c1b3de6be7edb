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
/// It does not matter whether it is on the fighter's own object or on a child: see <see cref="Cue"/>.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    readonly AnimatorLayer main;
    readonly Body body;
    readonly Dictionary<string, float> numbers = [];
    float breathed, sinceShown;

    public Animator() => (main, Overlay, body) = (new(this), new(this), new(this));

    public AnimatorStates States { get; set; } = new();

    /// <summary>The state that the figure begins in, if not the first one.</summary>
    public string? Begins { get; set; }

    /// <summary>0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How deeply the figure breathes: 1 at rest, more after a run, 0 for the dead.</summary>
    public float Breathing { get; set; } = 1;

    /// <summary>How far he is pushed, in his own space. His trunk gives way, and his feet stay where they are.</summary>
    public Vector3 Pushed { get; set; }

    /// <summary>By so many degrees his trunk leans back, so that his arms get higher.</summary>
    public float LeansBack { get; set; }

    /// <summary>Whatever moves him about, his feet stay on the ground where they are, until they have to step.</summary>
    public bool KeepsFooting { get; set; }

    /// <summary>The bones, with all that hang on them, that the <see cref="Overlay"/> moves. None means all.</summary>
    public string[] OverlayBones { get; set; } = [];

    /// <summary>A second line of movements over the first: jaws that snap while the body swims.</summary>
    public AnimatorLayer Overlay { get; }

    /// <inheritdoc cref="AnimatorLayer.Current"/>
    public Playing Current => main.Current;
    /// <inheritdoc cref="AnimatorLayer.Next"/>
    public Playing Next => main.Next;
    public bool IsFading => main.IsFading;
    /// <summary>What it plays, or already fades to.</summary>
    public Playing Latest => IsFading ? Next : Current;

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

    /// <summary>
    /// An object that follows a bone, for what a hand holds or a head wears. It is made on first use; only bones that were
    /// asked for cost anything.
    /// </summary>
    public SceneObject Bone(string name)
    {
        body.Find();
        foreach (var child in body.Place.Children)
            if (child.Get<OnBone>()?.Bone == name) return child;
        var bone = new SceneObject(name) { new OnBone(name) };
        body.Place.Add(bone);
        return bone;
    }

    /// <summary>Shows the pose of this moment without waiting for the frame's turn.</summary>
    public void Evaluate()
    {
        if (!body.Find()) return;
        var skeleton = body.Skeleton!;
        if (main.Evaluate(skeleton) is not { } pose) return;
        var over = Overlay.Weight > 0 ? Overlay.Evaluate(skeleton) : null;
        body.Show(pose, over, Math.Min(Overlay.Weight, 1), Breathing > 0 ? Breath.Read(skeleton, breathed, Breathing) : null, sinceShown);
        sinceShown = 0;
    }

    protected internal override void WhenCreated() => breathed = Owner.Id * 0.618f % 1;

    protected internal override void WhenEnabled()
    {
        if (main.Current.Id == 0 && Begins != null) Play(Begins);
        if (main.Current.Id == 0 && States.First is { } first) main.Play(first, 0);
        Evaluate();
        Animation.Join(this);
    }

    protected internal override void WhenStarted()
    {
        if (Complaints.IsNew(States, body.Skeleton)) States.Check(this, body.Skeleton);
    }

    protected internal override void WhenDisabled() => Animation.Leave(this);

    void IAnimated.Advance(float seconds)
    {
        sinceShown += seconds;
        seconds *= MathF.Max(Speed, 0);
        main.Advance(seconds);
        main.FollowOn();
        Overlay.Advance(seconds);
        breathed = (breathed + seconds / Breath.Calm.Length) % 1;
        Evaluate();
    }

    internal void Join(OnBone follower)
    {
        body.Join(follower);
        Evaluate();
    }

    internal void Leave(OnBone follower) => body.Leave(follower);

    /// <summary>Moves these bones instead of those of the model's own entry in the pack.</summary>
    internal void Use(Skeleton skeleton)
    {
        body.Find();
        body.Use(skeleton);
        Evaluate();
    }
}
