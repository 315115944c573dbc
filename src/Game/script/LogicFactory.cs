/// <summary>The records of logic that is put together in the editor: expressions, steps, conditions, scripts.</summary>
public class LogicFactory : FactoryBase
{
    internal const string Expressions = $"表达式,{Assignment},{Call},获得类";
    internal const string Assignment = "赋值";
    internal const string Call = "调用方法";
    internal const string Conditional = "条件执行";
    internal const string LuaScript = "执行LUA脚本";
    internal const string OwnScript = "执行GS脚本";

    public override void Init()
    {
        base.Init();
        nameCN = "通用逻辑";
    }

    public override void RegMods()
    {
        RegMod("基础逻辑", typeof(LogicBase), typeof(LogicCA));
        RegMod("表达式", typeof(PatternLogic), typeof(ReflectLogicCA));
        RegMod(Assignment, typeof(SetPropertyLogic), typeof(ReflectLogicCA));
        RegMod(Call, typeof(CallPropertyLogic), typeof(ReflectLogicCA));
        RegMod("获得类", typeof(GetTypeLogic), typeof(ReflectLogicCA));
        RegMod("顺序执行", typeof(LinearProcessLogic), typeof(LinearProcessLogicCA));
        RegMod(Conditional, typeof(ConditionLogicShell), typeof(ConditionLogicShellCA));
        RegMod("逻辑脚本", typeof(LogicScript), typeof(LogicScriptCA));
        RegMod(LuaScript, typeof(LUALogic), typeof(ExecuteScriptLogicCA));
        RegMod(OwnScript, typeof(GSLogic), typeof(ExecuteScriptLogicCA));
    }
}
