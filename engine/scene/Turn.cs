namespace Engine;

/// <summary>
/// The components that take their turn at one moment of the frame, by order number and then by age.
/// Components may come and go while it runs: newcomers wait for the next run, leavers are skipped.
/// </summary>
sealed class Turn
{
    public static readonly Comparison<Component> ByOrder = static (a, b) => a.Facts.Order != b.Facts.Order
        ? a.Facts.Order.CompareTo(b.Facts.Order) : a.Serial.CompareTo(b.Serial);

    readonly List<Component> newcomers = [];
    Component?[] members = new Component?[64];
    int count, gaps;

    public void Add(Component component) => newcomers.Add(component);

    public void Remove(Component component)
    {
        if (newcomers.Remove(component)) return;
        var at = Find(component);
        if (at < 0) return;
        members[at] = null;
        gaps++;
    }

    public void Run(Action<Component> act)
    {
        if (newcomers.Count > 0 || gaps > 0) TidyUp();
        for (var i = 0; i < count; i++)
        {
            if (members[i] is not { IsStarted: true } component) continue;
            try { act(component); }
            catch (Exception e) { Log.Error(component, e); }
        }
    }

    public void Clear()
    {
        newcomers.Clear();
        Array.Clear(members);
        (count, gaps) = (0, 0);
    }

    void TidyUp()
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
            if (members[i] != null) members[kept++] = members[i];
        Array.Clear(members, kept, count - kept);
        newcomers.Sort(ByOrder);
        if (kept + newcomers.Count > members.Length) Array.Resize(ref members, Math.Max(members.Length * 2, kept + newcomers.Count));

        // Merge from the back, so that a few newcomers cost little among thousands.
        var (old, fresh, to) = (kept - 1, newcomers.Count - 1, kept + newcomers.Count - 1);
        while (fresh >= 0)
            members[to--] = old >= 0 && ByOrder(members[old]!, newcomers[fresh]) > 0 ? members[old--] : newcomers[fresh--];
        (count, gaps) = (kept + newcomers.Count, 0);
        newcomers.Clear();
    }

    // Members stay sorted between gaps, so a search by halves that steps over gaps finds them.
    int Find(Component component)
    {
        var (from, to) = (0, count - 1);
        while (from <= to)
        {
            var middle = (from + to) / 2;
            var at = middle;
            while (at <= to && members[at] == null) at++;
            if (at > to) { to = middle - 1; continue; }
            var compared = ByOrder(members[at]!, component);
            if (compared == 0) return at;
            if (compared < 0) from = at + 1;
            else to = middle - 1;
        }
        return -1;
    }
}
