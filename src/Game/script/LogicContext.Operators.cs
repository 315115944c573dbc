using System.Collections;
using System.Globalization;
using as3;

/// <summary>What the operators of expressions do.</summary>
public partial class LogicContext
{
    private static readonly Dictionary<string, Action<Stack<object?>>> OperatorActions = new()
    {
        ["+"] = Binary(WideCast.add),
        ["-"] = Binary((a, b) => Arithmetic(a, b, (x, y) => x - y, (x, y) => x - y, (x, y) => unchecked(x - y))),
        ["*"] = Binary((a, b) => Arithmetic(a, b, (x, y) => x * y, (x, y) => x * y, (x, y) => unchecked(x * y))),
        ["/"] = Binary((a, b) => Arithmetic(a, b, (x, y) => x / y, (x, y) => x / y, (x, y) => (double)x / y)),
        ["%"] = Binary((a, b) => Arithmetic(a, b, (x, y) => x % y, (x, y) => x % y, (x, y) => y is 0 ? x : y is -1 ? 0 : x % y)),
        ["&&"] = Binary((a, b) => Truth(a) & Truth(b)),
        ["||"] = Binary((a, b) => Truth(a) | Truth(b)),
        ["!"] = values => values.Push(!Truth(values.Pop())),
        ["=="] = Binary((a, b) => Same(a, b)),
        ["!="] = Binary((a, b) => !Same(a, b)),
        ["~="] = Binary((a, b) => !Same(a, b)),
        [">"] = Binary((a, b) => Number(a) > Number(b)),
        ["<"] = Binary((a, b) => Number(a) < Number(b)),
        [">="] = Binary((a, b) => Number(a) >= Number(b)),
        ["<="] = Binary((a, b) => Number(a) <= Number(b)),
        ["is"] = Binary((a, type) => ((Type)(type ?? throw new NullReferenceException())).IsInstanceOfType(a)),
        ["in"] = Binary((a, place) => place switch
        {
            string text => text.Contains(TextForm.Of(a)),
            IList list => list.Contains(a),
            IDictionary dictionary => a is not null && dictionary.Contains(a),
            _ => false,
        }),
        [Member] = Binary(FRef.getProperty),
        [","] = Binary((a, b) => a is object?[] list ? [.. list, b] : new[] { a, b }),
        ["()"] = values => values.Push(Invoke(values.Pop(), [])),
        [Call] = Binary((target, arguments) => Invoke(target, arguments as object?[] ?? [arguments])),
        ["=>"] = values => values.Push(current!.Jump(values.TryPop(out var label) ? TextForm.OrNull(label) : null)),
    };

    private static Action<Stack<object?>> Binary(Func<object?, object?, object?> operation) => values =>
    {
        var right = values.Pop();
        values.Push(operation(values.Pop(), right));
    };

    private static object Arithmetic(object? a, object? b, Func<double, double, double> doubles, Func<float, float, float> floats, Func<int, int, object> ints)
    {
        if (a is not (int or float or double) || b is not (int or float or double))
            throw new InvalidCastException($"{a ?? "null"}, {b ?? "null"}");
        if (a is double || b is double)
            return doubles(Number(a), Number(b));
        return a is float || b is float ? floats((float)Number(a), (float)Number(b)) : ints((int)a, (int)b);
    }

    private static double Number(object? value) => System.Convert.ToDouble(value, CultureInfo.InvariantCulture);

    private static bool Truth(object? value) => System.Convert.ToBoolean(value, CultureInfo.InvariantCulture);

    private static bool Same(object? a, object? b) =>
        ReferenceEquals(a, b) || Equals(a is null or int or uint or float ? Number(a) : a, b is null or int or uint or float ? Number(b) : b);

    private static object? Invoke(object? target, object?[] arguments) => target is BindingMethodClosure method
        ? method.apply(null, arguments)
        : FRef.callProperty(current, target!, arguments);

    // Jumps to the label in the innermost process, else in the script.
    private object? Jump(string? label)
    {
        label = label?.Trim();
        if (string.IsNullOrEmpty(label))
            return null;
        if (_states.TryPeek(out var state) && state.Container.GotoLabel(label))
            return label;
        if (deze is not { } vm)
            return null;
        if (label == "end")
            vm.shut(true);
        if (label == "end" || !vm.hasLabel(label))
            return null;
        vm.setPtr(vm.getPtrByLabel(label));
        return vm.getPtr();
    }
}
