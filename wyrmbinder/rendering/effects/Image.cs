/*
 * Draws a list of blits onto one canvas and hands the result out as a live texture or as a copy.
 * The constructors make the canvas, copy the source in if there is one, and then run the ops in
 * order, each over what is there already; Blit adds more later. Finalize reads the canvas back
 * into a new texture. The canvas belongs to the image and is closed by Dispose, so the live
 * texture is of use only until then.
 */
using Engine;

namespace RNX.Core;

/// <summary>A picture that is put together from textures on the graphics card.</summary>
public sealed class Image : IDisposable
{
    readonly Canvas rt;
    readonly Area screenRect;

    public Image(int width, int height, params BlitOp[] ops)
    {
        (rt, screenRect) = (new(width, height), new(0, 0, width, height));
        Blit(ops);
    }

    public Image(Texture source, params BlitOp[] ops) : this(source.Width, source.Height)
    {
        // The copy has to come before the ops, which may blend with what lies under them. That is
        // why the other constructor is called without any ops.
        var previous = ImageUtils.BeginRenderOn(rt);
        ImageUtils.Draw(source, new(0, 0, 1, 1), new(0, 0, 1, 1), ImageUtils.GetMaterial(BlitOpType.Copy));
        ImageUtils.EndRender(previous);
        Blit(ops);
    }

    public Image(Texture source, BlitOp[] ops, TextureFormat format, bool useMipMaps, bool compressed, out Texture tex)
        : this(source, ops) =>
        tex = Finalize(format, useMipMaps, compressed);

    public Area rect => screenRect;
    public Texture texture => rt;
    public bool useMipMap { get => rt.KeepsLevels; set => rt.KeepsLevels = value; }

    public static Texture CreateTexture(Texture source, BlitOp[] ops, TextureFormat format, bool useMipMaps = true, bool compressed = true)
    {
        using var image = new Image(source, ops);
        return image.Finalize(format, useMipMaps, compressed);
    }

    public void Blit(params BlitOp[] ops)
    {
        var previous = ImageUtils.BeginRenderOn(rt);
        foreach (var op in ops) ImageUtils.Blit(op);
        ImageUtils.EndRender(previous);
    }

    /// <summary>A texture of what it shows now, which outlives it.</summary>
    public Texture Finalize(TextureFormat format, bool useMipMaps = true, bool compressed = true)
    {
        var previous = ImageUtils.BeginRenderOn(rt);
        var read = ImageUtils.ReadPixels(format, useMipMaps, compressed);
        ImageUtils.EndRender(previous);
        return read;
    }

    public void Dispose() => rt.Close();
}
