using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

/// <summary>Whoever presses the key that a sign asks for goes unhurt: soon or late, briefly or for long, against whatever a fighter does.</summary>
public abstract class AnswerTest : ArenaTest
{
    const int TimesEach = 2;
    const float Patience = 400, Needed = 0.9f;

    // In the hardest battles beasts are faster.
    static readonly (float Reaction, bool Holds, bool AtHisWorst)[] newcomers =
    [
        (0.2f, false, false), (0.35f, false, false), (0.5f, false, false), (0.2f, true, false), (0.35f, true, false), (0.5f, true, false),
        (0.2f, false, true), (0.5f, false, true),
    ];

    /// <summary>Most people strike until the sign is there, and so answer it in the middle of a blow. Of so many signs, so many may come too late for that.</summary>
    const int SignsEach = 32;
    const float MayBeLate = 0.04f, MayBeLateForOne = 0.2f;

    Meeting meeting = null!;
    SpawnDifficulty difficulty;

    protected override IEnumerable<SceneObject> Build() =>
        Rings.All.First(ring => ring.Meetings.Contains(meeting)).With((meeting with { Difficulty = difficulty }).At, meeting.Gear);

    protected void WhoAnswersTheSignsGoesUnhurt(string name)
    {
        meeting = Arena.Meetings.Single(meeting => meeting.Name == name);
        var answers = new List<Answered>();
        foreach (var (reaction, holds, isAtHisWorst) in newcomers)
        {
            difficulty = isAtHisWorst ? SpawnDifficulty.hell : meeting.Difficulty;
            answers.AddRange(FightAll(reaction, holds));
        }

        var table = answers.GroupBy(static one => one.Blow).Select(static kind => (Blow: kind.Key, Helped: kind.Count(static one => !one.Hurts), All: kind.Count(),
            Failed: string.Join(" ", kind.Where(static one => one.Hurts).Select(static one => one.How)))).ToArray();
        var lines = table.Select(kind => $"{name,-15} {kind.Blow,-24} {kind.Helped,3} of {kind.All,3}  {kind.Failed}").ToArray();
        foreach (var line in lines) Terminal.Say(line);
        Assert.True(table.All(static kind => kind.Helped >= Needed * kind.All), string.Join('\n', lines));
    }

    protected void WhoStrikesUntilASignComesIsSeldomTooLate(IEnumerable<Meeting> meetings)
    {
        var (lines, late, all) = (new List<string>(), 0, 0);
        foreach (var one in meetings)
        {
            (meeting, difficulty) = (one, one.Difficulty);
            BeginFight();
            var answers = Answers(new(reaction: 0.35f, holds: false, strikes: 2.5f), "", static answers => answers.Count > SignsEach);
            var tooLate = answers.Where(static answer => answer.Hurts).ToArray();
            var line = $"{one.Name,-15} {tooLate.Length,2} of {answers.Count} too late: {string.Join(" ", tooLate.Select(static answer => answer.Blow))}";
            Terminal.Say(line);
            if (tooLate.Length > MayBeLateForOne * answers.Count) lines.Add(line);
            (late, all) = (late + tooLate.Length, all + answers.Count);
        }
        Assert.True(lines.Count == 0 && late <= MayBeLate * all, $"{late} of {all} came too late, and too many of these:\n{string.Join('\n', lines)}");
    }

    sealed record Answered(string Blow, string How)
    {
        public bool Hurts { get; set; }
    }

    /// <summary>Until all that he does has come a few times.</summary>
    List<Answered> FightAll(float reaction, bool holds)
    {
        BeginFight();
        Move[][] sequences = [.. Sequences];
        Battle.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered(sequences));
        string[] kinds = [.. sequences.SelectMany(static moves => moves).OfType<Blow>().Select(static blow => blow.Name).Distinct()];
        var answers = Answers(new(reaction, holds), $"{reaction}{(holds ? "-" : "")}",
            answers => kinds.All(kind => answers.Count(one => one.Blow == kind) > TimesEach));
        Assert.Empty(kinds.Except(answers.Select(static one => one.Blow)));
        return answers;
    }

    /// <summary>Nobody is ever beaten, and nobody reels.</summary>
    List<Answered> Answers(Newcomer newcomer, string how, Func<List<Answered>, bool> isEnough)
    {
        // Poison works long after the blow.
        Battle.statusAbility = GameplaysManager.PlayerStatusChanges.normal;
        Hero.SetHp(10_000, 10_000);
        // Who reels again and again never gets to his other blows.
        Beast.Owner.Send(Messages.OnResetStunEnergy, 10_000f);

        var (answers, warnings) = (new List<Answered>(), Scenes.FindAll<Warnings>(inactiveToo: true).ToArray());
        for (var left = Patience; left > 0 && !isEnough(answers); left -= FrameTime)
        {
            Frames(1, newcomer.Play);
            if (Hero.Hp < Hero.HpMax && answers.Count > 0) answers[^1].Hurts = true;
            foreach (var sign in newcomer.NewSigns) answers.Add(new(NameOf(sign), how));
            Hero.SetHp(Hero.HpMax, Hero.HpMax);
            Hero.Owner.Send(Messages.OnResetShieldEnergy, 100);
            Beast.SetHp(Beast.HpMax, Beast.HpMax);
        }
        Fingers.LetGo();
        // The last one is still on its way.
        return answers[..^1];

        string NameOf(WarningSign sign) => warnings.First(one => one.Sign == sign).Owner.GetAbove<Character>()!.CurrentAttackMove!.name;
    }

    /// <summary>All that he does in all rounds, in his own chains, and what his guard pays back.</summary>
    IEnumerable<Move[]> Sequences
    {
        get
        {
            var (duel, isHard) = (meeting.Duel, difficulty >= SpawnDifficulty.hard);
            var counters = duel.Moves.Append(duel.Fighter.Manner.Guard).OfType<Guard>().Select(static guard => guard.Counter).OfType<Blow>().DistinctBy(static blow => blow.Name);
            return [.. duel.Rounds.SelectMany(round => isHard ? round.Sequences.Concat(round.WhenHard) : round.Sequences), .. counters.Select(static blow => new Move[] { blow })];
        }
    }
}
