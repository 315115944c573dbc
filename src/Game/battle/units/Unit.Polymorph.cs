public partial class Unit
{
    public bool isPolymorph { get; private set; }

    /// <summary>The controller while the unit has another form.</summary>
    public AIController? polymorphController { get; private set; }

    /// <summary>The record of the other form, which supplies the unit's actions.</summary>
    public UnitCA? polymorphUnitCA { get; private set; }

    /// <summary>The active controller, which depends on the unit's form and phase.</summary>
    internal AIController? ActingController => (isPolymorph ? polymorphController : controller)?.Acting;

    /// <summary>Changes the unit into a random one of the buff's forms.</summary>
    public void Polymorph(BuffPolymorph buff)
    {
        if (buff.ca.list.Count == 0)
            return;
        isPolymorph = true;
        var row = buff.ca.list[SafeMath.SafeNumberToInt(SafeMath.RandomSN() * buff.ca.list.Count)];
        polymorphUnitCA = UnitFactory.GetCA<UnitCA>(row.targetCreatureId.id)!;
        if (ChangeView(polymorphUnitCA.viewId.id) is { } form)
            form.isPolymorph = true;
        polymorphController?.Recycle();
        var controllerId = row.targetControllerId.id < 1 ? polymorphUnitCA.controllerId.id : row.targetControllerId.id;
        polymorphController = (AIController)Controllers.Produce(controllerId)!;
        polymorphController.normalAttackDistance_SN = controller!.normalAttackDistance_SN;
        polymorphController.SetOwner(this);
        polymorphController.isMainController = true;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        RefreshBuffs();
    }

    /// <summary>Ends a form: the unit returns to the previous form, or to its own. When a newer form covers the ended one, the unit keeps its look.</summary>
    public void DispelPolymorph(BuffPolymorph buff)
    {
        var node = LastLive(buffSystem.GetSpecialLink("Polymorph")?.last);
        if (node?.item == buff)
        {
            buff.PlayDispelPolymorphEffect(this);
            if (LastLive(node.pre) is { item: BuffPolymorph before })
                Polymorph(before);
            else
            {
                ChangeView(GetViewId());
                ForgetPolymorph();
            }
        }
        ChangeAction(isAlive ? Enum_Unit.BaseAction.Stand : Enum_Unit.BaseAction.Dead, true);
        RefreshBuffs();
    }

    private static LinkNode<BuffSustain>? LastLive(LinkNode<BuffSustain>? node)
    {
        while (node is { item.IsEnd: true })
            node = node.pre;
        return node;
    }

    private void ForgetPolymorph()
    {
        polymorphController?.Recycle();
        polymorphController = null;
        polymorphUnitCA = null;
        isPolymorph = false;
    }

    private void RefreshBuffs()
    {
        foreach (var buff in buffSystem.Walk(isLiveOnly: false))
            buff.OnLevelChangeEffect();
    }
}
