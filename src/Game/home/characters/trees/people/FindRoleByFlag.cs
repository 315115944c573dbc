namespace Simple.BehaviorTree;

/// <summary>Finds a character with a flag.</summary>
public class FindRoleByFlag : Question<FindRoleByFlagCA>
{
    protected override bool Test(FindRoleByFlagCA cfg)
    {
        if (Me is not { } me)
            return false;
        if (cfg.notRefindIfExist && GetValue(cfg.ret) is not null)
            return true;
        if (cfg.flag == "")
            return false;
        var found = Characters.GetRoleByFlag(cfg.flag, -1, null, me, cfg.orderType);
        SetValue(cfg.ret, found);
        return found is not null;
    }
}

/// <summary>The flag to look for, and where to store the character.</summary>
public class FindRoleByFlagCA : ConditionalCA
{
    public string flag = "";
    public ValueCharacter ret = new(enValueRegion.tree);
    public bool notRefindIfExist;
    public enOrderRole orderType;
}
