namespace Wyrmbinder;

/// <summary>A manager that stays from world to world.</summary>
public abstract class Service<T> : Manager<T> where T : Service<T>
{
    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.KeepAcrossScenes();
    }
}
