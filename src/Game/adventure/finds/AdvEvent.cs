/// <summary>A thing in the arena that does nothing by itself.</summary>
public class AdvEvent(CABase ca) : Product(ca)
{
    public new AdvEventCA ca => (AdvEventCA)base.ca;
}

/// <summary>A thing in the arena that the player can use.</summary>
public class AdvEventCA : CABase
{
    [Property("名称")] public string name = "";
    [Property("素材路径")] public string modelUrl = "";
    [Obsolete, Property("掉落数量")] public int dropNum;
    [Reference<ExpItemFactory>("掉落物品")] public FactoryOrder dropItemId = new();

    /// <summary>Its weight in random draws.</summary>
    [Property("权重系数")] public int proportion;

    [Property("触发范围")] public int range;

    /// <summary>Steps that each use takes.</summary>
    [Property("操作时间")] public int timeAction;
}
