namespace R;

/// <summary>The record of every kind that Lua adds: all its values lie in one map.</summary>
public class DynamicCA : CABase
{
    public Dictionary<string, object?> data = [];

    public override void SetValue(string fieldName, object? value) => data[fieldName] = value;

    public override object? GetValue(string fieldName) =>
        data.TryGetValue(fieldName, out var value) ? value : CAFieldInfoDic.Get(fieldName)?.GetValue(this);
}
