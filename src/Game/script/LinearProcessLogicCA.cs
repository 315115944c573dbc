/// <summary>Steps, one after the other.</summary>
public class LinearProcessLogicCA : LogicCA
{
    public List<LogicFVO>? logics;
}
