/// <summary>Experience that lies about.</summary>
public class ExpItem(CABase ca) : Product(ca)
{
    public new ExpItemCA ca => (ExpItemCA)base.ca;

    public Adv.Item? ctrl;
    public float curTime;

    public virtual void SetPosition(Vector3 pos)
    {
        if (!Alive(ctrl))
        {
            ctrl = Arena.Show(ca.modelUrl, this).GetOrAdd<Adv.Item>();
            (ctrl.item, ctrl.distance, ctrl.exp) = (this, (float)ca.distance, ca.exp);
            ctrl.sp = KX.Basic.Random.Range((float)ca.timeMin, (float)ca.timeMax);
        }
        ctrl.Init();
        ctrl.Owner.SetActive(true);
        curTime = (float)ca.stillTime;
        ctrl.Owner.Position = pos;
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        ctrl?.Owner.SetActive(false);
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.modelUrl, true, this);
        base.Destroy();
        ctrl?.Owner.Destroy();
        ctrl = null;
    }
}

/// <summary>Experience to pick up, and how it jumps out of a fallen foe.</summary>
public class ExpItemCA : CABase
{
    public int exp;
    public double stillTime;
    public double timeMin;
    public double timeMax;
    public string modelUrl = "";

    /// <summary>The player must have been so near once.</summary>
    public double distance;

    public double jumpPower;
    public int jumpNum;
    public double duration;
}
