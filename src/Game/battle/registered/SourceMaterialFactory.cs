/// <summary>The records of materials.</summary>
public class SourceMaterialFactory : FactoryBase;
