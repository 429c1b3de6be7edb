/*
 * Makes a pair of glowing eyes with teeth, and can put them in place of a beast's body. Hide hangs
 * the grin and an Unseen component on the spawner's beast; Unseen then shows either the grin or
 * the body, depending on Attention.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>All that is to be seen of the Specter until it fights: two eyes, and teeth.</summary>
static class SpectersGrin
{
    public static readonly Sculpt Model = new("specters-grin", cell: 0.014f, triangles: 420, s =>
    {
        s.BothSides((_, x) => s.Gem("root", new(x * 0.2f, 0.3f, -0.1f), 0.13f, 0xC8F4FF).Squashed(1.3f, 0.6f, 0.6f).Turned(0, 0, x * 20).Hard().Glowing(1));
        // Seven teeth above and, in the gaps between them, six below.
        for (var i = -3; i <= 3; i++)
        {
            // The row bends back at its ends: z falls from 0.2 in the middle to 0.002 at i = 3.
            var (x, z) = (i * 0.075f, 0.2f - i * i * 0.022f);
            // The second from each end is a fang; it reaches down to -0.13, past the tips of the
            // lower teeth at -0.1.
            var length = i is 2 or -2 ? 0.15f : 0.08f;
            s.Limb("root", new(x, 0.02f, z), new(x, 0.02f - length, z), 0.032f, 0.004f, 0xF4FCFF).Hard().Glowing(0.7f);
            if (i < 3) s.Limb("root", new(x + 0.037f, -0.17f, z - 0.02f), new(x + 0.037f, -0.1f, z - 0.02f), 0.026f, 0.004f, 0xF4FCFF).Hard().Glowing(0.7f);
        }
    });

    /// <summary>It looks along z.</summary>
    public static SceneObject Create(string name = "Grin") => new(name)
    {
        new SceneObject("Teeth") { new ModelView(Model) { CastsShadow = false, IsLookedAt = true }, new Lively { Sway = 3, Breath = 0.05f } },
        EffectKit.Motes(0x58B8FF, 7, 0.8f, 0.6f, 0.16f),
    };

    /// <summary>The beast of a spawner shows no more than that as long as nobody fights it.</summary>
    public static SceneObject Hide(SceneObject spawner)
    {
        // Needs a spawner whose beast is already set, active or not.
        var beast = spawner.GetBelow<BattleData>(inactiveToo: true)!.mainBeastGO!;
        var grin = Create();
        grin.LocalPosition = new(0, 2.05f, 1.35f);
        beast.Add(grin);
        beast.Add(new Unseen { Grin = grin });
        return spawner;
    }

    /// <summary>
    /// Sits on the beast itself, as it looks for the child named body.
    /// </summary>
    sealed class Unseen : Component
    {
        public required SceneObject Grin;

        List<Component> looks = [];
        /// <summary>
        /// Null at first, so the first frame sets everything, whichever way it goes.
        /// </summary>
        bool? wasSeen;

        protected override void WhenStarted()
        {
            var body = Owner.Child("body")!;
            // Gathered once; what is added to the body later isn't switched. The grin hangs beside
            // the body and so isn't in the list.
            looks = [.. body.GetAllBelow<ModelView>(inactiveToo: true), .. body.GetAllBelow<Particles>(inactiveToo: true), .. body.GetAllBelow<Lamp>(inactiveToo: true)];
        }

        protected override void EachFrame()
        {
            // The body shows whenever Attention isn't on the road.
            var isSeen = !Attention.IsOn(Sight.Road);
            if (isSeen == wasSeen) return;
            wasSeen = isSeen;
            Grin.SetActive(!isSeen);
            foreach (var look in looks) look.Enabled = isSeen;
        }
    }
}
