/// <summary>A foe as its factory makes it and takes it back.</summary>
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

    /// <summary>Its body has lain long enough.</summary>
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
    public string name = "";
    public string modelUrl = "";

    /// <summary>The name of an <see cref="enAdvEnemyType"/>.</summary>
    public string unitType = "";

    public int hp;

    /// <summary>An idle foe notices the player so far away.</summary>
    public double viewRange;

    public double escRange;
    public double moveRange;

    /// <summary>Seconds for which it stays angry after a hit.</summary>
    public double hateTime;

    /// <summary>Seconds for which a hit stuns it.</summary>
    public double idleTime;

    public int maxCatch;

    /// <summary>Hits neither stun it nor make it flinch.</summary>
    public bool stoic;

    public string shootPointPath = "";

    /// <summary>Where its health bar floats, for a size of 1.</summary>
    public double height;

    public List<enemyStatusFVO> status = [];
    public double sizeMin;
    public double sizeMax;

    /// <summary>Multiplies the damage of all its weapons.</summary>
    public double atkCoe;

    public FactoryOrder deathFx = new();
}

/// <summary>One phase of a foe.</summary>
public class enemyStatusFVO
{
    public FactoryOrder id = new();
}
