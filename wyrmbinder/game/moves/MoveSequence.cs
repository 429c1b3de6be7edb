namespace Wyrmbinder;

/// <summary>
/// Moves that a beast makes one after another. Those with the same number follow without a pause:
/// <code>new MoveSequence { { 0, sweep }, { 0, bite }, { 1, slam } }</code>
/// </summary>
public sealed class MoveSequence : System.Collections.IEnumerable
{
    public List<BattleData.SequenceItem> moves { get; } = [];

    public void Add(int index, MoveData move) => moves.Add(new(index, move));

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => moves.GetEnumerator();
}
