using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Draws all that a scene holds once, at no size, while it is new. A driver finishes a program only when it first draws with
/// it, which takes several frames: that must not happen when a beast wakes.
/// </summary>
static class Rehearsal
{
    static readonly Vector4[] noBones = new Vector4[192];

    public static void Run()
    {
        var done = new HashSet<(Finish, Texture?, bool, bool)>();
        foreach (var view in Scenes.FindAll<ModelView>(inactiveToo: true))
            foreach (var model in view.Model == null ? [] : Models.Pieces(view.Model))
            {
                var (batch, finish) = (view.SharedMaterial.BatchOf(model), view.SharedMaterial.Finish);
                var (hasBones, isSheer) = (model.Skeleton != null, finish.IsSheer || view.Tint.A < 1);
                _ = model.Buffers;
                if (done.Add((finish, batch.Material.Texture, hasBones, isSheer))) Draw(batch, hasBones, isSheer);
                // Any plain thing may be faded out.
                if (finish == Material.Plain.Finish && done.Add((finish, null, hasBones, true))) Draw(batch, hasBones, isSheer: true);
            }
        FlatDrawing.Rehearse();
        // What was read on the way is no longer needed, and nobody would notice the wait now.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    static void Draw(Batch batch, bool hasBones, bool isSheer)
    {
        if (isSheer) Rlgl.EnableColorBlend();
        else Rlgl.DisableColorBlend();
        foreach (var shadesPixels in (ReadOnlySpan<bool>)[false, true])
        {
            if (shadesPixels && hasBones && !Quality.Current.LightsPixels) continue;
            var lot = batch.LotFor(float.MaxValue, shadesPixels, hasLamps: false);
            SolidPrograms.Use(lot, hasBones)?.Set("bones", noBones);
            if (hasBones) lot.Mesh.Draw();
            else lot.Mesh.Draw([default]);
        }
    }
}
