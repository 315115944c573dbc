/// <summary>The records of: home coach skin.</summary>
public class HomeCoachSkinFactory : FactoryBase;
