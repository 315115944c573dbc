namespace Simple.BehaviorTree;

/// <summary>A kind of value, with the classes that declare it and share it.</summary>
public record ValueType(Type value, Type shareValue, enValueType type);
