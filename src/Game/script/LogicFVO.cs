/// <summary>A step: another piece of logic with its parameters, or, without one, an expression.</summary>
public class LogicFVO
{
    public FactoryOrder? logic;
    public string param0 = "";
    public string param1 = "";
    public string param2 = "";

    /// <summary>The name by which other steps jump here.</summary>
    public string label = "";

    /// <summary>The variable that keeps the step's result.</summary>
    public string returnTo = "";
}
