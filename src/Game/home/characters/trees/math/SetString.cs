namespace Simple.BehaviorTree;

/// <summary>Stores a text.</summary>
public class SetString : Calculation<SetStringCA, string>
{
    protected override string? Result(SetStringCA cfg) => GetValue(cfg.val);
}
