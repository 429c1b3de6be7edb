/*
 * Passes awards through two queues: from _notificationDataWaiting to a free toast, and from
 * _awardNotificationsWaiting to a free slot. AddAwardData fills the first and asks to be ticked; a
 * toast enters the second by raising SlotRequested. Update serves both, and stops the ticking when
 * all is done. ConfigureAwardNotifications builds the slots and toasts, so before it has run the
 * awards stay in the first queue. Asking for a pool has an effect only once the service has been
 * added to the PlovistaAPI.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>
/// Gives each award a toast, and each toast a slot, as they come free. Awards wait until the page has said where the slots are.
/// </summary>
public sealed class AwardsViewController : AbstractUpdateable
{
    const int UsualWidth = 264, UsualHeight = 60;

    readonly Queue<NotificationData> _notificationDataWaiting = [];
    readonly Queue<AwardNotification> _awardNotificationsWaiting = [];
    AwardNotification[] _awardNotifications = [];
    AwardSlot[] _awardSlots = [];
    bool _objectsActivated;

    public int NotificationDataWaitingCount => _notificationDataWaiting.Count;
    public int AwardNotificationsWaitingCount => _awardNotificationsWaiting.Count;

    public void ConfigureAwardNotifications(string json)
    {
        Log.Info("-> AwardsViewController::ConfigureAwardNotifications()");
        var layout = Json.Read(json);
        // Speed, wait and start must be set before the slots are built: slots are placed relative
        // to the start, and each toast copies speed and wait when it is created.
        if (layout["speed"] is { } speed) AwardNotification.Speed = (float)speed.Number;
        if (layout["wait"] is { } wait) AwardNotification.WaitTime = (float)wait.Number;
        if (layout["start"] is { } start)
            AwardNotification.StartScreenPos = new((float)start["x"].Number, (float)start["y"].Number, (float)start["z"].Number);
        // A layout without slots changes the settings and leaves the present toasts and slots
        // alone.
        if (layout["slots"] is not { } slots) return;
        Log.Info("-> AwardsViewController::ConfigureAwardNotifications() - found 'slots'!");
        // Slots that are wrongly numbered throw here, before any toast is touched, so the old
        // slots and toasts go on.
        _awardSlots = BuildAwardSlots(slots.AsObject());

        // Those that show leave with their slots; those that wait get a new toast.
        while (_awardNotificationsWaiting.TryDequeue(out var waiting)) _notificationDataWaiting.Enqueue(waiting.NotificationData!);
        foreach (var old in _awardNotifications) old.Owner.Destroy();
        // There is one toast more than there are slots, because a toast gives its slot back before
        // it slides out. With 3 slots, 4 toasts let one leave while all slots are taken.
        _awardNotifications = [.. Enumerable.Range(0, _awardSlots.Length + 1).Select(CreateAwardNotification)];
    }

    public void AddAwardData(NotificationData data)
    {
        if (!_objectsActivated) SetObjectActivation(true);
        // Asked for with each award; if the controller is in that pool already, the request is
        // ignored.
        ChangeUpdatePool(UpdatePoolId.UPDATE);
        _notificationDataWaiting.Enqueue(data);
    }

    public override void Update()
    {
        Log.Info("-> AwardsViewController::Update() - UPDATE");
        // One award at most gets a toast in each call, so several that arrive together start one
        // after another. With no toast free, or none built yet, the award stays in the queue.
        if (_notificationDataWaiting.Count > 0 && Array.Find(_awardNotifications, static toast => toast.IsAvailable) is { } free)
        {
            Log.Info("-> AwardsViewController::Update() - Dequeue _notificationData !!!!!!!!!!!!!!!!!!!!!!!!!!!!");
            free.NotificationData = _notificationDataWaiting.Dequeue();
        }
        if (_awardNotificationsWaiting.Count > 0 && Array.Find(_awardSlots, static slot => slot.IsAvailable) is { } empty)
        {
            // Both sides are linked: UsedBy marks the slot as taken, and setting AllocatedSlot
            // sends the waiting toast on its way in.
            empty.UsedBy = _awardNotificationsWaiting.Dequeue();
            empty.UsedBy.AllocatedSlot = empty;
        }
        // The queue of toasts needs no test of its own, since a toast that waits for a slot isn't
        // available. The test of the award queue keeps the ticking alive while there are no
        // toasts, when TrueForAll is true.
        if (_notificationDataWaiting.Count > 0 || !Array.TrueForAll(_awardNotifications, static toast => toast.IsAvailable)) return;
        SetObjectActivation(false);
        ChangeUpdatePool(UpdatePoolId.NONE);
    }

    public void SetObjectActivation(bool activation)
    {
        Log.Info($" ******************> AwardsViewController::SetObjectActivation( {activation} )");
        foreach (var toast in _awardNotifications) toast.Owner.SetActive(activation);
        _objectsActivated = activation;
    }

    void OnSlotRequested(object? sender, EventArgs args)
    {
        Log.Info("AwardsService::OnSlotRequested(..)");
        _awardNotificationsWaiting.Enqueue((AwardNotification)sender!);
        Log.Info("AwardsService::OnAwardSlotRequested(..) Notification Count: " + _awardNotificationsWaiting.Count);
    }

    static AwardSlot[] BuildAwardSlots(JsonObject described)
    {
        // What a slot doesn't say is as in the one before.
        var (slots, pixels, start) = (new AwardSlot[described.Count], Vector2.Zero, AwardNotification.StartScreenPos);
        // "Before" means the order in the JSON, not the number. With a start of (0, 0) and a
        // screen of 1000 by 500, a slot with x 100 and y 50 is at (0.1, 0.1); a next one that
        // gives only y 100 is at (0.1, 0.2).
        foreach (var (name, slot) in described)
        {
            Log.Info("---> AwardsViewController::BuildAwardSlots() - Slot Value: " + slot.TextForm);
            // As there are as many places as names, refusing numbers too high and numbers used
            // twice leaves no place empty. The names "0" and "2" fail, as 2 isn't below the count
            // of 2; so do "0" and "00", which are the same number.
            if (!uint.TryParse(name, out var index) || index >= slots.Length || slots[index] != null)
                throw new FormatException("The slots are not numbered from 0.");
            if (slot?["rel_pixel_x"] is { } x) pixels.X = (float)x.Number;
            if (slot?["rel_pixel_y"] is { } y) pixels.Y = (float)y.Number;
            var at = new Vector3(start.X + pixels.X / Screen.Width, start.Y + pixels.Y / Screen.Height, 0);
            slots[index] = new(at);
            Log.Info($"---> AwardsViewController::BuildAwardSlots() - slot[{name}] .x: {at.X} ,y: {at.Y} ,z:  {at.Z}");
        }
        return slots;
    }

    AwardNotification CreateAwardNotification(int index)
    {
        // The usual size serves until an award brings its picture, whose real size then sets
        // StartPos anew. With a start of (0, 0) on a screen of 1000 by 500, the toast waits at
        // (-0.142, -0.08): half the size and a margin of 10 beyond the edge.
        var toast = new AwardNotification { StartPos = AwardNotification.CalcNotificationOffScreenPosition(UsualWidth, UsualHeight) };
        toast.SlotRequested += OnSlotRequested;
        // The image must be on the same object, because the toast looks it up there for its
        // picture. The toasts are kept across scenes, as the controller holds on to them in its
        // array.
        Scenes.Add(new SceneObject("AwardNotification" + index, at: toast.StartPos, layer: Layers.Interface) { new ScreenImage(), toast })
            .KeepAcrossScenes();
        return toast;
    }
}
