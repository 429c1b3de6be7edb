/*
 * Keeps a list of flowing textures, which EachFrame walks, and a dictionary that finds an entry by
 * its material. AddMaterial and RemoveMaterial change both together. Offsets are written into the
 * materials themselves, so they are set back to zero on removal and when the manager is destroyed.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Moves the textures of shared materials by the game's clock, so that a whole river flows in step and stops in a pause.</summary>
public sealed class TexShiftManager : Manager<TexShiftManager>
{
    public List<TexShiftDesc> texShiftDescs = [];

    readonly Dictionary<Material, TexShiftDesc> texShiftDict = [];

    public static new TexShiftManager Instance => GetOrCreate(dontDestroyOnLoad: true) ?? Manager<TexShiftManager>.Instance;

    public void AddMaterial(Material mat, float dt, Vector2 shift, bool smooth)
    {
        // A material that is already known is changed, not listed a second time.
        if (texShiftDict.ContainsKey(mat)) ChangeMaterial(mat, dt, shift, smooth);
        else texShiftDescs.Add(texShiftDict[mat] = new(mat, dt, shift, smooth));
    }

    /// <summary>
    /// Does nothing for an unknown material.
    /// </summary>
    public void ChangeMaterial(Material mat, float dt, Vector2 shift, bool smooth)
    {
        if (texShiftDict.TryGetValue(mat, out var desc)) (desc.dt, desc.shift, desc.smooth) = (dt, shift, smooth);
    }

    public void RemoveMaterial(Material mat)
    {
        if (!texShiftDict.Remove(mat, out var desc)) return;
        texShiftDescs.Remove(desc);
        mat.TextureOffset = default;
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        // Entries already in the list enter the dictionary here. Of two for one material, the
        // first keeps the place.
        foreach (var desc in texShiftDescs)
            if (texShiftDict.GetValueOrDefault(desc.material, desc) == desc) texShiftDict[desc.material] = desc;
            else Log.Error($"{this} lists the material \"{desc.material.Name}\" twice.");
    }

    protected override void EachFrame()
    {
        var now = TimeManager.time;
        // Worked out from the whole time, not added up, so a changed dt makes the texture jump: at
        // 10 seconds a shift of 0.25 stands at 0.5 with dt 1, but at 0.25 with dt 2.
        foreach (var desc in texShiftDescs) desc.material.TextureOffset = desc.OffsetAt(now);
    }

    protected override void WhenDestroyed()
    {
        foreach (var desc in texShiftDescs) desc.material.TextureOffset = default;
        base.WhenDestroyed();
    }
}
