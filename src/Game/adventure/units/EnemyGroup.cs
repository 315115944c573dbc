/// <summary>Spawns foes in waves, and alerts all of them when one is attacked.</summary>
public class EnemyGroup(CABase ca) : Product(ca)
{
    public new EnemyGroupCA ca => (EnemyGroupCA)base.ca;

    public Vector3 start;
    public List<AdvUnit> advEnemyProducts = [];

    /// <summary>Steps until the next check, and steps of cooldown after a wave.</summary>
    public int per, cdTime;

    /// <summary>Whether a wave has spawned.</summary>
    public bool isInited;

    public override void InitParams()
    {
        base.InitParams();
        advEnemyProducts = [];
        OEF.Instance.Add(this, Update);
    }

    public void Update()
    {
        if (cdTime >= 1)
        {
            cdTime--;
            return;
        }
        if (--per > 0)
            return;
        per = ca.refreshPer;
        InitView();
    }

    public void InitView()
    {
        if (isInited)
            return;
        isInited = true;
        foreach (var entry in ca.enemys)
        {
            var unit = (AdvUnit)Partner.Factory<AdvUnitFactory>().Produce(entry.id.id)!;
            unit.group = this;
            unit.view!.Position = unit.ctrl!.startPos = start + Arena.Around(ca.range) + Vector3.Up;
            advEnemyProducts.Add(unit);
        }
    }

    public void CheckShow() => InitView();

    public void SetAttackMode()
    {
        foreach (var unit in advEnemyProducts)
            unit.ctrl?.ChangeStatus(EnemyStatus.attack);
    }

    public void Die(AdvUnit unit)
    {
        advEnemyProducts.Remove(unit);
        if (advEnemyProducts.Count == 0)
            (isInited, cdTime) = (false, ca.refreshTime);
    }

    public override void Destroy()
    {
        base.Destroy();
        OEF.Instance.Remove(this);
        advEnemyProducts = [];
    }
}

/// <summary>Foes that appear together and help each other.</summary>
public class EnemyGroupCA : CABase
{
    [Property("敌人")] public List<GroupEnemyFVO> enemys = [];

    /// <summary>The radius in which they spawn.</summary>
    [Property("范围")] public double range;

    /// <summary>How far from their posts they chase the player.</summary>
    [Property("战斗")] public double atkRange;

    /// <summary>Steps between two checks for a new wave.</summary>
    [Property("刷新帧数")] public int refreshPer;

    /// <summary>Steps between the last foe's death and the next wave.</summary>
    [Property("重置帧数")] public int refreshTime;
}

/// <summary>One foe of a group.</summary>
public class GroupEnemyFVO
{
    [Reference<AdvUnitFactory>("敌人")] public FactoryOrder id = new();
    [Obsolete, Property("概率")] public int probability;
}
