namespace Engine;

/// <summary>Which point of a text lies on its object.</summary>
public enum TextAnchor { UpperLeft, UpperCentre, UpperRight, MiddleLeft, MiddleCentre, MiddleRight, LowerLeft, LowerCentre, LowerRight }

public enum TextAlignment { Left, Centre, Right }

[Flags]
public enum TextStyle { Plain = 0, Bold = 1, Italic = 2 }

/// <summary>All that decides where the letters of a text stand.</summary>
readonly record struct TextForm(
    string Text, Font? Font, TextStyle Style, bool HasMarkup, float LineSpacing, TextAnchor Anchor, TextAlignment Alignment);
