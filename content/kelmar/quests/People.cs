using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Who lives at the camp, and is not there for some of the story.</summary>
public sealed class People
{
    static readonly Spot waiting = BaseCamp.PondShore.Middle.Moved(-14, 3, 200);

    public readonly SceneObject Tobric = Content.Tobric.Create(TobricsPlace.OnGround(), TobricsPlace.Yaw);

    /// <summary>They wait there for Jory, who thinks that they have drowned.</summary>
    public readonly SceneObject TobricAtThePond = Content.Tobric.Create(TobricsPlaceAtThePond.OnGround(), TobricsPlaceAtThePond.Yaw, "Tobric at the pond"),
        YsoldeAtThePond = Content.Ysolde.Create("Ysolde at the pond", YsoldesPlaceAtThePond.OnGround(), YsoldesPlaceAtThePond.Yaw, begins: "Ysolde_Idle");

    public static Spot TobricsPlace => BaseCamp.Fire.Moved(-1.6f, 1.8f, 200);
    public static Spot TobricsPlaceAtThePond => waiting.Moved(1, 0.3f).Turned(-15);
    public static Spot YsoldesPlaceAtThePond => waiting.Moved(-0.8f, 0);
    /// <summary>Before the two at the pond, looking at them.</summary>
    public static Spot BeforeThePond => waiting.Moved(0, 2.6f, 180);

    /// <summary>When the story is over, nothing but trout comes up any more.</summary>
    public static SceneObject TobricAtPeace()
    {
        var seat = BaseCamp.PondShore.Edge(300, 1.3f);
        return new("Tobric at peace", active: false)
        {
            Placing.Barrier(TobricsThings.Bench, seat, 2.4f, 0.5f, top: 1),
            Content.Tobric.Fishing(seat.OnGround(0.15f), seat.Yaw, "Tobric, fishing"),
        };
    }

    public SceneObject AtThePond => field ??= new("Tobric_And_Ysolde_NearBoat", active: false) { TobricAtThePond, YsoldeAtThePond };

    public SceneObject All => new("NPCs") { Content.Orvin.Create(), Tobric, AtThePond };

    /// <summary>Jory is alone until <see cref="AreBack"/>.</summary>
    public void AreGone() => Set(false);

    public void AreBack() => Set(true);

    void Set(bool areThere)
    {
        Tobric.SetActive(areThere);
        WorldGame.IfAny?.YsoldeNPC?.Owner.SetActive(areThere);
    }
}
