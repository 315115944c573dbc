/// <summary>The records of: level role.</summary>
public class LevelRoleFactory : FactoryBase;
