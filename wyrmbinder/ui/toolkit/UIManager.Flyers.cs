using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Flyers are called by the names of their templates.
public sealed partial class UIManager
{
    PoolCollection<UIFlyer> flyers;

    /// <summary>Makes a template known that stays outside, with so many copies ready.</summary>
    public void RegisterFlyerPrefab(UIFlyer flyerPrefab, int poolSize = 0)
    {
        if (IsNew(flyerPrefab)) flyers.RegisterPrefab(flyerPrefab, poolSize);
    }

    /// <summary>Makes a flyer known that is itself the first copy.</summary>
    public void RegisterFlyer(UIFlyer flyer, int poolSize = 0)
    {
        if (IsNew(flyer)) flyers.RegisterInstance(flyer, poolSize);
    }

    public uint GetFlyerID(string flyerName) => flyers.GetOriginalID(flyerName);
    public uint GetFlyerID(UIFlyer flyer) => flyers.GetOriginalID(flyer);

    /// <summary>All that play now, the oldest first.</summary>
    public IntrusiveList<UIFlyer>? GetActiveFlyers(uint flyerID) => flyers.GetActiveList(flyerID);
    public IntrusiveList<UIFlyer>? GetActiveFlyers(string flyerName) => flyers.GetActiveList(flyerName);
    public IntrusiveList<UIFlyer>? GetActiveFlyers(UIFlyer flyer) => flyers.GetActiveList(flyer);

    /// <summary>Plays a flyer at a place of the interface. Its texts and listeners may be set afterwards.</summary>
    public UIFlyer? PlayFlyer(uint flyerID, Vector3 position, Quaternion rotation)
    {
        if (flyers.Instantiate(flyerID) is not { } flyer)
        {
            Log.Warn($"There is no flyer of the number {flyerID}.");
            return null;
        }
        flyer.Owner.Position = Owner.PointToWorld(position);
        flyer.Owner.Rotation = Owner.Rotation * rotation;
        flyer.Play();
        return flyer;
    }

    /// <inheritdoc cref="PlayFlyer(uint, Vector3, Quaternion)"/>
    public UIFlyer? PlayFlyer(string flyerName, Vector3 position, Quaternion rotation) =>
        PlayFlyer(GetFlyerID(flyerName), position, rotation);

    /// <inheritdoc cref="PlayFlyer(uint, Vector3, Quaternion)"/>
    public UIFlyer? PlayFlyer(UIFlyer flyer, Vector3 position, Quaternion rotation) => PlayFlyer(GetFlyerID(flyer), position, rotation);

    public void UpdateFlyers()
    {
        // No flyer is ever unregistered, so their numbers have no gaps.
        for (var id = 0u; flyers.GetActiveList(id) is { } playing; id++)
            foreach (var flyer in playing) flyer.UpdateFlyer();
    }

    /// <summary>They go by the game's clock: a popup that stops it would have them before it for ever.</summary>
    void PutFlyersAway()
    {
        for (var id = 0u; flyers.GetActiveList(id) is { } playing; id++)
            while (playing.Head is { } flyer) flyers.Free(flyer);
    }

    bool IsNew(UIFlyer flyer)
    {
        if (GetFlyerID(flyer.Owner.Name) == PoolCollection<UIFlyer>.None) return true;
        Log.Warn($"There is a flyer \"{flyer.Owner.Name}\" already, and it stays.");
        return false;
    }
}
