namespace Wyrmbinder.Publisher;

/// <summary>A service that takes notices of the page.</summary>
public abstract class AbstractService
{
    protected FlashSwitcher? _flashSwitcher;

    public void SetFlashSwitcher(FlashSwitcher flashSwitcher) => _flashSwitcher = flashSwitcher;

    public abstract void ProcessData(string noticeID, string json);
}

/// <summary>One that has something to do in each frame.</summary>
public abstract class AbstractUpdateableService : AbstractService
{
    public abstract AbstractUpdateable Updateable { get; }
}
