/// <summary>The records of what charges a leader's card.</summary>
public class LeaderCardConditionFactory : FactoryBase;
