using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A test's player knows the game already. One who is to be taught sets <see cref="TutorialsManager.TutorialsEnabled"/>.</summary>
public static class Lessons
{
    /// <summary>Gives the scene lessons that show nothing, and switches lessons on.</summary>
    public static void Offer(params (string Name, Tutorial Lesson)[] lessons)
    {
        foreach (var (name, lesson) in lessons)
        {
            new SceneObject(name).Add(lesson);
            Extras.Complete(lesson);
        }
        TutorialsManager.IfAny?.Owner.DestroyNow();
        Scenes.Add(new("Tutorials") { new TutorialsManager { m_Tutorials = [.. lessons.Select(static one => one.Lesson)] } });
        TutorialsManager.TutorialsEnabled = true;
    }

    [ModuleInitializer]
    internal static void LeaveOut()
    {
        TutorialsManager.TutorialsEnabled = false;
        Game.Forgotten += static () => TutorialsManager.TutorialsEnabled = false;
    }
}
