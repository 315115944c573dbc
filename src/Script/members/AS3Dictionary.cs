namespace as3;

/// <summary>The scripts' dictionary: integers and doubles are converted to text keys, other keys are used as they are.</summary>
public class AS3Dictionary : AS3DynamicObject
{
    public int Count => dic.Count;

    /// <summary>All dictionaries share the value of the null key.</summary>
    public override object? this[object? key]
    {
        get
        {
            if (key is null)
                return _s_defaultValue;
            return dic.TryGetValue(Normal(key), out var value) ? value : FlashCore.undefined;
        }
        set
        {
            if (key is null)
                _s_defaultValue = value;
            else if (value is Undefined)
                Remove(key);
            else
                dic[Normal(key)] = value;
        }
    }

    public override void Remove(object key) => dic.Remove(Normal(key));

    public bool ContainsKey(object key) => dic.ContainsKey(Normal(key));

    public override bool getBoolean(object key) => getObject(key) is { } value && (bool)value;

    public override object? getObject(object? key) => key is null ? null : dic.GetValueOrDefault(Normal(key));

    public override string? getString(object key) => (string?)getObject(key);

    public AS3Dictionary Copy()
    {
        var copy = new AS3Dictionary();
        foreach (var (key, value) in dic)
            copy.dic.Add(key, value);
        return copy;
    }

    private static object Normal(object key) => key is int or double ? TextForm.Of(key) : key;
}
