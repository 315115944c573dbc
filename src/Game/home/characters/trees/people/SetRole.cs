namespace Simple.BehaviorTree;

/// <summary>Remembers somebody; watched, it begins anew when it is somebody else. No behaviour can name this kind yet.</summary>
public class SetRole : Question<SetRoleCfg>
{
    protected override bool Test(SetRoleCfg cfg)
    {
        if (IsKept(cfg))
            return true;
        var found = GetValue(cfg.find);
        SetValue(cfg.targetVal, found);
        return found is not null;
    }

    protected override bool OnCustomInterupt()
    {
        if (IsKept(CfgEx) || GetValue(CfgEx.find) is var found && found == GetValue(CfgEx.targetVal))
            return false;
        SetValue(CfgEx.targetVal, found);
        return true;
    }

    private bool IsKept(SetRoleCfg cfg) => GetValue(cfg.notRefindIfExist) && GetValue(cfg.targetVal) is not null;
}
