namespace Wyrmbinder.Publisher;

/// <summary>When in a frame an <see cref="AbstractUpdateable"/> is ticked.</summary>
public static class UpdatePoolId
{
    public const int NONE = -1, UPDATE = 0, LATE_UPDATE = 1, END_OF_FRAME = 2;
}

/// <summary>Something that is ticked by the <see cref="PlovistaAPI"/> for as long as it asks to be.</summary>
public abstract class AbstractUpdateable
{
    public int currentUpdatePool = UpdatePoolId.NONE;

    public event EventHandler<UpdateEventArgs>? updatePoolRequested;

    public abstract void Update();

    public void ChangeUpdatePool(int updatePoolId) => updatePoolRequested?.Invoke(this, new(updatePoolId));
}
