namespace Simple.BehaviorTree;

/// <summary>The opposite of its child.</summary>
public class InverterCA : DecoratorCA;
