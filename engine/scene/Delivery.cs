using System.Buffers;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Messages go by name to every component of an active object, enabled or not, at once.</summary>
public static class Delivery
{
    /// <summary>
    /// Raised with a message that came to an object where nobody hears it. Tests look for those that nobody anywhere could hear.
    /// </summary>
    internal static event Action<string>? Unheard;

    /// <summary>Calls the handlers of that name in component order. True if there was one.</summary>
    public static bool Send(this SceneObject target, Message message, bool required = false) =>
        Deliver<None>(target, message.Name, default, required);

    public static bool Send<T>(this SceneObject target, Message<T> message, T value, bool required = false) =>
        Deliver(target, message.Name, value, required);

    /// <summary>The same for a name that stands in a scene, such as a listener's of a signal.</summary>
    public static bool SendNamed(this SceneObject target, string message, bool required = false) =>
        Deliver<None>(target, message, default, required);

    // Before the one without a value, so that "OnRevive", false sends a no.
    [OverloadResolutionPriority(1)]
    public static bool SendNamed<T>(this SceneObject target, string message, T value, bool required = false) =>
        Deliver(target, message, value, required);

    /// <summary>
    /// Tells the object and everything active below it. Activity is tested on the way, so a handler may switch on what comes next.
    /// </summary>
    public static bool Broadcast(this SceneObject target, Message message, bool required = false) =>
        Broadcast<None>(target, message.Name, default, required);

    public static bool Broadcast<T>(this SceneObject target, Message<T> message, T value, bool required = false) =>
        Broadcast(target, message.Name, value, required);

    static bool Broadcast<T>(SceneObject target, string message, T value, bool required)
    {
        var heard = Spread(target, message, value);
        if (!heard && required) Log.Error($"Nobody below {target.Name} heard \"{message}\".");
        return heard;
    }

    static bool Spread<T>(SceneObject target, string message, T value)
    {
        if (!target.IsActive) return false;
        var heard = Deliver(target, message, value, required: false);
        var count = target.Children.Count;
        if (count == 0) return heard;
        // Who hears it may leave, and must not take a neighbour's turn with him.
        var children = ArrayPool<SceneObject>.Shared.Rent(count);
        for (var i = 0; i < count; i++) children[i] = target.Children[i];
        for (var i = 0; i < count; i++) heard |= Spread(children[i], message, value);
        ArrayPool<SceneObject>.Shared.Return(children, clearArray: true);
        return heard;
    }

    static bool Deliver<T>(SceneObject target, string message, T value, bool required)
    {
        var heard = false;
        if (target.IsActive)
        {
            // The route belongs to the set of components at this moment; who is added by a handler hears the next message.
            var route = target.Archetype.Route(message);
            if (route.Length == 1)
            {
                heard = true;
                Call(route[0].Handler, target.Components[route[0].Index], message, value);
            }
            else if (route.Length > 1)
            {
                heard = true;
                DeliverToSeveral(target, message, value, route);
            }
        }
        if (!heard) Unheard?.Invoke(message);
        if (!heard && required)
            Log.Error($"{target.Name} has no handler for \"{message}\"{(target.IsActive ? "" : ": it is not active")}.");
        return heard;
    }

    static void DeliverToSeveral<T>(SceneObject target, string message, T value, Archetype.Stop[] route)
    {
        var listeners = ArrayPool<Component>.Shared.Rent(route.Length);
        for (var i = 0; i < route.Length; i++) listeners[i] = target.Components[route[i].Index];
        for (var i = 0; i < route.Length; i++) Call(route[i].Handler, listeners[i], message, value);
        ArrayPool<Component>.Shared.Return(listeners, clearArray: true);
    }

    static void Call<T>(Handler handler, Component component, string message, T value)
    {
        if (component.IsDestroyed) return;
        try
        {
            var hasValue = typeof(T) != typeof(None);
            if (handler is ITakes<T> exact) exact.Call(component, value);
            else if (handler.TakesNothing) handler.CallWith(component, null, hasValue: false);
            else if (!handler.CallWith(component, hasValue ? value : null, hasValue))
                Log.Error($"{component} can't take {(hasValue ? NameOf(value) : "no value")} with \"{message}\".");
        }
        catch (Exception e) { Log.Error(component, e); }
    }

    static string NameOf(object? value) => value == null ? "nothing" : $"a {value.GetType().Name}";

    internal static Routine? StartRoutine(Component component, string name)
    {
        var method = Handler.Find(component.GetType(), name);
        if (method != null && Handler.IsRoutine(method) && method.GetParameters().Length == 0)
            return component.Start((IEnumerator<Wait>)method.Invoke(component, null)!);
        Log.Error($"{component} has no routine \"{name}\".");
        return null;
    }

    /// <summary>Tells whether some component of the object has a handler of that name: for checks when a scene is built.</summary>
    public static bool Hears(this SceneObject target, string message) => target.Archetype.Route(message).Length > 0;

    /// <summary>Stands for "no value" where a message type is asked for.</summary>
    internal readonly struct None;
}
