/*
 * Reads the counts from the current board and steers its display. Board is looked up at each use,
 * so a change of Outside.Current takes effect at once.
 */
namespace Wyrmbinder;

/// <summary>The publisher's news board.</summary>
public static partial class PVUtilsBindings
{
    static INewsBoard Board => Outside.Current.News;

    public static void GetMessagesCount(out int unread, out int count) => (unread, count) = (Board.Unread, Board.Total);

    public static void ShowBoard() => Board.Show(onlyWhatIsUrgent: false);
    public static void ShowUrgentBoard() => Board.Show(onlyWhatIsUrgent: true);
    public static void DismissBoard() => Board.Dismiss();
    public static void SetInGameFlag(bool flag) => Board.SetInGame(flag);
}
