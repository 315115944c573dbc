/// <summary>Makes a unit flinch, unless a shield takes the blow or it is doing something more important.</summary>
public class BuffStrikeAction : BuffBase
{
    public new BuffStrikeActionCA ca = null!;

    public BuffStrikeAction(BuffStrikeActionCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffStrikeActionCA)base.ca;
    }

    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit && unit.CountShield(null) < 1 && unit.ChangeAction(ChooseAction(), false))
        {
            unit.currentAction!.SetFrameMax(ca.stateFrameMax);
            AddBuff();
        }
        OnEnd();
        return 0;
    }

    /// <summary>What else happens to who flinches.</summary>
    protected virtual void AddBuff() { }

    private Enum_Unit.BaseAction ChooseAction()
    {
        var bendsBack = ca.actionType == nameof(Enum_Unit.ActionType.StaggerBack)
            || ca.actionType == nameof(Enum_Unit.ActionType.StaggerRandom) && SafeMath.RandomSN() > SafeMath.safeNumberTime / 2;
        return bendsBack ? Enum_Unit.BaseAction.AttackedBack : Enum_Unit.BaseAction.Attacked;
    }
}
