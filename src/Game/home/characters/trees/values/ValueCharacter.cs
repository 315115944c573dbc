namespace Simple.BehaviorTree;

/// <summary>Somebody in the coaches.</summary>
public class ValueCharacter : ValueBase<HomeCharacter>
{
    public static readonly string[] ValueRoleType = ["无", "自己", "目标"];

    public enValueCharacter roleType = enValueCharacter.self;

    public ValueCharacter() { }

    public ValueCharacter(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Character;
    }

    public ValueCharacter(enValueCharacter roleType) : this(enValueRegion.constant) => this.roleType = roleType;

    public bool IsAlwaysNull => region == enValueRegion.constant && roleType == enValueCharacter.none;

    public override HomeCharacter? Val => CurNode is not { } node ? null : roleType switch
    {
        enValueCharacter.none => null,
        enValueCharacter.self => node.GetOwner<HomeCharacter>(),
        enValueCharacter.target => node.GetOwner<HomeCharacter>()?.targetCharacter,
        _ => Unknown(roleType),
    };
}
