/*
 * Checks image effects by the picture they leave. Dark blocks stand before a lighter floor, an
 * effect is added to the camera's object, and EdgeOf tells sharp from blurred: a sharp edge is one
 * large step between neighbouring pixels, a blurred one many small steps. The blurring tests first
 * measure without a blur, so that the later drop must come from the effect. Blits are checked on
 * textures directly.
 */
using System.Numerics;
using Engine;
using RNX.Core;
using RNX.ImageEffects;

namespace Tests;

public class ImageEffectTests : PictureTest
{
    static SceneObject Dark(string name, Vector3 at, int layer = 0) => new(name, at, layer: layer) { new ModelView(new("test-box")) { Tint = 0x000000 } };

    /// <summary>The largest step from one pixel to the next, where the dark of a block gives way to the floor on its right.</summary>
    float EdgeOf(string block)
    {
        // Takes a new picture at each call, so a change made to an effect in between is seen.
        var (picture, middle) = (Drawing.Look(), Eye.ToScreen(Played.Find(block).Position));
        float[] row = [.. Enumerable.Range(0, 130).Select(x => picture.At(middle.X + x, middle.Y).G)];
        // The sign matters, since only steps from dark to light count. 0, 0, 0.5 gives 0.5, while
        // 0, 0.1, 0.2 gives 0.1.
        return row.Zip(row.Skip(1)).Max(pair => pair.Second - pair.First);
    }

    [Fact]
    public void WhatIsLookedAtStaysSharpAndWhatIsBehindItDoesNot()
    {
        Show(Dark("Near", new(0, 1.5f, -2)), Dark("Far", new(0, 1.5f, 6)));
        // Without a shader the effect reports itself unsupported and must leave the picture sharp,
        // which gives the value to compare with.
        var effect = new DepthOfField { focalPoint = Played.Find("Near"), focalSize = 4, focalBackgroundSmooth = 200, dofShader = null };
        Eye.Owner.Add(effect);
        Assert.True(!effect.isSupported && EdgeOf("Far") > 0.3f);
        // The component already in place has to notice its shader; it is not added again.
        effect.dofShader = ImageShaders.DepthOfField;
        Assert.True(EdgeOf("Near") > 0.3f && EdgeOf("Far") < 0.2f, $"{EdgeOf("Near")} {EdgeOf("Far")}");
    }

    [Fact]
    public void ATurningCameraSmearsAllButItsSharpLayers()
    {
        Show(Dark("Sharp", new(0, 1.5f, -2), layer: 1), Dark("Other", new(0, 1.5f, 6)));
        Eye.Owner.Add(new MotionBlur { noBlurMask = Layers.Mask(1), updateFunction = MotionBlur.UpdateFunction.Update, quality = MotionBlur.Quality.High });
        Assert.True(EdgeOf("Other") > 0.3f);
        // Turns about the camera's own position, so the view swings without shifting. The frame
        // after it gives the effect a movement to smear.
        Eye.Owner.TurnAround(Eye.Owner.Position, Vector3.UnitY, 3);
        Played.Frames(1);
        Assert.True(EdgeOf("Sharp") > 0.3f && EdgeOf("Other") < 0.2f, $"{EdgeOf("Sharp")} {EdgeOf("Other")}");
    }

    [Fact]
    public void AnEffectMayReadHowThingsFace()
    {
        Show();
        Assert.True(Helper.CheckSupport(Eye, needDepth: true, needNormals: true, needHdr: true));
        Eye.Owner.Add(new Facing());
        // The floor faces straight up, so its normal 0, 1, 0 shows as pure green. Normals packed
        // into 0 to 1 would leave red and blue at 0.5.
        Assert.True(Look()(default) is { R: < 0.05f, G: > 0.95f, B: < 0.05f });
    }

    [Fact]
    public void EachKindOfBlitChangesItsPartOfAnImageInItsWay()
    {
        Show();
        var (ground, paint) = (new Texture(5, 2), new Texture(1, 1));
        ground.Write([.. Enumerable.Repeat(new Colour(0.4f, 0.4f, 0.4f, 0.8f), 10)]);
        paint.Write([new(1, 0, 0.2f, 0.4f)]);
        // One operation of each kind, each on its own column. Their rectangles count rows from the
        // top, so y = 0 here is row 1 for Pixel.
        BlitOp[] ops = [.. Enumerable.Range(0, 5).Select(i => new BlitOp((BlitOpType)i, paint, new(0, 0, 1, 1), new(i, 0, 1, 1)))];
        var made = Image.CreateTexture(ground, ops, TextureFormat.RGBA32, compressed: false);
        // The second mixes by the paint's alpha: 0.4 * 0.6 + 1 * 0.4 = 0.64. The third multiplies,
        // 0.4 * 0.2 = 0.08, and the fourth adds, with 1.4 capped at 1; all three keep the ground's
        // alpha. The last differs from the ground in alpha alone.
        Vector4[] top = [new(1, 0, 0.2f, 0.4f), new(0.64f, 0.24f, 0.32f, 0.8f), new(0.4f, 0, 0.08f, 0.8f), new(1, 0.4f, 0.6f, 0.8f), new(0.4f)];
        Assert.All(top, (colour, x) => Assert.True(Vector4.Distance(colour, made.Pixel(x, 1)) < 0.015f, $"{made.Pixel(x, 1)}"));
        Assert.Equal(ground.Pixel(0, 0), made.Pixel(0, 0));
    }

    sealed class Facing : ImageEffect
    {
        readonly Material shown = new("facing", new Filter("facing", "", "return vec4(normalAt(here), 1);"));

        protected override void Apply(Camera camera, Canvas source, Canvas destination) => Passes.Draw(source, destination, shown);
    }
}
