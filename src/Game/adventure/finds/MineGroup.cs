/// <summary>Gives access to the record of a place for mines.</summary>
public class MineGroup(CABase ca) : Product(ca)
{
    public new MineGroupCA ca => (MineGroupCA)base.ca;
}

/// <summary>The mines that may appear around a place.</summary>
public class MineGroupCA : CABase
{
    [Property("矿点")] public List<MineArryFVO> mines = [];
    [Property("范围")] public int range;
}

/// <summary>A mine that may appear.</summary>
public class MineArryFVO
{
    [Reference<AdvEventFactory>("矿点id")] public FactoryOrder id = new();
}
