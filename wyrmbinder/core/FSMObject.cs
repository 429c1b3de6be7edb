using Engine;

namespace Wyrmbinder;

/// <summary>A small state machine that lives in a field of its owner. Its callbacks get the owner and the time.</summary>
public struct FSMObject<T, K> where K : notnull
{
    public delegate void Function(T self, float time);

    readonly record struct FSMState(K key, Function? onEnter, Function? onExec, Function? onExit);

    Dictionary<K, FSMState>? states;
    FSMState state, prevState;

    public T target;

    /// <summary>Without a clock states change, but nobody is called.</summary>
    public TimeSource? timeSource;

    public readonly K PrevState => prevState.key;

    /// <summary>Setting the state that is already current leaves and enters it again.</summary>
    public K State
    {
        readonly get => state.key;
        set
        {
            prevState = state;
            Call(prevState.onExit);
            state = states != null && states.TryGetValue(value, out var found) ? found : default;
            Call(state.onEnter);
        }
    }

    public void AddState(K key, Function? onEnter, Function? onExec, Function? onExit) =>
        (states ??= []).Add(key, new(key, onEnter, onExec, onExit));

    public readonly void RemoveState(K key) => states?.Remove(key);

    public readonly void Update() => Call(state.onExec);

    readonly void Call(Function? function)
    {
        if (function != null && timeSource.IsAlive()) function(target, timeSource.TotalTime);
    }
}
