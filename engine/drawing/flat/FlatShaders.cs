namespace Engine;

/// <summary>
/// One small program for each kind of flat thing. A software renderer pays most for looking into a picture, so none does it
/// more than once, and specks not at all.
/// </summary>
static class FlatShaders
{
    // Places in a picture are counted in pixels from its lower left corner.
    public const string Corners = """
        #version 330
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 cornerAt;
        layout(location = 2) in vec4 cornerColour;
        layout(location = 3) in vec2 cornerShape;
        uniform mat4 worldToClip;
        uniform vec2 size;
        out vec2 at;
        out vec2 inPicture;
        out vec4 colour;
        out vec2 shape;
        void main()
        {
            at = cornerAt;
            inPicture = vec2(0, 1) + cornerAt * vec2(1, -1) / size;
            colour = cornerColour;
            shape = cornerShape;
            gl_Position = worldToClip * vec4(position, 1);
        }
        """;

    const string Head = """
        #version 330
        in vec2 at;
        in vec2 inPicture;
        in vec4 colour;
        in vec2 shape;
        uniform sampler2D picture;
        out vec4 result;

        """;

    public const string Sprite = Head + "void main() { result = texture(picture, inPicture) * colour; }";

    // The picture holds distances from the outline, 0.5 on it. shape.x: where the ink ends; less than 0.5 is an edge around.
    public static readonly string Glyph = Head + $$"""
        void main()
        {
            float pixel = length(vec2(dFdx(at.x), dFdy(at.x))) * {{0.5 / GlyphAtlas.Reach}};
            float ends = max(shape.x, pixel / 2); // farther out nothing is known
            result = colour * clamp((texture(picture, inPicture).r - ends) / pixel + 0.5, 0, 1);
        }
        """;

    // Round, from the middle (0, 0) to the edge at 1. shape.x: how hard the edge is; shape.y: how far the sides are drawn
    // in, until only a star with four points is left.
    public const string Speck = Head + """
        void main()
        {
            vec2 a = abs(at);
            float inside = 1 - dot(a, a) - 24 * shape.y * a.x * a.y;
            float ink = clamp(inside * (1 + 15 * shape.x), 0, 1);
            result = colour * (ink * ink);
        }
        """;

    // Round below and pointed above, where y is 2. In its middle it is so hot that its colour turns to white.
    public const string Flame = Head + """
        void main()
        {
            float across = 2 * at.x / max(2 - at.y, 0.01), along = at.y * (at.y < 0 ? 1.0 : 0.5);
            float inside = max(1 - across * across - along * along, 0);
            float ink = min(inside * (1.2 + 15 * shape.x), 1);
            result = colour * ink * vec4(vec3(1 + 1.5 * inside * inside), 1);
        }
        """;

    // A lump of smoke, dust or spray, which light falls on from above. shape.x: how high in the lump, 0.25 to 0.75;
    // shape.y: how hard its edge is.
    public const string Cloud = Head + """
        uniform vec3 above, below;

        void main()
        {
            vec2 a = at * at;
            float bumps = sin(at.x * 5.5) * sin(at.y * 5.5 + 1.3);
            float inside = max(1 - a.x - a.y - 0.25 * at.y * (3 * a.x - a.y), 0) * (1 + 0.5 * bumps);
            float ink = min(inside * (1.7 + 14 * shape.y), 1);
            float light = clamp(shape.x * 2.4 - 0.7 + 0.25 * inside + 0.15 * bumps, 0, 1);
            result = colour * (ink * ink) * vec4(mix(below, above, light), 1);
        }
        """;
}
