/// <summary>Fires bullets in volleys or bursts.</summary>
public class EnemyNormalWeaponCA : EnemyWeaponCA
{
    public FactoryOrder bulletid = new();
    public double shootAngle;

    /// <summary>Steps between the bullets of a burst; 0 fires all at once.</summary>
    public double shootDeltaTime;

    public double bulletInterval;

    /// <summary>The name of an <see cref="enShootType"/>.</summary>
    public string shootType = "";

    public int bulletCountEvery;

    /// <summary>Attacks until the foe takes its next weapon; -1 for ever.</summary>
    public int clipMax;

    public int bulletMax;
    public double reloadingTime;

    /// <summary>How far the foe turns before it fires; -1 faces the player.</summary>
    public double fireShootDir;

    public int attackTotal;
}
