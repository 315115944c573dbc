/// <summary>One team preset.</summary>
public class UISquadFVO
{
    public string defaultSquadName = "";
    public FactoryOrder unlockLevelId = new();
}
