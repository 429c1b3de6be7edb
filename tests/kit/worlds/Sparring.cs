namespace Tests;

/// <summary>
/// Tells the makers of a fight how it goes: <c>./test duel Murkjaw</c>, or <c>./test duel weak Murkjaw</c> for many fights of one player.
/// The hero has what he has there in the story.
/// </summary>
sealed class Sparring : BalanceTest
{
    const int SomeFights = 24;

    public static void Play(string[] names)
    {
        // The arena warns of what it has no need for.
        Console.SetOut(TextWriter.Null);
        using var ring = new Sparring();
        Skill[] careful = [Skill.Weak, Skill.Average, Skill.Good, Skill.Heavy, Skill.Defiant, Skill.Patient],
            careless = [.. Skill.Careless, Skill.BehindTheShield],
            wanted = [.. careful.Concat(careless).Where(skill => names.Contains(skill.Name))];
        foreach (var battle in names.Except(wanted.Select(static skill => skill.Name)))
        {
            foreach (var skill in wanted) ring.Try(battle, skill, careless.Contains(skill) ? Rested : Arrival, skill == Skill.Weak ? Fights : SomeFights);
            if (wanted.Length > 0) continue;
            foreach (var skill in careful) ring.Try(battle, skill, Arrival, skill == Skill.Weak ? SomeFights : FewFights);
            if (!MeetingOf(battle).Duel.Fighter.IsGreat) continue;
            foreach (var skill in careless) ring.Try(battle, skill, Rested, FewFights);
        }
    }
}
