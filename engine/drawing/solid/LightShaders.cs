/*
 * Supplies two blocks of GLSL source as text, to be joined into larger programs. They use names
 * they don't declare, such as eye, toSun, haze and groundMiddle, so whatever declares these must
 * stand before them in the joined text. The first turns a surface into a Lighting, then into a
 * screen colour; the second works out how much sun gets past two shadow maps. They meet in one
 * number: seen takes a share of sunshine from 0 to 1, the range in which shadeAt gives its first
 * result. SKINNED, SOFT and SHADE_ALL choose variants when a program is compiled.
 */
namespace Engine;

/// <summary>Light and shade, for the programs that draw models. Sky and fog are colours as the screen shows them.</summary>
static class LightShaders
{
    /// <summary>
    /// Light that shade leaves alone is kept apart from what the sun adds, because seen scales only
    /// the latter by sunshine. Normals must have length 1, since their dot products serve as
    /// cosines. Lamp.Apply fills the lamp values, with one over the squared reach in w: at half the
    /// reach near is 1 - 0.25 = 0.75, squared about 0.56, and from the full reach on it is 0. The
    /// arrays' 32 must match Lamp.Most. Four squarings make glint a 16th power, and the last
    /// product a 32nd. Fog is mixed in after film, as its colour already suits the screen.
    /// </summary>
    public const string Light = """
        uniform vec3 sunLight, skyLight, groundLight;
        uniform vec2 fog;
        uniform int lamps;
        uniform vec4 lampPlace[32];
        uniform vec3 lampLight[32];

        struct Matter { vec3 colour; vec3 normal; float shine; float glow; float alpha; };

        // What falls on a surface and takes its colour, and what it throws back as it came: both in the shade, and what the sun adds.
        struct Lighting { vec3 light, gleam, sun, glint; };

        Lighting lightOn(vec3 place, Matter m)
        {
            vec3 ray = normalize(place - eye);
            float sun = dot(m.normal, toSun), around = max(sun + 0.35, 0.0) * 0.185;
            // Of a coarse surface a corner may face away from the eye. That makes it no brighter an edge.
            float facing = abs(dot(m.normal, ray)), edge = 1.0 - facing;
            edge *= edge * edge;
            vec3 rim = edge * 0.35 * skyLight;
            float sunRim = edge * 0.5 * max(dot(ray, toSun), 0.0) * max(sun + 0.5, 0.0);
            float glint = max(dot(m.normal, normalize(toSun - ray)), 0.0);
            glint *= glint;
            glint *= glint;
            glint *= glint;
            glint *= glint;

            vec3 light = mix(groundLight, skyLight, m.normal.y * 0.5 + 0.5) + sunLight * (around * 0.35) + rim;
        #ifdef SKINNED
            // Nobody is a dark shape because he turns his back to the sun.
            light += facing * max(0.25 - 0.5 * sun, 0.0) * (skyLight + groundLight);
        #endif
            vec3 warmth = vec3(0);
            for (int i = 0; i < lamps; i++)
            {
                vec3 to = lampPlace[i].xyz - place;
                float near = max(1.0 - dot(to, to) * lampPlace[i].w, 0.0);
                warmth += lampLight[i] * (near * near * max(dot(normalize(to), m.normal) * 0.7 + 0.3, 0.0));
            }
            // However many fires burn close by, what they shine on keeps its own colour.
        #ifdef SKINNED
            // They warm a face. They don't paint it.
            warmth = 0.8 * mix(warmth, vec3(dot(warmth, vec3(0.3, 0.6, 0.1))), 0.35);
            light += warmth * inversesqrt(1.0 + dot(warmth, warmth));
        #else
            light += warmth * inversesqrt(1.0 + 0.15 * dot(warmth, warmth));
        #endif
            vec3 sunshine = sunLight * (max(sun, 0.0) * 0.75 + around * 0.65 + sunRim);
            return Lighting(light, 0.4 * rim, sunshine, sunLight * (0.4 * sunRim + m.shine * glint * glint));
        }

        // The colour of the fog between the eye and a place, and how much it hides.
        vec4 fogAt(vec3 place)
        {
            vec3 ray = place - eye;
            float away = length(ray);
            return vec4(haze(ray / away), clamp((away - fog.x) * fog.y, 0.0, 1.0));
        }

        // From light to the screen: bright things fade to white instead of being cut off.
        vec3 film(vec3 c)
        {
            vec3 d = 1.13 * c;
            return c * (d + 3.24) / (c * (d + 3.18) + 0.59);
        }

        vec3 seen(Matter m, Lighting l, float sunshine, vec4 mist)
        {
            return mix(film(m.colour * (l.light + l.sun * sunshine + m.glow * 2.0) + l.gleam + l.glint * sunshine), mist.rgb, mist.a);
        }

        """;

