using System.Numerics;
using Engine;

namespace Content.Kelmar;

/// <summary>Something that floats and carries people, straight ahead from where it lies. It is hidden, and sets out when it is shown.</summary>
public sealed class Crossing
{
    const float SecondsToSetOut = 2;

    readonly Mark start;
    readonly float speed;

    /// <param name="from">Where it lies; it goes where that looks.</param>
    /// <param name="high">How far above the water it lies at first.</param>
    public Crossing(string name, Spot from, float metres, float seconds, float high, params SceneObject[] aboard)
    {
        (start, speed) = (from.On(Floor.Level(0)), metres / (seconds - SecondsToSetOut / 2));
        var clip = new ObjectClip(name, seconds)
        {
            ["Afloat"] =
            {
                Position = { { 0, new(0, high, 0) }, { SecondsToSetOut, new(0, 0, At(SecondsToSetOut)), Ease.In }, { seconds, new(0, 0, At(seconds)), Ease.Linear } },
            },
            ["Afloat/Rocking"] = { Angles = { { 0, default } } },
        };
        for (var second = 1; second < seconds; second++) clip["Afloat/Rocking"].Angles.Add(second, new(second % 2 * 3 - 2, 0, second % 4 < 2 ? 2 : -2));
        Vessel = new(name, start.At, from.Yaw, active: false)
        {
            new ClipPlayer(clip) { StartsByItself = true },
            new SceneObject("Afloat") { new SceneObject("Rocking") { aboard }, Spray.Place("Bow wave", Spray.Foam(1.4f, rate: 45), z: 3.6f) },
        };
    }

    public SceneObject Vessel { get; }

    /// <summary>A point as seen from where its middle is on the water at a second: for cameras.</summary>
    public Vector3 this[float right, float up, float ahead, float at] => start[right, up, ahead + At(at)];

    /// <summary>How far it has come by then.</summary>
    float At(float second) => second < SecondsToSetOut ? speed * second * second / (2 * SecondsToSetOut) : speed * (second - SecondsToSetOut / 2);
}
