/*
 * Blurs a reduced copy of the picture and hands it, with the range of depths that stays sharp, to
 * a last pass over the full picture. The materials are prepared on enabling and on starting, and
 * tried again at each picture while that has failed; until then the picture is passed on
 * unchanged. The range is worked out anew each time, as fractions of the camera's far distance.
 */
using System.Numerics;
using Engine;

namespace RNX.ImageEffects;

using Math = System.Math;

/// <summary>On a camera: blurs what is nearer or farther than the thing that it looks at.</summary>
public sealed class DepthOfField : ImageEffect
{
    /// <summary>
    /// The values serve as shift counts, so their order matters: x4 is 2, and a width of 1920
    /// becomes 480.
    /// </summary>
    public enum DownsampleSize { x1, x2, x4, x8 }
    public enum GaussianBlurKernelSize { x0 = -1, x3, x5, x7 }

    public Filter? blurShader = ImageShaders.Blur, dofShader = ImageShaders.DepthOfField;
    public DownsampleSize downsample = DownsampleSize.x2;
    public GaussianBlurKernelSize blurKernelSize = GaussianBlurKernelSize.x5;
    /// <summary>How quickly the blur sets in before and behind what is sharp.</summary>
    public float focalForegroundSmooth = 20, focalBackgroundSmooth = 20;
    /// <summary>How many metres are sharp.</summary>
    public float focalSize = 2;
    /// <summary>Without one, it looks half as far as the camera sees.</summary>
    public SceneObject? focalPoint;
    public float strength = 1;

    Material? blurMat, dofMat;

    public bool isSupported { get; private set; }
    public float focalSize01 { get; private set; }
    public float focalDistance01 { get; private set; }

    protected override void WhenEnabled() => CheckResources();
    protected override void WhenStarted() => CheckResources();

    protected override void Apply(Camera camera, Canvas source, Canvas destination)
    {
        if (!isSupported && !CheckResources())
        {
            Passes.Draw(source, destination);
            return;
        }
        var (width, height) = (source.Width >> (int)downsample, source.Height >> (int)downsample);
        var (blurred, half) = (Canvas.Borrow(width, height), Canvas.Borrow(width, height));
        Passes.Draw(source, blurred);
        if (blurKernelSize >= 0)
        {
            // The kernel's number picks the pass, and its partner lies three further on: x5 uses 1
            // and 4. The second draw ends in blurred again, so half is only scratch space.
            Passes.Draw(blurred, half, blurMat, (int)blurKernelSize);
            Passes.Draw(half, blurred, blurMat, (int)blurKernelSize + 3);
        }

        focalSize01 = Math.Clamp(focalSize / camera.Far, 0, 1);
        focalDistance01 = focalPoint.OrNone() is { } point ? Math.Clamp(camera.ToViewport(point.Position).Z / camera.Far, 0, 1) : 0.5f;
        // With a far distance of 1000, a size of 2 and a point 50 ahead, this gives 0.049 and
        // 0.051.
        var (near, far) = (focalDistance01 - focalSize01 / 2, focalDistance01 + focalSize01 / 2);
        dofMat!.Set("_CurveParams", new Vector4(focalForegroundSmooth, focalBackgroundSmooth, near, far));
        dofMat.Set("_Strength", strength);
        dofMat.Set("_Blurred", blurred);
        Passes.Draw(source, destination, dofMat);
        // Given back only now, because the last draw still reads blurred through the material.
        blurred.GiveBack();
        half.GiveBack();
    }

    /// <summary>
    /// True only once both materials exist, which is what lets Apply use them without a null check.
    /// </summary>
    bool CheckResources() => isSupported = Helper.CheckSupport(Need<Camera>(), needDepth: true)
        && (blurMat = Helper.CreateMaterial(blurShader, blurMat)) != null && (dofMat = Helper.CreateMaterial(dofShader, dofMat)) != null;
}
