/*
 * Turns an expression that reads a member into a compiled setter, through which each Apply writes
 * the track's value at the given time. The component is looked up anew at each Apply, so one track
 * can serve several objects.
 */
using System.Linq.Expressions;

namespace Engine;

/// <summary>
/// What a clip does with one field or property of a component:
/// <c>new FieldTrack&lt;Sun, float&gt;(sun => sun.Strength) { { 0, 1 }, { 2, 3 } }</c>
/// </summary>
public sealed class FieldTrack<TComponent, TValue>(Expression<Func<TComponent, TValue>> field) : Track<TValue>, IFieldTrack
    where TComponent : Component where TValue : struct
{
    /// <summary>
    /// Compiled at the first Apply that finds the component, then kept, as compiling is slow.
    /// </summary>
    Action<TComponent, TValue>? set;

    void IFieldTrack.Apply(SceneObject to, float time, float length, bool loops)
    {
        if (to.Get<TComponent>() is not { } component) return;
        set ??= MakeSetter();
        set(component, Read(time, length, loops));
    }

    string? IFieldTrack.ProblemWith(SceneObject target) =>
        target.Get<TComponent>() == null ? $"{target.Name} has no {typeof(TComponent).Name}" : null;

    Action<TComponent, TValue> MakeSetter()
    {
        var value = Expression.Parameter(typeof(TValue));
        try
        {
            // From sun => sun.Strength comes (sun, value) => sun.Strength = value. A body that
            // can't be assigned to throws here.
            var assignment = Expression.Assign(field.Body, value);
            return Expression.Lambda<Action<TComponent, TValue>>(assignment, field.Parameters[0], value).Compile();
        }
        catch (ArgumentException)
        {
            Log.Error($"A clip can't set {typeof(TComponent).Name}: {field} is nothing that can be written to.");
            // Kept like a real setter, so the error is logged once and later calls do nothing.
            return static (_, _) => { };
        }
    }
}

/// <summary>Any <see cref="FieldTrack{TComponent, TValue}"/>.</summary>
public interface IFieldTrack
{
    internal void Apply(SceneObject to, float time, float length, bool loops);
    internal string? ProblemWith(SceneObject target);
}
