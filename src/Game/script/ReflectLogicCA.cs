/// <summary>Logic written as expressions.</summary>
public class ReflectLogicCA : LogicCA
{
    public string pattern = "";
    public string pattern2 = "";
    public string pattern3 = "";

    /// <summary>The member that is set or called.</summary>
    public string callee = "";
    public List<ParameterFVO>? parameters;
}
