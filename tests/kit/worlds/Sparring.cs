namespace Tests;

/// <summary>Tells the makers of a fight how it goes: <c>./test duel Murkjaw</c>. The hero has what he has there in the story.</summary>
sealed class Sparring : BalanceTest
{
    const int SomeFights = 24;

    public static void Play(string[] battles)
    {
        // The arena warns of what it has no need for.
        Console.SetOut(TextWriter.Null);
        using var ring = new Sparring();
        foreach (var battle in battles)
        {
            foreach (var skill in (Skill[])[Skill.Weak, Skill.Average, Skill.Good]) ring.Try(battle, skill, Arrival, SomeFights);
            foreach (var skill in Skill.Careless) ring.Try(battle, skill, Rested, FewFights);
        }
    }
}
