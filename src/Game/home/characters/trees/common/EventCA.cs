namespace Simple.BehaviorTree;

/// <summary>Something that may happen.</summary>
public class EventCA : ConditionalCA;
