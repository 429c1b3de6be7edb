using Engine;

namespace Wyrmbinder;

/// <summary>
/// The black wolf's end: three waves of bubbles, each a blow of the hero's. A wave that is not cleared costs dearly, and comes again.
/// </summary>
public sealed class BlackWolfQteLogic : BubblesLogic
{
    const int Damage = 45;

    sealed record Wave(float Seconds, params (float Up, float Right)[][] Layouts);

    static readonly Wave[] waves =
    [
        new(2.5f,
            [(0.85f, -1.9f), (2.5f, -0.2f), (0.85f, 0.8f)],
            [(2.1f, -1.2f), (0.7f, -0.3f), (2.1f, 0.7f)],
            [(2.7f, -1.75f), (0.8f, -1.3f), (1.8f, 0)]),
        new(2, [[(0.85f, -0.5f), (2.8f, -0.5f), (2.35f, -2), (2.35f, 1.15f)]]),
        new(2.51f,
            [(0.8f, -0.35f), (2.9f, -0.35f), (1.8f, -1.1f), (1.7f, 0.75f), (1.7f, -0.35f), (0.7f, -2.45f)],
            [(1, -0.9f), (3.1f, -0.95f), (2, -1.65f), (1.9f, 0.3f), (1.9f, -0.85f), (0.95f, 1.5f)],
            [(0.8f, -0.5f), (2.9f, -0.55f), (1.8f, -1.25f), (1.7f, 0.7f), (1.7f, -0.45f), (2.75f, -2.45f)]),
    ];

    /// <summary>What he does when a wave is cleared, and when it is not.</summary>
    public MoveData hitMove = null!, attackMove = null!;
    public Cutscene finalCutscene = null!;
    /// <summary>Each miss makes the time for a wave longer by this share: a mouse is slower than two thumbs.</summary>
    public float patience;

    int bubblesLeft;
    bool isLastWave;

    protected override float Now => TimeManager.time;

    protected override IEnumerator<Wait> Play()
    {
        TakeCamera();
        Start(Growl());
        var misses = 0;
        foreach (var wave in waves)
        {
            isLastWave = wave == waves[^1];
            while (true)
            {
                var deadline = Now + Show(wave, wave.Seconds * (1 + patience * misses));
                yield return Wait.Until(() => bubblesLeft == 0 || Now > deadline);
                if (bubblesLeft == 0) break;
                misses++;
                foreach (var wait in Bite()) yield return wait;
            }
            Cleared();
            if (isLastWave) break;
            fighter.Perform(hitMove);
            yield return Wait.Seconds(0.46f);
        }
        PlayCutscene(finalCutscene);
    }

    /// <returns>The seconds that the player has.</returns>
    float Show(Wave wave, float lifeTime)
    {
        var layout = wave.Layouts[Chance.Range(0, wave.Layouts.Length)];
        foreach (var (up, right) in layout) AskForTap(Beside(up + 2.15f, right - 1), lifeTime);
        bubblesLeft = layout.Length;
        return Battle.CurrentSliceIdx >= 2 ? 0.85f * lifeTime : lifeTime;
    }

    IEnumerable<Wait> Bite()
    {
        TimedOut();
        fighter.Perform(attackMove);
        yield return Wait.Seconds(0.25f);
        HurtHero(Damage);
        var hasFallen = Hero.IsDead;
        while (Hero.IsDead) yield return Wait.Frame;
        yield return Wait.Seconds(hasFallen ? 1 : 1.2f);
    }

    IEnumerator<Wait> Growl()
    {
        while (true)
        {
            while (Hero.IsDead) yield return Wait.Frame;
            Sounds.PlaySound($"wolf_growling_panting0{Chance.Range(1, 5)}");
            yield return Wait.Seconds(1);
        }
    }

    void Signal_OnSnowballButtonPressed(UIButton bubble)
    {
        if (!Enabled || bubblesLeft == 0) return;
        Burst(bubble);
        // The very last blow is the cut-scene's.
        if (--bubblesLeft > 0 || !isLastWave) Tell(Messages.OnWeakAttack);
    }
}
