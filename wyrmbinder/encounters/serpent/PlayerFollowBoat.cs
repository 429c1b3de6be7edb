using System.Numerics;
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Keeps the hero on the deck of a <see cref="Boat"/>, and lets him sway with it, from the start of its battle to the end.
/// </summary>
/// <remarks>
/// It stands on the battle, whose slices have the hero's places on board. It begins disabled if the battle begins ashore.
/// </remarks>
// After the boat has moved.
[Order(10)]
public sealed class PlayerFollowBoat : Component
{
    const float Deck = 0.18f;

    public Boat boat = null!;

    BattleData? battle;
    Quaternion prevQ = Quaternion.Identity, rotAtChange;
    float smoothToBoatRoll, accum = 1;
    bool disableUpdates, beginsOnBoard;

    // In a world that ends he may be gone before the boat.
    static SceneObject? Hero => GameManager.IfAny?.playerGO.OrNone();

    public void OnDisableFollowBoatUpdates()
    {
        Log.Info("DISABLE");
        disableUpdates = true;
    }

    protected override void WhenCreated() => beginsOnBoard = Enabled;

    protected override void WhenEnabled()
    {
        boat.Owner.SetActive(true);
        (disableUpdates, prevQ) = (false, Quaternion.Identity);
        if (battle != null) Hero?.Need<Character>().updateTransform = false;
    }

    protected override void WhenDisabled() => Hero?.Need<Character>().updateTransform = true;

    protected override void EachFrame()
    {
        if (disableUpdates || battle == null || Hero is not { } hero) return;
        var place = GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight ? battle.CurrentSliceData?.playerPosTr : null;
        if (!boat.IsDestroyed) hero.Position = (place ?? hero).Position with { Y = boat.Owner.Position.Y + Deck };
        battle.mainBeastGO.OrNone()?.Send(Messages.OnUpdateHeight, hero.Position.Y);

        if (place == null) Sway(hero, upright: hero.Rotation * Quaternion.Inverse(prevQ));
        else if ((accum += 1.5f * TimeManager.deltaTime) < 1) hero.Rotation = Quaternion.Lerp(rotAtChange, place.Rotation, accum);
        else Sway(hero, upright: place.Rotation);
    }

    // A rematch begins as the first meeting did, whether that ended in the water or in a wreck.
    void OnInitBattle(BattleData begun)
    {
        (battle, Enabled) = (begun, false);
        Enabled = beginsOnBoard;
    }

    void OnGameplayChanged(GameplayTypes mode)
    {
        if (battle == null || Hero is not { } hero) return;
        if (mode == GameplayTypes.Fight) (accum, rotAtChange, smoothToBoatRoll, prevQ) = (0, hero.Rotation, 0, Quaternion.Identity);
        if (mode != GameplayTypes.OpenWorld) return;
        if (Enabled) hero.Rotation = Angles.Turn(hero.Angle.Y);
        (battle, Enabled) = (null, false);
    }

    void Sway(SceneObject hero, Quaternion upright)
    {
        smoothToBoatRoll = float.Lerp(smoothToBoatRoll, boat.Roll, Math.Min(4 * TimeManager.deltaTime, 1));
        prevQ = Angles.About(Vector3.Transform(boat.Owner.Forward, Quaternion.Inverse(upright)), smoothToBoatRoll);
        hero.Rotation = Quaternion.Normalize(upright * prevQ);
    }
}
