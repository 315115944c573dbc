/// <summary>The records of battle backgrounds.</summary>
public class BackgroundFactory : FactoryBase;
