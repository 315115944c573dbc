namespace Simple.BehaviorTree;

/// <summary>Failure, whatever its child comes to.</summary>
public class FailureCA : DecoratorCA;
