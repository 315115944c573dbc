namespace as3;

/// <summary>The scripts' plain object: values by name. Missing names read as undefined, and writing undefined removes a name.</summary>
public class AS3DynamicObject
{
    protected static object? _s_defaultValue = FlashCore.undefined;

    protected readonly Dictionary<object, object?> dic = [];

    /// <summary>The value of missing names.</summary>
    public object? defaultValue = FlashCore.undefined;

    public Dictionary<object, object?>.KeyCollection Keys => dic.Keys;
    public Dictionary<object, object?>.ValueCollection Values => dic.Values;

    public virtual object? this[object key]
    {
        get => dic.TryGetValue(TextForm.Of(key), out var value) ? value : defaultValue;
        set
        {
            if (value is Undefined)
                Remove(key);
            else
                dic[TextForm.Of(key)] = value;
        }
    }

    /// <summary>Stores any value, even undefined.</summary>
    public void Add(object key, object? value) => dic[TextForm.Of(key)] = value;

    public virtual void Remove(object key) => dic.Remove(TextForm.Of(key));

    public bool ContainsKey(string key) => dic.ContainsKey(key);

    public void Clear() => dic.Clear();

    public virtual T? getElement<T>(object key) where T : class => this[key] is T value and not Undefined ? value : null;

    public virtual T? getElement_Undefined<T>(object key) where T : class => this[key] as T;

    public virtual bool getBoolean(object key) => getObject(key) is { } value && WideCast.ToBoolean(value);

    public virtual object? getObject(object? key) => key is null ? null : dic.GetValueOrDefault(TextForm.Of(key));

    public virtual string? getString(object key) => TextForm.OrNull(Present(key));

    public virtual int getInt(object key) => Convert.ToInt32(Present(key), CultureInfo.InvariantCulture);

    public virtual uint getUint(object key) => Convert.ToUInt32(Present(key), CultureInfo.InvariantCulture);

    public virtual double getDouble(object key) => Convert.ToDouble(Present(key), CultureInfo.InvariantCulture);

    public override string ToString() =>
        string.Join(" | ", dic.Select(entry => $"({TextForm.Of(entry.Key)}, {TextForm.OrNull(entry.Value) ?? "null"})"));

    /// <summary>Whether two objects have the same names and the same values, no matter which belongs to which.</summary>
    public static bool Comparer(AS3DynamicObject one, AS3DynamicObject two) =>
        one.dic.Count == two.dic.Count
        && one.Keys.All(key => two.Keys.Any(key.Equals))
        && one.Values.All(value => two.Values.Any(other => Equals(value, other)));

    public static void Copy(AS3DynamicObject source, AS3DynamicObject target)
    {
        var entries = source.dic.ToList();
        target.Clear();
        foreach (var (key, value) in entries)
            target.dic.Add(key, value);
    }

    private object? Present(object key) => getObject(key ?? throw new ArgumentNullException(nameof(key)));
}
