using Engine;

namespace KVTR;

/// <summary>A component of which the one that was created last is known to all.</summary>
public abstract class Sole<T> : Component where T : Sole<T>
{
    public static T instance { get => field.OrNone().Needed(typeof(T).Name); private set; }

    protected override void WhenCreated() => instance = (T)this;
}
