/*
 * Holds the shader texts that the image effects draw with; a filter's passes are chosen by number.
 * Blur has six: 0 to 2 go across with growing reach and 3 to 5 upwards, so a blur both ways takes
 * one of each. MotionBlur writes velocities with pass 0 and smears with passes 1 to 3, which take
 * 4, 8 and 14 samples. MotionBlurObject paints black with full alpha: blended over the velocities,
 * it sets both the way and the blue share to 0, so such a pixel keeps its own colour.
 */
using Engine;

namespace RNX.ImageEffects;

/// <summary>The shaders of the image effects.</summary>
public static class ImageShaders
{
    /// <summary>Across with 3, 5 and 7 pixels, then the same upwards.</summary>
    public static readonly Filter Blur = new("Hidden/RNX/Blur", """
        vec4 around(vec2 step, int side)
        {
            vec4 sum = vec4(0);
            float weight = 1.0, total = 0.0;
            // A row of Pascal's triangle is a bell.
            for (int i = 0; i <= 2 * side; i++)
            {
                sum += weight * texture(mainTexture, at.xy + step * float(i - side));
                total += weight;
                weight *= float(2 * side - i) / float(i + 1);
            }
            return sum / total;
        }
        """, [.. from way in (string[])["1, 0", "0, 1"] from side in (int[])[1, 2, 3] select $"return around(pixel * vec2({way}), {side});"]);

    /// <summary>
    /// Mixes in the blurred picture outside a sharp range of depths. It is sharp from z to w of
    /// _CurveParams; x and y tell how fast the blur grows before and beyond it. With z 10, w 20 and
    /// y 0.1, a depth of 25 gives (25 - 20) * 0.1 = 0.5, and a _Strength of 2 makes that fully
    /// blurred.
    /// </summary>
    public static readonly Filter DepthOfField = new("Hidden/RNX/DepthOfField", """
        uniform sampler2D _Blurred;
        uniform vec4 _CurveParams;
        uniform float _Strength;
        """, """
        float depth = depthAt(at.xy);
        float blur = clamp(max((_CurveParams.z - depth) * _CurveParams.x, (depth - _CurveParams.w) * _CurveParams.y), 0.0, 1.0);
        return mix(texture(mainTexture, at.xy), texture(_Blurred, at.xy), min(blur * _Strength, 1.0));
        """);

    /// <summary>How far each pixel has moved, and then the blur along that way in three qualities.</summary>
    public static readonly Filter MotionBlur = new("Hidden/RNX/MotionBlur", """
        uniform sampler2D _VelocityBuffer;
        uniform mat4 _PrevViewProj;
        uniform float _VelocityMult, _BlurStrength;

        // Blue tells what is not to stay sharp: only that is smeared over its neighbours.
        vec4 along(int samples)
        {
            vec2 way = texture(_VelocityBuffer, at.xy).xy * (_BlurStrength / 48.0);
            way *= min(1.0, 0.04 / max(length(way), 1e-6));
            vec4 sum = texture(mainTexture, at.xy);
            float total = 1.0;
            for (int i = 0; i < samples; i++)
            {
                vec2 place = at.xy + way * ((float(i) + 0.5) / float(samples) - 0.5);
                float share = texture(_VelocityBuffer, place).b;
                sum += texture(mainTexture, place) * share;
                total += share;
            }
            return sum / total;
        }
        """, """
        vec4 before = _PrevViewProj * vec4(at * depthAt(here), 1);
        return vec4(before.w > 0.0 ? (here - before.xy / before.w * 0.5 - 0.5) * _VelocityMult : vec2(0), 1, 1);
        """, "return along(4);", "return along(8);", "return along(14);");

    /// <summary>What is to stay sharp has not moved.</summary>
    public static readonly Finish MotionBlurObject =
        new("Hidden/RNX/MotionBlurObject", "m.colour = vec3(0); m.alpha = 1.0;") { LightsItself = true };
}
