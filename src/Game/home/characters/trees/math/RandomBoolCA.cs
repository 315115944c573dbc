namespace Simple.BehaviorTree;

/// <summary>Heads or tails.</summary>
public class RandomBoolCA() : CalculationCA<bool>(false);
