/*
 * Records the draw calls of one frame and returns a delegate that sends them again on each call.
 * PictureCosts divides the game's frame rate by the rate of this delegate. Create needs a main
 * camera, a current sun and a loaded scene, since view, places and bones are all taken at that
 * moment.
 */
using System.Numerics;
using Engine;
using Raylib_cs;

namespace Bench;

/// <summary>Sends the models that the main camera sees now again and again, and does nothing else: no game, no sorting, no interface.</summary>
static class BareLoop
{
    public static Action Create()
    {
        var view = Camera.Main!.Look();
        var calls = new List<(Lot Lot, Instance[] Places)>();
        var figures = new List<(Lot Lot, Vector4[] Bones)>();
        var shot = new Shot();
        Thrift.Collect(view, hills: null, shot);
        foreach (var (figure, lot) in DrawList.Figures) figures.Add((lot, [.. figure.Seen.Bones(figure)]));
        DrawList.Draw((lot, hasBones) =>
        {
            // Lots with bones are left out here, because the figures list filled above sends them
            // with their bone matrices; the places are copied into an array of their own.
            if (!hasBones) calls.Add((lot, [.. lot.Places]));
            return null;
        });
        DrawList.DrawSheer(static (_, _) => null);

        return () =>
        {
            Raylib.BeginDrawing();
            Shadows.Draw(view, Sun.Current!, shot);
            Gl.ClearAll();
            Rlgl.Viewport(0, 0, view.Width, view.Height);
            SolidPrograms.Begin(view);
            Rlgl.DisableColorBlend();
            Rlgl.SetCullFace(0);
            foreach (var (lot, bones) in figures)
            {
                SolidPrograms.Use(lot, true)!.Set("bones", bones);
                DrawList.Send(lot.Mesh);
            }
            foreach (var (lot, places) in calls)
            {
                SolidPrograms.Use(lot, false);
                DrawList.Send(lot.Mesh, places, lot.Part);
            }
            Sky.Draw(view);
            Raylib.EndDrawing();
        };
    }
}
