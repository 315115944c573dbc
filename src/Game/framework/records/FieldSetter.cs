using System.Linq.Expressions;
using System.Reflection;

namespace R;

/// <summary>Sets one public field of records or rows; the way to those that are set often is compiled.</summary>
internal abstract class FieldSetter
{
    private static readonly Dictionary<Type, Dictionary<string, FieldSetter>> Known = [];

    /// <summary>The setters of a class's public fields by name.</summary>
    public static Dictionary<string, FieldSetter> Of(Type type)
    {
        if (!Known.TryGetValue(type, out var setters))
            Known[type] = setters = CABase.FieldsOf(type).Where(field => !field.Value.IsInitOnly).ToDictionary(field => field.Key, field => Make(field.Value));
        return setters;
    }

    public abstract void Set(object target, object? value);

    private static FieldSetter Make(FieldInfo field) =>
        (FieldSetter)Activator.CreateInstance(typeof(Typed<>).MakeGenericType(field.FieldType), field)!;

    private sealed class Typed<T>(FieldInfo field) : FieldSetter
    {
        // Most fields of a start are set once or twice, and compiling takes as long as thousands of plain calls.
        private const int Often = 16;

        private Action<object, T>? _set;
        private int _uses;

        public override void Set(object target, object? value)
        {
            // Reflection also widens numbers and clears value types.
            if (value is T fitting && ++_uses > Often)
                (_set ??= Compile())(target, fitting);
            else
                field.SetValue(target, value);
        }

        private Action<object, T> Compile()
        {
            var target = Expression.Parameter(typeof(object));
            var value = Expression.Parameter(typeof(T));
            var place = Expression.Field(Expression.Convert(target, field.DeclaringType!), field);
            return Expression.Lambda<Action<object, T>>(Expression.Assign(place, value), target, value).Compile();
        }
    }
}
