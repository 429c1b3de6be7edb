namespace Tests;

/// <summary>Writes past the runner, which shows only what failing tests say.</summary>
static class Terminal
{
    public static void Say(string text)
    {
        using var terminal = new StreamWriter(Console.OpenStandardOutput());
        terminal.WriteLine(text);
    }
}
