/// <summary>The records of crews that a battle brings along.</summary>
public class LevelRoleFactory : FactoryBase;
