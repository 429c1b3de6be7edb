using Engine;
using static Content.Skae.SiegeYard;

namespace Content.Skae;

/// <summary>The barrel that Garrow has always wanted, while it is put together: staves, hoops, pickles, and a lid.</summary>
sealed class BarrelInTheMaking
{
    // The iron comes off her back, piece by piece.
    readonly SceneObject wood = Heap(FireFinds.WoodenScrap, 4, Barrel.Moved(-0.6f, 1.6f)),
        back = Piece(Barrels.Half), front = Piece(Barrels.Half, yaw: 180), below = Piece(Barrels.Hoops, isUpsideDown: true), above = Piece(Barrels.Hoops),
        pickles = Piece(Barrels.Pickles), lid = Piece(Barrels.Lid);

    public BarrelInTheMaking(Actor garrow)
    {
        Pieces = new("Barrel in the making") { wood, back, front, below, above, pickles, lid };
        Jobs =
        [
            Beside(new(Crafts.Fits, Barrel, Clicks: 2) { Leaves = [back, front], Clears = [wood], With = Lends(Crafts.Fits) }),
            Beside(new(Crafts.Hammers, Barrel, Clicks: 2) { Leaves = [below, above], With = Lends(Crafts.Hammers) }),
            Beside(new(Crafts.Pours, Barrel) { Leaves = [pickles], With = Lends(Crafts.Handles) }),
            Beside(new(Crafts.Hammers, Barrel) { Leaves = [lid], With = Lends(Crafts.Hammers) }),
        ];

        Direction[] Lends(Craft hand) => [garrow.Stands(Helper), garrow.Does(hand.State)];
    }

    /// <summary>Garrow holds what is still loose.</summary>
    public static Spot Helper => Barrel.Moved(-0.3f, -1.05f, 10);

    /// <summary>All of it, which is there until the barrel is.</summary>
    public SceneObject Pieces { get; }
    public Job[] Jobs { get; }

    static Job Beside(Job job) => job with { Size = 1.3f, From = Barrel.Moved(1.05f, -0.1f, -85) };

    static SceneObject Piece(Workshop.Sculpt model, float yaw = 0, bool isUpsideDown = false) =>
        new(model.Name, Barrel.OnGround(Barrels.Height / 2), angles: new(isUpsideDown ? 180 : 0, yaw, 0)) { new ModelView(model) };

    static SceneObject Heap(Workshop.Sculpt piece, int count, Spot middle) => new("Heap")
    {
        from i in Enumerable.Range(0, count) select Placing.Thing(piece, middle.Around(i * 120, i > 0 ? 0.3f : 0), 0.9f, above: i / 3 * 0.25f),
    };
}
