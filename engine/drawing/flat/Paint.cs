namespace Engine;

/// <summary>The kinds of flat things: each has its own small program on the graphics card.</summary>
enum Ink { Sprite, Glyph, Speck, Flame, Cloud }

/// <summary>What one call of the graphics card can draw: one kind of things from one sheet.</summary>
readonly record struct Paint(Ink Ink, Sheet? Sheet = null);
