using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The end of a game that can't begin, or can't go on.</summary>
public static class Failure
{
    /// <summary>Says in one line what is wrong, and ends the process with 1.</summary>
    [DoesNotReturn]
    public static void GiveUp(string problem)
    {
        Log.Error(problem);
        Notice.Show(problem);
        Environment.Exit(1);
    }

    /// <summary>From now on the player also hears of what nobody has caught. Its whole story is for the terminal.</summary>
    public static void Watch() => AppDomain.CurrentDomain.UnhandledException += static (_, failure) =>
    {
        var exception = (Exception)failure.ExceptionObject;
        Log.Error(exception.ToString());
        Notice.Show($"The game had to end: {exception.GetBaseException().Message.Split('\n')[0]}");
        Environment.Exit(1);
    };
}
