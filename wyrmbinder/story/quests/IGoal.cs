namespace Wyrmbinder;

/// <summary>A thing to which the maps lead a player, and which may be done with although it is still there.</summary>
public interface IGoal
{
    bool IsOver { get; }
}
