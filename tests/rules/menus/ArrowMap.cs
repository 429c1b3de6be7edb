using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Where each arrow key leads in the menu that is open, found by pressing them all.</summary>
sealed class ArrowMap
{
    static readonly Dictionary<Keyboard, Vector2> arrows = new()
    {
        [Keyboard.Up] = Vector2.UnitY, [Keyboard.Down] = -Vector2.UnitY, [Keyboard.Left] = -Vector2.UnitX, [Keyboard.Right] = Vector2.UnitX,
    };

    readonly MenuVisit visit;
    readonly Dictionary<UIButton, Dictionary<Keyboard, UIButton>> ways = [];

    public ArrowMap(MenuVisit visit)
    {
        this.visit = visit;
        // Whoever takes the keys sees at once what Enter would press, unless there is nothing.
        visit.Game.Press(Keyboard.Shift);
        if (Chosen == null) visit.Game.Press(Keyboard.Up);
        while (WayTo(button => !ways.TryGetValue(button, out var tried) || tried.Count < arrows.Count) is { } way)
        {
            foreach (var key in way) Press(key);
            var here = Chosen!;
            if (!ways.TryGetValue(here, out var tried)) ways.Add(here, tried = []);
            if (arrows.Keys.FirstOrDefault(key => !tried.ContainsKey(key)) is var next and not 0) Press(next);
        }
    }

    public IEnumerable<UIButton> Found => ways.Keys;

    /// <summary>As the player sees it.</summary>
    public static UIButton? Chosen => UIManager.Instance.Choice!.Owner.IsActive
        ? UIRoot.Instance.Owner.GetAllBelow<UIButton>().Single(static button => button.IsUnderMouse) : null;

    public void GoTo(UIButton goal)
    {
        // A list that has moved meanwhile leads elsewhere than before.
        for (var presses = 0; Chosen != goal; presses++)
        {
            var way = WayTo(button => button == goal);
            Assert.True(way != null && presses < 60, $"From {Tell(Chosen!)} nothing leads to {Tell(goal)}.");
            Press(way[0]);
        }
    }

    public static string Tell(UIButton button) => $"{button.Owner.Parent?.Name}/{button.Owner.Name} {Middle(button):0.0}";

    void Press(Keyboard key)
    {
        var before = Chosen!;
        visit.Game.Press(key);
        // A list moves first.
        visit.Game.Until(static () => !UIRoot.Instance.Owner.GetAllBelow<UIScroller>().Exists(static list => list.IsEasing));
        visit.Game.Frames(2);
        var after = Chosen ?? throw new Xunit.Sdk.XunitException($"After {key} on {Tell(before)} nobody sees what Enter would press.");
        Assert.True(after == before || Vector2.Dot(Middle(after) - Middle(before), arrows[key]) > 0, $"{key} leads from {Tell(before)} to {Tell(after)}.");
        if (!ways.TryGetValue(before, out var known)) ways.Add(before, known = []);
        known[key] = after;
    }

    /// <summary>The fewest keys to a button of that kind, by what is known.</summary>
    List<Keyboard>? WayTo(Func<UIButton, bool> isGoal)
    {
        var (waiting, seen) = (new Queue<(UIButton Button, List<Keyboard> Way)>([(Chosen!, [])]), new HashSet<UIButton> { Chosen! });
        while (waiting.TryDequeue(out var next))
        {
            if (isGoal(next.Button)) return next.Way;
            if (!ways.TryGetValue(next.Button, out var known)) continue;
            foreach (var (key, to) in known)
                if (seen.Add(to)) waiting.Enqueue((to, [.. next.Way, key]));
        }
        return null;
    }

    static Vector2 Middle(UIButton button) => button.Owner.Position.AsVector2();
}
