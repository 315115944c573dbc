namespace Simple.BehaviorTree;

/// <summary>The values that a behaviour declares.</summary>
public partial class ValueMgrCfg
{
    public List<ValueBase> m_value = [];

    private readonly Dictionary<string, ValueBase> m_nameIdx = [];
    private readonly Dictionary<enValueType, string[]> m_typeNames = [];

    public ValueBase<T>? Get<T>(string name) => m_nameIdx.GetValueOrDefault(name) as ValueBase<T>;

    public string[] GetNames(enValueType type)
    {
        if (!m_typeNames.TryGetValue(type, out var names))
            m_typeNames.Add(type, names = []);
        return names;
    }

    public ValueBase? Add(enValueType type, string name)
    {
        if (name == "" || m_nameIdx.ContainsKey(name))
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
        if (!m_nameIdx.TryGetValue(name, out var value))
            return;
        m_value.Remove(value);
        Reset();
    }

    public void Reset()
    {
        m_nameIdx.Clear();
        m_typeNames.Clear();
        foreach (var value in m_value)
            m_nameIdx[value.name] = value;
        foreach (var kind in m_value.GroupBy(value => value.type))
            m_typeNames[kind.Key] = [.. kind.Select(value => value.name)];
    }
}
