/// <summary>A piece of logic as the editor describes it.</summary>
public class LogicCA : CABase
{
    public string paramSpliter = "";

    /// <summary>Writes every result to the log.</summary>
    public bool debug;
    public string memo = "请作者添加注释，否则影响维护稳定性";
    public string returnType = "object,int,float,double,bool,string";
    public string constEnum = "";
}
