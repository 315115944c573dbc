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
    public void Add(object k, object? v) => dic[TextForm.Of(k)] = v;

    public virtual void Remove(object k) => dic.Remove(TextForm.Of(k));

    public bool ContainsKey(string key) => dic.ContainsKey(key);

    public void Clear() => dic.Clear();

    public virtual T? getElement<T>(object idx) where T : class => this[idx] is T value and not Undefined ? value : null;

    public virtual T? getElement_Undefined<T>(object idx) where T : class => this[idx] as T;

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

    public static void Copy(AS3DynamicObject sou, AS3DynamicObject des)
    {
        var entries = sou.dic.ToList();
        des.Clear();
        foreach (var (key, value) in entries)
            des.dic.Add(key, value);
    }

    private object? Present(object key) => getObject(key ?? throw new ArgumentNullException(nameof(key)));
}
