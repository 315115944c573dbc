/// <summary>A place that is deeper each time. It is there as long as the map is.</summary>
public class TrainDungeonClickLevelEvent(TrainDungeonClickLevelEventCA ca) : TrainClickLevelEvent(ca)
{
    public new TrainDungeonClickLevelEventCA ca => (TrainDungeonClickLevelEventCA)base.ca;

    /// <summary>The area that the place belongs to.</summary>
    public new int AreaId { get; private set; }

    /// <summary>How often the player has been there.</summary>
    public int Num { get; private set; }

    /// <summary>The last level that is open.</summary>
    protected override string ModelToShow => (ca.levelList.FindLast(level => level.count <= Num) ?? ca.levelList[0]).modePath;

    public void SetAreaId(int areaId) => AreaId = areaId;

    public void SetNum(int num) => Num = num;

    public override void LoadRes()
    {
        if (Alive(_instance))
            View!.SetActive(true);
        else
            Show();
    }

    protected override void Report()
    {
        _luaManager.TrainDungeonEvent?.Invoke(EventId, Index, AreaId);
        StopTrain();
    }
}

/// <summary>A place beside the road that is deeper each time.</summary>
public class TrainDungeonClickLevelEventCA : TrainClickLevelEventCA
{
    public List<LevelListFVO> levelList = [];
}

/// <summary>A battle that opens after some visits to a place on the map.</summary>
public class LevelListFVO
{
    public int count;
    public FactoryOrder id = new();
    public string modePath = "";
}
