/// <summary>The records of how coaches look.</summary>
public class HomeCoachSkinFactory : FactoryBase;
