using Engine;

namespace Analytics.Utils;

/// <summary>A component that is made when it is first asked for, and then stays.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    static readonly Lock lockSync = new();
    static volatile T? instance_;

    public static T Instance
    {
        get
        {
            if (instance_ is { } made) return made;
            lock (lockSync) return instance_ ??= SingletonManager.GetSingletonContainer().Add<T>();
        }
    }

    public static void CreateInstance() => _ = Instance;

    protected override void WhenDestroyed() => instance_ = null;
    protected override void WhenQuit() => instance_ = null;
}
