/// <summary>An action of the entrance.</summary>
public class AIShowUpActionFVO
{
    public FactoryOrder actionId = new();
}
