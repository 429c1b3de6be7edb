/*
 * Shows track pieces, an extruded path, a morph and a ribbon in one scene. Build makes one Track
 * and shares it between the circuit and Jory's TrackData, and one text field between the page and
 * the Runner that writes to it. Circuit lays tokens end to end and links them into a ring with two
 * ways through one side. What needs finished objects waits for WhenStarted: Surveyor builds the
 * track, Extruder makes the meshes of the slide, and Runner starts its ribbon.
 */
using System.Numerics;
using Engine;
using RNX.VFX;
using Wyrmbinder;

namespace Content;

/// <summary>A track with a fork, a slide drawn out along a curve, and a morph. The keys steer Jory, who leaves a ribbon.</summary>
public static class TracksGallery
{
    /// <summary>
    /// The layer of the track pieces. Lay puts their colliders on it and the TokensManager gets its
    /// mask, so both have to use this number.
    /// </summary>
    const int Pieces = 20;

    public static IEnumerable<SceneObject> Build()
    {
        var track = new Track();
        var circuit = Circuit(track);
        var report = Skin.Text("", 8);
        // He starts on the direct straight, which runs along x = 10 from z = -6 to 10.
        var jory = Jory.Create("Jory", at: new(10, 0.05f, -2));
        jory.Add(new charactercontroller { itsVelocity = 12 });
        jory.Add(new TrackData { track = track });
        jory.Add(new Runner { Report = report });
        return
        [
            new("Air") { new Air { HasFog = false } },
            new("Sun", angles: new(42, 40, 0)) { new Sun() },
            new("Camera", at: new(6, 19, -26), angles: new(36, -8, 0)) { new Camera { Layers = ~Layers.Mask(Layers.Interface) } },
            new("Ground") { new ModelView(Yard.Ground) { SharedMaterial = Material.Snow } },
            new("Pieces") { new TokensManager { tokensMask = Layers.Mask(Pieces) } },
            circuit,
            Slide(at: new(-11, 0, 2)),
            Morph(at: new(3, 2.6f, 4)),
            jory,
            WorldInterface.Build(new SceneObject("Gallery") { new UIPage { showOnAwake = true }, Menus.Shaded("Report", new(0, -2.8f, 0), report) }),
        ];
    }

    // A ring with one straight that can be gone round.
    static SceneObject Circuit(Track track)
    {
        var pieces = new SceneObject("Pieces");
        // Starts at (10, 0, 10). The first half turn shifts the way 14 sideways, the straight
        // brings it back 16 along z, and the second half turn undoes the shift, so it ends at (10,
        // 0, -6), where both ways begin.
        var ring = Lay(pieces, new(10, 0, 10), 0, 0x8A6A4A, Bend(7, 180), Straight(16), Bend(7, 180));
        var direct = Lay(pieces, new(10, 0, -6), 0, 0x8A6A4A, Straight(16));
        // The quarter, half and quarter turns go 4 + 8 + 4 = 16 along z and come back to x = 10,
        // so the detour ends where the straight does. It lies 0.01 lower to keep the strips out of
        // one plane where they overlap.
        var detour = Lay(pieces, new(10, -0.01f, -6), 0, 0x5E8A5A, Bend(4, -90), Bend(4, 180), Bend(4, -90));
        foreach (var way in (Token[][])[direct, detour])
        {
            // The ring's last token thus gets two successors and its first two predecessors, which
            // makes the fork and the place where the ways meet again.
            Link(ring[^1], way[0]);
            Link(way[^1], ring[0]);
        }
        // A tenth past the joint at z = 10, so that it falls on the first bend.
        track.startTransforms = [new("Start", at: new(10, 0, 10.1f))];
        return new("Track", at: new(0, 0.04f, 0))
        {
            track, new Surveyor(), pieces, track.startTransforms,
            ((Token[][])[ring, direct, detour]).Select(static way => new SceneObject("Branch") { new BranchNode { startToken = way[0], endToken = way[^1] } }),
        };
    }

    static Token Straight(float length) => new() { lengthOrRadius = length, width = 3 };

    /// <summary>
    /// The sign of the angle goes into curveDir and its size into arcAngle: -90 becomes 90 with
    /// direction -1.
    /// </summary>
    static Token Bend(float radius, float left) =>
        new() { type = TokenType.Curve, lengthOrRadius = radius, arcAngle = MathF.Abs(left), curveDir = MathF.Sign(left), width = 3 };

