/// <summary>Spawns weapons or foes in rows, several times in one attack.</summary>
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

/// <summary>The record of a weapon that spawns weapons or foes in rows.</summary>
public abstract class EnemyReleaseWeaponCA : EnemyWeaponCA
{
    [Property("生成角度")] public double genAngle;
    [Property("生成距离")] public double genDistance;
    [Property("生成位置偏角")] public double genLastAngle;
    [Property("生成位置偏移量")] public double genLastOffsets;
    [Property("单行数量")] public int lineLength;
    [Property("换行偏移角")] public double newlineAngle;
    [Property("换行偏移量")] public double newlineOffset;

    /// <summary>How many rows, and how many times in one attack.</summary>
    [Property("生成数量")] public int genBulletCount;

    [Obsolete, Property("子弹总数")] public int bulletCount;
    [Property("弹夹弹数")] public int bulletEvery;
    [Property("攻击总时长")] public int attackTotal;
    [Property("攻击触发帧")] public int attackPer;
}
