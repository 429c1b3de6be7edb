using Engine;

namespace Content;

/// <summary>The letters of a word jump in one after another. Later a wave runs through them now and then, also in a pause.</summary>
public sealed class HoppingLetters : Component
{
    const float Hop = 0.32f, BetweenWaves = 5;

    /// <summary>Seconds from the first letter to the last.</summary>
    public float Spread = 0.3f;

    float time;

    protected override void WhenEnabled() => Show(time = 0);
    protected override void EachFrame() => Show(time += Time.RealDelta);

    void Show(float now)
    {
        var letters = Owner.Children;
        for (var i = 0; i < letters.Count; i++)
        {
            var own = MathF.Max(0, now - Spread * i / letters.Count);
            var share = MathF.Min(1, own % BetweenWaves / Hop);
            var (arc, isFirst) = (4 * share * (1 - share), own < Hop);
            letters[i].LocalScale = new(isFirst ? share + 0.6f * arc : 1);
            letters[i].LocalPosition = letters[i].LocalPosition with { Y = arc * (isFirst ? 0.2f : 0.07f) };
        }
    }
}
