using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The yard with all real screens, and outside it whoever the test puts there.</summary>
public abstract class ServiceTest : IDisposable
{
    PlayedGame? game;

    protected PlayedGame Played => game!;
    protected HeadlessHost Host => (HeadlessHost)Played.Host;
    protected static UIManager Pages => UIManager.Instance;
    protected static string? Front => Pages.FrontPopup?.Owner.Name;

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Game.End();
        Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY = true;
        game?.Dispose();
    }

    /// <summary>A second call is the next start of the game on the same machine, which may be at another time.</summary>
    protected void Begin(Outside? outside = null, bool inWindow = false, string scene = "Yard", DateTime? at = null)
    {
        Game.End();
        Outside.Current = outside ?? new();
        if (game == null) game = PlayedGame.Start(scene, inWindow);
        else game.Begin(new HeadlessHost { Folder = game.Folder, StartedAt = at ?? Host.UtcNow }, scene);
        game.Frames(3);
    }

    /// <summary>Time passes in one frame.</summary>
    protected void Skip(double seconds) => Played.Frames(1, seconds);

    protected void StayAway(TimeSpan time, Action? meanwhile = null)
    {
        Host.Minimised = true;
        Played.Frames(1);
        meanwhile?.Invoke();
        Skip(time.TotalSeconds);
        Host.Minimised = false;
        Played.Frames(1);
        Pages.ClearPopups();
    }

    protected static SceneObject Shown(string path) => UIRoot.Instance.Owner.Child(path) ?? throw new Xunit.Sdk.XunitException($"There is no \"{path}\".");

    protected static string Words(string path) => Shown(path).Get<IText>()!.Words;

    protected void Tap(string path)
    {
        Played.Wait(0.4f);
        Assert.True(Shown(path).IsActive, $"{path} is not shown.");
        Played.Tap(Shown(path));
    }

    protected void CheckLooks(string path, string name)
    {
        Played.Wait(0.4f);
        Played.CheckLooks(Shown(path), name);
    }
}
