/// <summary>Decides what a unit does next.</summary>
public class ControllerBase : Product
{
    public enum Order
    {
        Null, MoveTo, Stay, Victory,
    }

    public new ControllerBaseCA ca = null!;
    public Unit? owner;
    public Order currentOrder;
    public long currentOrderParam1_SN;
    public long currentOrderParam2_SN;
    public bool isArriveOrderDest = true;
    public bool isOrderDirRight;
    public long normalAttackDistance_SN;

    /// <summary>How far behind the head of its side the unit marches.</summary>
    public long teamDis_SN;

    public ControllerBase(ControllerBaseCA ca) : base(ca) { }

    public Unit? Target => null;

    public long targetX_SN => 0;

    public long targetY_SN => 0;

    public long targetZ_SN => 0;

    public virtual void SetOwner(Unit owner) => this.owner = owner;

    public virtual void Update() { }

    public virtual void FindTarget() { }

    public virtual void InputAction() { }

    public virtual void FindBestAction() { }

    public virtual void ExcuteAction() { }

    public void SetOrder(Order order, long param1_SN, long param2_SN) { }

    public void ResetNormalAttack() { }

    public void AimTarget(Unit? aimTarget, bool isNANoRange) { }

    public void AimGround(long targetXSN, bool isNANoRange) { }

    public void SetTargetPosition(long x, long y, long z) { }

    public void SetNormalAttackDis(long distance_SN) => normalAttackDistance_SN = distance_SN;

    public void SetTeamDisSN(long distance_SN) => teamDis_SN = distance_SN;

    public void SetNormalAttackInterval(int frames) { }

    public bool IsTargetCanAim(Unit unit) => false;

    public bool IsTargetInRange(Unit unit, long disSN) => false;

    public bool IsTargetInNARange(Unit unit) => false;

    public void FindNearestTarget() { }
}
