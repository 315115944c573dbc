/// <summary>The records of furnished rooms.</summary>
public class HomeTemplateFactory : FactoryBase;
