/*
 * Gives the surfaces of a world their close-up look, by pairing pieces of shader code with grain
 * patterns and a few colours. Ice, water and the rock overhead are finished materials; rock and
 * land are built on request, because their shaders also need the colours of one world. The order
 * is cliffs first, then OfLand, which reads texture and cover back from the cliffs' material, and
 * ByLava last, on a copy of either. The static fields are set from top to bottom, so a finish has
 * to stand above whatever is built from it. Names passed to Set must match the uniforms in the
 * shader strings.
 */
using System.Numerics;
using Engine;

namespace Content;

/// <summary>What ground, rock, ice and water show from near.</summary>
public static class Grounds
{
    /// <summary>Where the plates of stone lie on it: on walls they are wider than high, and slant a little.</summary>
    const string OnStone = """

        vec2 onStone(vec3 at, vec3 normal)
        {
            vec3 facing = abs(normal);
            return facing.y > 0.85 ? at.xz : vec2(facing.x > facing.z ? at.z : at.x, at.y * 2.3 + (at.x - at.z) * 0.17);
        }
        """;

    /// <summary>
    /// Stone is weathered into plates, and what lies on it ends in a sharp, ragged edge. What is blue and shines is clear ice:
    /// dark where one looks into it, with flaws deep inside.
    /// </summary>
    static readonly Finish rock = new("rock", """
        vec3 ray = normalize(place - eye);
        #ifdef HAS_NO_ICE
        const float ice = 0.0;
        #else
        float ice = step(0.05, m.shine) * step(m.colour.r, m.colour.b * 0.85);
        #endif
        float plain = step(m.shine + m.glow, 0.05);
        vec3 at = place + ice * (ray - m.normal * 0.4) * 0.7;
        // Around a corner, one side passes into the next. Only behind that does the first grain change sides, or it would leave a line.
        vec3 facing = abs(m.normal);
        vec2 nextSide = onStone(at, vec3(1, 0, 0));
        float turned = facing.x - facing.z;
        vec4 grain = pattern(ice > 0.5 ? vec2(at.x + at.z, at.y * 0.6) * 2.0 : onStone(at, facing + vec3(0, 0, 0.2)));
        if (abs(turned - 0.05) < 0.2 && facing.y < 0.85 && ice < 0.5) grain = mix(grain, pattern(nextSide), smoothstep(-0.15, 0.15, turned));

        // Far rock has few corners, and the pale cover of its top runs far down its sides.
        float pale = max(m.colour.b / cover.b, 0.01), edge = 0.42 + 0.26 * smoothstep(25.0, 60.0, distance(place, eye));
        float lying = smoothstep(edge, edge + 0.03, pale + (grain.b - 0.5) * 0.6 * min(pale * 3.0, 1.0));
        vec3 stone = m.colour * min(0.2 / pale, 1.0) * grain.r * grain.r * 4.0;
        m.colour = mix(m.colour, mix(stone, m.colour * max(0.72 / pale, 1.0), lying), plain);
        m.glow += 0.11 * plain * (1.0 - lying) * (1.0 - max(dot(m.normal, toSun), 0.0) * sunshine);

        float through = smoothstep(0.1, 0.75, abs(dot(ray, m.normal)));
        vec3 clear = mix(m.colour * 0.9, m.colour * m.colour * vec3(0.3, 0.55, 0.62), through) * (0.5 + grain.a * 0.8);
        m.colour = mix(m.colour, clear + grain.g * vec3(0.16, 0.26, 0.3), ice);
        """, "uniform vec4 cover;" + OnStone) { IsFine = true };

    /// <summary>Under snow.</summary>
    public static readonly Material Rock = RockUnder(Colour.White);

    /// <summary>Old ice: cracked on top and far below, blown over with snow in places, and a mirror where one looks along it.</summary>
    public static readonly Material Ice = new("Ice", new("ice", """
        vec3 ray = normalize(place - eye);
        vec4 top = pattern(place.xz), below = pattern(place.zx * 1.3 + ray.zx * (0.4 / (ray.y - 0.1)));
        float frost = smoothstep(0.55, 0.6, top.b + (below.b - 0.5) * 0.12), along = 1.0 - abs(ray.y);
        along *= along;
        along *= along;
        m.colour *= m.colour * (0.14 + 0.3 * top.a + 0.45 * below.b * below.b) + 0.2 * below.r + 0.1 * below.g;
        m.colour = mix(m.colour, vec3(0.3, 0.5, 0.72), along * along * 0.5 + smoothstep(0.42, 0.6, top.b) * 0.15);
        m.colour = mix(m.colour, vec3(0.76, 0.85, 0.95), max(frost * (top.b + 0.25), max(top.r * top.r * 0.8, top.g * 0.25)));
        m.shine = (0.15 + 0.5 * top.a) * (1.0 - frost);
        m.glow += 0.04;
        """) { IsFine = true })
    { Texture = Grains.Ice, TextureScale = new(1 / 14f) };

