/*
 * Works out from depth where each pixel was when the camera was last noted, and smears the picture
 * along that way. Note keeps the camera's matrices at the chosen moment, and Apply uses them to
 * draw velocities into a borrowed canvas. A second camera draws the layers of noBlurMask in black,
 * which is laid over the velocities before the last pass blurs source into destination.
 * CheckResources has to succeed first, since Apply counts on the materials and the camera that it
 * gets.
 */
using System.Numerics;
using Engine;
using RNX.Core;

namespace RNX.ImageEffects;

/// <summary>On a camera: smears the picture along the way that the camera has gone, but for some layers that stay sharp.</summary>
[Order(2000)]
public sealed class MotionBlur : ImageEffect
{
    public enum UpdateFunction { Update, LateUpdate, FixedUpdate }
    public enum Quality { Low, Medium, High }

    const string SecondCamera = "__noBlurCamera";

    public static readonly string blendShader =
        ImageUtils.ShaderText("MotionBlurBlend", "Blend SrcAlpha OneMinusSrcAlpha", "ColorMask RGB");

    /// <summary>
    /// A point that moved by 0.1 of the picture gets a velocity of 0.1 * 2 = 0.2. The shader takes
    /// 12 / 48 of that, 0.05, and then cuts the smear to its limit of 0.04.
    /// </summary>
    public float velocityMultiplier = 2, blurStrength = 12;
    public uint noBlurMask;
    /// <summary>When the camera's place is noted: it should be after whatever moves the camera.</summary>
    public UpdateFunction updateFunction = UpdateFunction.FixedUpdate;
    public Quality quality;

    Material? blurMat, noBlurVelBlendMat;
    Finish? objBlurShader;
    Matrix4x4 prevViewProj;
    Camera? noBlurCamera;
    Canvas? noBlurVelBuffer;

    public bool isSupported { get; private set; }
    /// <summary>From what the camera sees now to where that was in its picture before.</summary>
    public Matrix4x4 matrix { get; private set; }

    protected override void WhenStarted() => isSupported = CheckResources();

    protected override void WhenEnabled()
    {
        isSupported = CheckResources();
        // Wherever the camera was before, it has not come here in one frame.
        prevViewProj = Need<Camera>().WorldToClip;
        // Passing the chosen moment itself gets past the check in Note, so matrix leads to the
        // camera's present picture and shows no movement.
        Note(updateFunction);
    }

    protected override void EachFrame() => Note(UpdateFunction.Update);
    protected override void EachFrameLast() => Note(UpdateFunction.LateUpdate);
    protected override void EachStep() => Note(UpdateFunction.FixedUpdate);
    protected override void WhenDestroyed() => noBlurVelBuffer?.Close();

    protected override void Apply(Camera camera, Canvas source, Canvas destination)
    {
        // isSupported is set only on starting and enabling, so after a failure there the picture
        // passes unchanged until the effect is enabled again.
        if (!isSupported || !CheckResources())
        {
            Passes.Draw(source, destination);
            return;
        }
        DrawSharpLayers(camera, source);
        blurMat!.Set("_PrevViewProj", matrix);
        blurMat.Set("_VelocityMult", velocityMultiplier);
        var velocity = Canvas.Active = Canvas.Borrow(source.Width, source.Height, isExact: true);
        // Helper.DrawFsQuadRecPos draws nothing for a flat camera, so what a borrowed canvas held
        // before could otherwise be taken for velocities.
        velocity.Clear();
        Passes.Choose(blurMat, 0);
        Helper.DrawFsQuadRecPos(camera);
        ImageUtils.Draw(noBlurVelBuffer!, new(0, 0, 1, 1), new(0, 0, 1, 1), noBlurVelBlendMat!);

        blurMat.Set("_VelocityBuffer", velocity);
        blurMat.Set("_BlurStrength", blurStrength);
        // Pass 0 writes the velocities, so Low, Medium and High are passes 1, 2 and 3. The canvas
        // can be given back only after this has read it.
        Passes.Draw(source, destination, blurMat, (int)quality + 1);
        velocity.GiveBack();
    }

    void Note(UpdateFunction moment)
    {
        if (moment != updateFunction) return;
        // The right side is worked out first, so matrix uses the view noted the time before, and
        // only then is the present one kept.
        var camera = Need<Camera>();
        (matrix, prevViewProj) = (camera.EyeToWorld * prevViewProj, camera.WorldToClip);
    }

    void DrawSharpLayers(Camera camera, Canvas picture)
    {
        // Without a buffer the width is null, which differs from any number, so the first call
        // makes one too.
        if (noBlurVelBuffer?.Width != picture.Width || noBlurVelBuffer.Height != picture.Height)
        {
            noBlurVelBuffer?.Close();
            noBlurVelBuffer = new(picture.Width, picture.Height);
        }
        var second = noBlurCamera!;
        (second.Owner.Position, second.Owner.Rotation) = (Owner.Position, Owner.Rotation);
        (second.FieldOfView, second.Near, second.Far, second.FlatHalfHeight) =
            (camera.FieldOfView, camera.Near, camera.Far, camera.FlatHalfHeight);
        (second.Layers, second.DrawsSky, second.Replacement) = (noBlurMask, false, objBlurShader);
        second.DrawOn(noBlurVelBuffer);
    }

    bool CheckResources()
    {
        if (!Helper.CheckSupport(Need<Camera>(), needDepth: true)) return false;
        (blurMat, objBlurShader) = (Helper.CreateMaterial(ImageShaders.MotionBlur, blurMat), ImageShaders.MotionBlurObject);
        if (blurMat == null) return false;
        // Looked up by name, so several of these effects can share one camera. DrawSharpLayers
        // therefore sets its view and layers again before each drawing.
        noBlurCamera = noBlurCamera.OrNone()
            ?? (Scenes.Find(SecondCamera) ?? Scenes.Add(new(SecondCamera) { new Camera { Enabled = false } })).Need<Camera>();
        noBlurVelBlendMat ??= Helper.CreateMaterial(Filter.Parse(blendShader), null);
        return noBlurVelBlendMat != null;
    }
}
