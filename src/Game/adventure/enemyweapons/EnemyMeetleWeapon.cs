/// <summary>Strikes the player after a delay, at any distance.</summary>
public class EnemyMeetleWeapon(CABase ca) : EnemyWeaponBase(ca)
{
    public new EnemyMeetleWeaponCA ca => (EnemyMeetleWeaponCA)base.ca;

    public int per;

    public override void Init()
    {
        base.Init();
        clipNum = ca.attackTime;
    }

    public override bool Attack()
    {
        if (isAttackMode)
            return false;
        isAttackMode = true;
        per = 0;
        master.ani?.PlayFromStart(ca.animeName);
        return true;
    }

    protected override void Step()
    {
        if (!isAttackMode)
            return;
        per++;
        if (per == ca.attackPer)
            target?.Hit(Damage, enHitType.meetle);
        if (per <= ca.attackTotal)
            return;
        EndAttack();
        if (ca.isDie)
            master.Dead();
    }
}

/// <summary>Strikes the player directly.</summary>
public class EnemyMeetleWeaponCA : EnemyWeaponCA
{
    [Obsolete, Property("特效显示距离")] public double fxDistance;
    [Obsolete, Property("特效攻击判定")] public bool fxHasCollider;

    /// <summary>The foe dies of its own attack.</summary>
    [Property("即死")] public bool isDie;

    [Property("攻击总帧数")] public int attackTotal;
    [Property("攻击触发帧数")] public int attackPer;
    [Property("攻击次数")] public int attackTime;
}
