using System.Reflection;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The yard under the name of a world, with a few quests and the things that the world's script looks for.</summary>
public abstract class WorldScriptTest(string world) : Chapter, IDisposable
{
    protected PlayedGame Played { get; private set; } = null!;

    protected static WorldGame Hub => WorldGame.Instance;
    protected static QuestManager Quests => QuestManager.Instance;

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Played?.Dispose();
    }

    protected abstract IEnumerable<SceneObject> Build(Story story);

    protected void Begin()
    {
        Played = PlayedGame.Start(world, inWindow: false, registers: () => Scenes.Register(world, () => Build(new(this))));
        Settle();
    }

    protected void ComeBack()
    {
        Played.Begin(new HeadlessHost { Folder = Played.Folder }, world);
        Settle();
    }

    protected void Settle()
    {
        Played.Wait(0.2f);
        QuestManager.DontOpenQuestMenu = true;
    }

    protected void Complete(params string[] quests)
    {
        foreach (var quest in quests) Played.Find(quest).Get<Quest>()!.Complete();
    }

    protected static bool IsShown(string path) => Scenes.Find(path) is { IsActive: true };

    protected static SceneObject Below(IEnumerable<SceneObject> scene, string root) => scene.First(one => one.Name == root);

    /// <summary>A story may call them in any order, and when what they look for is long gone.</summary>
    protected void CallEveryHandler(Component script, params string[] except)
    {
        foreach (var handler in script.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
        {
            if (!except.Contains(handler.Name)) script.Owner.SendNamed(handler.Name, required: true);
            Played.Frames(2);
            UIManager.Instance.ClearPopups();
        }
        Played.Wait(3);
    }
}
