/// <summary>Lets things loose in rows, several times in one attack.</summary>
public abstract class EnemyReleaseWeapon(CABase ca) : EnemyWeaponBase(ca)
{
    private EnemyReleaseWeaponCA Rows => (EnemyReleaseWeaponCA)base.ca;

    public int per;

    public override void Init()
    {
        base.Init();
        clipNum = Rows.bulletEvery;
    }

    public override bool Attack()
    {
        if (isAttackMode)
            return false;
        isAttackMode = true;
        (per, curBullet) = (0, Rows.genBulletCount);
        master.ani?.PlayFromStart(ca.animeName);
        return true;
    }

    protected override void Step()
    {
        if (!isAttackMode)
            return;
        per++;
        if (per == Rows.attackPer)
        {
            Release();
            curBullet--;
        }
        if (per <= Rows.attackTotal)
            return;
        per = 0;
        if (curBullet < 1)
            EndAttack();
    }

    protected abstract void Release(int row, int place);

    private void Release()
    {
        for (var row = 0; row < Rows.genBulletCount; row++)
            for (var place = 0; place < Rows.lineLength; place++)
                Release(row, place);
    }
}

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
