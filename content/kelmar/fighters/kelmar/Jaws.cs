using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>He has the hero between his teeth, and the hero holds them open.</summary>
static class Jaws
{
    /// <param name="at">For each round, at which share of his health in percent; none for a round without it.</param>
    public static void Join(Battlefield field, BattleData battle, params int[][] at)
    {
        var (beast, rounds, sparks) = (battle.mainBeastGO!, battle.slices.Length, Sparks());
        var thrown = field.TurnBack(seconds: 1.6f, (0, Tell(beast, nameof(KelmarResistLogic.OnResistPlayerSuccess))));
        var through = field.TurnBack(seconds: 1.8f, (0.1f, Tell(beast, nameof(KelmarResistLogic.OnResistPlayerFailed))));
        battle.Owner.Add(new SceneObject("Sparks", active: false) { sparks });
        beast.Add(new KelmarResistLogic
        {
            gameplayType = GameplayTypes.Resist, beastPositions = InEach(field.BeastPlace),
            beastResistMoveData = Presses.Data, beastPlayerFailedMoveData = BreaksThrough.Data, beastFinishMoveData = LetsGo.Data,
        });
        battle.Owner.Add(new ResistCamera
        {
            sourcesBottom = Mark(4.1f, 2.1f, -1.6f), sources = Mark(4.8f, 2.4f, -1.8f), sourcesTop = Mark(5.4f, 2.6f, -2.2f),
            targetsBottom = Mark(0, 1.5f, 0.9f), targets = Mark(0, 1.75f, 1.1f), targetsTop = Mark(0, 1.95f, 1.3f),
            skews = [.. Enumerable.Repeat(5f, rounds)],
        });
        battle.Owner.Add(new PlayerKelmarResistLogic
        {
            gameplayType = GameplayTypes.Resist, resistFx = sparks,
            playerResistMoveData = Holding.Strain.Data, playerResistSuccessData = Holding.ThrowsOff.Data, playerHeavyHitData = Defence.Fall,
            finishSuccessCutscene = InEach(thrown), finishFailedCutscene = InEach(through),
        });
        var seizes = Seizes(field);
        foreach (var (slice, shares) in battle.slices.Zip(at))
            if (shares.Length > 0) slice.TurnsBy(seizes, shares);

        T[] InEach<T>(T one) => [.. Enumerable.Repeat(one, rounds)];
        SceneObject[] Mark(float x, float y, float z) => InEach(field.Place(new("jaws", at: new(x, y, z))));
    }

    static Cutscene Seizes(Battlefield field) => field.TurnInto(GameplayTypes.Resist, seconds: 1.15f,
        (0.05f, Beast(Seize)),
        (0.05f, field.Film(from: new(4.8f, 2.4f, -1.8f), to: new(0, 1.75f, 1.1f), seconds: 1)),
        (0.15f, field.HisVoice),
        (0.7f, Hero(Holding.Strain)),
        (0.72f, Shake(ShakeTypes.Random, 0.14f, seconds: 0.3f, fade: 0.2f)),
        (0.72f, Sound("hit_shield", of: CutscenesManager.CutsceneSoundSubject.player)));

    static Particles Sparks() => new()
    {
        Rate = 26, From = Source.Ball(0.2f), Cone = 120, Speed = (0.8f, 2.6f), Gravity = 5, Life = (0.2f, 0.45f), Size = (0.03f, 0.06f), Streak = 0.04f,
        Colour = 0xFFE0A0, Glow = 0.3f, Hardness = 0.4f,
    };
}
