/// <summary>One of the crew that a battle brings along. Screens read its record alone.</summary>
public class LevelRole(LevelRoleCA ca) : Product(ca)
{
    public new LevelRoleCA ca = ca;
}
