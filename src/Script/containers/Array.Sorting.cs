/*
 * Offers two ways to sort. ExchangeSort swaps values within the existing slots and serves the
 * overloads that take options, a delegate or field names, each passing its own test for whether
 * one value belongs after another. MergeSort serves script closures and builds new arrays, which
 * sort then copies back. ExchangeSort throws on a hole, whereas MergeSort treats it as an
 * undefined value.
 */
using System.Reflection;

namespace as3;

/// <summary>Sorts in place: by text, by number, by the scripts' own functions, by fields.</summary>
public partial class Array
{
    public void sort() => ExchangeSort((a, b) => CompareText(a, b) > 0);

    /// <summary>16 sorts by number, 2 by text in descending order; any other value does nothing.</summary>
    public void sort(int sortOptions)
    {
        // Compared as a whole value, not as flags: 18, which is 16 plus 2, does nothing.
        if (sortOptions == NUMERIC)
            ExchangeSort((a, b) => Number(a) > Number(b), undefinedLast: false);
        else if (sortOptions == DESCENDING)
            ExchangeSort((a, b) => CompareText(a, b) < 0);
    }

    public void sort(sortFun function) => ExchangeSort((a, b) => function(a, b) > 0);

    /// <summary>The only stable sort.</summary>
    public void sort(MethodClosure function)
    {
        // The guard is needed because MergeSort returns a source this short itself; Clear would
        // then also empty the result before it is copied back.
        if (Length < 2)
            return;
        var sorted = MergeSort(this, function);
        Clear();
        pushRange(sorted);
    }

    public static Array MergeSort(Array source, MethodClosure comparison)
    {
        if (source.Length < 2)
            return source;
        // Five elements split into two and three. Both halves are non-empty, so the recursion
        // ends.
        var half = source.Length / 2;
        var slots = source.ToNativeArray();
        var left = MergeSort((Array)slots[..half], comparison);
        var right = MergeSort((Array)slots[half..], comparison);
        var merged = new Array();
        int l = 0, r = 0;
        while (l < left.Length && r < right.Length)
        {
            var order = comparison.call(null, [left[l], right[r]]) ?? throw new NullReferenceException();
            // On a tie the left element goes first, which keeps the sort stable. The comparison
            // must return a boxed int; another number type fails in the cast.
            merged.push([(int)order > 0 ? right[r++] : left[l++]]);
        }
        while (l < left.Length)
            merged.push([left[l++]]);
        while (r < right.Length)
            merged.push([right[r++]]);
        return merged;
    }

    /// <summary>Sorts by a public field or property of the elements: 16 by number, 2 by text in descending order, else by text.</summary>
    public void sortOn(string fieldName, uint options) =>
        ExchangeSort((a, b) => After(Field(a, fieldName), Field(b, fieldName), options));

    public void sortOn(Array fieldNames, uint options) => sortOn(fieldNames.ToString(), options);

    /// <summary>Sorts by several fields; the first in which two elements differ decides.</summary>
    public void sortOn(Array fieldNames, Array fieldOptions)
    {
        if (fieldNames.Length == 0)
            return;
        ExchangeSort((a, b) =>
        {
            for (var i = 0; i < fieldNames.Length; i++)
            {
                var name = (string)fieldNames[i]!;
                // The options run parallel to the names and must be boxed uints, as unboxing
                // doesn't convert.
                var options = (uint)fieldOptions[i]!;
                var (x, y) = (Field(a, name), Field(b, name));
                // Equality is judged by text even for numeric fields; only a difference in text
                // lets this field decide.
                if (TextForm.Of(x) != TextForm.Of(y))
                    return After(x, y, options);
            }
            return false;
        });
    }

    private void ExchangeSort(Func<object?, object?, bool> after, bool undefinedLast = true)
    {
        for (var i = 0; i < _endIndex; i++)
            for (var j = i + 1; j <= _endIndex; j++)
            {
                // Pass i leaves in slot i the value that belongs there: 3, 1, 2 becomes 1, 3, 2
                // after the first pass and 1, 2, 3 after the second.
                var (a, b) = (Filled(i), Filled(j));
                // Undefined values go to the end without reaching the test, and two of them are
                // never swapped.
                var swap = undefinedLast && (a is Undefined || b is Undefined) ? a is Undefined && b is not Undefined : after(a, b);
                if (swap)
                    (_slots[i], _slots[j]) = (b, a);
            }
    }

    private static bool After(object? a, object? b, uint options) => options switch
    {
        NUMERIC => Number(a) > Number(b),
        DESCENDING => CompareText(a, b) < 0,
        _ => CompareText(a, b) > 0,
    };

    /// <summary>
    /// Null converts to 0 and sorts as such; text that isn't a number throws.
    /// </summary>
    private static double Number(object? value) => Convert.ToDouble(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// The order depends on the culture of the current thread.
    /// </summary>
    private static int CompareText(object? a, object? b) =>
        string.Compare(TextForm.Of(a), TextForm.Of(b), StringComparison.CurrentCulture);

    private static object? Field(object? element, string name)
    {
        if (element is null)
        {
            LMVCRLogDebugger.LogError("Array::getValue obj == null!!");
            return null;
        }
        const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;
        var type = element.GetType();
        // A property is preferred to a field, and an element with neither throws.
        if (type.GetProperty(name, Public) is { } property)
            return property.GetValue(element);
        return (type.GetField(name, Public) ?? throw new NullReferenceException($"{type} has no {name}.")).GetValue(element);
    }
}
