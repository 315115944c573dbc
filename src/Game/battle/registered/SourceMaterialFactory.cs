/// <summary>The records of: source material.</summary>
public class SourceMaterialFactory : FactoryBase;
