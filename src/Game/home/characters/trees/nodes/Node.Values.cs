namespace Simple.BehaviorTree;

public abstract partial class Node
{
    public T? GetOwner<T>() where T : class => Tree.GetOwner<T>();

    public T? GetValue<T>(ValueBase<T> variable)
    {
        if (variable.region == enValueRegion.constant || variable.name == "")
            return variable.GetVal(this);
        if (StoreOf(variable) is not { } store)
            return variable.GetVal(null);
        if (store.GetValue<T>(variable.name) is { } shared)
            return shared.ShareVal;
        Engine.Log.Error($"没有找到{RegionName(variable)}，不能获取，是不是变量被删除了，第{Cfg.id}个节点,变量名:{variable.name}");
        return variable.GetVal(this);
    }

    public void SetValue<T>(ValueBase<T> variable, T? value)
    {
        if (variable.region == enValueRegion.constant)
            Engine.Log.Error("常量不能被设置值");
        else if (variable.name == "")
            Engine.Log.Error("没有指定变量名");
        else if (StoreOf(variable) is not { } store)
            return;
        else if (store.GetValue<T>(variable.name) is { } shared)
            shared.ShareVal = value;
        else
            Engine.Log.Error($"没有找到{RegionName(variable)},不能设置，是不是变量被删除了，第{Cfg.id}个节点,变量名:{variable.name}");
    }

    public ShareValueBase<T>? GetShareValue<T>(ValueBase<T> variable)
    {
        if (variable.region != enValueRegion.constant && variable.name != "")
            return StoreOf(variable)?.GetValue<T>(variable.name);
        Engine.Log.Error("常量类型不能获取共享变量");
        return null;
    }

    protected void LogError(string format, params object?[] args) => Engine.Log.Error(
        $"行为树逻辑错误{Tree.Cfg?.File?.File}:{Tree.Cfg?.name},节点:{Cfg.id}" + string.Format(format, args));

    private static string RegionName(ValueBase variable) => variable.region == enValueRegion.global ? "全局变量" : "树变量";

    private ValueMgr? StoreOf(ValueBase variable)
    {
        switch (variable.region)
        {
            case enValueRegion.tree:
                return Tree.ValueMgr;
            case enValueRegion.global:
                return BehaviorTreeMgr.instance?.ValueMgr;
            default:
                Engine.Log.Error($"未知的变量类型：{variable.region}");
                return null;
        }
    }
}
