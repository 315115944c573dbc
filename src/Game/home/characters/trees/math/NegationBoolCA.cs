namespace Simple.BehaviorTree;

/// <summary>A flag to turn round.</summary>
public class NegationBoolCA() : CalculationCA<bool>(false);
