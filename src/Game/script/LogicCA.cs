/// <summary>A piece of logic as the editor describes it.</summary>
public class LogicCA : CABase
{
    internal const string TypeNames = "object:对象,int:整数,float:单浮点,double:双浮点,bool:布尔值,string:字符串";

    // The editor splits it at the commas itself.
    internal const string Types = "object,int,float,double,bool,string";

    /// <summary>Writes every result to the log.</summary>
    [Unexported, Property("DEBUG|执行逻辑时会输出执行结果")] public bool debug;

    [Obsolete, Unexported, Text("注释|仅开发用，描述此逻辑的功能")] public string memo = "请作者添加注释，否则影响维护稳定性";
    [Obsolete, Unexported, Text("参数提示|用于支持VexScript图形化编辑器，每行是一个参数的注释，换行分隔")] public string paramHelp = "";

    [Choice("返回类型|日后扩展，目前没有实际作用|" + TypeNames, Types)]
    [Heading("详细参数")]
    [Obsolete] public string returnType = Types;

    [RegisteredByScripts] public string paramSpliter = "";
    [RegisteredByScripts] public string constEnum = "";
}
