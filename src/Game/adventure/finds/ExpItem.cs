/// <summary>Experience that lies on the ground.</summary>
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

/// <summary>Experience to pick up, and how it jumps out of a dead foe.</summary>
public class ExpItemCA : CABase
{
    [Property("经验值")] public int exp;
    [Property("持续时间")] public double stillTime;
    [Property("最小时间")] public double timeMin;
    [Property("最大时间")] public double timeMax;
    [Property("资源路劲")] public string modelUrl = "";

    /// <summary>How close the player must have come once before he can pick it up.</summary>
    [Property("吸附距离")] public double distance;

    [Property("弹跳高度")] public double jumpPower = 1;
    [Property("弹跳次数")] public int jumpNum = 1;
    [Property("持续时间")] public double duration = 1;
}
