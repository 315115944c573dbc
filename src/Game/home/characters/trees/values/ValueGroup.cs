namespace Simple.BehaviorTree;

/// <summary>Several who do something together.</summary>
public class ValueGroup : ValueBase<HomeGroup>
{
    public static readonly string[] ValueRoleType = ["无", "自己"];

    public enValueGroup groupType = enValueGroup.self;

    public ValueGroup() { }

    public ValueGroup(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Group;
    }

    public override HomeGroup? Val => CurNode is not { } node ? null : groupType switch
    {
        enValueGroup.none => null,
        enValueGroup.self => node.GetOwner<HomeGroup>(),
        _ => Unknown(groupType),
    };
}
