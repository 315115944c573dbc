/// <summary>Calls more foes.</summary>
public class EnemySummonWeaponCA : EnemyReleaseWeaponCA
{
    public FactoryOrder unitid = new();
}
