using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>On the way to her nest Skae sleeps where Jory's scarf is thickest.</summary>
sealed class BirdOnHisScarf : Component
{
    readonly SceneObject bird = SmallBird.Create("Skae on his scarf");

    public required Quest Quest;
    /// <summary>The step in which he carries her, counted from 0.</summary>
    public required int Step;

    protected override void WhenStarted()
    {
        bird.SetActive(false);
        Scenes.Add(bird);
    }

    protected override void EachFrame()
    {
        var isWithHim = !Quest.IsCompleted && Quest.StepsCompleted == Step && Attention.IsOn(Sight.Road);
        if (isWithHim == bird.IsActiveSelf) return;
        bird.SetActive(isWithHim);
        if (!isWithHim || WorldGame.IfAny?.PlayerTransform.GetBelow<Animator>(inactiveToo: true) is not { } hero) return;
        bird.SetParent(hero.Bone("chest"), keepWorldPlace: false);
        (bird.LocalPosition, bird.LocalRotation, bird.LocalScale) = (new(-0.08f, 0.19f, -0.17f), Angles.Turn(150), new(0.8f));
    }
}
