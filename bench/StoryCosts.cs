/*
 * Times a frame while a large story is under way. Frame registers a yard whose story holds the
 * chapter Errands, begins a game there and steps it through Measure.Best.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

static class StoryCosts
{
    sealed class Errands : Chapter
    {
        protected override void Write()
        {
            for (var i = 0; i < 100; i++)
            {
                // The goals lie at x 70, beyond the things, which end at x 53.
                var errand = Quest($"{i:00}_Errand{i}", "An errand", Reach("Go there.", new Vector3(70, 0, i - 50)), Talk(Jory.Says("Here.")), Pay(gold: 1));
                After(errand, new SceneObject("Changed"));
            }
            Always(Enumerable.Range(0, 500).Select(Thing));
        }

        // Five metres apart, all around the hero.
        static SceneObject Thing(int i)
        {
            // A row holds 23: thing 0 is at x -57, z -52, thing 24 at -52, -47, and the last, 499,
            // at 23, 53.
            var at = new Vector3(i % 23 * 5 - 57, 0, i / 23 * 5 - 52);
            // Five hundred things make 25 chests, 25 rabbits, 50 satchels and 400 herbs.
            return (i % 20) switch
            {
                0 => Chests.Small($"Persistent_Chest{i}", at),
                1 => Critters.Rabbit(at),
                2 or 3 => Satchels.Gold($"Satchel{i}", at),
                _ => Pickups.ArcticHerb($"Herb{i}", at),
            };
        }
    }

    /// <summary>A frame without drawing, while the hero stands among them.</summary>
    public static string Frame()
    {
        var host = new HeadlessHost();
        Scenes.Register("Errands", static () => Yard.With([], story: new(new Errands())));
        Worlds.Register();
        Game.Begin(host, "Errands");
        QuestManager.DontShowQuestMenu = true;
        var cost = Measure.Best(host.NextFrame, 600);
        Game.End();
        return cost;
    }
}
