/*
 * Turns methods of component classes into handlers that messages can call by name. For finds the
 * method and has Make wrap it in a Plain or a With, whose delegate is bound once and kept for the
 * class. Delivery calls through ITakes when the value's type fits; otherwise it uses CallWith,
 * where Converter may adapt the value. A handler serves all components of its class, so it must
 * hold nothing that belongs to a single one.
 */
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>
/// Being contravariant, a handler that takes a base class also accepts a message typed with a
/// derived class. That holds for reference types only; an int sent to a handler that takes object
/// goes through CallWith.
/// </summary>
interface ITakes<in T>
{
    void Call(Component component, T value);
}

/// <summary>A method of a component class that answers a message, callable without reflection.</summary>
abstract class Handler
{
    static readonly Dictionary<(Type, string), Handler?> all = [];

    public static Handler? For(Type type, string message)
    {
        // A null is stored as well, so a class without such a method is searched only once per
        // message.
        if (!all.TryGetValue((type, message), out var handler))
            all[(type, message)] = handler = Find(type, message) is { } method ? Make(type, method) : null;
        return handler;
    }

    /// <summary>The method of that name, public or not, own or inherited. The callbacks of the engine are not messages.</summary>
    internal static MethodInfo? Find(Type type, string name)
    {
        // The walk starts at the class itself, so its own method wins over an inherited one, and
        // private methods of base classes are found too. An override of a Component callback such
        // as WhenEnabled leads back to Component by its base definition and is passed over.
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly))
                if (method.Name == name && method.GetParameters().Length <= 1 && !method.IsGenericMethod
                    && method.GetBaseDefinition().DeclaringType != typeof(Component)) return method;
        return null;
    }

    internal static bool IsRoutine(MethodInfo method) => typeof(IEnumerator<Wait>).IsAssignableFrom(method.ReturnType);

    static Handler Make(Type type, MethodInfo method)
    {
        var parameter = method.GetParameters().FirstOrDefault()?.ParameterType;
        var kind = parameter == null ? typeof(Plain<>).MakeGenericType(type) : typeof(With<,>).MakeGenericType(type, parameter);
        return (Handler)Activator.CreateInstance(kind, method)!;
    }

    /// <summary>A method without a parameter takes any message.</summary>
    public virtual bool TakesNothing => false;

    /// <summary>Calls with a value that does not fit as it is; false if it can't be made to fit.</summary>
    public abstract bool CallWith(Component component, object? value, bool hasValue);

    sealed class Plain<TComponent>(MethodInfo method) : Handler where TComponent : Component
    {
        readonly Action<TComponent> call = Bind(method);

        static Action<TComponent> Bind(MethodInfo method)
        {
            // The delegate is not tied to an instance: the component is its first argument.
            if (method.ReturnType == typeof(void)) return method.CreateDelegate<Action<TComponent>>();
            // Any other result is of no interest.
            if (!IsRoutine(method)) return component => method.Invoke(component, null);
            // Calling an iterator method only creates its enumerator; none of its body runs until
            // Start takes it.
            var begin = method.CreateDelegate<Func<TComponent, IEnumerator<Wait>>>();
            return component => component.Start(begin(component));
        }

        public override bool TakesNothing => true;

        public override bool CallWith(Component component, object? value, bool hasValue)
        {
            call((TComponent)component);
            return true;
        }
    }

    sealed class With<TComponent, TValue>(MethodInfo method) : Handler, ITakes<TValue> where TComponent : Component
    {
        readonly Action<TComponent, TValue> call = Bind(method);

        static Action<TComponent, TValue> Bind(MethodInfo method)
        {
            if (method.ReturnType == typeof(void)) return method.CreateDelegate<Action<TComponent, TValue>>();
            if (!IsRoutine(method)) return (component, value) => method.Invoke(component, [value]);
            var begin = method.CreateDelegate<Func<TComponent, TValue, IEnumerator<Wait>>>();
            return (component, value) => component.Start(begin(component, value));
        }

        public void Call(Component component, TValue value) => call((TComponent)component, value);

        public override bool CallWith(Component component, object? value, bool hasValue)
        {
            // On false the method has not been called, and Delivery logs the mismatch.
            if (!Converter.Fit<TValue>(value, hasValue, out var fitting)) return false;
            Call(component, fitting);
            return true;
        }
    }

    static class Converter
    {
        public static bool Fit<T>(object? value, bool hasValue, out T fitting)
        {
            fitting = default!;
            if (value is T same) { fitting = same; return true; }
            // A null that was sent fits a class or a nullable type, but not an int. A message
            // without a value never fits a method that has a parameter.
            if (value == null) return hasValue && default(T) == null;
            // Whole numbers drop the fraction: half a health point is none.
            if (typeof(T) == typeof(int) && value is float or double)
            {
                // The cast cuts towards zero, so 0.5 gives 0 and -1.7 gives -1. Clamping comes
                // first because a cast from outside the range has no dependable result: 3e9
                // becomes 2147483647. Clamp would let NaN through, so it is made 0 beforehand.
                var number = Convert.ToDouble(value, CultureInfo.InvariantCulture);
                fitting = (T)(object)(double.IsNaN(number) ? 0 : (int)Math.Clamp(number, int.MinValue, int.MaxValue));
                return true;
            }
            if (typeof(T) == typeof(float) && value is int or double)
            {
                fitting = (T)(object)Convert.ToSingle(value, CultureInfo.InvariantCulture);
                return true;
            }
            return false;
        }
    }
}
