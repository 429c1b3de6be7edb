/*
 * Paints one evening sky into a cube map, which then feeds the image-based lighting and is shown
 * on the dome. Build makes the sun first, since its direction goes into the sky. When the court
 * starts, BakedAtStart bakes its light and hands the atlases to the materials. Each frame Swinging
 * turns the Crane, so the camera below it circles the balls, on which the depth of field is
 * focused.
 */
using System.Numerics;
using Engine;
using RNX.IBL;
using RNX.ImageEffects;
using Workshop;

namespace Content;

/// <summary>
/// For the makers: a small court whose light is baked as it loads, balls from polished to dull under its evening sky, and a
/// camera that looks at the balls alone and now and then swings round.
/// </summary>
public static class LightingGallery
{
    /// <summary>
    /// Shared by the balls and the mask of the motion blur, so that the balls stay sharp while the
    /// camera swings.
    /// </summary>
    const int SharpLayer = 1;

    public static readonly Sculpt Ball = new("gallery-ball", cell: 0.02f, triangles: 1400, s => s.Ball("root", default, 0.42f, Colour.White));

    public static IEnumerable<SceneObject> Build()
    {
        var sun = new SceneObject("Sun", angles: new(48, 55, 0)) { new Sun { Colour = 0xFFE2B8, Strength = 1.05f } };
        var sky = new Cubemap(128, hasAlpha: false);
        CubemapSampling.Paint(sky, 0, way => Evening(way, -sun.Forward));
        // The bench's top is at 0.5 and a ball's radius is 0.42, so 0.92 sets the balls on it.
        var balls = new SceneObject("Balls", at: new(0, 0.92f, 0)) { Enumerable.Range(0, 5).Select(GlossyBall) };
        return
        [
            sun,
            new("Light of the sky")
            {
                new IBLSettings
                {
                    applyWhenEnabled = true, exposure = 1.5f, lmExposure = 1.35f,
                    irrMap = Convolution.Cosine(sky, sun.Get<Sun>()), envMap = Preprocessing.CreateEnvMap(sky), bdrfLUT = Preprocessing.CreateBRDF(),
                },
            },
            Dome(sky),
            Court(balls),
            new("Crane")
            {
                new Swinging(),
                new SceneObject("Main Camera", at: new(0, 2.6f, -7.5f), angles: new(11, 0, 0), tag: "MainCamera")
                {
                    new Camera { Far = 80, DrawsSky = false },
                    new DepthOfField { focalPoint = balls, focalSize = 5, blurKernelSize = DepthOfField.GaussianBlurKernelSize.x7 },
                    new MotionBlur
                    {
                        noBlurMask = Layers.Mask(SharpLayer), updateFunction = MotionBlur.UpdateFunction.LateUpdate, quality = MotionBlur.Quality.Medium,
                    },
                },
            },
        ];
    }

    static Colour Evening(Vector3 way, Vector3 toSun)
    {
        var above = Colour.Mix(0xFFD9B0, 0x4C82D6, MathF.Sqrt(MathF.Max(way.Y, 0)) * 1.3f);
        // Spreads the clouds over a flat ceiling; the added 0.25 keeps the division finite at the
        // horizon, where Y is 0.
        var overhead = new PatternPlace(way.X / (MathF.Abs(way.Y) + 0.25f) / 8, way.Z / (MathF.Abs(way.Y) + 0.25f) / 8);
        var clouded = Colour.Mix(above, 0xFFF4EA, (overhead.Clouds(9) - 0.52f) * 6);
        var hills = 0.02f + 0.13f * new PatternPlace(float.Atan2Pi(way.X, way.Z) / 2, 0).Clouds(11);
        // The white begins about 14 degrees from the sun (0.97) and is full at about 10 (0.984).
        var sunlit = Colour.Mix(clouded, Colour.White, (Vector3.Dot(way, toSun) - 0.97f) * 70);
        // The hills are mixed in last, so that they cover sun and clouds.
        return Colour.Mix(sunlit, Colour.Mix(0x6F7FA6, 0x55604A, -way.Y * 6), (hills - way.Y) * 60);
    }

    static SceneObject Dome(Cubemap sky)
    {
        // Looked up by the direction from the eye, so the box's shape does not show. Its corners
        // are about 61 from the middle, within the camera's Far of 80.
        var shown = new Material("Sky", new("sky", "m.colour = texture(sky, place - eye).rgb;", "uniform samplerCube sky;") { LightsItself = true });
        shown.Set("sky", sky);
        // Turned inside out.
        return new("Sky", scale: new(-1)) { new ModelView(BakedBlock.Of(new(70))) { SharedMaterial = shown, CastsShadow = false } };
    }

    static SceneObject GlossyBall(int number)
    {
        var material = new Material("Glossy", IBLFinishes.Glossy);
        material.Set("roughness", number * 0.2f);
        material.Set("metal", number == 2 ? 0 : 1);
        // One colour for each of the five balls, so a number above 4 would fall outside the array.
        Colour tint = ((uint[])[0xFFFFFF, 0xFFD45E, 0xC8281E, 0xF0A078, 0xB8C8E0])[number];
        return new("Ball", at: new(number * 1.05f - 2.1f, 0, 0), layer: SharpLayer) { new ModelView(Ball) { SharedMaterial = material, Tint = tint } };
    }

    static SceneObject Court(SceneObject balls) => new("Court")
    {
        new BakedAtStart(),
        balls,
        Stone("Floor", new(0, -0.1f, 1), new(13, 0.2f, 13), 0xD8C8A8),
        Stone("Bench", new(0, 0.25f, 0), new(5.6f, 0.5f, 1.1f), 0xB8A088),
        Stone("Roof", new(0, 3.15f, 4.6f), new(9, 0.3f, 3.2f), 0xB8583C),
        from x in (float[])[-4, -1.35f, 1.35f, 4] from z in (float[])[3.4f, 5.8f]
        select Stone("Pillar", new(x, 1.5f, z), new(0.45f, 3, 0.45f), 0xE8E0D0),
        Stone("Wall", new(-5, 0.9f, -0.5f), new(0.5f, 1.8f, 4), 0xC8B898),
    };

    static SceneObject Stone(string name, Vector3 at, Vector3 size, Colour colour) =>
        new(name, at) { new ModelView(BakedBlock.Of(size)) { SharedMaterial = new("Stone", IBLFinishes.Lightmapped), Tint = colour } };

    sealed class BakedAtStart : Component
    {
        /// <summary>
        /// Each atlas is set on all models below the court, the balls included, under a name that
        /// ends in its number.
        /// </summary>
        protected override void WhenStarted() => ShadowsBaker.Bake(Owner, pixelsPerMeter: 3.5f, padding: 3, maxAtlasSize: 512, keep: (number, atlas) =>
        {
            foreach (var view in Owner.GetAllBelow<ModelView>()) view.Material.Set($"lightmap{number}", atlas);
        });
    }

    /// <summary>Rests for three seconds, then swings to the other side in one.</summary>
    sealed class Swinging : Component
    {
        /// <summary>
        /// The cosine takes 8 seconds a round; raised 2.6 times and clamped, it stands still for
        /// about three seconds and crosses over in one, and the sine softens both ends. Shifted by
        /// 1.5, it rests on one side until 3, passes the middle at 3.5 and reaches the other side
        /// at 4.
        /// </summary>
        protected override void EachFrame() =>
            Owner.Rotation = Angles.Turn(-28 * MathF.Sin(MathF.PI / 2 * Math.Clamp(2.6f * MathF.Cos((Time.Now - 1.5f) * MathF.PI / 4), -1, 1)));
    }
}
