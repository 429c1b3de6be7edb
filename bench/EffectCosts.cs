using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

static class EffectCosts
{
    /// <summary>A frame with 150 of the hits, puffs and lights that fights are full of, less the same frame without them.</summary>
    public static string LiveEffects()
    {
        var host = Begin();
        var manager = WorldEffects.Create(WorldEffects.Snow);
        Scenes.Add(new SceneObject("Effects manager") { manager });
        SceneObject?[] kinds = [manager.FX_Hit01, manager.FX_Hit02, manager.FX_CriticalHit, manager.Fx_GroundHit_effect, manager.FX_Heal, manager.FX_PuffLittle];
        var turn = 0;
        var cost = Measure.Best(() =>
        {
            // Played again before they fade, so that all 150 always live.
            if (turn++ % 15 == 0) Refresh(kinds);
            host.NextFrame();
        }, 150);
        Game.End();
        return cost;
    }

    static readonly List<Particles> shown = [];

    static void Refresh(SceneObject?[] kinds)
    {
        if (shown.Count == 0)
            for (var i = 0; i < Effects.POOL_SIZE; i++)
                shown.AddRange(Effects.AddCachedEffect(new(i, 0, 0), kinds[i % kinds.Length], 1000, cache: true)!.GetAllBelow<Particles>());
        foreach (var particles in shown)
        {
            particles.Clear();
            particles.Play();
        }
    }

    /// <summary>The game's share of 32 sounds at once: each frame one ends and another begins.</summary>
    public static string ThirtyTwoSounds()
    {
        var host = Begin();
        foreach (var sense in SnowSenses.Create()) Scenes.Add(sense);
        var player = GameAudioManager.Instance!;
        for (var i = 0; i < 32; i++) player.PlaySound("ambient_wind", 0.5f, loop: true);
        var sources = player.Owner.Components.OfType<AudioSource>().ToArray();
        var turn = 0;
        var cost = Measure.Best(() =>
        {
            sources[turn++ % 32].Stop();
            player.PlaySound("Player/swish0", 0.5f);
        }, 1000);
        Game.End();
        return cost;
    }

    /// <summary>What the device's thread has to do for a sixtieth of a second of 32 sounds.</summary>
    public static string MixOfThirtyTwo()
    {
        Begin();
        foreach (var sense in SnowSenses.Create()) Scenes.Add(sense);
        for (var i = 0; i < 32; i++) GameAudioManager.Instance!.PlaySound("ambient_wind", 0.5f, loop: true);
        var piece = new float[Sound.Rate / 60 * 2];
        var cost = Measure.Best(() => Speaker.Mixer.Mix(piece), 200);
        Game.End();
        return cost;
    }

    static HeadlessHost Begin()
    {
        shown.Clear();
        return Stage.Begin();
    }
}
