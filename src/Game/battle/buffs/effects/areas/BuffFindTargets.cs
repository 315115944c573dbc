/// <summary>Selects new targets for the rest of the action.</summary>
public class BuffFindTargets(BuffFindTargetsCA ca) : BuffBase(ca)
{
    public new BuffFindTargetsCA ca => (BuffFindTargetsCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null)
            return 0;
        var at = target as Unit ?? owner;
        snapshot!.targetMask = ca.Search.Mask(owner);
        ca.Search.Find(
            snapshot.targetList, ca.isNotChangePos ? positionSN.x_SN : at.x_SN, at.y_SN, ca.halfWidth_SN, ca.halfHeight_SN, owner, target as Unit, ca.isRandom, isSeen: true);
        return 0;
    }
}

/// <summary>The record of new targets for an action.</summary>
public class BuffFindTargetsCA : UnitSearchCA
{
    [Property("随机目标")] public bool isRandom;
}
