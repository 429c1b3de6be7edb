namespace Wyrmbinder;

/// <summary>Counts for the publisher how often something happens.</summary>
public interface IEventCounter
{
    void Count(string name);
}
