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
    static bool hasLeftLitter;

    /// <param name="isNew">Not if only the quality has changed, in the middle of play.</param>
    public static void Run(bool isNew)
    {
        var done = new HashSet<(Finish Finish, Texture?, bool, bool, Shade)>();
        foreach (var view in Scenes.FindAll<ModelView>(inactiveToo: true))
        {
            var models = view.Model == null ? [] : Models.Pieces(view.Model);
            foreach (var model in models)
            {
                var (batch, finish) = (view.SharedMaterial.BatchOf(model), view.SharedMaterial.Finish);
                var (hasBones, isSheer) = (model.Skeleton != null, finish.IsSheer || view.Tint.A < 1);
                _ = model.Buffers;
                foreach (var shade in Shades(batch, hasBones, isCliff: models.Length > 1 && batch.IsHigh && !view.HidesWhatIsBehind))
                {
                    if (done.Add((finish, batch.Material.Texture, hasBones, isSheer, shade))) Draw(batch, hasBones, isSheer, shade);
                    // Any plain thing may be faded out.
                    if (finish == Material.Plain.Finish && done.Add((finish, null, hasBones, true, shade)))
                        Draw(batch, hasBones, isSheer: true, shade);
                }
            }
        }
        if (!isNew) return;
        FlatDrawing.Rehearse();
        // Those of the last world go. A screen between two worlds leaves them for the next, which has most in common with it.
        if (done.Count > 0) SolidPrograms.KeepOnly([.. done.Select(static kind => kind.Finish)]);
        hasLeftLitter = true;
    }

    /// <summary>After a scene's first picture, what was read for it is no longer needed, and nobody would notice the wait.</summary>
    public static void TidyUp()
    {
        if (!hasLeftLitter) return;
        hasLeftLitter = false;
        Models.Shed();
        Gl.ReleaseCompiler();
        Memory.GiveBackAll();
        HeadStart.TakeForScene();
        Log.Info($"{Scenes.Current} is ready to be seen.");
    }

    /// <summary>All that may fall on it.</summary>
    static ReadOnlySpan<Shade> Shades(Batch batch, bool hasBones, bool isCliff) =>
        hasBones ? Quality.Current.LightsPixels ? [Shade.All] : [Shade.None]
        : isCliff || batch.IsFloor ? [Shade.None, Shade.Still, Shade.All]
        : [Shade.None, Shade.All];

    static void Draw(Batch batch, bool hasBones, bool isSheer, Shade shade)
    {
        if (isSheer) Rlgl.EnableColorBlend();
        else Rlgl.DisableColorBlend();
        var lot = batch.LotFor(batch.LevelFor(float.MaxValue), shade, hasLamps: false);
        SolidPrograms.Use(lot, hasBones)?.Set("bones", noBones);
        if (hasBones) lot.Mesh.Draw();
        else lot.Mesh.Draw([default]);
    }
}
