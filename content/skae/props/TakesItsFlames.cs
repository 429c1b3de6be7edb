using Engine;

namespace Content.Skae;

/// <summary>When a thing is in the way of the view and fades, the flames on it don't go on burning on nothing.</summary>
sealed class TakesItsFlames : Component
{
    bool isThere = true;

    protected override void EachFrame()
    {
        if (Get<ModelView>()!.Tint.A > 0.5f == isThere) return;
        isThere = !isThere;
        foreach (var part in Owner.Children)
            if (part.Name is "Flames" or "Cold flame") part.SetActive(isThere);
    }
}
