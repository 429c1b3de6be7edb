using Engine;

namespace Workshop;

/// <summary>Turns notes into sound.</summary>
public abstract class Instrument
{
    private protected Instrument() { }

    /// <summary>Where it usually sits, from -1, left, to 1, right: a piece sounds like one room if nobody changes his chair.</summary>
    internal virtual float Place => 0;

    internal abstract void Play(List<Note> notes, float[] line, Random chance);

    /// <summary>A hill around a pitch: how much a hollow body or a mouth strengthens what is near it.</summary>
    private protected static float Hill(float pitch, float top, float width) => 1 / (1 + (pitch - top) * (pitch - top) / (width * width));

    private protected static float Ease(float way) => way <= 0 ? 0 : way >= 1 ? 1 : way * way * (3 - 2 * way);
}
