namespace Engine;

/// <summary>Something whose colour a clip can change: a sprite, a text.</summary>
public interface IColoured
{
    Colour Colour { get; set; }
}
