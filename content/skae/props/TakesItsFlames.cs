using Engine;

namespace Content.Skae;

/// <summary>When a thing is in the way of the view and fades, the flames beside it don't go on burning on nothing.</summary>
sealed class TakesItsFlames : Component
{
    protected override void EachFrame() => Owner.Parent?.Child("Flames")?.SetActive(Get<ModelView>()!.Tint.A > 0.5f);
}
