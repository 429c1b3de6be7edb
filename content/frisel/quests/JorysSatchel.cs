using Engine;

namespace Content.Frisel;

/// <summary>The satchel with the delivery note in it. It is hidden until a scene shows it.</summary>
static class JorysSatchel
{
    public static SceneObject OnTheHornOf(SceneObject frisel)
    {
        var satchel = new SceneObject("Jory's satchel", active: false, angles: new(0, 0, 12), scale: new(0.9f)) { new ModelView(Satchels.Model) };
        frisel.Place("head", new(-0.78f, 0.05f, 0.35f)).Add(satchel);
        return satchel;
    }

    /// <summary>Its object is at its neck, where a hand takes it.</summary>
    public static SceneObject Lying(Spot spot) => new("Jory's satchel", spot.OnGround(0.35f), active: false)
    {
        new SceneObject("Bag", at: new(0, -0.35f, 0), scale: new(0.65f)) { new ModelView(Satchels.Model) { IsLookedAt = true } },
    };
}
