/*
 * Reads slots as typed values and converts the array to and from native arrays, lists and text.
 * The getters look up the dictionary directly and choose their own result for a hole, while Slots
 * walks the indexes from 0 to the end and yields undefined there. ToList and print go through the
 * dictionary instead, so they skip holes and follow insertion order.
 */
using System.Text.RegularExpressions;

namespace as3;

/// <summary>Typed reads, conversions and text forms.</summary>
public partial class Array
{
    /// <summary>
    /// A hole gives null here, not undefined as in the indexer.
    /// </summary>
    public object? getObject(int index) => _slots.GetValueOrDefault(index);

    public bool getBoolean(int index) =>
        _slots.TryGetValue(index, out var value) && Convert.ToBoolean(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// Convert rounds halves to the even number, so 2.5 gives 2 and 3.5 gives 4; a stored null
    /// gives 0 and a value out of range throws.
    /// </summary>
    public int getInt(int index) =>
        _slots.TryGetValue(index, out var value) ? Convert.ToInt32(value, CultureInfo.InvariantCulture) : 0;

    public uint getUint(int index) =>
        _slots.TryGetValue(index, out var value) ? Convert.ToUInt32(value, CultureInfo.InvariantCulture) : 0;

    /// <summary>
    /// NaN marks a hole, while a stored null converts to 0.
    /// </summary>
    public double getDouble(int index) =>
        _slots.TryGetValue(index, out var value) ? Convert.ToDouble(value, CultureInfo.InvariantCulture) : double.NaN;

    public float getFloat(int index) =>
        _slots.TryGetValue(index, out var value) ? Convert.ToSingle(value, CultureInfo.InvariantCulture) : float.NaN;

    public string? getString(int index)
    {
        if (!_slots.TryGetValue(index, out var value))
            return null;
        // Array covariance lets a string[] pass the first test, so the exact type is checked as
        // well. An object[] is represented by its first element and must not be empty.
        return value is object[] list && value.GetType() == typeof(object[]) ? TextForm.Of(list[0]) : TextForm.Of(value);
    }

    /// <summary>
    /// Tests the type without converting: a boxed int read as double gives the default. Undefined
    /// is excluded even when T is object.
    /// </summary>
    public T? getElement<T>(int index) => this[index] is T value and not Undefined ? value : default;

    public object?[] ToNativeArray() => [.. Slots()];

    public T?[] ToNativeArray<T>() => [.. Slots().Select(value => (T?)value)];

    public List<T?> ToList<T>() => [.. _slots.Values.Select(value => (T?)value)];

    public override string ToString() =>
        string.Join(",", Slots().Select(value => value is null ? "" : TextForm.Of(value)));

    public string join(string? separator) => string.Join(separator, Slots().Select(TextForm.Of));

    /// <summary>
    /// Slots 0 and 2 holding a and b print as 0: a | 2: b.
    /// </summary>
    public string print() => _endIndex == -1 ? "" : string.Concat(
        _slots.Select(slot => (slot.Key == 0 ? "" : " | ") + $"{slot.Key}: {(slot.Value is null ? "" : TextForm.Of(slot.Value))}"));

    // A text becomes one slot with all its characters, not one slot per character.
    public static implicit operator Array(string text) => new(text.ToCharArray());

    public static implicit operator string(Array? array) => array is null ? "null" : array.ToString();

    public static implicit operator Array(MatchCollection matches)
    {
        var array = new Array();
        foreach (var match in matches)
            array.push(match);
        return array;
    }

    public static explicit operator Array(object?[]? values)
    {
        var array = new Array();
        if (values is not null)
            array.push(values);
        return array;
    }

    /// <summary>
    /// An empty array becomes null, while the opposite conversion turns null into an empty array.
    /// </summary>
    public static explicit operator object?[]?(Array? array) => array is null || array.Length <= 0 ? null : array.ToNativeArray();

    public static bool operator !(Array? array) => array is null;

    private IEnumerable<object?> Slots()
    {
        for (var i = 0; i <= _endIndex; i++)
            yield return this[i];
    }
}
