/// <summary>A bullet of the arena or of a coach's gun. It flies and recycles itself.</summary>
public class AdvBullet(CABase ca) : Product(ca)
{
    public new AdvBulletCA ca => (AdvBulletCA)base.ca;

    public SceneObject? view;
    public Bullet? ctrl;

    /// <summary>The fighter that fired it.</summary>
    public Character? master;

    public int orderInLayer;
    public SoundManager? soundManager;

    public override void InitParams()
    {
        base.InitParams();
        InitBase();
    }

    public virtual void InitBase()
    {
        soundManager = Partner.ManagerOrNone<SoundManager>();
        if (!Alive(view))
            MakeView();
        view!.SetActive(true);
        (ctrl!.sp, ctrl.time) = ((float)ca.speed, (float)ca.destoryTime);
    }

    public virtual void OnHit() => soundManager?.CreateSound(ca.audio.id, "")?.Play();

    /// <summary>Fires it as a foe's bullet, in its forward direction.</summary>
    public virtual void SetBulletData(int damage)
    {
        var bullet = ctrl!;
        (bullet.damage, bullet.player, bullet.isRemote) = (damage, false, enHitType.remote);
        bullet.distance = Bullet.Endless;
        bullet.maxRef = 0;
        bullet.maxResearch = 0;
        bullet.throughTime = 0;
        view!.SetParent(null);
        if (Alive(bullet.rigid))
            bullet.rigid.Velocity = view.Forward * bullet.sp;
        bullet.Init();
    }

    public virtual void SetOrder(int layer)
    {
        if (layer == orderInLayer)
            return;
        orderInLayer = layer;
        foreach (var renderer in view!.GetAllBelow<Renderer>(includeInactive: true))
            renderer.SortingOrder = layer;
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        view?.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        view?.Destroy();
        (view, ctrl) = (null, null);
    }

    /// <summary>Runs when its flight is over.</summary>
    protected virtual void End() => Recycle();

    private void MakeView()
    {
        view = Arena.Show(ca.modelUrl, this);
        var body = view.GetOrAdd<Body>();
        body.UsesGravity = false;
        ctrl = view.GetOrAdd<Bullet>();
        (ctrl.rigid, ctrl.OnHit, ctrl.OnDestory) = (body, OnHit, End);
    }
}

/// <summary>A kind of bullet.</summary>
public class AdvBulletCA : CABase
{
    [Property("子弹名称")] public string name = "";
    [Property("子弹图形")] public string modelUrl = "";
    [Property("子弹速度")] public double speed;

    /// <summary>Lifetime in seconds.</summary>
    [Property("销毁时间")] public double destoryTime;

    [Reference<SoundFactory>("攻击音效")] public FactoryOrder audio = new();
    [Reference<AdvEffectFactory>("打击特效")] public FactoryOrder hit = new();
}
