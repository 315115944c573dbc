namespace Simple.BehaviorTree;

/// <summary>What is handed out at a counter.</summary>
public enum enOrderFoodType
{
    drink,
    chicken,
}