    /// <summary>
    /// In sunshineIn, outside is 0 in the middle of a map and 1 at its border. Shadows fade over
    /// the last seventh, so that none is cut off in a line: at 0.93 at least 0.51 of the sun gets
    /// through, at 1 all of it. In shadeAt, mark.g is divided by mark.r to get a height, with 0.001
    /// guarding against an empty mark; the mark counts fully within about 0.17 of that height and
    /// not at all from 1 away. The larger of the two darkenings wins, so they don't add up. Without
    /// SHADE_ALL only the still map counts and dim stays 0.
    /// </summary>
    public const string Shadow = """
        uniform sampler2DShadow shadowMap, movingMap;
        uniform sampler2D groundMap;
        uniform mat4 toShadow, toMoving;
        uniform vec3 shadowPixel; // as a share of the still map and of the moving one, and the former in metres
        uniform int isFloor;

        // A little above the surface and towards the sun: it must not shade itself, nor the border of a ground's tile its neighbour.
        vec3 inStillMap(vec3 place, vec3 normal)
        {
            return (toShadow * vec4(place + normal * (0.02 + 0.5 * shadowPixel.z), 1)).xyz - vec3(0, 0, 0.15 / SHADOW_DEPTH);
        }

        // On a floor it is the place itself, so that a shadow begins at the foot.
        vec3 inMovingMap(vec3 place, vec3 normal)
        {
            return (toMoving * vec4(place + normal * (isFloor == 1 ? 0.0 : 0.04), 1)).xyz;
        }

        // How much of the sun reaches a place of a map, 0 to 1; all of it outside.
        float sunshineIn(sampler2DShadow map, vec3 p, float pixel)
        {
            vec2 side = abs(p.xy * 2.0 - 1.0);
            float lit = 1.0, outside = max(side.x, side.y);
            if (outside < 1.0)
            {
        #ifdef SOFT
                // Across the shadows of upright things, which run from corner to corner of a map.
                vec3 d = vec3(0.55, -0.55, 0) * pixel;
                lit = 0.5 * (textureLod(map, p + d, 0.0) + textureLod(map, p - d, 0.0));
        #else
                lit = textureLod(map, p, 0.0);
        #endif
            }
            return max(lit, min(outside * 7.0 - 6.0, 1.0));
        }

        // How much of the sun reaches a pixel, and how much darker what stands on it makes it, in the sun or not.
        vec2 shadeAt(vec3 place, vec3 still, vec3 moving)
        {
            float open = sunshineIn(shadowMap, still, shadowPixel.x), free = 1.0, dim = 0.0;
        #ifdef SHADE_ALL
            free = sunshineIn(movingMap, moving, shadowPixel.y);
        #ifndef SKINNED
            vec3 away = place - groundMiddle;
            vec2 mark = textureLod(groundMap, inGroundMap(away.xz) * 0.5 + 0.5, 0.0).rg;
            float marked = min(mark.r, 0.9) * clamp(1.2 - 1.2 * abs(away.y - mark.g / max(mark.r, 0.001)), 0.0, 1.0);
            // In the shade a figure still keeps the brightest part of the sky from the ground.
            if (isFloor == 1) dim = max(marked, 0.3 * (1.0 - free) * (1.0 - open));
        #endif
        #endif
            return vec2(open * free, dim);
        }

        vec3 dimmed(vec3 colour, float dim) { return colour * (1.0 - dim * vec3(0.62, 0.56, 0.36)); }

        """;
}
