/*
 * Lays the effect templates of the snow world out in a grid, each with a Held that works alone: it
 * puts a copy of its template in its place and freezes it at the moment that the clock calls for.
 * They read the same clock, so they change together.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>All effects side by side for those who make them: held at three moments, two seconds each.</summary>
public static class EffectsGallery
{
    const int Columns = 9;
    const float Apart = 3;

    public static IEnumerable<SceneObject> Build()
    {
        var all = WorldEffects.Create(WorldEffects.Snow);
        // Reflection over the public fields lets a new effect appear here by itself; OfType drops
        // those that are null or of another type.
        var templates = typeof(EffectsManager).GetFields().Select(f => f.GetValue(all)).OfType<SceneObject>().ToArray();
        yield return new("Air") { new Air { HasFog = false, SkyAbove = 0x8FA2C4, SkyBelow = 0xB4C2DA } };
        yield return new("Sun", angles: new(38, 30, 0)) { new Sun() };
        yield return new("Main Camera", tag: "MainCamera", at: new((Columns - 1) * Apart / 2, -7.2f, -27)) { new Camera { FieldOfView = 38 } };
        for (var i = 0; i < templates.Length; i++)
            yield return new(templates[i].Name, new(i % Columns * Apart, -(i / Columns) * Apart, 0))
            {
                new Held { Template = templates[i] },
                new SceneObject("Label", at: new(0, -0.9f, 0)) { new TextView(templates[i].Name) { Size = 0.22f, Anchor = TextAnchor.UpperCentre, Colour = new(1, 1, 1, 0.5f) } },
            };
    }

    sealed class Held : Component
    {
        static readonly float[] moments = [0.05f, 0.14f, 0.4f];

        public SceneObject? Template;
        SceneObject? shown;
        int moment = -1;

        protected override void EachFrame()
        {
            // The cast comes before the division: the result is 0 until 3 seconds, 1 from 3 to 5,
            // and from 5 on the last moment stays.
            var next = Math.Min((int)(Time.Real - 1) / 2, moments.Length - 1);
            if (next == moment || Template == null) return;
            moment = next;
            shown?.Destroy();
            // A fresh copy for each moment, so that Simulate counts from the effect's beginning
            // and not on top of the moment before.
            shown = Template.Copy(Owner.Position, Quaternion.Identity);
            foreach (var particles in shown.GetAllBelow<Particles>()) particles.Simulate(moments[moment]);
            if (shown.GetBelow<TextView>() is not { } text) return;
            text.Text = "-128";
            if (shown.Get<ClipPlayer>()?.Current is { } clip) (clip.Time, clip.Speed) = (moments[moment], 0);
        }
    }
}
