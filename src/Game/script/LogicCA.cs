/// <summary>A piece of logic as the editor describes it.</summary>
public class LogicCA : CABase
{
    public string paramSpliter = "";

    /// <summary>Writes every result to the log.</summary>
    public bool debug;
    public string memo = "";
    public string returnType = "";
    public string constEnum = "";
}
