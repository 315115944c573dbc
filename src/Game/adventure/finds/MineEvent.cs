/// <summary>A mine. The nearest one in range becomes the player's current mine.</summary>
public class MineEvent(CABase ca) : Product(ca)
{
    public new MineEventCA ca => (MineEventCA)base.ca;

    /// <summary>Marks the mine's model.</summary>
    public Crystal? ctrl;

    public AdvPlayer? advPlayer;

    /// <summary>Steps between two checks of the player's distance.</summary>
    public int checkPer = 30;

    public int per;

    /// <summary>Digs that are left.</summary>
    public int mineCnt;

    public SceneObject? view => ctrl?.Owner;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public void SetPos(Vector3 pos)
    {
        if (!Alive(ctrl))
            ctrl = Arena.Show(ca.modelUrl, this).GetOrAdd<Crystal>();
        ctrl.Owner.SetActive(true);
        ctrl.Owner.Position = pos;
        ctrl.resType = 1;
        (advPlayer, per, mineCnt) = (Adv.GameManager.Inst?.c_player, checkPer, ca.mineNum);
    }

    /// <summary>One dig: ore flies out and can be picked up where it lands.</summary>
    public void GetReward()
    {
        mineCnt--;
        var ore = (MineItem)Partner.Factory<ExpItemFactory>().Produce(ca.dropItemId.id)!;
        var place = ctrl!.Owner.Position;
        ore.SetPosition(place);
        var landing = place + Vector3.Up + Arena.Around(ca.range);
        Tweens.Jump(ore.ctrls!.Owner, landing, (float)ore.ca.jumpPower, ore.ca.jumpNum, (float)ore.ca.duration).OnComplete(ore.ctrls.Init);
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        view?.SetActive(false);
        advPlayer = null;
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.modelUrl, true, this);
        base.Destroy();
        view?.Destroy();
        ctrl = null;
    }

    private void Update()
    {
        if (!Alive(advPlayer) || advPlayer.curMode is MineMode || --per > 0)
            return;
        per = checkPer;
        var place = advPlayer.Owner.Position;
        var distance = Vector3.Distance(place, view!.Position);
        if (distance > ca.range || advPlayer.curMine == this)
            return;
        if (advPlayer.curMine is not { view: { } other } || Vector3.Distance(place, other.Position) >= distance)
            advPlayer.SetMine(this);
    }
}

/// <summary>A mine, and how often one can dig in it.</summary>
public class MineEventCA : AdvEventCA
{
    [Property("可挖矿次数")] public int mineNum = 1;
}