    /// <summary>Ice that the day shines through.</summary>
    public static readonly Material GlowingIce = new("Glowing ice", new("glowing ice", """
        vec4 cracks = pattern(place.xz);
        m.colour = m.colour * (0.55 + 0.7 * cracks.a) + cracks.r * 0.3 + cracks.g * 0.1;
        m.glow += 0.3;
        """) { IsFine = true, IsOverhead = true })
    { Texture = Grains.Ice, TextureScale = new(1 / 24f) };

    /// <summary>What lava has left overhead. In some of its cracks it is not yet cold.</summary>
    public static readonly Material CoolingRock = new("Cooling rock", new("cooling rock", """
        vec4 cracks = pattern(place.xz);
        float hot = cracks.r * smoothstep(0.46, 0.62, cracks.b);
        m.colour = mix(m.colour * (0.5 + 0.8 * cracks.a) * (1.0 - 0.6 * cracks.r - 0.3 * cracks.g), vec3(1.0, 0.17, 0.015), hot);
        m.glow += 0.12 + 0.6 * hot;
        """) { IsFine = true, IsOverhead = true })
    { Texture = Grains.Ice, TextureScale = new(1 / 16f) };

    /// <summary>It runs to the east, and foams where it is pale.</summary>
    public static readonly Material Water = new("Water", new("water", """
        vec4 fast = pattern((place.xz - vec2(time * 2.2, 0)) * vec2(0.55, 1)), slow = pattern(place.xz * 0.6 - vec2(time * 0.7, time * 0.1));
        float foam = smoothstep(0.55, 0.68, fast.r * 0.75 + slow.g * 0.3 + m.colour.r * 2.2);
        m.colour = mix(m.colour * (0.5 + 0.5 * fast.g + 0.5 * slow.r), vec3(0.8, 0.9, 0.96), foam * 0.85);
        m.normal = normalize(m.normal + vec3(fast.g - 0.5, 0, slow.g - 0.5) * 0.6);
        m.shine = 0.7;
        m.glow += 0.08;
        """) { IsFine = true })
    { Texture = Grains.Water, TextureScale = new(1 / 7f) };

    /// <summary>The land under its cover: ways with a frayed edge, ruts and stones; ripples; and rock where it is steep.</summary>
    static readonly Finish land = new("land", """
        vec4 soil = textureLod(soils, (place.xz - soilsLie.xy) * soilsLie.z, 0.0);
        // The grain, many times as large, is drifts on the level and gullies on a slope.
        vec4 wide = pattern(mat2(0.1, 0.12, -0.12, 0.1) * place.xz + place.y * 0.13);
        float steep = broad.z;
        vec3 covered = mix(m.colour, cover.rgb * 0.9, smoothstep(0.15, 0.3, steep));
        steep = min(steep, 0.8) + (wide.r + wide.a * 0.5 - 0.75) * 1.7 * clamp(steep * 4.0 - 0.4, 0.0, 1.0);
        float stony = smoothstep(0.46, 0.54, steep), near = stony * smoothstep(170.0, 110.0, distance(place, eye));
        // Seen from above, a wall has no width: its grain is laid on from the side.
        vec2 side = onStone(place, m.normal);
        vec4 grain = pattern(near > 0.5 ? side * 0.6 : place.xz);
        vec3 rock = stone.rgb * (0.6 + 2.2 * wide.b);
        if (near > 0.0)
        {
            // It has the plates and the tone of the cliffs beside it, and is as pale in the shade.
            float plate = texture(plates, side / 13.0).r;
            rock = mix(rock, stone.rgb * min(0.2 * onCliffs.b / stone.b, 1.0) * plate * plate * 4.0, near);
            m.glow += 0.14 * near;
        }
        #ifdef LIGHT_PIXELS
        m.normal = normalize(m.normal - vec3(1, 0, 1) * noise(place.xz * 0.05).yxz * 0.16);
        #endif
        float lee = smoothstep(0.5, 0.24, wide.a + (grain.b - 0.5) * 0.2) * 0.55 + smoothstep(0.52, 0.25, grain.a) * 0.4;
        covered *= mix(vec3(0.98), hollows.rgb * 0.9, lee);
        sunshine *= 1.0 - 0.7 * lee;

        float inside = soil.a * 3.2 - 1.0, frayed = inside + (grain.r - 0.5) * 1.3;
        float bare = smoothstep(0.0, 0.05, frayed), rut = smoothstep(0.2, 0.07, abs(inside - 1.05 + (grain.r - 0.5) * 0.25));
        vec3 earth = soil.rgb * soil.rgb * grain.g * grain.g * (4.0 - 1.5 * rut);
        // Some cover stays on a way, most of it between the ruts; and its edge casts a little shade.
        earth = mix(earth, covered * 0.9, smoothstep(0.56, 0.68, grain.b + max(inside - 1.3, 0.0) * 0.5 - rut * 0.3) * 0.75);
        earth *= 0.62 + 0.38 * smoothstep(0.03, 0.22, frayed);
        covered *= mix(vec3(1), hollows.rgb, smoothstep(-0.3, 0.0, frayed) * 0.8);
        m.colour = mix(mix(covered, rock, stony), earth, bare);
        #ifdef LIGHT_PIXELS
        m.glow += max(noise(place.xz * 0.6).w * noise(place.xz * 0.45 + eye.xz * 0.01).w - 0.8, 0.0) * 20.0 * sunshine * (1.0 - bare);
        #endif
        """, "uniform sampler2D soils, plates; uniform vec4 soilsLie, cover, stone, onCliffs, hollows;" + OnStone,
        "broad.z = 1.0 - distance(m.colour, stone.rgb) / distance(cover.rgb, stone.rgb);") { IsFine = true };

