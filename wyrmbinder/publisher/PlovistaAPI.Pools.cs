/*
 * Ticks the publisher's updateables from three lists, one for each moment of a frame. A member
 * asks for a pool through its updatePoolRequested event; OnUpdatePoolRequested then moves it and
 * records the new id in currentUpdatePool, which must agree with the list that holds it.
 */
using Engine;

namespace Wyrmbinder.Publisher;

// Who is ticked when.
public sealed partial class PlovistaAPI
{
    readonly List<AbstractUpdateable> _updateables = [], _updatePool = [], _lateUpdatePool = [], _endOfFramePool = [];

    protected override void EachFrame() => Tick(_updatePool);

    protected override void EachFrameLate()
    {
        Tick(_lateUpdatePool);
        if (_endOfFramePool.Count > 0) Start(TickAfterDrawing());
    }

    IEnumerator<Wait> TickAfterDrawing()
    {
        yield return Wait.FrameEnd;
        Tick(_endOfFramePool);
    }

    // A member may leave, or bring another, while it is ticked.
    static void Tick(List<AbstractUpdateable> pool)
    {
        if (pool.Count == 0) return;
        foreach (var member in pool.ToArray())
            if (pool.Contains(member)) member.Update();
    }

    void OnUpdatePoolRequested(object? sender, UpdateEventArgs args)
    {
        var member = (AbstractUpdateable)sender!;
        if (member.currentUpdatePool == args.RequestedUpdatePool) return;
        // A member in NONE has no list, so the result is null, not false, and the move goes on.
        // False means that currentUpdatePool names a list that the member isn't in.
        if (Pool(member.currentUpdatePool)?.Remove(member) == false)
        {
            Log.Error("-> PlovistaAPI::OnUpdatePoolRequested - removal from current Pool failed!");
            return;
        }
        Pool(args.RequestedUpdatePool)?.Add(member);
        member.currentUpdatePool = args.RequestedUpdatePool;
        Log.Info($"-> PlovistaAPI::OnUpdatePoolRequested - [{member.GetType().Name}].currentUpdatePool = {member.currentUpdatePool}");
    }

    /// <summary>
    /// NONE and unknown ids give null, so asking for one takes the member out of its list and adds
    /// it nowhere.
    /// </summary>
    List<AbstractUpdateable>? Pool(int id) => id switch
    {
        UpdatePoolId.UPDATE => _updatePool,
        UpdatePoolId.LATE_UPDATE => _lateUpdatePool,
        UpdatePoolId.END_OF_FRAME => _endOfFramePool,
        _ => null,
    };
}