    /// <summary>
    /// Lays the tokens one after another: at and yaw are where the next piece begins, and are
    /// overwritten with the end of the one just laid. Returns the same array, so that the caller
    /// can link its ends.
    /// </summary>
    static Token[] Lay(SceneObject below, Vector3 at, float yaw, Colour colour, params Token[] way)
    {
        foreach (var (i, token) in way.Index())
        {
            var piece = new SceneObject("Piece", at, yaw: yaw, layer: Pieces) { token, new BoxCollider() };
            LiveMesh? strip = null;
            token.CreateMesh(24, ref strip, append: false);
            // Asked before the piece goes below its parent, so the end found here can serve as the
            // place of the next piece under that same parent.
            token.TokenToWorld(1, 0, out at, out var ahead);
            // X comes first because yaw 0 looks along z: a way along x gives 90, one against z
            // gives 180.
            yaw = float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z));
            below.Add(piece);
            below.Add(new SceneObject("Strip") { new ModelView(strip) { Tint = colour, CastsShadow = false } });
            if (i > 0) Link(way[i - 1], token);
        }
        return way;
    }

    static void Link(Token from, Token to)
    {
        from.nextLinks.Add(to);
        to.prevLinks.Add(from);
    }

    static SceneObject Slide(Vector3 at)
    {
        var path = new ParallelTransportFrame();
        var slide = new SceneObject("Slide", at) { path, new Extruder() };
        // Nineteen points on a helix of radius 3, rising from 0.6 to 8.7 in about 2.3 turns. A
        // point is both in the path's list and a component of its marker, and it has to be the
        // same object in both.
        for (var i = 0; i <= 18; i++)
        {
            path.points.Add(new());
            slide.Add(new SceneObject("Marker", at: new(3 * MathF.Cos(i * 0.8f), 0.6f + i * 0.45f, 3 * MathF.Sin(i * 0.8f))) { path.points[i] });
        }
        return slide;
    }

    /// <summary>
    /// Both balls come from the same grid, so their vertices match one to one. The target's radius
    /// runs from 0.8 to 3; the power of the sine takes the waves away at the poles, where the
    /// columns have to meet in one point.
    /// </summary>
    static SceneObject Morph(Vector3 at) => new("Morph", at)
    {
        new ModelView(Ball(static (_, _) => 2)) { Tint = 0x4FA8E8 },
        new MeshMorpher { morphMesh = Ball(static (round, down) => 1.9f + 1.1f * MathF.Sin(5 * round) * MathF.Pow(MathF.Sin(down), 3)) },
        new Breather(),
    };

    /// <param name="radius">By the angle round its axis and the one down from its top.</param>
    static LiveMesh Ball(Func<float, float, float> radius)
    {
        // The last column repeats the first with U = 1, so that the texture can run out at the
        // seam. The triangles therefore skip it, or they would join the end of one row to the
        // start of the next. The cell at 0 gives 0, 41, 42 and 0, 42, 1.
        const int across = 41, rows = 17;
        var uvs = Enumerable.Range(0, across * rows).Select(static i => new Vector2(i % across / (across - 1f), i / across / (rows - 1f))).ToArray();
        var ball = new LiveMesh
        {
            Uvs = uvs,
            Vertices = Array.ConvertAll(uvs, uv => radius(uv.X * MathF.Tau, uv.Y * MathF.PI) * Vector3.Transform(Vector3.UnitY, Angles.Rotation(uv.Y * 180, uv.X * 360))),
            Triangles =
            [
                .. from i in Enumerable.Range(0, across * (rows - 1))
                   where i % across < across - 1
                   from corner in (int[])[0, across, across + 1, 0, across + 1, 1]
                   select i + corner,
            ],
        };
        ball.RecalculateNormals();
        return ball;
    }

    sealed class Surveyor : Component
    {
        protected override void WhenStarted() => Get<Track>()!.Build(isDynamic: false);
    }

    sealed class Breather : Component
    {
        /// <summary>
        /// Swings from -0.1 to 1.1, a little past both shapes, about once in 4.2 seconds.
        /// </summary>
        protected override void EachFrame() => Get<MeshMorpher>()!.SetMorph(0.5f - 0.6f * MathF.Cos(Time.Now * 1.5f));
    }

    sealed class Extruder : Component
    {
        protected override void WhenStarted()
        {
            var (path, tube, beads) = (Get<ParallelTransportFrame>()!, new LiveMesh(), new LiveMesh());
            // Ten points, 36 degrees apart. The first is not repeated at the end, as closeFigure
            // joins them.
            Vector3[] profile = [.. Enumerable.Range(0, 10).Select(static i => Vector3.Transform(new(0.45f, 0, 0), Angles.Rotation(0, 0, i * 36)))];
            // Extrude runs between push and pop so that the beads start from the same state of the
            // path as the tube.
            path.PushState();
            path.Extrude(tube, Matrix4x4.Identity, profile, uvs: null, closeFigure: true, spaceStep: 0.4f, path.Length, maxError: 0.01f);
            path.PopState();
            // The beads have a radius of 0.62 against the tube's 0.45, so they stand out from it.
            path.DuplicateMerge(beads, Matrix4x4.Identity, Ball(static (_, _) => 0.62f), [default], orient: false, skipLast: false, 5, path.Length, maxError: 1);
            Scenes.Add(new SceneObject("Tube") { new ModelView(tube) { Tint = 0xD04038 } });
            Scenes.Add(new SceneObject("Beads") { new ModelView(beads) { Tint = 0xF0C050 } });
        }
    }

    sealed class Runner : Component
    {
        Polyline? ribbon;

        public UITextField? Report;

        Polyline.Point Here => new(Owner.Position + new Vector3(0, 0.1f, 0), Owner.Forward, Vector3.UnitY, width: 0.7f);

        protected override void WhenStarted()
        {
            // Made at the start and not with the field, because Here reads the owner's position.
            // The mesh goes into the scene as its own object, so the ribbon stays where it was
            // laid while Jory moves on.
            ribbon = new("ribbon", 60, Here) { minDistBetweenPoints = 0.3f };
            Scenes.Add(new SceneObject("Ribbon") { new ModelView(ribbon.Mesh) { Tint = 0xF0A020, CastsShadow = false } });
        }

        protected override void EachFrameLate()
        {
            // The mesh is flushed just when a point was added. Before WhenStarted the ribbon is
            // null, and the comparison with true covers that too.
            if (ribbon?.AddPoint(Here) == true) ribbon.Flush();
            var place = Get<TrackData>()!;
            Report?.text = place.IsOnToken ? $"{place.TrackPosition:F0} of {place.track!.Length:F0} m" : "Beside the track. W, A, S and D steer.";
        }
    }
}
