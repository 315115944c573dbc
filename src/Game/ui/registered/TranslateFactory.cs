/// <summary>The records of: translate.</summary>
public class TranslateFactory : FactoryBase;
