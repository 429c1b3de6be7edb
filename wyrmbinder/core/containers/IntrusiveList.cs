using System.Collections;
using Engine;

namespace Wyrmbinder;

/// <summary>A component that a manager visits every frame. It carries its own links, so lists of such cost nothing.</summary>
public abstract class IntrusiveListNode<T> : Component where T : IntrusiveListNode<T>
{
    internal T? previous, next;
}

/// <summary>A list of components linked through themselves. A component is in one list at most.</summary>
public sealed class IntrusiveList<T> : ICollection<T>, ICollection where T : IntrusiveListNode<T>
{
    T? head, tail;
    int size;

    public T? Head => head;
    public T? Tail => tail;
    public int Count => size;
    public bool IsReadOnly => false;
    public bool IsSynchronized => false;
    public object SyncRoot => null!;

    /// <summary>Appends a node that is in no list.</summary>
    public void Add(T node)
    {
        (node.previous, node.next) = (tail, null);
        if (tail == null) head = node;
        else tail.next = node;
        tail = node;
        size++;
    }

    /// <summary>Takes a node out; false if it was in no list.</summary>
    public bool Remove(T node)
    {
        if (node != head && node != tail && node.previous == null && node.next == null) return false;
        if (node == head) head = node.next;
        if (node == tail) tail = node.previous;
        if (node.previous != null) node.previous.next = node.next;
        if (node.next != null) node.next.previous = node.previous;
        (node.previous, node.next) = (null, null);
        size--;
        return true;
    }

    public void Clear()
    {
        for (var node = head; node != null;)
        {
            var following = node.next;
            (node.previous, node.next) = (null, null);
            node = following;
        }
        (head, tail, size) = (null, null, 0);
    }

    public bool Contains(T node)
    {
        for (var at = head; at != null; at = at.next)
            if (at == node) return true;
        return false;
    }

    public void CopyTo(T[] array, int index)
    {
        for (var at = head; at != null; at = at.next) array[index++] = at;
    }

    public void CopyTo(Array array, int index)
    {
        for (var at = head; at != null; at = at.next) array.SetValue(at, index++);
    }

    public void ForEach(Action<T> action)
    {
        foreach (var node in this) action(node);
    }

    public Enumerator GetEnumerator() => new(this);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Walks the links as they are at each step: a node removed later is skipped, and removing the current one ends the walk.
    /// </summary>
    public struct Enumerator(IntrusiveList<T> list) : IEnumerator<T>
    {
        IntrusiveList<T>? list = list;
        T? node;
        bool isOver;

        public readonly T Current => node!;
        readonly object IEnumerator.Current => node!;

        public bool MoveNext()
        {
            if (!isOver) node = node == null ? list?.head : node.next;
            isOver = node == null;
            return !isOver;
        }

        public void Reset() => (node, isOver) = (null, false);
        public void Dispose() => (list, node) = (null, null);
    }
}
