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
