/*
 * Copies, blends, multiplies or adds textures onto the active canvas, with small shaders built
 * from one template. BeginRenderOn makes a canvas active and hands back the one before, which the
 * caller gives to EndRender; Blit and ReadPixels throw if none is active. Blit turns pixel areas
 * into shares of the whole and leaves the drawing to Draw, which the motion blur also calls with a
 * material of its own.
 */
using Engine;

namespace RNX.Core;

/// <summary>Draws textures on whatever is being drawn on, and reads that back. It needs a window.</summary>
public static class ImageUtils
{
    public static readonly string shader = """
        Name Hidden/<name>
        <blend>
        <colormask>
        uniform sampler2D _MainTex;
        uniform vec4 vertexColour;
        Pass
        return texture(_MainTex, at.xy) * vertexColour * 2.0;
        """;

    /// <summary>
    /// Filled by GetMaterial on first use and then shared by all blits of a type, so Draw has to
    /// set the texture anew each time.
    /// </summary>
    static readonly Material?[] blitMaterials = new Material?[(int)BlitOpType.Count];

    /// <summary>Gives what was drawn on before, for <see cref="EndRender"/>.</summary>
    public static Canvas? BeginRenderOn(Canvas dest)
    {
        var previous = Canvas.Active;
        Canvas.Active = dest;
        return previous;
    }

    public static void EndRender(Canvas? previous) => Canvas.Active = previous;

    public static void Blit(BlitOp op)
    {
        var (from, to, target) = (op.sourceRect, op.destRect, Target);
        var (left, right) = ((from.X - 0.5f) / op.source.Width, (from.X + from.Width + 0.5f) / op.source.Width);
        var (top, bottom) = (1 - (from.Y + 0.5f) / op.source.Height, 1 - (from.Y + from.Height - 0.5f) / op.source.Height);
        // The areas of an op count y downwards from the top, but Draw counts from the bottom. On a
        // target 100 high, y 10 and height 30 give 1 - 40 / 100 = 0.6, so the area reaches from
        // 0.6 to 0.9.
        var place = new Area(to.X / target.Width, 1 - (to.Y + to.Height) / target.Height,
            to.Width / target.Width, to.Height / target.Height);
        Draw(op.source, new(left, bottom, right - left, top - bottom), place, GetMaterial(op.type));
    }

    public static Texture ReadPixels(TextureFormat format, bool useMipMaps, bool compressed)
    {
        var texture = new Texture(Target.Width, Target.Height, hasAlpha: format == TextureFormat.RGBA32) { IsCompressed = compressed };
        texture.Write(Target.ReadBack());
        if (useMipMaps) texture.MakeLevels();
        return texture;
    }

    /// <summary>
    /// Multiply scales the target by the colour of the source: 0.8 under 0.5 becomes 0.4. The types
    /// with the RGB mask leave the target's alpha alone, while the last case writes nothing else.
    /// </summary>
    public static Material GetMaterial(BlitOpType type) => blitMaterials[(int)type] ??= new($"{type}", Filter.Parse(type switch
    {
        BlitOpType.Copy => ShaderText("Image-Copy", "Blend Off", "ColorMask RGBA"),
        BlitOpType.Blend => ShaderText("Image-Blend", "Blend SrcAlpha OneMinusSrcAlpha", "ColorMask RGB"),
        BlitOpType.Multiply => ShaderText("Image-Multiply", "Blend Zero SrcColor", "ColorMask RGB"),
        BlitOpType.Add => ShaderText("Image-Add", "Blend One One", "ColorMask RGB"),
        _ => ShaderText("Image-CopyAlpha", "Blend Off", "ColorMask A"),
    }));

    internal static string ShaderText(string name, string blend, string colormask) =>
        shader.Replace("<name>", name).Replace("<blend>", blend).Replace("<colormask>", colormask);

    /// <summary>Both parts are in shares of the whole, from the bottom left.</summary>
    internal static void Draw(Texture source, Area from, Area to, Material material)
    {
        material.Set("_MainTex", source);
        // Doubled, a middle grey leaves the colours as they are.
        material.Set("vertexColour", 0.5f);
        Passes.Choose(material, 0);
        Passes.Cover(to, from);
        material.Set("_MainTex", (Texture?)null);
    }

    static Canvas Target => Canvas.Active ?? throw new InvalidOperationException($"Call {nameof(BeginRenderOn)} first.");
}
