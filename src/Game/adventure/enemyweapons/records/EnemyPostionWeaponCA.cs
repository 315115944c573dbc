/// <summary>Lets further weapons loose at places around the foe.</summary>
public class EnemyPostionWeaponCA : EnemyReleaseWeaponCA
{
    /// <summary>A weapon of <see cref="EnemyWeaponFactory"/>.</summary>
    public FactoryOrder bulletid = new();
}
