/// <summary>Hurts whatever its beam meets.</summary>
public class LaserBullet : BeamBullet
{
    public ChainLaser? chainLaser;
    public float damage = 4;

    public void GetHit(Enemy enemy)
    {
        if (nextPer)
            enemy.Hit(damage, enHitType.buff);
    }

    protected override void OnStarted()
    {
        chainLaser ??= Owner.GetBelow<ChainLaser>();
        if (Alive(chainLaser))
            chainLaser.action = GetHit;
    }
}
