namespace Simple.BehaviorTree;

/// <summary>Stores two texts as one.</summary>
public class AddString : Calculation<AddStringCA, string>
{
    protected override string? Result(AddStringCA cfg) => GetValue(cfg.v1) + GetValue(cfg.v2);
}
