using System.Numerics;
using Engine;
using static Content.Nooks;

namespace Content;

/// <summary>Small change that lies about by rule, mostly within sight of a way.</summary>
public static class Wayside
{
    /// <param name="jar">One that breaks at a tap, or where there is a bow, from a distance.</param>
    /// <param name="own">Three things that only this world has. One that comes often is named twice.</param>
    public static Scatter Of(Func<string, Vector3, SceneObject> jar, params Func<Vector3, SceneObject>[] own) => new("Wayside", Apart: 11, site =>
    {
        if (site.FromRim < 2.5f || site.FromClearings < 1 || site.FromWays < 1 || !site.Chance(site.FromWays < 7 ? 0.9f : 0.25f)) return null;
        var at = site.Spot.OnGround();
        return Nearby(site.Luck.Next(10) switch
        {
            < 4 => Pickups.Coins("Coins", at),
            < 7 and var lot => own[lot - 4](at),
            < 9 => jar("Jar", at),
            _ => Satchels.Gold("Satchel", at),
        });
    })
    { Clearance = 1.8f };
}
