/// <summary>The records of: adv buff.</summary>
public class AdvBuffFactory : FactoryBase;
