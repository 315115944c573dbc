/// <summary>Adds up what its holder's periodic buff would take at its next turn.</summary>
public class BuffRecordDotDamage(BuffRecordDotDamageCA ca) : BuffRecordDataBase(ca)
{
    public new BuffRecordDotDamageCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            RecordData(CountDotDamage(unit), true);
        OnEnd();
        return 0;
    }

    /// <summary>What a tree would take from a unit. Questions aren't asked: all their branches count.</summary>
    public long CalculateBuffTreeDamage(BuffTreeNodeFVO? node, Unit tTarget)
    {
        if (node is null)
            return 0;
        var sumSN = node.targetType == "Target" ? CountDamage(node.buffId.id, tTarget) : 0;
        foreach (var child in node.childList)
            sumSN += CalculateBuffTreeDamage((BuffTreeNodeFVO)child, tTarget);
        return sumSN;
    }

    private long CountDotDamage(Unit unit)
    {
        var sumSN = 0L;
        if (unit.buffSystem.GetSpecifiedBuff(ca.buff.id) is BuffDot dot)
            foreach (var row in dot.ca.dotEffectList)
                if (row.targetType == "Target")
                    sumSN += CountDamage(row.buffId.id, unit);
        return sumSN;
    }

    // The buff is only asked. Trees may contain each other by mistake.
    private long CountDamage(int buffId, Unit unit)
    {
        if (ProduceNext(buffId, target) is not { } buff)
            return 0;
        var sumSN = 0L;
        if (BuffChain.Enter(buff))
        {
            sumSN = buff switch
            {
                BuffDamage damage => damage.CalculateDamage(unit),
                BuffTree tree => CalculateBuffTreeDamage(tree.ca.treeRoot, unit),
                _ => 0,
            };
            BuffChain.Leave();
        }
        buff.Recycle();
        return sumSN;
    }
}