    /// <summary>
    /// Runs on after the code of land and goes on using its variables, such as steep, wide, grain
    /// and bare, so renaming one there breaks this. The clamp matters because 1.0 - steep is a
    /// weight from here on, and land can leave steep above 1 or below 0. A crack is full where
    /// grain.r is 0.5 and gone 0.035 to either side; on level ground off the ways it takes 0.6 of
    /// the colour, leaving 0.4. Veins are mixed in after embers and so cover them, and the glow
    /// takes the stronger of the two, not their sum.
    /// </summary>
    static readonly Finish landByLava = land.Then("land by lava", LavaLight.Code + """
        // In hollows the ground is less like rock than its cover is, and on some walls more than rock itself.
        steep = clamp(steep, 0.0, 1.0);
        // It has cracked as it cooled, and near the lava it has not quite done so.
        float crack = smoothstep(0.035, 0.0, abs(grain.r - 0.5)), crust = abs(wide.r - 0.5);
        m.colour *= 1.0 - (1.0 - bare) * (1.0 - steep) * max(0.6 * crack, 0.45 * smoothstep(0.02, 0.0, crust));
        float vein = crack * smoothstep(0.55, 0.95, broad.x + (wide.b - 0.5) * 0.5) * (1.0 - steep);
        // Ash is dark, and here and there it smoulders, far from any lava.
        float lies = (1.0 - bare) * (1.0 - steep), ember = smoothstep(0.028, 0.012, abs(grain.r - 0.5)) * smoothstep(0.57, 0.68, wide.b) * lies;
        ember *= smoothstep(130.0, 50.0, distance(place, eye));
        m.colour *= mix(vec3(1), vec3(0.72, 0.6, 0.53), lies);
        vec3 heat = vec3(0.85, 0.11, 0.01) * (0.7 + 0.3 * sin(time * 1.1 + place.x * 0.7 + place.z * 0.4));
        m.colour = mix(mix(m.colour, heat, ember), vec3(1.0, 0.17, 0.015), vein);
        m.glow += max(vein, 0.55 * ember);
        """, LavaLight.Values, LavaLight.Broad);
    /// <summary>
    /// Builds on pale, edge, lying, plain and grain from the code of rock. There the cover sets in
    /// between edge and edge + 0.03, so hot first measures the distance from the middle of that
    /// step, edge + 0.015, and the glow ends 0.05 from it. With pale 0.45, grain.b 0.5 and edge
    /// 0.42 the distance is 0.015, which gives about 0.78. As grain.a is one value for a whole
    /// plate, plates glow or stay cold as a whole. HAS_NO_ICE must come before the code of rock,
    /// and its line break keeps the values that follow out of the directive.
    /// </summary>
    static readonly Finish rockByLava = rock.Then("rock by lava", LavaLight.Code + """
        // Ash is no paler than what it lies on, cracked like it, and glows along its edge where the rock is still hot.
        m.colour *= mix(vec3(1), vec3(0.5, 0.36, 0.28) * grain.r * grain.r * 4.0, lying * plain);
        float hot = abs(pale + (grain.b - 0.5) * 0.6 * min(pale * 3.0, 1.0) - edge - 0.015);
        hot = plain * smoothstep(0.05, 0.0, hot) * smoothstep(0.55, 0.75, grain.a) * smoothstep(0.1, 0.5, m.normal.y) * smoothstep(55.0, 25.0, distance(place, eye));
        m.colour = mix(m.colour, vec3(1.0, 0.2, 0.02), 0.7 * hot);
        m.glow += 0.7 * hot;
        """, "#define HAS_NO_ICE\n" + LavaLight.Values, LavaLight.Broad);

