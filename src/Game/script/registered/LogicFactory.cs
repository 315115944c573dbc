/// <summary>The records of: logic.</summary>
public class LogicFactory : FactoryBase;
