namespace Simple.BehaviorTree;

/// <summary>Asks whether two are the same.</summary>
public class CompareRole : Comparison<CompareRoleCfg>
{
    protected override enNodeState OnExecute(enExecute executeType) =>
        CfgEx.alwaysSuccess || IsThere(CfgEx.v1) && IsThere(CfgEx.v2) ? base.OnExecute(executeType) : enNodeState.failure;

    protected override bool Test(CompareRoleCfg cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);

    private bool IsThere(ValueCharacter value) => value.IsAlwaysNull || GetValue(value) is not null;
}
