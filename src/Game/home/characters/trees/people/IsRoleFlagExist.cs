namespace Simple.BehaviorTree;

/// <summary>Asks whether somebody carries a flag.</summary>
public class IsRoleFlagExist : Comparison<IsRoleFlagExistCA>
{
    protected override enNodeState OnExecute(enExecute executeType) =>
        GetValue(CfgEx.r) is null ? Tell(CfgEx.alwaysSuccess) : base.OnExecute(executeType);

    protected override bool Test(IsRoleFlagExistCA cfg) => GetValue(cfg.r)!.GetFlag(cfg.flag) != 0;
}
