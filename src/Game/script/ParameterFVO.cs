/// <summary>An argument: an expression and the type that it shall have.</summary>
public class ParameterFVO
{
    public string paramPattern = "";
    public string paramType = "";
}
