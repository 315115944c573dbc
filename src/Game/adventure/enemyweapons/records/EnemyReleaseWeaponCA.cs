/// <summary>What weapons have in common that let other things loose in rows.</summary>
public abstract class EnemyReleaseWeaponCA : EnemyWeaponCA
{
    public double genAngle;
    public double genDistance;
    public double genLastAngle;
    public double genLastOffsets;
    public int lineLength;
    public double newlineAngle;
    public double newlineOffset;

    /// <summary>How many rows, and how many times in one attack.</summary>
    public int genBulletCount;

    public int bulletCount;
    public int bulletEvery;
    public int attackTotal;
    public int attackPer;
}