    /// <summary>Rock on which something else lies than snow. It is much paler than the rock.</summary>
    public static Material RockUnder(Colour cover)
    {
        // Each call makes a material of its own, since the cover is kept in it. The 13 metres of
        // the texture scale stand in the land shader too, as side / 13.0, where steep land borrows
        // these plates; change one without the other and the plates on land no longer match the
        // size of those on the cliffs.
        var material = new Material("Rock", rock) { Texture = Grains.Rock, TextureScale = new(1 / 13f) };
        // Squared because the shader reckons with squared colours: 0.5 goes in as 0.25, and white
        // stays white. The shader divides the blue of the surface by the blue of this to tell
        // cover from rock, so a cover needs some blue. Close by and with a middling grain, a share
        // of 0.45 or more is all cover, and 0.42 or less is bare stone. OfLand reads the value
        // back under the same name.
        material.Set("cover", cover * cover);
        return material;
    }

    /// <summary>Dark where the waves reach, and under water with the sun's net dancing on it.</summary>
    static readonly Finish shore = land.Then("shore", """
        float wet = smoothstep(0.42, 0.34, abs(place.y + grain.r * 0.12 - 0.02));
        m.colour *= mix(vec3(1), vec3(0.68, 0.64, 0.58), wet);
        float net = texture(ripples, place.xz * 0.11 + time * 0.02 + sin(place.zx * 1.1 + time) * 0.012).b;
        m.glow = mix(m.glow, smoothstep(0.45, 0.85, net) * 0.8, smoothstep(-0.1, -0.5, place.y));
        """, "uniform sampler2D ripples;");

    /// <param name="soils">A <see cref="SoilMap"/> of the area.</param>
    /// <param name="ripples">On land that runs out into a sea: a pattern whose blue is the net of light on its bed.</param>
    internal static Material OfLand(Texture soils, Area area, Colour cover, Cliffs cliffs, Colour hollows, Texture? ripples)
    {
        // The finish and the ripples go together: only shore declares that sampler, and without
        // ripples the land keeps the plain finish, which is also the one that ByLava looks for.
        var material = new Material("Land", ripples == null ? land : shore) { Texture = Grains.Ground, TextureScale = new(1 / 8f) };
        if (ripples != null) material.Set("ripples", ripples);
        // The shader squares the colour of this map, so it has to hold the plain one. Its alpha
        // says how far inside a way a point is, as alpha * 3.2 - 1: the edge lies near 0.31, and
        // the ruts are deepest at about 0.64, where that comes to 1.05.
        material.Set("soils", soils);
        // Steep land is painted with the plates of the cliffs beside it, so their material must
        // already have its texture and its cover by now.
        material.Set("plates", cliffs.Material.Texture);
        // Not squared here, for RockUnder has done so: a cover of 0.9 is kept as 0.81, and
        // squaring again would make it 0.66. With it the land shader repeats the sum by which rock
        // darkens its stone. For a cover of 0.81 and a stone of 0.25 in blue, both come to a
        // factor of about 0.65.
        material.Set("onCliffs", cliffs.Material.Get("cover"));
        // Turns metres into a place on the map: the corner is taken away, then both x and z are
        // divided by the width. In an area that begins at -200 and is 400 wide, x = 0 falls on
        // 0.5. The map must therefore use one scale for both directions.
        material.Set("soilsLie", new Vector4(area.X, area.Y, 1 / area.Width, 0));
        // Steepness is read from colour alone: a surface coloured like the cover counts as 0, one
        // like the stone as 1, and one halfway between as 0.5. The distance between the two is a
        // divisor, so cover and stone must not be the same colour.
        material.Set("cover", cover * cover);
        material.Set("stone", cliffs.Stone * cliffs.Stone);
        // A factor on the cover, not a colour of its own: 0.8 goes in as 0.64 and darkens what
        // lies in the lee of drifts and along the edges of ways.
        material.Set("hollows", hollows * hollows);
        return material;
    }

    /// <summary>Land or rock that the lava of an area shines on.</summary>
    /// <param name="light">A <see cref="LavaLight"/> of the area.</param>
    internal static Material ByLava(Material ground, Texture light, Area area)
    {
        // The ground may be in use elsewhere, as the shared Rock is, so the lava goes onto a copy.
        // The new finish still reads the cover, the soils and the other values of the ground,
        // which are not set again here.
        var lit = ground.Copy();
        // Anything that does not have the finish land itself is taken for rock. The two pieces of
        // lava code use variables of different shaders, so the ground has to come from OfLand
        // without ripples or from RockUnder.
        lit.Finish = ground.Finish == land ? landByLava : rockByLava;
        lit.Set("lavaLight", light);
        // Laid out like soilsLie: corner, then one over the width. The light must have been made
        // for this same area, or the glow would lie beside its lava.
        lit.Set("lavaLie", new Vector4(area.X, area.Y, 1 / area.Width, 0));
        return lit;
    }
}
