/// <summary>Spins a wheel of bullets around the foe.</summary>
public class EnemyLoopRangeWeaponCA : EnemyWeaponCA
{
    public FactoryOrder bulletid = new();

    /// <summary>Where the first spoke points; -1 towards the player.</summary>
    public double shootAngle;

    /// <summary>How long a spoke is; -1 as far as the player.</summary>
    public double shootDistance;

    /// <summary>The step at which the wheel goes.</summary>
    public int keepPer;

    public bool isFollow;

    /// <summary>Degrees a second.</summary>
    public double rotAngle;

    public double rotSpeed;
    public int initCnt;
    public int bulletMax;
    public int clipMax;
    public double bulletInterval;

    /// <summary>The step at which the wheel appears.</summary>
    public int attackPer;
}
