namespace Workshop;

/// <summary>Describes several things at once, such as a terrain and its rocks. The workshop makes them all.</summary>
public interface IHasParts
{
    IEnumerable<object> Parts { get; }
}
