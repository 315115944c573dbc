namespace Simple.BehaviorTree;

/// <summary>Success, whatever its child comes to.</summary>
public class SuccessCA : DecoratorCA;
