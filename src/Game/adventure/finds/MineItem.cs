/// <summary>Ore that lies on the ground.</summary>
public class MineItem(CABase ca) : ExpItem(ca)
{
    public new MineItemCA ca => (MineItemCA)base.ca;

    public ItemReward? ctrls;

    public override void SetPosition(Vector3 pos)
    {
        if (!Alive(ctrls))
        {
            ctrls = Arena.Show(ca.modelUrl, this).GetOrAdd<ItemReward>();
            (ctrls.GetReward, ctrls.distance) = (GetReward, (float)ca.distance);
        }
        // The player can't pick it up while it flies.
        ctrls.isOver = true;
        ctrls.Owner.SetActive(true);
        ctrls.Owner.Position = pos;
    }

    public void GetReward()
    {
        EndlessManager.Inst?.TakeRes(0, 1);
        Recycle();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        ctrls?.Owner.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        ctrls?.Owner.Destroy();
        ctrls = null;
    }
}

/// <summary>Ore from a mine.</summary>
public class MineItemCA : ExpItemCA
{
    [Obsolete, Property("钻石数量")] public int diamond = 1;
}
