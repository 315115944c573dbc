namespace Simple.BehaviorTree;

public abstract partial class Node
{
    public T? GetOwner<T>() where T : class => Tree.GetOwner<T>();

    public T? GetValue<T>(ValueBase<T> v)
    {
        if (v.region == enValueRegion.constant || v.name == "")
            return v.GetVal(this);
        if (StoreOf(v) is not { } store)
            return v.GetVal(null);
        if (store.GetValue<T>(v.name) is { } shared)
            return shared.ShareVal;
        Engine.Log.Error($"没有找到{RegionName(v)}，不能获取，是不是变量被删除了，第{Cfg.id}个节点,变量名:{v.name}");
        return v.GetVal(this);
    }

    public void SetValue<T>(ValueBase<T> v, T? val)
    {
        if (v.region == enValueRegion.constant)
            Engine.Log.Error("常量不能被设置值");
        else if (v.name == "")
            Engine.Log.Error("没有指定变量名");
        else if (StoreOf(v) is not { } store)
            return;
        else if (store.GetValue<T>(v.name) is { } shared)
            shared.ShareVal = val;
        else
            Engine.Log.Error($"没有找到{RegionName(v)},不能设置，是不是变量被删除了，第{Cfg.id}个节点,变量名:{v.name}");
    }

    public ShareValueBase<T>? GetShareValue<T>(ValueBase<T> v)
    {
        if (v.region != enValueRegion.constant && v.name != "")
            return StoreOf(v)?.GetValue<T>(v.name);
        Engine.Log.Error("常量类型不能获取共享变量");
        return null;
    }

    protected void LogError(string format, params object?[] args) => Engine.Log.Error(
        $"行为树逻辑错误{Tree.Cfg?.File?.File}:{Tree.Cfg?.name},节点:{Cfg.id}" + string.Format(format, args));

    private static string RegionName(ValueBase v) => v.region == enValueRegion.global ? "全局变量" : "树变量";

    private ValueMgr? StoreOf(ValueBase v)
    {
        switch (v.region)
        {
            case enValueRegion.tree:
                return Tree.ValueMgr;
            case enValueRegion.global:
                return BehaviorTreeMgr.instance?.ValueMgr;
            default:
                Engine.Log.Error($"未知的变量类型：{v.region}");
                return null;
        }
    }
}
