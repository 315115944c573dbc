namespace Simple.BehaviorTree;

/// <summary>Keeps shared values; each comes into being when somebody first asks for it.</summary>
public class ValueMgr
{
    private readonly Dictionary<string, ShareValueBase> m_values = [];
    private ValueMgrCfg? m_cfg;

    public ShareValueBase<T>? GetValue<T>(string name)
    {
        if (m_cfg is null)
            return null;
        if (m_values.TryGetValue(name, out var known))
        {
            if (known is not ShareValueBase<T>)
                Engine.Log.Error($"行为树变量类型异常，实际类型:{known.GetType()},目标类型:{typeof(ShareValueBase<T>)}");
            return known as ShareValueBase<T>;
        }
        if (m_cfg.Get<T>(name) is not { } declared)
        {
            Engine.Log.Error($"行为树找不到变量，是不是名字或者类型不正确:{name}");
            return null;
        }
        var made = ValueMgrCfg.CreateShareValue(declared);
        if (made is not null)
            m_values.Add(name, made);
        return made;
    }

    public void SetCfg(ValueMgrCfg cfg) => m_cfg = cfg;

    public void Reset()
    {
        foreach (var value in m_values.Values)
            value.Reset();
    }

    public void Clear() => m_values.Clear();
}
