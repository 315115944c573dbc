namespace Simple.BehaviorTree;

/// <summary>A plain number, flag or text.</summary>
public class Value<T> : ValueBase<T>
{
    public T? v;

    public Value()
    {
        if (typeof(T) == typeof(string))
            v = (T)(object)"";
    }

    public Value(T value, enValueRegion region)
    {
        v = value;
        if (ValueMgrCfg.KindOf(GetType()) is { } kind)
        {
            this.region = region;
            type = kind.type;
        }
        else
            Engine.Log.Error($"未知的类型，不能进行创建初始化:{GetType()}");
    }

    public override T? Val => v;
}
