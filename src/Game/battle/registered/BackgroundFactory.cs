/// <summary>The records of: background.</summary>
public class BackgroundFactory : FactoryBase;
