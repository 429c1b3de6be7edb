using Engine;

namespace Content.Kelmar;

/// <summary>A catch that somebody has put down, and that some crabs have picked up.</summary>
static class FishOnLegs
{
    public static SceneObject OnItsWay() => new("A fish that walks")
    {
        new SceneObject("Its back", at: new(0, 0.42f, 0.5f), angles: new(-4, 0, 0)) { Creel.Fish("Fish", isTheOneBefore: true) },
        Carrier(0.2f), Carrier(-0.2f),
    };

    static SceneObject Carrier(float ahead)
    {
        var crab = Content.CrabFigure.Create();
        crab.Get<Animator>()!.Begins = "run";
        crab.LocalPosition = new(0, 0, ahead);
        return crab;
    }
}
