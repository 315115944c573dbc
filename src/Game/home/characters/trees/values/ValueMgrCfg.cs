namespace Simple.BehaviorTree;

/// <summary>The values that a behaviour declares.</summary>
public partial class ValueMgrCfg
{
    public List<ValueBase> m_value = [];

    private readonly Dictionary<string, ValueBase> _valuesByName = [];
    private readonly Dictionary<enValueType, string[]> _typeNames = [];

    public ValueBase<T>? Get<T>(string name) => _valuesByName.GetValueOrDefault(name) as ValueBase<T>;

    public string[] GetNames(enValueType type)
    {
        if (!_typeNames.TryGetValue(type, out var names))
            _typeNames.Add(type, names = []);
        return names;
    }

    public ValueBase? Add(enValueType type, string name)
    {
        if (name == "" || _valuesByName.ContainsKey(name))
        {
            Engine.Log.Error(name == "" ? "创建共享变量失败，名字不能为空" : $"创建共享变量失败，名字重复了:{name}");
            return null;
        }
        if (CreateValue(type) is not { } value)
            return null;
        value.name = name;
        m_value.Add(value);
        Reset();
        return value;
    }

    public void Remove(string name)
    {
        if (!_valuesByName.TryGetValue(name, out var value))
            return;
        m_value.Remove(value);
        Reset();
    }

    public void Reset()
    {
        _valuesByName.Clear();
        _typeNames.Clear();
        foreach (var value in m_value)
            _valuesByName[value.name] = value;
        foreach (var kind in m_value.GroupBy(value => value.type))
            _typeNames[kind.Key] = [.. kind.Select(value => value.name)];
    }
}
