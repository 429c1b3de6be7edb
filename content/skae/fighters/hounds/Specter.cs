/*
 * Makes a whole boss out of the common hound: its shape, its skin, its fighter and the duel, with
 * a shorter one for daily use. The fields build on one another and are filled from top to bottom,
 * so hound has to stand before Figure, guard before Fighter, and Duel before Again. In the fight
 * Vanish calls on SpecterLogic for the attack from the side, while the scenes at both ends come
 * from SpecterScenes.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.HoundBlows;

namespace Content.Skae;

/// <summary>The hound that guards the fire portal: cold flames, branches for horns, and only half of it is there. It vanishes, and bites from the side.</summary>
public static class Specter
{
    /// <summary>
    /// Without horns, since Figure grows branches in their place.
    /// </summary>
    static readonly Cinderhound hound = new(Flame.Cold) { Crust = 0x4C5C8C, Ash = 0x8FA4D6, Chimneys = 0.6f, HasHorns = false };

    public static readonly Sculpt Figure = new("specter", cell: 0.014f, triangles: 5600, s =>
    {
        hound.Describe(s);
        // Described once for both sides: x turns the sideways numbers round, so whatever is added
        // here has to multiply its own by x as well.
        s.BothSides((_, x) =>
        {
            var root = new Vector3(x * 0.09f, 1.24f, 0.64f);
            Vector3 At(float apart, float up, float ahead) => root + new Vector3(x * apart, up, ahead);
            s.Strand("head", root, At(0.2f, 0.14f, -0.2f), At(0.3f, 0.6f, -0.22f), 0.048f, 0.012f, hound.Ash).Hard(0.01f);
            s.Strand("head", At(0.1f, 0.11f, -0.1f), At(0.24f, 0.14f, 0.04f), At(0.3f, 0.3f, 0.08f), 0.032f, 0.01f, hound.Ash).Hard(0.01f);
            s.Strand("head", At(0.2f, 0.28f, -0.18f), At(0.36f, 0.32f, -0.14f), At(0.46f, 0.48f, -0.12f), 0.028f, 0.01f, hound.Ash).Hard(0.01f);
            // These are the ends of the three strands above, written out again. Move a strand's
            // end and its glowing tip has to be moved with it.
            foreach (var tip in (Vector3[])[At(0.3f, 0.6f, -0.22f), At(0.3f, 0.3f, 0.08f), At(0.46f, 0.48f, -0.12f)])
                s.Ball("head", tip, 0.022f, Flame.Cold.Heart).Hard().Glowing(1);
        });
    });

    public static readonly Portrait Icon = Cinderhound.Icon("specter-icon", Figure, height: 1.25f);

    /// <summary>Its head is there. Towards the tail there is less and less of it.</summary>
    static readonly Material skin = new("Specter", Coals.Sheer("""
        float torn = noise(vec2(own.z, own.y) * 0.7 + vec2(0.1, -0.08) * time).x;
        float there = clamp(0.5 + 1.3 * own.z + 0.7 * torn, 0.08, 1.0);
        m.alpha *= there;
        m.colour = mix(vec3(0.1, 0.35, 1.0), m.colour, there);
        m.glow = max(m.glow, 0.6 * (1.0 - there));
        """));

    static readonly Vanish vanish = new();
    /// <summary>
    /// A copy with a burst of its own; the Slam that other hounds use stays as it was.
    /// </summary>
    static readonly Blow slam = Slam with { Bursts = 2.6f };
    static readonly Guard guard = HoundWays.OfSmoke.Guard with { Counter = SuddenSlam, OtherCounter = Snap };

    /// <summary>
    /// Guard is changed inside a copy of OfSmoke, so others with that manner keep theirs. The skin
    /// thins out along own.z: leaving the noise aside, it is whole from about 0.39 forwards and
    /// down to its least, 0.08, from about -0.32 backwards.
    /// </summary>
    public static readonly Fighter Fighter = new(Character.ID.HellHoundBoss)
    {
        Figure = Figure, Skin = skin, Icon = Icon, Size = 1.9f,
        Measures = Cinderhound.Measures with { Target = ("head", new(0, -0.14f, 0.2f)), Crown = new(0, 0.74f, -0.2f) },
        Framing = new(Apart: 4.2f, From: new(3.9f, 2.2f, -2.9f), To: new(0, 1.45f, 2), FieldOfView: 48),
        Manner = HoundWays.OfSmoke with { Guard = guard }, Voice = HoundCries.ColdVoice, Strolls = 1.5f,
        Burst = Flame.Cold.Blaze("SpecterBurst", size: 1.1f),
        Wears = static body => Coals.Light(body, Flame.Cold),
    };

    /// <summary>Room for a short heavy blow. It has its guard up again when a long one comes that was begun without looking.</summary>
    static readonly Between pause = (1.25f, 1.45f), guardsFor = (2, 2.1f), breath = (0.2f, 0.4f);

    /// <summary>
    /// The first round has single vanishings between its blows, the second has two in a row.
    /// GoesOut belongs to the last round, as it ends in the victory scene with the body gone. Again
    /// takes these rounds over with 0.72 of their health, 277.2 and 324, so a change here reaches
    /// the daily fight too.
    /// </summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (13.1f, 24.6f), Pays = (90, 100, 1), Music = HoundsMusic.Battle, Begins = SpecterScenes.IsSuddenlyThere,
        Adds = Haunting.Join, AlsoKnows = [Haunting.FromTheLeft, Haunting.FromTheRight],
        Rounds =
        [
            new()
            {
                Health = 385, Poise = 55, Pause = pause, GuardsFor = guardsFor, Breath = breath, Ends = Scripts.Rages,
                Sequences = [[vanish], [Sweep.AndAtOnce, SecondSweep.Mirrored.AndAtOnce, SecondSweep], [vanish], [slam]],
            },
            new()
            {
                Health = 450, Poise = 55, Pause = pause, GuardsFor = guardsFor, Breath = breath, Ends = SpecterScenes.GoesOut,
                Sequences = [[vanish, vanish], [Sweep.Mirrored.AndAtOnce, SecondSweep.AndAtOnce, SuddenSlam], [slam]],
            },
        ],
    };

    /// <summary>For a daily task: it bites harder, and has had enough sooner.</summary>
    public static readonly Duel Again = Duel with
    {
        Damage = (13.5f, 24.7f),
        Rounds = [.. Duel.Rounds.Select(static round => round with { Health = round.Health * 0.72f, Pause = (1.4f, 1.6f) })],
    };
}
