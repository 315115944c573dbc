namespace Simple.BehaviorTree;

/// <summary>Turns a stored flag round.</summary>
public class NegationBool : Calculation<NegationBoolCA, bool>
{
    protected override bool Result(NegationBoolCA cfg) => !GetValue(cfg.ret);
}
