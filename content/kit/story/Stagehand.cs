using Engine;

namespace Content;

/// <summary>Carries out directions when a quest, a line or a cut-scene calls it by name.</summary>
sealed class Stagehand : Component
{
    public List<Direction> Directions = [];
    /// <summary>A line has one hook for its coming and its going. These are for the second call.</summary>
    public List<Direction> Afterwards = [];
    /// <summary>Nobody need see who says the line.</summary>
    public bool IsOnlyHeard;
    /// <summary>Whom the line is about.</summary>
    public Actor? Of;

    bool isBetween;

    public static SceneObject For(string name, params IEnumerable<Direction> directions) => new(name) { new Stagehand { Directions = [.. directions] } };

    public void OnCue()
    {
        var due = isBetween ? Afterwards : Directions;
        isBetween = !isBetween && Afterwards.Count > 0;
        foreach (var direction in due) direction.Run();
    }
}
