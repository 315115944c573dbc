namespace Simple.BehaviorTree;

/// <summary>Asks whether the owner's group is large enough.</summary>
public class CheckGroup : Question<CheckGroupCA>
{
    protected override bool Test(CheckGroupCA cfg)
    {
        if (GetValue(cfg.furniture) is not { } furniture || Me?.groupPart?.group is not { } group || group.member.Count < (furniture.skinCA?.userMin ?? 1))
            return false;
        SetValue(cfg.group, group);
        return true;
    }
}

/// <summary>The furniture that needs a group, and where to store the group.</summary>
public class CheckGroupCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueGroup group = new(enValueRegion.tree);
}
