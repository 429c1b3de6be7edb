/*
 * Times rays, a walking mover and whole frames against the same large land. Each measurement
 * builds it anew through BeginWorld and ends the game afterwards. The random seeds are fixed, so
 * every run meets the same rays and the same things in the same places.
 */
using System.Numerics;
using Engine;

namespace Bench;

static class PhysicsCosts
{
    /// <summary>
    /// Shared by the rays, the mover and the rabbits as a running count; its bits choose the ray or
    /// the direction.
    /// </summary>
    static int turn;

    /// <summary>Rays as the game casts them: up to 20 m, most of them flat, in all directions.</summary>
    public static string Ray()
    {
        BeginWorld();
        var random = new Random(1);
        // The land rises to 3 + 2 = 5 at most, so rays from height 6 begin above it. The constant
        // -0.25 keeps a direction from ever being zero.
        var rays = Enumerable.Range(0, 1024).Select(_ =>
            (From: new Vector3(random.Next(-150, 150), 6, random.Next(-150, 150)), To: new Vector3(random.NextSingle() - 0.5f, -0.25f, random.NextSingle() - 0.5f))).ToArray();
        var cost = Measure.Best(() =>
        {
            var (from, to) = rays[turn++ & 1023];
            Physics.Ray(from, to, 20, Layers.Everything);
        }, 50_000);
        Game.End();
        return cost;
    }

    public static string Walk()
    {
        BeginWorld();
        var mover = new Mover();
        Scenes.Add(new SceneObject("Player", at: new(0, 6, 0)) { mover });
        // The masked bit is 0 or 512, which makes the step -0.1 or 0.1: 512 moves one way, then
        // 512 back. The steady -0.15 presses the mover onto the ground.
        var cost = Measure.Best(() => mover.Move(new(0.1f * ((turn++ & 512) - 256) / 256, -0.15f, 0.03f)), 5_000);
        Game.End();
        return cost;
    }

    public static string Step()
    {
        var host = BeginWorld();
        for (var i = 0; i < 20; i++)
            Scenes.Add(new SceneObject("Rabbit", at: new(i * 3 - 30, 5, 0)) { new RigidBody { IsKinematic = true }, new SphereCollider(), new Hopping() });
        Time.Step = 1 / 60f;
        var cost = Measure.Best(host.NextFrame, 500);
        Game.End();
        return cost;
    }

    sealed class Hopping : Component
    {
        /// <summary>
        /// All 20 rabbits advance the same count, so the direction changes after 64 calls, which is
        /// about every three steps.
        /// </summary>
        protected internal override void EachStep() => Owner.LocalPosition += new Vector3(0.05f * ((turn++ & 64) - 32) / 32, 0, 0);
    }

    /// <summary>Land of 200,000 triangles with 1,000 trees, rocks and chests on it.</summary>
    static HeadlessHost BeginWorld()
    {
        var host = Stage.Begin();

        // 316 * 316 cells of two triangles are 199,712, on 317 * 317 points.
        const int Side = 316;
        var (points, corners) = (new List<Vector3>(), new List<int>());
        for (var i = 0; i <= Side; i++)
            for (var j = 0; j <= Side; j++)
            {
                points.Add(new(i - Side / 2, MathF.Sin(i * 0.1f) * 3 + MathF.Cos(j * 0.13f) * 2, j - Side / 2));
                // Points lie in rows of Side + 1, so at + 1 is the next in j and at + Side + 1 the
                // next in i. The last row and column add points but no cell.
                var at = i * (Side + 1) + j;
                if (i < Side && j < Side) corners.AddRange([at, at + 1, at + Side + 1, at + 1, at + Side + 2, at + Side + 1]);
            }
        Scenes.Add(new SceneObject("Land") { new MeshCollider(new Triangles([.. points], [.. corners])) });
        var random = new Random(2);
        for (var i = 0; i < 1000; i++)
            Scenes.Add(new SceneObject("Thing", at: new(random.Next(-150, 150), 0, random.Next(-150, 150)))
            {
                i % 2 == 0 ? new CapsuleCollider { Radius = 0.4f, Height = 8 } : new BoxCollider { Size = new(1, 6, 1) },
            });
        return host;
    }
}
