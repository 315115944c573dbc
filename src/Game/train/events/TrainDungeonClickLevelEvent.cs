/// <summary>A place that is deeper each time.</summary>
public class TrainDungeonClickLevelEvent(TrainDungeonClickLevelEventCA ca) : LastingClickEvent(ca)
{
    public new TrainDungeonClickLevelEventCA ca => (TrainDungeonClickLevelEventCA)base.ca;

    /// <summary>How often the player has been there.</summary>
    public int Num { get; private set; }

    /// <summary>The last level that is open.</summary>
    protected override string ModelToShow => (ca.levelList.FindLast(level => level.count <= Num) ?? ca.levelList[0]).modePath;

    public void SetNum(int num) => Num = num;

    protected override void Tell() => _luaManager.TrainDungeonEvent?.Invoke(EventId, Index, AreaId);
}

/// <summary>A place beside the road that is deeper each time.</summary>
public class TrainDungeonClickLevelEventCA : TrainClickLevelEventCA
{
    [Property("关卡配置列表", Columns = "count#id", After = "isClear")] public List<LevelListFVO> levelList = [];
}

/// <summary>A battle that opens after some visits to a place on the map.</summary>
public class LevelListFVO
{
    [Property("解锁次数")] public int count;
    [Reference<LevelFactory>("关卡id")] public FactoryOrder id = new();
    [Property("事件显示模型")] public string modePath = "";
}
