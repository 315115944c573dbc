namespace Simple.BehaviorTree;

/// <summary>By which flag to find somebody.</summary>
public class FindRoleByFlagCA : ConditionalCA
{
    public string flag = "";
    public ValueCharacter ret = new(enValueRegion.tree);
    public bool notRefindIfExist;
    public enOrderRole orderType;
}
