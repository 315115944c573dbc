/// <summary>Sends foes in waves and calls all of them when one is attacked.</summary>
public class EnemyGroup(CABase ca) : Product(ca)
{
    public new EnemyGroupCA ca => (EnemyGroupCA)base.ca;

    public Vector3 start;
    public List<AdvUnit> advEnemyProducts = [];

    /// <summary>Steps until the next look, and steps of rest.</summary>
    public int per, cdTime;

    /// <summary>A wave is out.</summary>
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

    /// <summary>They appear so far around the group's place.</summary>
    [Property("范围")] public double range;

    /// <summary>They chase the player so far from their posts.</summary>
    [Property("战斗")] public double atkRange;

    /// <summary>Steps between two looks whether a new wave is due.</summary>
    [Property("刷新帧数")] public int refreshPer;

    /// <summary>Steps of rest after the last one fell.</summary>
    [Property("重置帧数")] public int refreshTime;
}

/// <summary>One foe of a group.</summary>
public class GroupEnemyFVO
{
    [Reference<AdvUnitFactory>("敌人")] public FactoryOrder id = new();
    [Obsolete, Property("概率")] public int probability;
}
