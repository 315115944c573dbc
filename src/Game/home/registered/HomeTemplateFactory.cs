/// <summary>The records of: home template.</summary>
public class HomeTemplateFactory : FactoryBase;
