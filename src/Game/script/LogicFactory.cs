/// <summary>The records of logic that is put together in the editor: expressions, steps, conditions, scripts.</summary>
public class LogicFactory : FactoryBase
{
    private const string Expressions = "表达式,赋值,调用方法,获得类";
    private const string TypeNames = "object:对象,int:整数,float:单浮点,double:双浮点,bool:布尔值,string:字符串";

    // The editor splits it at the commas itself.
    private static readonly string[] Types = ["object,int,float,double,bool,string"];

    public override void Init()
    {
        base.Init();
        nameCN = "通用逻辑";
    }

    public override void RegMods()
    {
        RegMod("基础逻辑", typeof(LogicBase), typeof(LogicCA));
        RegMod("表达式", typeof(PatternLogic), typeof(ReflectLogicCA));
        RegMod("赋值", typeof(SetPropertyLogic), typeof(ReflectLogicCA));
        RegMod("调用方法", typeof(CallPropertyLogic), typeof(ReflectLogicCA));
        RegMod("获得类", typeof(GetTypeLogic), typeof(ReflectLogicCA));
        RegMod("顺序执行", typeof(LinearProcessLogic), typeof(LinearProcessLogicCA));
        RegMod("条件执行", typeof(ConditionLogicShell), typeof(ConditionLogicShellCA));
        RegMod("逻辑脚本", typeof(LogicScript), typeof(LogicScriptCA));
        RegMod("执行LUA脚本", typeof(LUALogic), typeof(ExecuteScriptLogicCA));
        RegMod("执行GS脚本", typeof(GSLogic), typeof(ExecuteScriptLogicCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var notes = new ModSchema(this, "", isExported: false);
        notes.Flag("debug", "DEBUG|执行逻辑时会输出执行结果", "false");
        notes.Text("memo", "注释|仅开发用，描述此逻辑的功能", "请作者添加注释，否则影响维护稳定性");
        notes.Text("paramHelp", "参数提示|用于支持VexScript图形化编辑器，每行是一个参数的注释，换行分隔");
        var all = new ModSchema(this, "");
        all.Choice("returnType", "返回类型|日后扩展，目前没有实际作用|" + TypeNames, Types);
        all.Line("详细参数");

        new ModSchema(this, Expressions).Word("pattern", "表达式|通用语法表达式", "");
        var assignment = new ModSchema(this, "赋值");
        assignment.Word("callee", "属性键|被赋值的属性名称", "");
        assignment.Word("pattern2", "值|修改成此值，可以使用通用语法表达式", "");

        var call = new ModSchema(this, "调用方法");
        call.Word("callee", "调用方法|被调用的方法名称", "");
        call.List<ParameterFVO>("parameters", "参数列表|可以使用通用语法表达式", "paramType#paramPattern");
        call.Choice("paramType", "参数类型|计算参数表达式后应得到的类型|" + TypeNames, Types);
        call.Word("paramPattern", "参数表达式|通用语法", "");
        call.End();

        var steps = new ModSchema(this, "顺序执行");
        steps.List<LogicFVO>("logics", "执行逻辑|如果没有遇到返回，以下逻辑会按照顺序执行", "logic#param0#param1#param2");
        steps.Word("label", "行标签|如果有跳转逻辑，会用到此项");
        steps.Word("returnTo", "结果变量|将结果赋值给局部变量，必须以$开头");
        steps.Reference("logic", "子逻辑|被执行的逻辑", "LogicFactory");
        for (var i = 0; i < 3; i++)
            steps.Word($"param{i}", $"子逻辑参数{i}|通用语法，在子逻辑中用$param{i}获取");
        steps.End();

        var condition = new ModSchema(this, "条件执行");
        condition.Word("pattern", "条件表达式|通用语法，如果成立才会执行下面其中一个。为空时读上一步结果是否是真", "");
        condition.Word("pattern2", "为真时|通用语法");
        condition.Word("pattern3", "为假时|通用语法");

        var script = new ModSchema(this, "逻辑脚本");
        script.Path("scriptPath", "脚本路径|通用路径写法，不填使用默认。脚本在后续支持二进格式");
        script.Word("scriptLabel", "入口标签|不填为main，大小写敏感，被调用时参数覆盖", "main");
        new ModSchema(this, "执行LUA脚本").Text("script", "脚本|[10]doString执行的字符串");
        new ModSchema(this, "执行GS脚本").Text("script", "脚本|[10]从main标签开始执行，私有堆栈递归不会出错");
    }
}
