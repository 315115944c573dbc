/// <summary>The pooled product behind a foe.</summary>
public class AdvUnit(CABase ca) : Product(ca)
{
    public new AdvUnitCA ca => (AdvUnitCA)base.ca;

    public SceneObject? view;
    public Enemy? ctrl;
    public EnemyGroup? group;

    public override void InitParams()
    {
        base.InitParams();
        if (!Alive(view))
        {
            view = Arena.Show(ca.modelUrl, this);
            ctrl = view.GetOrAdd<Enemy>();
            ctrl.OnDeath = Death;
        }
        ctrl!.master = this;
        ctrl.Init(ca);
        Show();
        Adv.GameManager.Inst?.enemiesList.Add(this);
        OEF.Instance.Add(this, Update);
    }

    public void Show()
    {
        if (ctrl!.isDeath)
            return;
        view!.SetActive(true);
        ctrl.Enabled = true;
        if (Alive(ctrl.collider))
            ctrl.collider.Enabled = true;
        ctrl.Show();
    }

    /// <summary>Removes the foe after its body has lain long enough.</summary>
    public void Death()
    {
        group?.Die(this);
        Recycle();
    }

    public virtual void Update()
    {
        if (view is { Active: true })
            ctrl!.OnUpdate();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        Adv.GameManager.Inst?.Recycle(this);
        view?.SetActive(false);
        ctrl?.Recycle();
    }

    public override void Destroy()
    {
        base.Destroy();
        view?.Destroy();
        (view, ctrl, group) = (null, null, null);
    }
}

/// <summary>A kind of foe in the arena.</summary>
public class AdvUnitCA : CABase
{
    [Translated("单位名称")] public string name = "";
    [Property("单位模型")] public string modelUrl = "";
    [Property("生命值")] public int hp;

    /// <summary>The distance at which an idle foe notices the player.</summary>
    [Property("视野范围")] public double viewRange;

    [Obsolete, Property("逃逸范围")] public double escRange;
    [Obsolete, Property("移动范围")] public double moveRange;

    /// <summary>Seconds of aggro after a hit.</summary>
    [Property("仇恨时间")] public double hateTime;

    /// <summary>Seconds for which a hit stuns it.</summary>
    [Property("静止时间")] public double idleTime;

    [Obsolete, Property("最大捕捉次数")] public int maxCatch;
    [Choice<enAdvEnemyType>("单位标记")] public string unitType = nameof(enAdvEnemyType.NPC);
    [Property("阶段")] public List<enemyStatusFVO> status = [];

    /// <summary>Hits neither stun it nor make it flinch.</summary>
    [Property("霸体")] public bool stoic;

    [Obsolete, Property("枪口路劲")] public string shootPointPath = "shoot";

    /// <summary>The height of its health bar at a size of 1.</summary>
    [Property("敌人高度")] public double height;

    [Property("最小体型")] public double sizeMin = 1;
    [Property("最大体型")] public double sizeMax = 1;

    /// <summary>Multiplies the damage of all its weapons.</summary>
    [Property("攻击力系数")] public double atkCoe = 1;

    [WithoutField("Boss", "isBoss", Enum_System.PropertyType.Bool)]
    [Reference<AdvEffectFactory>("死亡特效")] public FactoryOrder deathFx = new();
}

/// <summary>One phase of a foe.</summary>
public class enemyStatusFVO
{
    [Reference<EnemyStatusFactory>("阶段")] public FactoryOrder id = new();
}
