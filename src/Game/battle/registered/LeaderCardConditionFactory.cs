/// <summary>The records of: leader card condition.</summary>
public class LeaderCardConditionFactory : FactoryBase;
