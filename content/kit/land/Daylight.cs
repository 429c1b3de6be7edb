using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The sun of a world, and the darker light that takes its place when a cut-scene shows a great beast.</summary>
public static class Daylight
{
    public static SceneObject Create(Vector3 angles, Colour colour, float strength, Colour forBeasts)
    {
        var (sun, gloom) = (new Sun { Colour = colour, Strength = strength }, new Sun { Colour = forBeasts, Strength = strength * 0.75f });
        return new("Lights", tag: "LightsManager")
        {
            new LightsManager { envLight = sun, beastLight = gloom },
            new SceneObject("Sun", angles: angles) { sun },
            new SceneObject("Beast light", angles: angles, active: false) { gloom },
        };
    }
}
