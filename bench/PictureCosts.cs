using System.Diagnostics;
using System.Numerics;
using Content;
using Engine;
using Raylib_cs;

namespace Bench;

/// <summary>The first scene in a real window of 1280 × 720 with the frame cap off. It needs a screen.</summary>
static class PictureCosts
{
    const float Seconds = 4;

    public static string Lowest() => InScene(Quality.Steps[0], static () => $"{Rate(Game.NextFrame):0} frames/s");
    public static string Highest() => InScene(Quality.Steps[^1], static () => $"{Rate(Game.NextFrame):0} frames/s");

    /// <summary>Against a loop that only sends the same triangles through the same shaders.</summary>
    public static string AgainstBare() => InScene(Quality.Steps[0], static () =>
    {
        var (game, bare) = (Rate(Game.NextFrame), Rate(Bare()));
        return $"{game / bare:0.00} of {bare:0} frames/s";
    });

    public static string Memory() => InScene(Quality.Steps[^1], static () =>
    {
        Rate(Game.NextFrame);
        return $"{Process.GetCurrentProcess().WorkingSet64 >> 20} MB";
    });

    static string InScene(Quality quality, Func<string> measure)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is null or "") return "needs a screen";
        Scenes.Register("Corner", FriselCorner.Build);
        Quality.Current = quality;
        Game.Begin(new WindowHost { FramesPerSecond = 0 }, "Corner");
        Rate(Game.NextFrame); // shaders and compiler warm up
        var result = measure();
        Game.End();
        return result;
    }

    static double Rate(Action frame)
    {
        var watch = Stopwatch.StartNew();
        var frames = 0;
        for (; watch.Elapsed.TotalSeconds < Seconds; frames++) frame();
        return frames / watch.Elapsed.TotalSeconds;
    }

    static Action Bare()
    {
        var view = Camera.Main!.Look();
        var error = Quality.Current.Detail * 2 / (view.ToScreen.M22 * view.Height);
        var sight = new Sight(view.WorldToClip, view.Eye, 0, error);
        var figures = new List<(MeshBuffer Mesh, Engine.Material Material, Vector4[] Bones)>();
        var things = new Dictionary<(Batch Batch, int Level), List<Instance>>();
        foreach (var thing in ModelView.All)
            foreach (var piece in thing.Seen.Pieces)
            {
                if (!sight.Sees(piece.Centre, piece.Radius)) continue;
                var away = sight.Distance(piece.Centre);
                if (thing.Pose != null)
                {
                    figures.Add((piece.Batch.Mesh(piece.Batch.LevelFor(sight.ErrorAt(away) * 0.35f / piece.Size)), piece.Batch.Material, [.. thing.Seen.Bones(thing)]));
                    continue;
                }
                var key = (piece.Batch, piece.Batch.LevelFor(sight.ErrorAt(away - piece.Radius) / piece.Size));
                if (!things.TryGetValue(key, out var places)) things[key] = places = [];
                places.Add(thing.Seen.Place);
            }
        var batches = things.Select(t => (Mesh: t.Key.Batch.Mesh(t.Key.Level), t.Key.Batch.Material, Places: t.Value.ToArray())).ToArray();
        var sun = Sun.Current!;
        return () =>
        {
            Raylib.BeginDrawing();
            Shadows.Draw(view, sun);
            Rlgl.ClearScreenBuffers();
            Rlgl.Viewport(0, 0, view.Width, view.Height);
            SolidPrograms.Begin(view);
            Rlgl.EnableDepthTest();
            Rlgl.EnableDepthMask();
            Rlgl.DisableColorBlend();
            Rlgl.EnableBackfaceCulling();
            Rlgl.SetCullFace(0);
            foreach (var (mesh, material, bones) in figures)
            {
                if (SolidPrograms.Use(material, true) is not { } program) continue;
                program.Set("bones", bones);
                program.Set("tint", Vector4.One);
                mesh.Draw();
            }
            foreach (var (mesh, material, places) in batches)
            {
                SolidPrograms.Use(material, false);
                mesh.Draw(places);
            }
            Sky.Draw(view);
            Rlgl.DisableShader();
            Raylib.EndDrawing();
        };
    }
}
