using System.Numerics;
using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content;

/// <summary>Fights to be tried, each in the ring of its world.</summary>
public static class Arena
{
    /// <summary>All that the stories of the worlds have.</summary>
    public static IEnumerable<Meeting> Meetings => Rings.All.SelectMany(static ring => ring.Meetings);

    /// <summary>An arena for each meeting, by the name of its scene.</summary>
    public static IEnumerable<KeyValuePair<string, Func<IEnumerable<SceneObject>>>> All =>
        Meetings.Select(static meeting => KeyValuePair.Create("Arena" + meeting.Name, () => For(meeting)));

    /// <summary>The hero has the gear that he would have by then.</summary>
    public static IEnumerable<SceneObject> For(Meeting meeting) =>
        Rings.All.First(ring => ring.Meetings.Contains(meeting)).With(meeting.At, meeting.Gear);

    /// <summary>A new hero, and the first wolf.</summary>
    public static IEnumerable<SceneObject> Build() => Around(static at => HungryWolf.Duel.Roaming("first", at, difficulty: easy));

    /// <summary>The clearing in the snow with another fight in it.</summary>
    public static IEnumerable<SceneObject> Around(Func<Vector3, SceneObject> fight, int gear = 1) => Rings.Snow.With(fight, gear);
}
